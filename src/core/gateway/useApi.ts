import {Events} from '@/core/telemetry/events';
import {gateway} from './clients';

const clients = {...gateway, Events};

export type ApiClientSet = typeof clients;

/** Every named client. A client reads addresses and tokens for each request, so one set serves the whole run. */
export const useApi = (): ApiClientSet => clients;
