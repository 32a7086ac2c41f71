import {CREDENTIALS, type AuthTokenSet} from '@/core/config/holders';
import {refusalOf, replyOfFailure} from '@/core/gateway/replies';
import {NotSentError} from '@/core/gateway/request';
import {settings} from '@/core/settings';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {sendEvents} from '@/core/telemetry/events';
import {grantRequest, isDirectRoad, profileServiceRequest, sendReported, tokensOf} from './identityProvider';
import {triggerLoginRedirect} from './loginRedirect';
import {isAdmitted, isTakenOver} from './roads';
import {watchForSignOut} from './signOuts';
import {
  bearer,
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

async function renew(tokens: AuthTokenSet): Promise<AuthTokenSet | null> {
  const owner = tokenOwner;
  let isRevoked = false;
  const renewed = await doRefreshTokenRequest(tokens).catch((failure: unknown) => {
    isRevoked = refusalOf<{error: string}>(failure).error === 'invalid_grant';
    return null;
  });
  if (owner !== tokenOwner) return null;
  pendingRefresh = undefined;
  const stored = authNativeGetTokenFromStorage();
  // Another window has newer tokens by now, another user's, or none.
  if (stored?.refresh_token !== tokens.refresh_token) return refreshToken(stored);
  // A new PIN revokes them, for example. No page would load any more.
  if (isRevoked && isAdmitted()) await triggerLoginRedirect();
  if (!renewed) return null;
  authNativeSetTokenToStorage(renewed);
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
  if (!force && isTokenFresh(tokens)) {
    CREDENTIALS.value = tokens;
    return tokens;
  }
  pendingRefresh ??= renew(tokens);
  return pendingRefresh;
}

/** Renews the held tokens at once, to pick up new claims. */
export const forceTokenRefresh = () => refreshToken(readHeldTokens(), true);

/** Forgets the tokens in this window only. A refresh that is still out belongs to the former session and is dropped. */
export function releaseTokens() {
  tokenOwner += 1;
  pendingRefresh = undefined;
  CREDENTIALS.value = {};
}

/** Takes the tokens of a login, or none. */
export function replaceTokens(tokens: AuthTokenSet | null) {
  releaseTokens();
  if (tokens) authNativeSetTokenToStorage(tokens);
  else storage.remove(STORAGE_KEY.AUTH_TOKEN);
}

/** Whether the stored tokens are usable, after a refresh if they need one. */
export async function authNativeValidateToken(force = false): Promise<{isValidSession: boolean}> {
  const owner = tokenOwner;
  const tokens = await refreshToken(authNativeGetTokenFromStorage(), force).catch(() => null);
  // Callers sign out on a no, so the answer must be about whoever holds the session now.
  if (owner !== tokenOwner) return authNativeValidateToken();
  return {isValidSession: tokens !== null};
}

/**
 * Makes a call with the user's token, renewed first if it has run out. A 401 was refused before anything was done: the
 * token is renewed then, and the call made once more. Nothing is sent for a user who has signed out meanwhile.
 */
export async function callAsUser<Result>(send: (authorization?: string) => Promise<Result>): Promise<Result> {
  const hasSignedOut = watchForSignOut();

  function sendWith({access_token}: AuthTokenSet) {
    if (hasSignedOut() || isTakenOver()) throw new NotSentError('The user has signed out');
    return send(bearer(access_token));
  }

  const held = readHeldTokens();
  const isFresh = isTokenFresh(held);
  // After a failed refresh the service judges the old token.
  const renewed = isFresh || Object.keys(held).length === 0 ? null : await refreshToken(held);
  try {
    return await sendWith(renewed ?? held);
  } catch (error) {
    if (!isFresh || replyOfFailure(error)?.status !== 401 || hasSignedOut()) throw error;
    const current = readHeldTokens();
    // Another call may have renewed it already.
    const isRenewed = current.access_token !== held.access_token;
    const latest = isRenewed ? current : await refreshToken(current, true);
    if (!latest) throw error;
    return sendWith(latest);
  }
}
