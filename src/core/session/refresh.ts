import {isOrdering, untilOrderIsRead} from '@/core/changes/waitForOrder';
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
import {untilSignOut, watchForSignOut} from './signOuts';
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
  return {
    ...tokens,
    ...fresh,
    id_token: fresh.id_token || tokens.id_token,
    refresh_token: fresh.refresh_token || tokens.refresh_token,
    isRenewalOwed: false,
  };
}

/** Whoever is charged has to learn it. */
async function signOutAfterOrder() {
  const hasSignedOut = watchForSignOut();
  await untilOrderIsRead();
  if (isAdmitted() && !hasSignedOut()) await triggerLoginRedirect();
}

/** Leads to the login: with dead tokens no page would load any more. */
async function endSession(wasOrdering: boolean) {
  // Not awaited: the order itself may be waiting for tokens.
  if (wasOrdering || isOrdering()) void signOutAfterOrder();
  else if (isAdmitted()) await triggerLoginRedirect();
}

/** The one judge of a session: null means that it is over. Only a refusal ends it, so no answer gives the old tokens. */
async function renew(tokens: AuthTokenSet): Promise<AuthTokenSet | null> {
  const owner = tokenOwner;
  // The balances are read anew as an order ends, so their refusal may come while its outcome is told.
  const wasOrdering = isOrdering();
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
  // A new PIN revokes them, for example.
  if (isRevoked) {
    await endSession(wasOrdering);
    return null;
  }
  // Another window may have renewed the stored ones meanwhile.
  const latest = renewed ?? {...stored, isRenewalOwed: true};
  authNativeSetTokenToStorage(latest);
  return latest;
}

/**
 * The tokens to go on with, renewed if they last 30 seconds or less, or null when the session is over. They are already
 * held, and stored if they are new. All callers share the one request that is under way.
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

/** The identity token, for the services that want it beside the access token. It is renewed first if it has run out. */
export async function freshIdToken() {
  const held = readHeldTokens();
  const isFresh = isTokenFresh({...held, access_token: held.id_token});
  const renewed = isFresh ? null : await untilSignOut(refreshToken(held, true));
  return (renewed ?? held).id_token ?? '';
}

/** For claims that may have changed: Home renews the tokens as soon as it is shown. */
export function oweRenewal() {
  const stored = authNativeGetTokenFromStorage();
  // Another window may have logged out by now: its user's tokens must not come back.
  if (stored) authNativeSetTokenToStorage({...stored, isRenewalOwed: true});
}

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

/** Whether the session goes on, after a refresh if the stored tokens need one. */
export async function authNativeValidateToken(force = false): Promise<{isValidSession: boolean}> {
  const owner = tokenOwner;
  const tokens = await refreshToken(authNativeGetTokenFromStorage(), force).catch(() => null);
  // Callers sign out on a no, so the answer must be about whoever holds the session now.
  if (owner !== tokenOwner) return authNativeValidateToken();
  return {isValidSession: tokens !== null};
}

/** A service has turned the user's token away, so nothing was done. What it says is about tokens, not for the user. */
class TokenRefusedError extends NotSentError {}

/**
 * Makes a call with the user's token, renewed first if it has run out. One that is refused for its token is made once
 * more with a new one. Nothing is sent for a user who has signed out meanwhile.
 */
export async function callAsUser<Result>(send: (authorization?: string) => Promise<Result>): Promise<Result> {
  const hasSignedOut = watchForSignOut();

  async function sendWith({access_token}: AuthTokenSet) {
    if (hasSignedOut() || isTakenOver()) throw new NotSentError('The user has signed out');
    try {
      return await send(bearer(access_token));
    } catch (error) {
      throw replyOfFailure(error)?.status === 401 ? new TokenRefusedError('The service refused the token') : error;
    }
  }

  const held = readHeldTokens();
  const isFresh = isTokenFresh(held);
  const wasOrdering = isOrdering();
  // After a refresh without an answer the service judges the old token.
  const renewed = isFresh || Object.keys(held).length === 0 ? null : await refreshToken(held);
  try {
    return await sendWith(renewed ?? held);
  } catch (error) {
    if (!(error instanceof TokenRefusedError) || hasSignedOut()) throw error;
    const current = readHeldTokens();
    // Another call, or window, may have renewed it already.
    const isRenewed = current.access_token !== held.access_token;
    if (!isFresh) {
      // Nothing can renew it, as when the login gave no refresh token.
      if (!held.refresh_token && !isRenewed) await endSession(wasOrdering);
      throw error;
    }
    const latest = isRenewed ? current : await refreshToken(current, true);
    if (!latest || latest.access_token === held.access_token) throw error;
    return sendWith(latest);
  }
}
