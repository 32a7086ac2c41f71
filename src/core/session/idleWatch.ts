import {AppState, type AppStateStatus} from 'react-native';
import {stampIdleDeadline, validateSessionTimeout} from './idleDeadline';
import {isAdmitted} from './roads';
import {leaveIfTakenOver, triggerLoginRedirect} from './session';

/** Short enough for a second window, or a start after a crash, to find a deadline that is still good. */
const STAMP_INTERVAL = 60_000;

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

async function goOnUnlessIdle() {
  if (await validateSessionTimeout()) await triggerLoginRedirect();
  else await stampIdleDeadline();
}

/** Signs out whoever comes back after the idle time while a road into a session is open, whatever the app shows. */
export function watchIdleTime() {
  let wasAway = isAway(AppState.currentState);

  const listener = AppState.addEventListener('change', state => {
    const hasReturned = wasAway && !isAway(state);
    const hasLeft = !wasAway && isAway(state);
    wasAway = isAway(state);
    if (hasReturned) void leaveIfTakenOver();
    if (!isAdmitted()) return;
    if (hasReturned) void goOnUnlessIdle();
    if (hasLeft) void stampIdleDeadline();
  });

  // Time spent in the app is no idle time, but a computer may sleep for hours with the app in front.
  const stamping = setInterval(() => {
    if (!wasAway && isAdmitted()) void goOnUnlessIdle();
  }, STAMP_INTERVAL);

  return () => {
    listener.remove();
    clearInterval(stamping);
  };
}
