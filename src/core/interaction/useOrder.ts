import {useCallback} from 'react';
import {onSignOut} from '@/core/session/signOuts';
import {showLoading} from '@/core/stores/overlay';
import {useGuardedAction} from './useGuardedAction';
import {useWhileUncovered} from './useWhileUncovered';

/** The order under way, with the loaders that presses brought back while it ran. */
let running: {releases: (() => void)[]} | undefined;

onSignOut(() => (running = undefined));

/**
 * A guarded action for whatever spends money, airtime or points: one at a time in the whole app. While an order runs, a
 * press that would place another sends nothing, gives undefined, and covers the app with the loader until that order
 * ends. So an order never calls another, and a covered screen places none.
 * Hand it the recipient that the user saw, as an argument.
 */
export function useOrder<Args extends unknown[], Result>(action: (...args: Args) => Result | Promise<Result>) {
  const whileUncovered = useWhileUncovered(action);
  const place = useGuardedAction(async (...args: Args) => {
    const order: typeof running = {releases: []};
    running = order;
    try {
      return await whileUncovered(...args);
    } finally {
      if (running === order) running = undefined;
      for (const release of order.releases) release();
    }
  });

  return useCallback(
    async (...args: Args): Promise<Result | undefined> => {
      if (!running) return place(...args);
      running.releases.push(showLoading());
      return undefined;
    },
    [place],
  );
}
