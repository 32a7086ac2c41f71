import {jwtDecode} from 'jwt-decode';
import {CREDENTIALS, type AuthTokenSet} from '@/core/config/holders';
import {isRecord, parseJson} from '@/core/helpers/json';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import type {IdTokenClaims} from './userData';

const REFRESH_MARGIN = 30_000;

/** The payload of a token, unverified. No token gives an empty record; a malformed one throws. */
export function decodeJWTToken(token?: string): IdTokenClaims & {exp?: number; services?: unknown} {
  return token ? jwtDecode(token) : {};
}

/** Whether the token lasts longer than `margin` milliseconds from now. */
export function isTokenFresh(token?: string, margin = REFRESH_MARGIN) {
  const {exp = 0} = decodeJWTToken(token);
  return exp * 1000 - margin > Date.now();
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

export function dropTokens() {
  storage.remove(STORAGE_KEY.AUTH_TOKEN);
  CREDENTIALS.value = {};
}

/** The claims of the identity token in use; none when there is no token. */
export function authNativeGetAuthUserDetails(): IdTokenClaims {
  const {services: _services, ...claims} = decodeJWTToken(CREDENTIALS.value?.id_token);
  return claims;
}
