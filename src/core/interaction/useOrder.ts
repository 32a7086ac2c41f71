import {SPENDING, take, useLocked} from '@/core/changes/locks';

/**
 * A guarded action for whatever spends money, airtime or points: one at a time in the whole app, under the same lock as
 * the changes that spend. So an order never calls another. Hand it the recipient that the user saw, as an argument.
 */
export const useOrder = <Args extends unknown[], Result>(action: (...args: Args) => Result | Promise<Result>) =>
  useLocked(SPENDING, async (...args: Args) => {
    const release = take(SPENDING);
    try {
      return await action(...args);
    } finally {
      release();
    }
  });
