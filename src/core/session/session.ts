import {forgetAppletData} from '@/core/applets/appletsCache';
import {CREDENTIALS} from '@/core/config/holders';
import {log} from '@/core/log';
import {queryClient} from '@/core/query/queryClient';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {setViewUnderOverlay} from '@/core/stores/overlay';
import {RestoreApplets, updateAppStore, useAppStore} from '@/core/stores/useAppStore';
import {useCustomerProfileType, type CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {useSession} from '@/core/stores/useSession';
import {useViewState} from '@/core/stores/useViewState';
import {biometrics} from '@/platform/biometrics';
import {restartApp} from '@/platform/restart';
import {stampIdleDeadline, validateSessionTimeout} from './idleDeadline';
import {setLoginRedirectHandler} from './loginRedirect';
import {authNativeValidateToken, refreshToken, releaseTokens, replaceTokens} from './refresh';
import {admitBy, closeRoads, isAdmitted, isTakenOver} from './roads';
import {announceSignOut, watchForSignOut} from './signOuts';
import {authNativeGetAuthUserDetails, authNativeGetTokenFromStorage} from './tokens';
import {profileTypeOf, userDataOf, type IdTokenClaims, type UserData} from './userData';
import {readUserSummary, removeUserSummary, storeUserSummary} from './userSummary';

export {triggerLoginRedirect} from './loginRedirect';

export type LoginOptions = {firstTimeUser?: boolean; signInWithDifferentUser?: boolean};

function storeUser(user: UserData | null) {
  return Promise.all([
    appStorage({key: STORAGE_KEY.IS_USER_LOGGED_IN, type: 'setItem', value: user !== null}),
    appStorage({key: STORAGE_KEY.USER_DATA, type: 'setItem', value: user}),
  ]);
}

function readClaims(): IdTokenClaims | undefined {
  try {
    return authNativeGetAuthUserDetails();
  } catch {
    return undefined;
  }
}

/** Runs once at start: ends with the user signed in or at the login flow, and with `isSessionValid` set. */
export async function startSession() {
  // Biometric login is offered to whoever has left them here.
  CREDENTIALS.value = authNativeGetTokenFromStorage() ?? {};
  closeRoads();
  useSession.getState().setSession(null);
  try {
    // The identity provider comes last: who has to log in anyway does not wait for it.
    const hasEnded = (await validateSessionTimeout()) || storage.getBoolean(STORAGE_KEY.USER_LOGGED_OUT);
    if (hasEnded || !(await authNativeValidateToken()).isValidSession) return await authNativeRedirectToLogin();
    const profile = profileTypeOf(authNativeGetAuthUserDetails());
    admitBy('alreadySignedIn');
    await authNativeLoginSuccess({}, profile);
  } catch (error) {
    log.warn('ChooseDefaultCustomerProfile error:', error);
    await authNativeRedirectToLogin();
  }
}

/**
 * Signs in the holder of the tokens, if one of the roads into a session is open. Without a `profile` that has a number it
 * is the personal one where the user has a personal number.
 */
export async function authNativeLoginSuccess(options: LoginOptions = {}, profile?: CustomerProfileType) {
  if (!isAdmitted()) return;
  const claims = readClaims();
  if (!claims) {
    useViewState.getState().setViewState('root');
    restartApp();
    return;
  }

  const customerProfileType = profileTypeOf(claims, profile);
  const user = userDataOf(claims, customerProfileType);
  const authId = claims.email || claims.phone_number;
  const isOtherNumber = readUserSummary()?.defaultLinkedNumber?.msisdn !== user.defaultLinkedNumber?.msisdn;
  if (authId) {
    storeUserSummary({
      id: user.sub,
      userId: user.email || user.phoneNumber,
      authId,
      defaultLinkedNumber: user.defaultLinkedNumber,
    });
  }
  useCustomerProfileType.setState({customerProfileType});

  const hasSignedOut = watchForSignOut();
  await Promise.all([storeUser(user), isOtherNumber && forgetAppletData()]);
  await updateAppStore();
  if (hasSignedOut()) return;
  setViewUnderOverlay('root');
  useSession.getState().setSession(true);
  if (options.firstTimeUser || options.signInWithDifferentUser) {
    await appStorage({key: STORAGE_KEY.IS_FIRST_TIME_USER, type: 'setItem', value: false});
  }
}

/**
 * Renews the tokens and rebuilds the user from their claims, or goes to the login flow when they are refused. Does
 * nothing while no road into a session is open.
 */
export async function authNativeValidateSession(profile = useCustomerProfileType.getState().customerProfileType) {
  if (!isAdmitted()) return;
  const hasSignedOut = watchForSignOut();
  const {isValidSession} = await authNativeValidateToken(true);
  if (hasSignedOut()) return;
  await (isValidSession ? authNativeLoginSuccess({}, profile) : authNativeRedirectToLogin());
}

/**
 * Takes on default numbers that have changed since the user's record was built: in another window, or before a renewal
 * that got no answer and is made up for here. They change who pays, so `isSafe` is asked once the tokens are there.
 */
export async function takeOnNewNumbers(isSafe: () => boolean) {
  const hasSignedOut = watchForSignOut();
  const stored = authNativeGetTokenFromStorage();
  const tokens = await refreshToken(stored, stored?.isRenewalOwed).catch(() => null);
  if (!tokens || hasSignedOut() || isTakenOver() || !isSafe()) return;
  const profile = useCustomerProfileType.getState().customerProfileType;
  const {linkedCustomers} = userDataOf(authNativeGetAuthUserDetails(), profile);
  const known = useAppStore.getState().appStoreZust.userData?.linkedCustomers;
  if (JSON.stringify(linkedCustomers) !== JSON.stringify(known)) await authNativeLoginSuccess({}, profile);
}

/** A restart that the user has asked for. Time spent in the app is no idle time, so it does not end the session. */
export async function restartInSession() {
  if (isAdmitted()) await stampIdleDeadline();
  restartApp();
}

function markSignedOut() {
  announceSignOut();
  closeRoads();
  storage.set(STORAGE_KEY.USER_LOGGED_OUT, true);
}

async function authNativeRedirectToLogin() {
  markSignedOut();
  // Kept tokens serve the quick login alone, and a browser cannot hide them.
  if (!biometrics.isPossible()) replaceTokens(null);
  useViewState.getState().setViewState('loginRegister');
  await storeUser(null);
  await Promise.all([RestoreApplets(), forgetAppletData()]);
  queryClient.clear();
  useSession.getState().setSession(true);
}

/**
 * Leaves a session that another window has ended or replaced. What is stored belongs to that window by now, so nothing
 * is written.
 */
export async function leaveIfTakenOver() {
  if (!isTakenOver()) return;
  closeRoads();
  announceSignOut();
  releaseTokens();
  useViewState.getState().setViewState('loginRegister');
  await updateAppStore();
  queryClient.clear();
}

setLoginRedirectHandler(authNativeRedirectToLogin);

/** Forgets the user altogether, so that only the PIN leads back in. Follow it with `triggerLoginRedirect`. */
export function authNativeRemoveSessionToken() {
  markSignedOut();
  replaceTokens(null);
  removeUserSummary();
}

/** Whether a user is signed in, once the start-up check has ended. For whatever reaches the app from outside. */
export async function isSignedInAfterStart() {
  if (!useSession.getState().isSessionValid) {
    await new Promise<void>(resolve => {
      const unsubscribe = useSession.subscribe(({isSessionValid}) => {
        if (!isSessionValid) return;
        unsubscribe();
        resolve();
      });
    });
  }
  return isAdmitted() && useAppStore.getState().appStoreZust.isUserLoggedIn;
}
