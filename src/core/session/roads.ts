import {CREDENTIALS} from '@/core/config/holders';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {stampIdleDeadline} from './idleDeadline';
import {authNativeGetTokenFromStorage, subjectOf} from './tokens';

/**
 * Everything that may sign a user in, and what opens each road. The tokens stay on the phone after sign-out, so holding
 * them proves nothing: while no road is open, a link or a web page that asks for a session is ignored. A road stays
 * open until the next sign-out, which lets a signed-in user take on new claims or the other profile.
 */
export const ROADS_INTO_SESSION = {
  pin: 'the identity provider has accepted the PIN',
  biometrics: 'the user has switched biometric login on and has passed the prompt',
  alreadySignedIn: 'the app starts with a session that was neither logged out nor left idle',
};

export type Road = keyof typeof ROADS_INTO_SESSION;

let openRoad: Road | undefined;
let admittedUser: string | undefined;

/** Admits the holder of the tokens. Only for the code of this folder that has seen the proof itself. */
export function admitBy(road: Road) {
  openRoad = road;
  admittedUser = subjectOf(CREDENTIALS.value);
  storage.set(STORAGE_KEY.USER_LOGGED_OUT, false);
  void stampIdleDeadline();
}

export function closeRoads() {
  openRoad = undefined;
}

export const isAdmitted = () => openRoad !== undefined;

/** Whether another window of the browser has signed this window's user out, or somebody else in. */
export const isTakenOver = () =>
  isAdmitted() &&
  (storage.getBoolean(STORAGE_KEY.USER_LOGGED_OUT) === true ||
    subjectOf(authNativeGetTokenFromStorage()) !== admittedUser);
