import {UNKNOWN} from '@/core/format/money';
import {textOf, textOrNone, type LooseValue} from '@/core/format/values';
import {refusal, replyOfFailure} from '@/core/gateway/replies';
import {NotSentError, RequestError, type Reply} from '@/core/gateway/request';
import {isRecord} from '@/core/helpers/json';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';

const isAmong = (phrases: RegExp[], text: string) => phrases.some(phrase => phrase.test(text));

/** But not "airtime outstanding" or "any time outside". */
const TIMED_OUT = /(?<!air)timed?.?out(?!s(ide|tand))|(deadline|time.?limit).?exceeded|no response/i;

/** Said by servers and proxies that broke down on the way, so that nobody knows how far a change has come. */
const BREAKDOWN = [
  /something went wrong|service.(temporarily.)?unavailable/i,
  /upstream|status (code )?[45]\d\d|conn(ection )?re(fus|set)|socket|exception|undefined|internal (\w+ )?error/i,
  /communicating with|(communication|network) (error|failure)/i,
  TIMED_OUT,
];

/** What is said when the service itself has not spoken. */
const STOCK_PHRASES = [
  /^(\d+ )?(there (was|is) |an? |internal |server |system |technical |un\w+ )*error( (has )?occurred)?(\W+(please )?try .*)?\W*$/i,
  /^(\d+ )?(fail(ed|ure)|unsuccessful|bad (gateway|request)|not found|forbidden|unauthorized)\W*$/i,
  /^(please )?try( again)?( later)?\W*$/i,
  ...BREAKDOWN,
];

/** What an answer without a complaint may have in a complaint's place. It is no reason for a refusal either. */
const NO_COMPLAINT = [
  /^([a-z]*0+|2\d\d|n\/?a|none|null|false|ok)?\W*$|^no.?(error|message)/i,
  /^(request )?(\w+ed )?success(ful(ly)?)?( \w+ed)?\W*$/i,
];

/** A heading that tells no reason. */
const COURTESY = /^(oops|(we.re |we are )?(very )?sorry)\W*$/i;

const BARE_CODE = /^[a-z]*\W?\d+\W*$/i;

/** The failed request behind an error; a client's own error keeps it as its cause. */
function requestErrorOf(error: unknown): RequestError | undefined {
  if (error instanceof RequestError) return error;
  return error instanceof Error && error.cause ? requestErrorOf(error.cause) : undefined;
}

/** All that the answer to a failed call says, the heading first. */
function textsIn(error: unknown): string[] {
  const record = replyOfFailure(requestErrorOf(error))?.data;
  if (!isRecord(record)) return [];
  const {title, subtitle, message, description, statusMessage, dsResponse, errorDetails} = record;
  const inside = [
    ...(isRecord(dsResponse) ? [dsResponse.statusMessage, dsResponse.message, dsResponse.supportMessage] : []),
    isRecord(errorDetails) && (errorDetails.supportMessage || errorDetails.statusMessage),
  ];
  const texts = [title, subtitle, message, description, statusMessage, ...inside];
  return [...new Set(texts.map(text => textOrNone(text)?.trim() ?? ''))];
}

/** The sentences with which a service refused a call; none when it gave none of its own. */
export const reasonsOf = (error: unknown) =>
  textsIn(error).filter(text => !isAmong([...STOCK_PHRASES, ...NO_COMPLAINT, BARE_CODE], text));

/** The same without a heading that tells no reason. */
export const explanationsIn = (error: unknown) => reasonsOf(error).filter(text => !COURTESY.test(text));

/** Beside a no it means that something was carried out, and perhaps paid: "Recharge successful. SMS failed." */
const YES_IN_WORDS = /(?<!\bno.|(n['’o]t|already)\b[^.]*)\bsuccess/i;

/** Why a service does not do it. */
const CLEAR_NO = [
  /declined|denied|rejected|refused|(?<!un)barred|exceeded|limit.?reached|insufficient|invalid/i,
  /n['’o]t.?(allowed|permitted|eligible|found)|n['’o]t(\W.*)?.?enough/i,
];

const NO_IN_WORDS = [...CLEAR_NO, /(?<!\b(no|without).?)error|fail(ed|ure)|unsuccessful|unable|n['’o]t.?successful/i];

/** Still waiting, or interrupted. */
const OPEN_IN_WORDS = [/pending|processing|being.?processed|in.?progress|queued/i, TIMED_OUT];

const TECHNICAL = /technical (issue|problem|difficult|glitch|error|fault)/i;

/** Said by a server that does not know itself how far it has come. Beside it, only a clear no is one. */
const VAGUE = [
  TECHNICAL,
  /(unable to|n['’o]t( be)?) (process|complet)|\b(serv(er|ice)|system|back.?end)\b.*\b(busy|unavailable)/i,
];

/** It may be about the change ("could not be made"), about its end ("cannot be undone") or about the service. */
const CANNOT = /\b(can|could)(n?['’]t|.?not)\b|busy|unavailable|too.?many.?requests/i;

const wordOf = (said: unknown) => textOf(said as LooseValue).trim();

/** The texts and figures in a member, whatever its kind. */
const wordsIn = (said: unknown): string[] =>
  typeof said === 'object' && said ? Object.values(said).flatMap(wordsIn) : [wordOf(said)].filter(Boolean);

type Answer = Record<string, unknown>;

const complaintsIn = ({errorCode, errorMessage, errors, error, errorDetails}: Answer) => {
  const {statusMessage, supportMessage} = isRecord(errorDetails) ? errorDetails : {};
  return wordsIn([errorCode, errorMessage, errors, error, statusMessage, supportMessage]);
};

const sentencesIn = (answer: Answer) => [wordOf(answer.statusMessage), ...complaintsIn(answer)].join('. ');

function isNo(answer: Answer) {
  const {statusCode, status, success} = answer;
  const [complaint = 'none'] = complaintsIn(answer);
  return (
    wordOf(success) === 'false' ||
    [statusCode, status].some(code => /^[45]\d\d$/.test(wordOf(code))) ||
    /^(error|fail|failed|failure)$/i.test(wordOf(status)) ||
    isAmong(NO_IN_WORDS, sentencesIn(answer)) ||
    !isAmong([...NO_COMPLAINT, YES_IN_WORDS], complaint)
  );
}

/** What a gateway says that got no answer in time. The change may have been carried out all the same. */
const OVERDUE_CODES = [408, 502, 504, 524];

function hasBrokenDown(answer: Answer) {
  const said = sentencesIn(answer);
  return (
    [answer.statusCode, answer.status].some(code => OVERDUE_CODES.includes(Number(code))) ||
    TIMED_OUT.test(said) ||
    (isAmong([...BREAKDOWN, TECHNICAL], said) && !isAmong(CLEAR_NO, said))
  );
}

/**
 * What an answer with a good status says of the change that was asked for. Most services count any such answer as done,
 * in any words, so only a clear no is one. Waiting is told by `statusMessage` alone: `status` may be that of a thing, as
 * an invited member's "pending".
 */
export function verdictIn(answer: unknown): 'done' | 'refused' | 'unconfirmed' {
  if (!isRecord(answer) || /^success/i.test(wordOf(answer.statusMessage))) return 'done';
  if (hasBrokenDown(answer)) return 'unconfirmed';
  if (isNo(answer)) {
    const said = [sentencesIn(answer), ...[answer.title, answer.message, answer.description].map(wordOf)].join('. ');
    return isAmong([YES_IN_WORDS, TIMED_OUT], said) ? 'unconfirmed' : 'refused';
  }
  const isOpen = isAmong([...STOCK_PHRASES, ...OPEN_IN_WORDS, ...VAGUE, CANNOT], wordOf(answer.statusMessage));
  return isOpen ? 'unconfirmed' : 'done';
}

/** Whether a change may have been carried out, going by what a service says of it. */
export const leavesOpen = (text: string) => isAmong([YES_IN_WORDS, ...OPEN_IN_WORDS], text);

/** Whether a change that failed has certainly not been carried out. `isOrder` where it would cost something. */
export function isRefused(error: unknown, isOrder = false) {
  const failure = requestErrorOf(error);
  if (!failure) return false;
  const {status} = failure;
  if (failure instanceof NotSentError) return true;
  if (status === undefined || OVERDUE_CODES.includes(status)) return false;
  if (status < 300) return verdictIn(failure.response?.data) === 'refused';
  if (status < 500) return status >= 400;
  // After a server's error an order may have been charged, whatever is said. Any other change was refused where the answer
  // tells why, and where nothing in it leaves open how far the change has come.
  if (isOrder) return false;
  const said = textsIn(failure).join('. ');
  const reasons = explanationsIn(failure);
  return !leavesOpen(said) && (isAmong(VAGUE, said) ? isAmong(CLEAR_NO, reasons.join('. ')) : reasons.length > 0);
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
