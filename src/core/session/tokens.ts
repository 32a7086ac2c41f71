import {jwtDecode} from 'jwt-decode';
import {CREDENTIALS, type AuthTokenSet} from '@/core/config/holders';
import {isRecord, parseJson} from '@/core/helpers/json';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {onSignOut} from './signOuts';
import type {IdTokenClaims} from './userData';

const REFRESH_MARGIN = 30_000;

type TokenClaims = IdTokenClaims & {iat?: number; exp?: number; services?: unknown};

/** The user's tokens with their payloads, since every call to a service looks into two of them. */
const decoded = new Map<string, TokenClaims>();
const MOST_DECODED = 4;
onSignOut(() => decoded.clear());

/** The payload of a token, unverified. No token gives an empty record; a malformed one throws. */
export function decodeJWTToken(token?: string): TokenClaims {
  if (!token) return {};
  const known = decoded.get(token);
  if (known) return known;
  const claims = jwtDecode<TokenClaims>(token);
  // Renewed tokens take the place of old ones.
  if (decoded.size === MOST_DECODED) decoded.clear();
  decoded.set(token, claims);
  return claims;
}

/** Whether a service has sent a token with a payload, and not something else in its place. */
export function isReadable(token: unknown) {
  try {
    return typeof token === 'string' && token !== '' && isRecord(decodeJWTToken(token));
  } catch {
    return false;
  }
}

/** Whose tokens these are. Nothing when that cannot be read. */
export function subjectOf(tokens?: AuthTokenSet) {
  try {
    return decodeJWTToken(tokens?.id_token).sub;
  } catch {
    return undefined;
  }
}

/**
 * Whether the access token lasts longer than `margin` milliseconds from now. Its life counts from the moment it came:
 * the phone's clock may be hours away from the service's.
 */
export function isTokenFresh({access_token, received_at}: AuthTokenSet = {}, margin = REFRESH_MARGIN) {
  const {iat, exp = 0} = decodeJWTToken(access_token);
  const now = Date.now();
  if (!iat || !received_at) return exp * 1000 - margin > now;
  // A token from the future came before the clock was set back.
  return received_at <= now && (exp - iat) * 1000 - margin > now - received_at;
}

export const bearer = (token?: string) => (token ? `Bearer ${token}` : undefined);

export function authNativeGetTokenFromStorage(): AuthTokenSet | undefined {
  const stored = parseJson(storage.getString(STORAGE_KEY.AUTH_TOKEN));
  return isRecord(stored) ? stored : undefined;
}

export const readHeldTokens = (): AuthTokenSet => authNativeGetTokenFromStorage() ?? CREDENTIALS.value ?? {};

export function authNativeSetTokenToStorage(tokens: AuthTokenSet) {
  storage.set(STORAGE_KEY.AUTH_TOKEN, JSON.stringify(tokens));
  CREDENTIALS.value = tokens;
}

/** The claims of the identity token in use; none when there is no token. */
export function authNativeGetAuthUserDetails(): IdTokenClaims {
  const {services: _services, ...claims} = decodeJWTToken(CREDENTIALS.value?.id_token);
  return claims;
}
