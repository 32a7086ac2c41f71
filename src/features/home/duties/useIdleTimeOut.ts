import {useFocusEffect} from '@react-navigation/native';
import {useEffect} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {stampIdleDeadline, validateSessionTimeout} from '@/core/session/idleDeadline';
import {triggerLoginRedirect} from '@/core/session/session';

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

async function signOutIfIdle() {
  if (await validateSessionTimeout()) await triggerLoginRedirect();
}

function watchAppState() {
  let previous = AppState.currentState;
  const listener = AppState.addEventListener('change', state => {
    if (isAway(previous) && state === 'active') void signOutIfIdle();
    if (isAway(state)) void stampIdleDeadline();
    previous = state;
  });
  return () => listener.remove();
}

const stamp = () => void stampIdleDeadline();

/** Signs out a user who comes back to the app after the idle time. */
export function useIdleTimeOut() {
  useEffect(watchAppState, []);
  useFocusEffect(stamp);
}
