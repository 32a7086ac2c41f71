import type {UseQueryResult} from '@tanstack/react-query';
import type {DashboardRecord} from '@/core/api/records/balance';

/** Whether the dashboard's balances are on their way: at the start, and anew after whatever may have changed them. */
export const areBalancesComing = ({data, isFetching}: Pick<UseQueryResult<DashboardRecord>, 'data' | 'isFetching'>) =>
  isFetching && !data?.unifiedBalances;
