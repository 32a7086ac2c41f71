/*
 * Signs and checks the sandbox's HS256 tokens and builds the answers to a login and a refresh.
 * Signing and reading share state.signingKey, and a token counts only for the audience it was
 * signed for. A login records its refresh token in state.refreshTokens under the user's id, then
 * adds it to what a refresh would answer.
 */
import {createHmac, randomUUID} from 'node:crypto';
import {keys} from './keys';
import {findLine, type State} from './state';
import type {User} from './state/users';

type Claims = {sub: string; aud: string; exp: number} & Record<string, unknown>;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signatureOf = (state: State, text: string) =>
  createHmac('sha256', state.signingKey).update(text).digest('base64url');

/**
 * The audience and times come after the spread, so claims cannot override them. The random jti
 * keeps two tokens signed within one second apart.
 */
export function signToken(state: State, aud: string, claims: {sub: string}, seconds = state.tokenSeconds) {
  const iat = Math.floor(Date.now() / 1000);
  const text = `${encode({alg: 'HS256', typ: 'JWT'})}.${encode({...claims, aud, iat, exp: iat + seconds, jti: randomUUID()})}`;
  return `${text}.${signatureOf(state, text)}`;
}

/** The claims of a token that was signed here, for this audience, and has not run out. */
export function readToken(state: State, aud: string, token = '') {
  const [head, body = '', signature] = token.split('.');
  // Checked before the body is parsed, so only text signed here reaches JSON.parse. A missing
  // token becomes '', which has no signature part and fails here.
  if (signature !== signatureOf(state, `${head}.${body}`)) return undefined;
  const claims: Claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  // exp is in seconds while Date.now() is in milliseconds, hence the factor.
  return claims.aud === aud && claims.exp * 1000 > Date.now() ? claims : undefined;
}

export const subjectOf = (user: User) => `auth0|${user.id}`;

export function userOfToken(state: State, aud: string, token?: string) {
  const claims = readToken(state, aud, token);
  // Without valid claims this compares with undefined, which no subject equals, so no user is
  // found.
  return state.users.find(user => subjectOf(user) === claims?.sub);
}

function identityClaims(state: State, user: User) {
  // Without a number there is no status; a number that has no line counts as Disabled. Fields left
  // undefined vanish from the token, because JSON.stringify drops them.
  const statusOf = (msisdn?: string) => msisdn && (findLine(state, msisdn)?.isActive ? 'Enabled' : 'Disabled');
  return {
    sub: subjectOf(user),
    email: user.email,
    emailVerified: user.email ? user.isVerified : undefined,
    phone_number: user.phone && `+${user.phone}`,
    phoneNumberVerified: user.phone ? user.isVerified : undefined,
    is_mfa_enrolled: false,
    username_linked: !user.phone || user.numbers.includes(user.phone),
    default_number: user.defaults.CBU,
    default_number_status: statusOf(user.defaults.CBU),
    ebu_default_number: user.defaults.EBU,
    ebu_default_number_status: statusOf(user.defaults.EBU),
  };
}

/** What a refresh answers: the refresh token stays the same and is not repeated. */
export const renewedTokens = (state: State, user: User) => ({
  access_token: signToken(state, keys.audience, {sub: subjectOf(user)}),
  id_token: signToken(state, keys.clientId, identityClaims(state, user), 36_000),
  token_type: 'Bearer',
  expires_in: state.tokenSeconds,
});

export function loginTokens(state: State, user: User) {
  const refresh_token = randomUUID();
  state.refreshTokens.set(refresh_token, user.id);
  return {...renewedTokens(state, user), refresh_token};
}
