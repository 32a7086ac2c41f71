import {getDashboard} from './balance';

const endpoints = {getDashboard};

/** The call for a number's dashboard record. */
export const useDashboardApi = () => endpoints;
