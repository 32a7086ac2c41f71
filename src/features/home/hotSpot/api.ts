import {baseAddress} from '@/core/gateway/addresses';
import {gateway} from '@/core/gateway/clients';
import {createClient} from '@/core/gateway/createClient';
import {recordOrNone} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {log} from '@/core/log';
import {callAsUser} from '@/core/session/refresh';
import {settings} from '@/core/settings';
import {reported} from '@/core/telemetry/events';
import type {DeviceAnswer} from './hotSpotRules';

const partnerHeaders = (correlationid = Date.now()) => ({
  correlationid,
  'x-country-code': 'ZAF',
  'x-api-key': settings.SPOTLO_X_API_KEY,
});

class DeviceVerificationService {
  /** The lookup stands on the root of the product service, outside its versioned part. */
  private readonly serviceRoot = createClient({
    baseURL: () => baseAddress('SPOTLO_PRODUCT_URL', false)?.replace(/\/v1\/spotlo\/?$/, '/'),
    headers: partnerHeaders,
    authorize: callAsUser,
  });

  /** The device in which the network last saw the number's SIM card; null when the lookup fails. */
  fetchDevice(msisdn: string) {
    return recordOrNone<DeviceAnswer>(this.serviceRoot.post('resource', {msisdn}, {isRead: true})).catch(error => {
      log.warn('fetchDevice error:', error);
      return null;
    });
  }
}

export const DeviceVerificationAPI = new DeviceVerificationService();

/** The service knows the subscriber by the token; the number only goes into the report. */
export function fetchValidatePlan(msisdn: string) {
  const now = Date.now();
  const call = gateway.spotloProduct.get(`validate-price-plan?transactionId=${now}`, {headers: partnerHeaders(now)});
  return recordOrNone<{message?: {status?: string}}>(reported('validatePlan', {msisdn}, call));
}

export function fetchPersonalisedOffer(msisdn: string) {
  const address = path`personalised-offers?transactionId=${settings.SPOTLO_TRANSACTION_ID}&offerType=myLocavaWifiOffers&bearerType=ALL&bearerDuration=ALL`;
  const call = gateway.spotloProduct.get(address, {headers: {...partnerHeaders(), 'x-country-code': undefined}});
  return recordOrNone<{personalisedOffers?: {offerId?: string}[]}>(reported('personalisedOffer', {msisdn}, call));
}
