import {Hono, type Context} from 'hono';
import {HTTPException} from 'hono/http-exception';
import type {ContentfulStatusCode} from 'hono/utils/http-status';
import {keys} from './keys';
import {findLine, linesOf, type State} from './state';
import type {Segment} from './state/lines';
import {userOfToken} from './tokens';

type Env = {Variables: {state: State}};
export type Call = Context<Env>;

/** A group of routes; each handler finds the sandbox's memory in `c.var.state`. */
export const service = () => new Hono<Env>();

/** Ends the call with an error reply. A text becomes its `message`. */
export function refuse(status: ContentfulStatusCode, reason: string | object): never {
  const body = JSON.stringify(typeof reason === 'string' ? {message: reason} : reason);
  throw new HTTPException(status, {res: new Response(body, {status, headers: {'Content-Type': 'application/json'}})});
}

/** A call that breaks the contract. The journal keeps the complaint, and a browser journey fails on it. */
export class SloppyCall extends Error {}

export function complain(message: string): never {
  throw new SloppyCall(message);
}

export const originOf = (c: Call) => new URL(c.req.url).origin;

/** A header that must be there, with exactly this value or in this form. */
export function header(c: Call, name: string, expected: string | RegExp = /./) {
  const value = c.req.header(name);
  if (value === undefined) complain(`The header ${name} is missing`);
  const fits = typeof expected === 'string' ? value === expected : expected.test(value);
  return fits ? value : complain(`The header ${name} is wrong`);
}

export const bearerOf = (value?: string) => value?.match(/^Bearer (\S+)$/)?.[1];

/** The JSON body, which must have these members. */
export async function body<Body>(c: Call, ...required: (keyof Body & string)[]): Promise<Body> {
  const record = await c.req.json().catch(() => complain('The body is no JSON'));
  const missing = required.find(name => record?.[name] === undefined);
  return missing ? complain(`The body lacks ${missing}`) : record;
}

/** The user whose access token came with the call. */
export const bearerUser = (c: Call) =>
  userOfToken(c.var.state, keys.audience, bearerOf(c.req.header('Authorization'))) ??
  refuse(401, 'The access token is missing, wrong or expired');

/** The headers of every gateway call, signed in or not. */
export function gatewayHeaders(c: Call, key = keys.gateway) {
  if (c.req.header('X-API-KEY') !== key) complain('The API key is missing or wrong');
  header(c, 'X-Device-IpAddress', /^/);
}

/** The signed-in user behind a gateway call. */
export function caller(c: Call, key = keys.gateway) {
  gatewayHeaders(c, key);
  return bearerUser(c);
}

export const segmentOf = (c: Call) => header(c, 'X-Customer-Segment', /^(CBU|EBU)$/) as Segment;

/** The line that `X-Customer-Id` names, anybody's. */
export function anyLine(c: Call, key = keys.gateway) {
  caller(c, key);
  return findLine(c.var.state, header(c, 'X-Customer-Id', /^27\d{9}$/)) ?? refuse(404, 'Unknown number');
}

/** The line that `X-Customer-Id` names, which the caller must have linked. */
export function ownLine(c: Call, key = keys.gateway) {
  const line = anyLine(c, key);
  return bearerUser(c).numbers.includes(line.msisdn) ? line : refuse(403, 'This number is not linked to the caller');
}

/** The caller's lines that the body lists, each with the entry that the reply repeats. */
export async function listedLines(c: Call) {
  ownLine(c);
  const listed = await body<{msisdn: string; isDefault: boolean}[]>(c);
  if (!Array.isArray(listed)) complain('The body must be the list of linked numbers');
  const own = linesOf(c.var.state, bearerUser(c));
  return listed.map(({msisdn, isDefault}) => ({
    line: own.find(line => line.msisdn === msisdn) ?? refuse(403, 'A listed number is not linked to the caller'),
    linkedNumber: {msisdn, isDefault},
  }));
}
