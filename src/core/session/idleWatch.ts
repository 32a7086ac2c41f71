import {AppState, type AppStateStatus} from 'react-native';
import {stampIdleDeadline, validateSessionTimeout} from './idleDeadline';
import {isAdmitted} from './roads';
import {triggerLoginRedirect} from './session';

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

async function signOutIfIdle() {
  if (await validateSessionTimeout()) await triggerLoginRedirect();
}

/** Signs out whoever comes back after the idle time while a road into a session is open, whatever the app shows. */
export function watchIdleTime() {
  let wasAway = isAway(AppState.currentState);
  const listener = AppState.addEventListener('change', state => {
    if (isAway(state) !== wasAway && isAdmitted()) void (wasAway ? signOutIfIdle() : stampIdleDeadline());
    wasAway = isAway(state);
  });
  return () => listener.remove();
}
