import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useSyncExternalStore} from 'react';

/** Whether the caller's screen is the one shown. What belongs to no screen always is. */
export function useIsScreenShown() {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (notify: () => void) => {
      const stops = navigation ? [navigation.addListener('focus', notify), navigation.addListener('blur', notify)] : [];
      return () => stops.forEach(stop => stop());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
