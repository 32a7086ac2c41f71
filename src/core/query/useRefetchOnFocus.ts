import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';

/** Refreshes a screen's data when it gains focus, at most once in `interval` milliseconds. */
export function useRefetchOnFocus(refetch: () => unknown, interval = 30000) {
  const lastCall = useRef(-Infinity);

  useFocusEffect(
    useCallback(() => {
      if (Date.now() - lastCall.current < interval) return;
      lastCall.current = Date.now();
      refetch();
    }, [refetch, interval]),
  );
}
