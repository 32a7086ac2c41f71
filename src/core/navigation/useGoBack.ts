import {NavigationContext, useIsFocused} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent, useState} from 'react';
import {useIsMounted} from '@/core/interaction/useIsMounted';
import {goBackOrHome} from './navigationRef';

/** Gives a way to ask later, as when an answer arrives, whether the caller is still there and its screen the one shown. */
export function useIsStillShown() {
  const navigation = useContext(NavigationContext);
  const isMounted = useIsMounted();
  return () => isMounted() && (navigation?.isFocused() ?? true);
}

/**
 * For a press or a timer that leaves the screen: `leave` runs only while the caller's screen is the one shown, so the
 * second tap of a double tap moves nothing.
 */
export function useWhileShown<Args extends unknown[]>(leave: (...args: Args) => unknown) {
  const isStillShown = useIsStillShown();
  return (...args: Args) => {
    if (isStillShown()) leave(...args);
  };
}

/** Closes the caller's screen, and never another. */
export const useGoBack = (): (() => void) => useWhileShown(goBackOrHome);

/** For a screen whose business may end while another covers it: leaves it once it is the one shown, perhaps at once. */
export function useCloseWhenShown(leave: () => unknown = goBackOrHome) {
  const [isOver, setIsOver] = useState(false);
  const isFocused = useIsFocused();
  const close = useEffectEvent(useWhileShown(leave));

  useEffect(() => {
    if (isOver && isFocused) close();
  }, [isOver, isFocused]);

  return () => setIsOver(true);
}
