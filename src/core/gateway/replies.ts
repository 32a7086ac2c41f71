import {textOrNone} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {RequestError, type Reply} from './request';

// One rule for every reader: an answer in which the service says no, or which holds nothing that the reader needs, is a
// failure, so that no screen draws it as "none" or "R0". The codes in `statusCode` are no part of it: 0, 200 and 201 are
// all good answers somewhere, so each area judges its own.

const isEmpty = (data: unknown) => data == null || data === '';
const unreadable = (reply: Reply) => new RequestError('The answer could not be read', reply);

/** Whether a service says no in a record that came with a good status. Services write the word in any case. */
export const isRefusal = (answer: unknown) =>
  isRecord(answer) && /^(error|failed)$/i.test(textOrNone(answer.statusMessage)?.trim() ?? '');

const messageIn = (said: unknown) => textOrNone(isRecord(said) ? said.message : said);

/** A no inside a good status as a failure. Its reason also stands in `message`, where whoever tells of it looks. */
export function refusal(reply: Reply) {
  const {message, errorMessage, error, errors} = isRecord(reply.data) ? reply.data : {};
  const complaints = [errorMessage, isRecord(error) && error, errors].flat();
  const reason = message ? undefined : complaints.map(messageIn).find(Boolean);
  const data = reason ? {...(reply.data as object), message: reason} : reply.data;
  return new RequestError('The service refused', {...reply, data});
}

async function granted(call: Promise<Reply>) {
  const reply = await call;
  if (isRefusal(reply.data)) throw refusal(reply);
  return reply;
}

/** For a service in which only 200 and 201 say that a change was made. */
export async function carriedOut(call: Promise<Reply>) {
  const reply = await call;
  if (reply.status !== 200 && reply.status !== 201) throw new RequestError('The change was not made', reply);
  return reply;
}

async function filled(call: Promise<Reply>) {
  const reply = await call;
  if (isEmpty(reply.data)) throw unreadable(reply);
  return reply;
}

/** The members of which an answer must hold at least one. Any record will do when none is named. */
type Needed<Shape> = (keyof Shape & string)[];

const holdsAny = (record: unknown, needed: string[]) =>
  isRecord(record) && (needed.length === 0 || needed.some(name => !isEmpty(record[name])));

/** The reply's body, null when there is none. A web page (from a proxy or a hot-spot's login) is a failure. */
export async function bodyOf(call: Promise<Reply>): Promise<unknown> {
  const reply = await granted(call);
  if (typeof reply.data === 'string' && reply.data.trimStart().startsWith('<')) throw unreadable(reply);
  return isEmpty(reply.data) ? null : reply.data;
}

/** The record that the reply holds, a refusal too, for callers that judge the service's word themselves. */
export async function answerOf<Shape>(call: Promise<Reply>): Promise<Shape | null> {
  const reply = await call;
  if (isEmpty(reply.data)) return null;
  if (!isRecord(reply.data)) throw unreadable(reply);
  return reply.data as Shape;
}

/** The record that the reply holds, null when the body is empty. Any other body is a failure. */
export async function recordOrNone<Shape>(call: Promise<Reply>, ...needed: Needed<Shape>): Promise<Shape | null> {
  const record = await answerOf<Shape>(granted(call));
  if (record && !holdsAny(record, needed)) throw unreadable(await call);
  return record;
}

/** The records that the reply lists, none when the body is empty. Any other body is a failure. */
export async function listOf<Row>(call: Promise<Reply>, ...needed: Needed<Row>): Promise<Row[]> {
  const reply = await granted(call);
  if (isEmpty(reply.data)) return [];
  if (!Array.isArray(reply.data)) throw unreadable(reply);
  const rows = reply.data.filter(row => holdsAny(row, needed));
  if (rows.length === 0 && reply.data.length > 0) throw unreadable(reply);
  return rows as Row[];
}

/** `recordOrNone` for what is never empty: no body is a failure too. */
export const filledRecordOf = <Shape>(call: Promise<Reply>, ...needed: Needed<Shape>) =>
  recordOrNone<Shape>(filled(call), ...needed) as Promise<Shape>;

/** `listOf` for a service that answers "none" with an empty list: no body is a failure too. */
export const filledListOf = <Row>(call: Promise<Reply>, ...needed: Needed<Row>) => listOf<Row>(filled(call), ...needed);

/** The answer that a failed call got, if it got one. */
export const replyOfFailure = (error: unknown) => (error instanceof RequestError ? error.response : undefined);

/** The record that a service refused a call with, also inside a good status; empty when it gave none. */
export function refusalOf<Shape>(error: unknown): Partial<Shape> {
  const data = replyOfFailure(error)?.data;
  return isRecord(data) ? (data as Partial<Shape>) : {};
}
