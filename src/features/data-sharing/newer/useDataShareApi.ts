import {textOf, type LooseValue} from '@/core/format/values';
import {gateway} from '@/core/gateway/clients';
import {bodyOf} from '@/core/gateway/replies';
import {RequestError, type Reply} from '@/core/gateway/request';
import {log} from '@/core/log';
import {reported} from '@/core/telemetry/events';
import {createRequestBody, dataShareOperations, type Operation, type RequestFields} from '../records/operations';
import {isBusinessRefusal, isHtmlResponse, statusOf} from '../records/records';
import {createError, createMsisdnValidationError, HTML_FAILURE} from './errors';
import {validateAndNormalizeMsisdn} from './msisdn';
import {logError, logRequest, logResponse, type LoggedCall} from './requestLog';

const NUMBER_FIELDS = ['msisdn', 'ownerMsisdn', 'beneficiaryMsisdn'];

/** The "27" form of a number that is about to be sent; `key` names it in a body. */
function checked(value: string, endpoint: string, key?: string) {
  const result = validateAndNormalizeMsisdn(value);
  if (result.ok) return result.normalized;
  const where = key ? ' in body' : '';
  log.warn(`⚠️ [DataShare API] Skipping request due to invalid MSISDN${where}:`, {endpoint, key, value, ...result});
  throw createMsisdnValidationError(value);
}

async function send(request: Omit<LoggedCall, 'startedAt'>, activity: string, start: () => Promise<Reply>) {
  const call = {...request, startedAt: Date.now()};
  logRequest(call);
  try {
    const reply = await reported(activity, call.body ?? call.headers, start());
    if (isHtmlResponse(reply.data)) throw new RequestError(HTML_FAILURE, reply);
    logResponse(call, reply);
    if (call.method === 'POST' && isBusinessRefusal(reply.data))
      throw new RequestError(statusOf(reply.data).statusMessage ?? 'Business error', reply);
    return await bodyOf(Promise.resolve(reply));
  } catch (failure) {
    logError(call, failure);
    throw createError(failure);
  }
}

async function createGetRequest({endpoint, activity}: Operation, msisdn: string) {
  const headers = {msisdn: checked(msisdn, endpoint)};
  return send({method: 'GET', endpoint, headers}, activity, () => gateway.dataShare.get(endpoint, {headers}));
}

async function createPostRequest({endpoint, activity}: Operation, fields: RequestFields) {
  const normalised = {...fields};
  for (const key of NUMBER_FIELDS) {
    const value = textOf(fields[key] as LooseValue);
    if (value.trim()) normalised[key] = checked(value, endpoint, key);
  }
  const body = createRequestBody(normalised);
  return send({method: 'POST', endpoint, body}, activity, () => gateway.dataShare.post(endpoint, body));
}

const api = dataShareOperations({get: createGetRequest, post: createPostRequest});

/** The data-share calls with every number checked first. Each fails with a `DataShareError`, also for a refusal in a 2xx. */
export const useDataShareApi = () => api;
