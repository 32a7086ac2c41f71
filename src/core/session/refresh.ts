import {CREDENTIALS, type AuthTokenSet} from '@/core/config/holders';
import {settings} from '@/core/settings';
import {sendEvents} from '@/core/telemetry/events';
import {grantRequest, isDirectRoad, profileServiceRequest, sendReported, tokensOf} from './identityProvider';
import {
  bearer,
  dropTokens,
  isTokenFresh,
  authNativeSetTokenToStorage,
  readHeldTokens,
  authNativeGetTokenFromStorage,
} from './tokens';

let pendingRefresh: Promise<AuthTokenSet | null> | undefined;
/** Counts the logins and session removals of this run. */
let tokenOwner = 0;

async function doRefreshTokenRequest(tokens: AuthTokenSet): Promise<AuthTokenSet> {
  const refresh_token = tokens.refresh_token?.trim();
  const request = isDirectRoad()
    ? grantRequest({grant_type: 'refresh_token', client_id: settings.AUTH0_CLIENTID, refresh_token})
    : profileServiceRequest('refreshToken', {refresh_token}, {Authorization: bearer(tokens.access_token)});
  const fresh = await tokensOf(sendReported('UserRefreshToken', request));
  return {...tokens, ...fresh, refresh_token: fresh.refresh_token || tokens.refresh_token};
}

async function renew(tokens: AuthTokenSet) {
  const owner = tokenOwner;
  const renewed = await doRefreshTokenRequest(tokens).catch(() => null);
  if (owner !== tokenOwner) return null;
  pendingRefresh = undefined;
  if (renewed) authNativeSetTokenToStorage(renewed);
  return renewed;
}

/**
 * A token set that lasts more than 30 seconds, or null when there is none to be had. A renewed set is already held and
 * stored. All callers share the one request that is under way.
 */
export async function refreshToken(tokens: AuthTokenSet | undefined, force = false): Promise<AuthTokenSet | null> {
  if (!tokens?.refresh_token) {
    sendEvents({activity: 'InvaildRefreshToken', requestBody: tokens});
    return null;
  }
  if (!force && isTokenFresh(tokens.access_token)) {
    CREDENTIALS.value = tokens;
    return tokens;
  }
  pendingRefresh ??= renew(tokens);
  return pendingRefresh;
}

/** Renews the held tokens at once, to pick up new claims. */
export const forceTokenRefresh = () => refreshToken(readHeldTokens(), true);

/** Takes the tokens of a login, or none. A refresh that is still out belongs to the former session and is dropped. */
export function replaceTokens(tokens: AuthTokenSet | null) {
  tokenOwner += 1;
  pendingRefresh = undefined;
  if (tokens) authNativeSetTokenToStorage(tokens);
  else dropTokens();
}

/** Whether the stored tokens are usable, after a refresh if they need one. */
export async function authNativeValidateToken(force = false): Promise<{isValidSession: boolean}> {
  const owner = tokenOwner;
  const tokens = await refreshToken(authNativeGetTokenFromStorage(), force).catch(() => null);
  // Callers sign out on a no, so the answer must be about whoever holds the session now.
  if (owner !== tokenOwner) return authNativeValidateToken();
  return {isValidSession: tokens !== null};
}

/** The `Authorization` value for the user's next call. After a failed refresh the service judges the old token. */
export async function fetchAuthorization() {
  const held = readHeldTokens();
  const needsRefresh = Object.keys(held).length > 0 && !isTokenFresh(held.access_token);
  const renewed = needsRefresh ? await refreshToken(held) : null;
  return bearer((renewed ?? held).access_token);
}
