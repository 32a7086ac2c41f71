import {gateway} from '@/core/gateway/clients';
import {bodyOf} from '@/core/gateway/replies';
import type {Reply} from '@/core/gateway/request';
import {log} from '@/core/log';
import {settings} from '@/core/settings';
import {reported} from '@/core/telemetry/events';
import {beneficiaryListOf, subscriberDetailsOf} from './records';
import {InvalidNumberError} from './refusals';
import {logError, logRequest, logResponse, type LoggedCall} from './requestLog';
import {validateAndNormalizeMsisdn} from './rules/msisdn';

/** The "27" form, in which the service takes every number. Without one nothing is sent. */
function numberFor(endpoint: string, msisdn: string) {
  const result = validateAndNormalizeMsisdn(msisdn);
  if (result.ok) return result.normalized;
  log.warn('⚠️ [DataShare API] Skipping request due to invalid MSISDN:', {endpoint, msisdn, ...result});
  throw new InvalidNumberError('The number has no "27" form');
}

async function send(call: LoggedCall, activity: string, request: Promise<Reply>) {
  logRequest(call);
  try {
    const reply = await reported(activity, call.body ?? call.headers, request);
    logResponse(call, reply);
    return await bodyOf(Promise.resolve(reply));
  } catch (failure) {
    logError(call, failure);
    throw failure;
  }
}

async function read(endpoint: string, activity: string, msisdn: string) {
  const headers = {msisdn: numberFor(endpoint, msisdn)};
  const request = gateway.dataShare.get(endpoint, {headers});
  return send({method: 'GET', endpoint, headers, startedAt: Date.now()}, activity, request);
}

async function post(endpoint: string, activity: string, numbers: Record<string, string>, more?: object) {
  const body = {
    transactionId: String(Date.now()),
    sourceIdentifier: settings.DATASHARE_SOURCE_IDENTIFIER || undefined,
    ...Object.fromEntries(Object.entries(numbers).map(([name, number]) => [name, numberFor(endpoint, number)])),
    ...more,
  };
  const request = gateway.dataShare.post(endpoint, body);
  return send({method: 'POST', endpoint, body, startedAt: Date.now()}, activity, request);
}

export const getSubscriberDetails = (msisdn: string) =>
  read('v1/subscriber-details', 'dataShareSubscriberDetails', msisdn).then(subscriberDetailsOf);

export const getBeneficiaryList = (msisdn: string) =>
  read('v3/beneficiary-list', 'dataShareBeneficiaryList', msisdn).then(beneficiaryListOf);

export const optInDataShare = (msisdn: string) => post('v1/opt-in', 'dataShareOptIn', {msisdn});

export const optOutDataShare = (msisdn: string) => post('v1/opt-out', 'dataShareOptOut', {msisdn});

/** The number that shares, and one that receives. */
export type Pair = {ownerMsisdn: string; beneficiaryMsisdn: string};

/** The most that a beneficiary may use, "-1" for no limit, in GB or MB. */
export type Limit = {limitValue: string; limitValueUom: string};

export const addBeneficiary = (pair: Pair, limit: Limit) =>
  post('v2/beneficiary', 'dataShareAddBeneficiary', pair, {action: 'Add', beneficiaryLimitValues: [limit]});

export const updateBeneficiaryLimit = (pair: Pair, limit: Limit) =>
  post('v2/beneficiary', 'dataShareUpdateBeneficiaryLimit', pair, {action: 'Update', beneficiaryLimitValues: [limit]});

export const removeBeneficiary = (pair: Pair) => post('v1/delink-beneficiary', 'dataShareRemoveBeneficiary', pair);
