// Until the last areas that use them have a `changes.ts`.
import {isRefused} from '@/core/changes/verdicts';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';

/** Whether a failed call may have been carried out. */
export const isUnconfirmed = (error: unknown) => !isRefused(error);

const CHANGED_BY_PURCHASE = [
  keys.dashboard(),
  keys.balances(),
  keys.history(),
  keys.recentTransactions(),
  keys.points(),
  keys.wallet(),
];

/** Reads the balances and the history again, the old ones staying in sight. */
export const reloadDashboard = () =>
  CHANGED_BY_PURCHASE.forEach(queryKey => void queryClient.invalidateQueries({queryKey}));
