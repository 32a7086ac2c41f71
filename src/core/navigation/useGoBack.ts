import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';
import {goBackOrHome} from './navigationRef';

/**
 * For a press or a timer that leaves the screen: `leave` runs only while the caller's screen is the one shown, so the
 * second tap of a double tap moves nothing.
 */
export function useWhileShown<Args extends unknown[]>(leave: (...args: Args) => unknown) {
  const navigation = useContext(NavigationContext);
  return (...args: Args) => {
    if (navigation?.isFocused() ?? true) leave(...args);
  };
}

/** Closes the caller's screen, and never another. */
export const useGoBack = (): (() => void) => useWhileShown(goBackOrHome);
