import {useCallback, useLayoutEffect, useRef} from 'react';

const DOUBLE_TAP_MS = 500;

/**
 * Guards whatever spends money or cannot be undone. A call while the action runs, or within 500 ms of its start, does
 * nothing and gives undefined. The function handed back never changes and always runs the latest action.
 */
export function useGuardedAction<Args extends unknown[], Result>(action: (...args: Args) => Result | Promise<Result>) {
  const latest = useRef(action);
  // Not state: the second tap of a double tap arrives before the next drawing.
  const guard = useRef({isRunning: false, startedAt: -Infinity});

  useLayoutEffect(() => {
    latest.current = action;
  });

  return useCallback(async (...args: Args): Promise<Result | undefined> => {
    const now = performance.now();
    if (guard.current.isRunning || now - guard.current.startedAt < DOUBLE_TAP_MS) return undefined;
    guard.current = {isRunning: true, startedAt: now};
    try {
      return await latest.current(...args);
    } finally {
      guard.current.isRunning = false;
    }
  }, []);
}
