import {stampIdleDeadline} from './idleDeadline';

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

/** Only for the code of this folder that has seen the proof itself. */
export function admitBy(road: Road) {
  openRoad = road;
  void stampIdleDeadline();
}

export function closeRoads() {
  openRoad = undefined;
}

export const isAdmitted = () => openRoad !== undefined;
