import {UNKNOWN} from '@/core/format/money';
import {textOf, textOrNone, type LooseValue} from '@/core/format/values';
import {refusal, replyOfFailure} from '@/core/gateway/replies';
import {NotSentError, RequestError, type Reply} from '@/core/gateway/request';
import {isRecord} from '@/core/helpers/json';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';

/** What servers and proxies say when the service itself has not spoken, and a bare code. */
const STOCK_PHRASES = [
  /^(\d+ )?(an? |internal |server |technical |un\w+ )*error( (has )?occurred)?(\W+(please )?try .*)?\W*$/i,
  /^(\d+ )?(fail(ed|ure)|unsuccessful|bad (gateway|request)|not found|forbidden|unauthorized)\W*$/i,
  /^(undefined|[a-z]*\W?\d+)\W*$|something went wrong|service( temporarily)? unavailable/i,
  /upstream|time-?out|timed out|status code \d|econnre|socket hang up/i,
];

/** What an answer without a complaint may have in a complaint's place. It is no reason for a refusal either. */
const NO_COMPLAINT = /^([a-z]*0+|2\d\d|n\/?a|none|null|false|ok)?\W*$|^no.?error/i;

/** Beside a no it means that something was carried out, and perhaps paid: "Recharge successful. SMS failed." */
const YES_IN_WORDS = /(?<!\bno.|n['’o]t\b[^.]*)\bsuccess/i;

/** What says nothing of why a service refused. */
const NO_REASON = [...STOCK_PHRASES, NO_COMPLAINT, YES_IN_WORDS];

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
  return [...new Set(texts)].filter(text => !NO_REASON.some(empty => empty.test(text)));
}

const NO_IN_WORDS = [
  /(?<!\b(no|without).?)error|fail(ed|ure)|declined|denied|rejected|refused|(?<!un)barred|exceeded|limit.?reached/i,
  /insufficient|invalid|unsuccessful|unable|not.?(allowed|permitted|eligible|successful|found)|n['’o]t(\W.*)?.?enough/i,
];

/** Still waiting, or a "can't" that may be about the change ("could not be made") or its end ("cannot be undone"). */
const OPEN_IN_WORDS = [
  /pending|processing|in.?progress|queued|unavailable|too.?many.?requests/i,
  /\b(can|could)(n?['’]t|.?not)\b/i,
];

const wordOf = (said: unknown) => textOf(said as LooseValue).trim();

/** The texts and figures in a member, whatever its kind. */
const wordsIn = (said: unknown): string[] =>
  typeof said === 'object' && said ? Object.values(said).flatMap(wordsIn) : [wordOf(said)].filter(Boolean);

type Answer = Record<string, unknown>;

const sentencesIn = ({statusMessage, errorMessage}: Answer) => `${wordOf(statusMessage)} ${wordOf(errorMessage)}`;

function isNo(answer: Answer) {
  const {statusCode, status, success, errorCode, errorMessage, errors, error} = answer;
  const [complaint = 'none'] = wordsIn([errorCode, errorMessage, errors, error]);
  return (
    wordOf(success) === 'false' ||
    [statusCode, status].some(code => /^[45]\d\d$/.test(wordOf(code))) ||
    /^(error|fail|failed|failure)$/i.test(wordOf(status)) ||
    NO_IN_WORDS.some(no => no.test(sentencesIn(answer))) ||
    !(NO_COMPLAINT.test(complaint) || YES_IN_WORDS.test(complaint))
  );
}

/** What a gateway says that got no answer in time. The change may have been carried out all the same. */
const OVERDUE_CODES = [408, 502, 504, 524];
const isOverdue = (answer: Answer) =>
  [answer.statusCode, answer.status].some(code => OVERDUE_CODES.includes(Number(code))) ||
  /timed?.?out/i.test(sentencesIn(answer));

/**
 * What an answer with a good status says of the change that was asked for. Most services count any such answer as done,
 * in any words, so only a clear no is one. Waiting is told by `statusMessage` alone: `status` may be that of a thing, as
 * an invited member's "pending".
 */
export function verdictIn(answer: unknown): 'done' | 'refused' | 'unconfirmed' {
  if (!isRecord(answer) || /^success/i.test(wordOf(answer.statusMessage))) return 'done';
  if (isOverdue(answer)) return 'unconfirmed';
  if (isNo(answer)) return YES_IN_WORDS.test(sentencesIn(answer)) ? 'unconfirmed' : 'refused';
  return OPEN_IN_WORDS.some(open => open.test(wordOf(answer.statusMessage))) ? 'unconfirmed' : 'done';
}

/** Whether a change that failed has certainly not been carried out. */
export function isRefused(error: unknown) {
  const failure = requestErrorOf(error);
  if (!failure) return false;
  const {status} = failure;
  if (failure instanceof NotSentError) return true;
  if (status === undefined || OVERDUE_CODES.includes(status)) return false;
  if (status < 300) return verdictIn(failure.response?.data) === 'refused';
  return status < 500 ? status >= 400 : reasonsOf(failure).length > 0;
}

/** Whether a change that failed never left the phone, so that the user may simply try again. */
export const isNotSent = (error: unknown) => requestErrorOf(error) instanceof NotSentError;

const inGoodStatus = (data: unknown): Reply => ({data, status: 200, config: {url: '', method: 'post'}});

/** A no inside a good status, in the form of a failed call, so that both are read in one way. */
export const refusalIn = (answer: unknown) => refusal(inGoodStatus(answer));

const UNAVAILABLE = {
  statusMessage: 'Failed',
  message: "This offer isn't available.",
  description: 'Please choose another one.',
};

/**
 * Turns an order away before it is sent: without an id it may buy something else, without a price at any price. It counts
 * as refused and not as unsent, since trying again would end in the same way until the offers have been read anew.
 */
export function checkOffer(isNamed: boolean, price: unknown) {
  if (!isNamed || price === UNKNOWN)
    throw new RequestError('The offer has no id or no price', inGoodStatus(UNAVAILABLE));
}

/** The verdict on an answer that names a page to go on with. Each service has a word of its own for "accepted". */
export function judgePage(
  {orderRedirectUrl}: {orderRedirectUrl?: string},
  isAccepted: boolean,
  params?: WebviewScreenParams,
) {
  const url = textOf(orderRedirectUrl);
  return url && isAccepted ? {page: {url, ...params}} : 'refused';
}
