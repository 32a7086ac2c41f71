import {createHash} from 'node:crypto';

/** How an operation misbehaves. A delay alone only makes the true answer late. */
export type Fault = {
  status?: number;
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** No answer before this has settled. */
  until?: Promise<unknown>;
  /** `html`: a proxy's page in place of JSON. `empty`: no body. `silence`: no answer, ever. `offline`: no connection. */
  reply?: 'html' | 'empty' | 'silence' | 'offline';
  /** The true answer, but with members of the wrong kind. Each number spoils other members. */
  garble?: number;
  /** The operation is carried out all the same: only its answer is lost or spoilt. */
  isCarriedOut?: boolean;
  /** How many calls are hit; all when absent. */
  times?: number;
};

/** An operation is named by the end of its path, such as "dashboard" or "oauth/token"; "*" names all. */
export const isOperation = (name: string, path: string) => name === '*' || path.endsWith(`/${name}`);

export function takeFault(faults: Map<string, Fault>, path: string) {
  const [name, fault] = [...faults].findLast(([operation]) => isOperation(operation, path)) ?? [];
  if (name && fault?.times !== undefined && --fault.times <= 0) faults.delete(name);
  return fault;
}

/** Thrown where a real network would lose the connection. */
export class Offline extends TypeError {}

/** The faulty answer, or nothing when the true one is to follow. */
export async function answerOf({status, body, delay, until, reply}: Fault, signal?: AbortSignal) {
  if (until) await until;
  if (delay) await new Promise(resolve => setTimeout(resolve, delay));
  if (reply === 'silence') await new Promise(resolve => signal?.addEventListener('abort', resolve));
  if (reply === 'silence' || reply === 'offline') throw new Offline('Network request failed');
  const answer = (text: string | null, type: string) =>
    new Response(text, {status: status ?? 200, headers: {'Content-Type': type, 'Access-Control-Allow-Origin': '*'}});
  if (reply === 'html') return answer('<html><body><h1>Service unavailable</h1></body></html>', 'text/html');
  if (reply === 'empty') return answer(null, 'application/json');
  if (status === undefined && body === undefined) return undefined;
  return answer(JSON.stringify(body ?? {}), 'application/json');
}

const WRONG_KINDS = [null, {}, [], 7, 'text', true, [null]];

function spoil(value: unknown, seed: number): unknown {
  if (Array.isArray(value)) return [null, ...value.map((item, index) => spoil(item, seed + index))];
  if (typeof value !== 'object' || value === null) return value;
  const members = Object.entries(value).map(([name, member]) => {
    const lot = createHash('sha1').update(`${seed}${name}`).digest().readUInt16BE();
    return [name, lot % 4 === 0 ? WRONG_KINDS[(lot / 4) % WRONG_KINDS.length] : spoil(member, seed)];
  });
  return Object.fromEntries(members);
}

export async function garbled(response: Response, seed: number) {
  if (!response.headers.get('Content-Type')?.includes('json')) return response;
  return new Response(JSON.stringify(spoil(await response.json(), seed)), response);
}
