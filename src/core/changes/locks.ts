import {useCallback} from 'react';
import {create} from 'zustand';
import {ignorePress, maySpend, noteMovement, pressedAt} from '@/core/interaction/movement';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useIsUncovered} from '@/core/interaction/useWhileUncovered';
import {onSignOut} from '@/core/session/signOuts';
import {showLoading} from '@/core/stores/overlay';

/** The app's one lock for whatever spends money, airtime or points. */
export const SPENDING = 'spending';

type Holder = {
  /** What the change was given. */
  input?: unknown;
  /** The loaders that presses brought back meanwhile. */
  loaders: (() => void)[];
};

/** What runs now, by the lock that it holds. */
export const useLocks = create<Partial<Record<string, Holder>>>(() => ({}));

/** When each lock was last handed back. */
const freedAt = new Map<string, number>();

onSignOut(() => {
  useLocks.setState({}, true);
  freedAt.clear();
});

/** Settles once nothing holds the lock, at once when it is free. */
export const whenFree = (lock: string) =>
  new Promise<void>(resolve => {
    if (!useLocks.getState()[lock]) return resolve();
    const stop = useLocks.subscribe(locks => {
      if (locks[lock]) return;
      stop();
      resolve();
    });
  });

/** Takes a free lock, and gives the way to hand it back. */
export function take(lock: string, input?: unknown) {
  const holder: Holder = {input, loaders: []};
  useLocks.setState({[lock]: holder});
  return () => {
    holder.loaders.forEach(release => release());
    freedAt.set(lock, performance.now());
    // The ending may be drawn a moment later than the buttons come back.
    if (lock === SPENDING) noteMovement();
    if (useLocks.getState()[lock] === holder) useLocks.setState({[lock]: undefined});
  };
}

/**
 * A guarded action of which one runs at a time in the whole app. While the lock is taken, a press sends nothing, gives
 * undefined, and covers the app with the loader until the lock is free. A screen that is covered sends nothing either.
 */
export function useLocked<Args extends unknown[], Result>(
  lock: string,
  action: (...args: Args) => Result | Promise<Result>,
) {
  const isUncovered = useIsUncovered();
  const isMeant = () => lock !== SPENDING || maySpend();
  const start = useGuardedAction((...args: Args) => (isUncovered() && isMeant() ? action(...args) : undefined));

  return useCallback(
    async (...args: Args): Promise<Result | undefined> => {
      const holder = useLocks.getState()[lock];
      if (holder) {
        holder.loaders.push(showLoading());
        return undefined;
      }
      // A busy phone delivers the second tap of a double tap after the answer to the first.
      if (pressedAt() < (freedAt.get(lock) ?? 0)) {
        ignorePress();
        return undefined;
      }
      return start(...args);
    },
    [lock, start],
  );
}
