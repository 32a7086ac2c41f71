import {textOrNone} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {RequestError, type Reply} from './request';

const unreadable = (reply: Reply) => new RequestError('The answer could not be read', reply);
const isEmpty = (data: unknown) => data == null || data === '';

/** Whether a service says no in a record that came with a good status. Services write the word in any case. */
export const isRefusal = (answer: unknown) =>
  isRecord(answer) && /^(error|failed)$/i.test(textOrNone(answer.statusMessage)?.trim() ?? '');

/** The reply's body, null when there is none. A web page (from a proxy or a hot-spot's login) is a failure. */
export async function bodyOf(call: Promise<Reply>): Promise<unknown> {
  const reply = await call;
  if (typeof reply.data === 'string' && reply.data.trimStart().startsWith('<')) throw unreadable(reply);
  return isEmpty(reply.data) ? null : reply.data;
}

/** The record that the reply holds, null when the body is empty. Any other body is a failure. */
export async function recordOf<Shape>(call: Promise<Reply>): Promise<Shape | null> {
  const reply = await call;
  if (isEmpty(reply.data)) return null;
  if (!isRecord(reply.data)) throw unreadable(reply);
  return reply.data as Shape;
}

/** For a record without which a screen has nothing to show: an empty body is a failure too. */
export async function filledRecordOf<Shape>(call: Promise<Reply>): Promise<Shape> {
  const record = await recordOf<Shape>(call);
  if (!record) throw unreadable(await call);
  return record;
}

/** The records that the reply lists, none when the body is empty. Any other body is a failure. */
export async function listOf<Row>(call: Promise<Reply>): Promise<Row[]> {
  const reply = await call;
  if (isEmpty(reply.data)) return [];
  if (!Array.isArray(reply.data)) throw unreadable(reply);
  return reply.data.filter(isRecord) as Row[];
}

/** The answer that a failed call got, if it got one. */
export const replyOfFailure = (error: unknown) => (error instanceof RequestError ? error.response : undefined);

/** The record that a service refused a call with; empty when it gave none. */
export function refusalOf<Shape>(error: unknown): Partial<Shape> {
  const data = replyOfFailure(error)?.data;
  return isRecord(data) ? (data as Partial<Shape>) : {};
}
