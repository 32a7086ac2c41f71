import type {ServiceKey} from '@/core/config/keys';
import {callAsUser} from '@/core/session/refresh';
import {authIdOf} from '@/core/session/userData';
import {settings} from '@/core/settings';
import {baseAddress} from './addresses';
import {createClient, gatewayKeyHeader} from './createClient';
import type {HeaderTable} from './request';

const bearerClient = (family: ServiceKey, {isVersioned = true} = {}) =>
  createClient({
    baseURL: () => baseAddress(family, isVersioned),
    headers: gatewayKeyHeader,
    authorize: callAsUser,
  });

const basicClient = (family: ServiceKey) =>
  createClient({
    baseURL: () => baseAddress(family, false),
    headers: () => ({transactionId: Date.now(), sourceIdentifier: settings.DATASHARE_SOURCE_IDENTIFIER}),
    authorize: send => send(`Basic ${btoa(`${settings.DATASHARE_USERNAME}:${settings.DATASHARE_PASSWORD}`)}`),
  });

/** One client for each service family. Addresses, keys and tokens are read when a request goes out. */
export const gateway = {
  banner: bearerClient('BASE_URL_BANNERS'),
  profile: bearerClient('BASE_URL_PROFILE'),
  accounts: bearerClient('BASE_URL_ACCOUNTS'),
  balances: bearerClient('BASE_URL_ACCOUNTS'),
  biometric: bearerClient('BASE_URL_BIOMETRIC'),
  referafriend: bearerClient('BASE_URL_REWARDS'),
  products: bearerClient('BASE_URL_PRODUCTS'),
  subscription: bearerClient('BASE_URL_SUBSCRIPTION'),
  dataShare: basicClient('BASE_URL_DATASHARE'),
  leadCreation: basicClient('BASE_URL_LEADCREATION'),
  creditLimit: bearerClient('BASE_URL_ACCOUNTS'),
  notification: bearerClient('BASE_URL_NOTIFICATION'),
  personalisation: bearerClient('BASE_URL_PERSONALISATION'),
  applets: bearerClient('KXL_CONFIG_URL', {isVersioned: false}),
  spotloStatus: bearerClient('SPOTLO_STATUS_URL', {isVersioned: false}),
  spotloProduct: bearerClient('SPOTLO_PRODUCT_URL', {isVersioned: false}),
  payment: bearerClient('BASE_URL_PAYMENT'),
  voiceShare: bearerClient('BASE_URL_ACCOUNTS'),
};

/** Call options that name the subscriber, beside any further headers. Without a number in its "27" form nothing is sent. */
export const forNumber = (msisdn: string, headers?: HeaderTable) => ({
  headers: {'X-Customer-Id': msisdn, ...headers},
  lacksNumber: !/^27\d{9}$/.test(msisdn),
});

/** Call options for cards and payments. The user's identity subject may be given with or without its prefix. */
export const forPayer = (msisdn: string, sub: string) => forNumber(msisdn, {'X-Auth-Id': authIdOf(sub)});
