import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useUpcomingBillOptions} from '@/core/homeData/useUpcomingBill';
import {queryClient} from '@/core/query/queryClient';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {queriesOf, useGroupQueries} from '../queries';

const FRESH_FOR = 10_000;

export const useDataShareQueries = (msisdn: string) =>
  useGroupQueries(msisdn, {
    isAskable: msisdn !== '',
    caching: {staleTime: FRESH_FOR, gcTime: 180_000},
    bill: useUpcomingBillOptions(msisdn),
  });

/** Asks about every number while the user still chooses, so that the manage screen opens without waiting. */
export function usePrefetchedGroups(numbers: readonly {msisdn: string}[]) {
  const segment = useCustomerProfileType(state => state.customerProfileType);

  useFocusEffect(
    useCallback(() => {
      const queries = numbers.flatMap(({msisdn}) => Object.values(queriesOf(msisdn, segment)));
      for (const query of queries)
        void queryClient.prefetchQuery<unknown>({...query, staleTime: FRESH_FOR, gcTime: 60_000});
    }, [numbers, segment]),
  );
}
