import {textOf, textOrNone} from '@/core/format/values';
import {isRefusal, replyOfFailure} from '@/core/gateway/replies';
import {NotSentError, RequestError} from '@/core/gateway/request';
import {isRecord} from '@/core/helpers/json';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';

/** What gateways and proxies say when the service itself has not spoken. */
const STOCK_PHRASE =
  /^(success|error|failed|failure|internal( server)? error|bad gateway|service( temporarily)? unavailable|unknown error|null|undefined)\W*$|upstream|time-?out|timed out/i;

/** The failed request behind an error; a client's own error keeps it as its cause. */
function requestErrorOf(error: unknown): RequestError | undefined {
  if (error instanceof RequestError) return error;
  return error instanceof Error && error.cause ? requestErrorOf(error.cause) : undefined;
}

/** The sentences with which a service refused a call, the heading first; none when it gave none of its own. */
export function reasonsOf(error: unknown): string[] {
  const record = replyOfFailure(requestErrorOf(error))?.data;
  if (!isRecord(record)) return [];
  const {title, message, description, statusMessage, dsResponse, errorDetails} = record;
  const inside = [
    isRecord(dsResponse) && dsResponse.statusMessage,
    isRecord(dsResponse) && dsResponse.message,
    isRecord(errorDetails) && errorDetails.supportMessage,
  ];
  const texts = [title, message, description, statusMessage, ...inside].map(text => textOrNone(text)?.trim() ?? '');
  return [...new Set(texts)].filter(text => text && !STOCK_PHRASE.test(text));
}

/** Whether a change that failed has certainly not been carried out. */
export function isRefused(error: unknown) {
  const failure = requestErrorOf(error);
  if (!failure) return false;
  const {status} = failure;
  if (failure instanceof NotSentError) return true;
  if (status === undefined || [408, 502, 504, 524].includes(status)) return false;
  if (status < 300) return isRefusal(failure.response?.data);
  return status < 500 ? status >= 400 : reasonsOf(failure).length > 0;
}

/** Whether a change that failed never left the phone, so that the user may simply try again. */
export const isNotSent = (error: unknown) => requestErrorOf(error) instanceof NotSentError;

/** A no inside a good status, in the form of a failed call, so that both are read in one way. */
export const refusalIn = (answer: unknown) =>
  new RequestError('The service refused', {data: answer, status: 200, config: {url: '', method: 'post'}});

/** The verdict on an answer that names a page to go on with. Each service has a word of its own for "accepted". */
export function judgePage(
  {orderRedirectUrl}: {orderRedirectUrl?: string},
  isAccepted: boolean,
  params?: WebviewScreenParams,
) {
  const url = textOf(orderRedirectUrl);
  return url && isAccepted ? {page: {url, ...params}} : 'refused';
}
