import {getAppletPromos, getBanners, getUserApplets} from './applets';

const endpoints = {getUserApplets, getBanners, getAppletPromos};

/** The calls for the tiles, promotions and banners that the server chooses. */
export const useAppletsApi = () => endpoints;
