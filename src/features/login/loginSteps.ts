import {LinkingMsisdn} from '@/core/api/user';
import {biometryUserEnabled} from '@/core/session/biometrics';
import {authNativeLogin} from '@/core/session/login';
import {forceTokenRefresh} from '@/core/session/refresh';
import type {LoginOptions} from '@/core/session/session';
import type {IdTokenClaims} from '@/core/session/userData';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {removeFriendlyUsername} from './credentials';

export type LoginCredentials = LoginOptions & {username: string; pin: string};

type LoginOutcome = {refusal: string} | {refusal?: undefined; hasLinkFailed: boolean};

const needsLinking = (claims: IdTokenClaims) =>
  claims.username_linked === false && !claims.default_number && !claims.ebu_default_number && !!claims.phone_number;

/** Has the PIN checked, and links the number of a user who registered with it. Nobody is signed in yet. Never fails. */
export async function logInWithPin(credentials: LoginCredentials): Promise<LoginOutcome> {
  const {username, pin, firstTimeUser, signInWithDifferentUser} = credentials;
  if (firstTimeUser || signInWithDifferentUser) {
    // Tells the home screen to look for a welcome gift.
    void appStorage({key: STORAGE_KEY.REWARDS_ECHECK, type: 'setItem', value: 'setRewardsECheck'});
  }
  const loginRes = await authNativeLogin({username: removeFriendlyUsername(username), password: pin});
  if (!loginRes.success) return {refusal: loginRes.data};

  if (!needsLinking(loginRes.data)) return {hasLinkFailed: false};

  const hasLinkFailed = await LinkingMsisdn(loginRes.token.id_token ?? '', 'false').then(
    () => false,
    () => true,
  );
  // Only a new identity token carries the number. Without one the tokens of this login stay in force.
  await forceTokenRefresh();
  return {hasLinkFailed};
}

/** Ask only after the login, which forgets the choice of whoever used the phone before. */
export function hasChosenBiometrics(isUsable: boolean) {
  return (isUsable && biometryUserEnabled('get')) || !!storage.getBoolean(STORAGE_KEY.BIOMETRY_USER_SKIPPED);
}

export function storeBiometricChoice(choice: 'enable' | 'skip') {
  if (choice === 'enable') biometryUserEnabled('set', true);
  else storage.set(STORAGE_KEY.BIOMETRY_USER_SKIPPED, true);
}
