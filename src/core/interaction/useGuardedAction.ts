import {useCallback, useInsertionEffect, useRef} from 'react';
import {ignorePress} from './movement';

const DOUBLE_TAP_MS = 500;

/**
 * Guards whatever cannot be undone. A call while the action runs, within 500 ms of its start, or after the component
 * has gone, does nothing and gives undefined. The function handed back never changes and always runs the latest action.
 */
export function useGuardedAction<Args extends unknown[], Result>(action: (...args: Args) => Result | Promise<Result>) {
  // Empty once the component has gone: a press arrives 250 ms late, and by then the user may have left.
  const latest = useRef<typeof action>(undefined);
  // Not state: the second tap of a double tap arrives before the next drawing.
  const guard = useRef({isRunning: false, startedAt: -Infinity});

  // An insertion effect runs before those of the children, which may already call the action.
  useInsertionEffect(() => {
    latest.current = action;
    return () => (latest.current = undefined);
  });

  return useCallback(async (...args: Args): Promise<Result | undefined> => {
    const now = performance.now();
    if (!latest.current || guard.current.isRunning || now - guard.current.startedAt < DOUBLE_TAP_MS) {
      ignorePress();
      return undefined;
    }
    guard.current = {isRunning: true, startedAt: now};
    try {
      return await latest.current(...args);
    } finally {
      guard.current.isRunning = false;
    }
  }, []);
}
