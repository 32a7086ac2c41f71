import {gateway} from '@/core/gateway/clients';
import {bodyOf, replyOfFailure} from '@/core/gateway/replies';
import type {Reply} from '@/core/gateway/request';
import {reported} from '@/core/telemetry/events';
import {createRequestBody, dataShareOperations, type Operation} from '../records/operations';
import {isBusinessRefusal, statusOf} from '../records/records';

export type DataShareCallError = {
  /** The service's own code, else the HTTP status; absent when no answer arrived. Compare it by value. */
  code?: number | string;
  message: string;
  supportMessage?: string;
};

function createDataShareError(failure: unknown, words: string): DataShareCallError {
  const reply = replyOfFailure(failure);
  const {statusCode, statusMessage, supportMessage} = statusOf(reply?.data);
  return {
    code: statusCode || reply?.status,
    message: statusMessage || `Failed to ${words}`,
    supportMessage,
  };
}

async function send({activity, words}: Operation, requestBody: object, call: Promise<Reply>) {
  try {
    return await bodyOf(reported(activity, requestBody, call));
  } catch (failure) {
    throw createDataShareError(failure, words);
  }
}

const api = dataShareOperations({
  get: (operation, msisdn) => send(operation, {msisdn}, gateway.dataShare.get(operation.endpoint, {headers: {msisdn}})),
  post(operation, fields) {
    const body = createRequestBody(fields);
    return send(operation, body, gateway.dataShare.post(operation.endpoint, body));
  },
});

/** The data-share calls. Each resolves to what a 2xx answer holds, and else fails with a `DataShareCallError`. */
export const useDatashareApi = () => api;

/** Waits for a change. One that the service refuses by a code of its own fails too, with a `DataShareCallError`. */
export async function carriedOut(change: Promise<unknown>) {
  const body = await change;
  if (!isBusinessRefusal(body)) return;
  const {statusCode, statusMessage = '', supportMessage} = statusOf(body);
  throw {code: statusCode, message: statusMessage, supportMessage} satisfies DataShareCallError;
}
