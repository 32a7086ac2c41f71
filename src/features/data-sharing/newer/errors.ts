import {textOf, type LooseValue} from '@/core/format/values';
import {refusalOf, replyOfFailure} from '@/core/gateway/replies';
import type {ButtonAction} from '../records/changes';
import {isBusinessRefusal, statusOf} from '../records/records';
import {ERROR_MESSAGES, getErrorMessage} from './errorMessages';
import {validateAndNormalizeMsisdn} from './msisdn';

/** What every failed call of the newer client rejects with. */
export type DataShareError = {
  type: 'NETWORK' | 'BUSINESS' | 'VALIDATION' | 'UNKNOWN';
  /** The service's own code, else the HTTP status; absent when no answer arrived. */
  code?: number;
  title: string;
  message: string;
  supportMessage?: string;
  retryable: boolean;
  buttonAction: ButtonAction;
};

const VALIDATION_ERROR_CODES = [400, 401, 422];
const RETRYABLE_ERROR_CODES = [500, 502, 503, 504];

export const HTML_FAILURE = 'API returned HTML instead of JSON';

export const failureTextOf = (failure: unknown) => (failure instanceof Error ? failure.message : '');

export function createError(failure: unknown): DataShareError {
  const reply = replyOfFailure(failure);
  if (!reply) {
    const {title, description, buttonAction} = ERROR_MESSAGES.NETWORK;
    return {type: 'NETWORK', title, message: description, retryable: true, buttonAction};
  }
  const {statusCode, statusMessage, supportMessage} = statusOf(reply.data);
  const sent = refusalOf<Record<'title' | 'description' | 'message', LooseValue>>(failure);
  const isBusiness = isBusinessRefusal(reply.data);
  const code = Number(statusCode) || reply.status;
  const key = failureTextOf(failure) === HTML_FAILURE ? 'HTML_RESPONSE' : isBusiness ? code : reply.status;
  const row = getErrorMessage(key, statusMessage || supportMessage);
  const retryable = RETRYABLE_ERROR_CODES.includes(reply.status);

  return {
    type: isBusiness ? 'BUSINESS' : VALIDATION_ERROR_CODES.includes(code) ? 'VALIDATION' : 'UNKNOWN',
    code,
    title: textOf(sent.title) || row.title,
    message: textOf(sent.description) || textOf(sent.message) || row.description,
    supportMessage,
    retryable,
    buttonAction: row.buttonAction ?? (retryable ? 'retry' : 'done'),
  };
}

export function createMsisdnValidationError(value: LooseValue): DataShareError {
  const result = validateAndNormalizeMsisdn(value);
  const {title, description, buttonAction} = ERROR_MESSAGES.INVALID_MSISDN;
  return {
    type: 'VALIDATION',
    code: 400,
    title,
    message: description,
    supportMessage: `Invalid MSISDN (${result.ok ? result.normalized : result.reason})`,
    retryable: false,
    buttonAction,
  };
}
