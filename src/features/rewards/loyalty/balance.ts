import type {useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';

export type BalanceQuery = ReturnType<typeof useHelvobucksBalances>;

/** Also true during a retry, for which a query without data goes back to loading. */
export const hasFailed = (balance: BalanceQuery) => balance.isError || (!balance.data && balance.isFetchedAfterMount);

/** What the frame needs to report a balance that could not be loaded. */
export const pageErrorOf = (balance: BalanceQuery) => ({
  pageError: hasFailed(balance),
  pageErrorTitle: "Your HelvoBucks couldn't load.",
  pageErrorSubTitle: 'Please refresh the page or try again later.',
  pageErrorBusyLoading: balance.isFetching,
  pageErrorBtnPressed: () => void balance.refetch(),
});
