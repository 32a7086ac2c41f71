import {useQuery} from '@tanstack/react-query';
import {useCallback} from 'react';
import {getRecurringBundles} from '@/core/api/account';
import type {RecurringBundleGroup} from '@/core/api/records/purchase';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';

/** Gives each bundle the number that holds it, as the services write it. One that does not name it is the group's. */
const withHolders = (group: RecurringBundleGroup) => ({
  ...group,
  bundles: recordsOf(group.bundles).map(bundle => ({
    ...bundle,
    msisdn: formatSouthAfricanPhoneNumber(bundle.msisdn) || formatSouthAfricanPhoneNumber(group.linkedNumber?.msisdn),
  })),
});

/** The linked numbers that have recurring bundles. Their list comes first: when it fails, so does this. */
export function useRecurringBundles() {
  const {msisdn, linkedNumbersData: numbers} = useDataContext();
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const isReady = msisdn !== '' && numbers.data !== undefined;
  const lacksNumbers = !isReady && numbers.isError;

  const query = useQuery({
    queryKey: keys.recurringBundles(msisdn),
    queryFn: () => getRecurringBundles(msisdn, numbers.data ?? [], segment),
    select: groups => groups.map(withHolders).filter(({bundles}) => bundles.length > 0),
    enabled: isReady,
    gcTime: 0,
  });

  const {refetch: refetchBundles} = query;
  const refetch = useCallback(() => isReady && refetchBundles({cancelRefetch: false}), [isReady, refetchBundles]);

  const isLoading = isReady ? query.isLoading : numbers.isFetching;
  const hasNoNumbers = !isReady && !isLoading && !lacksNumbers;
  return {
    groups: hasNoNumbers ? [] : query.data,
    isLoading,
    isRefetching: query.isRefetching,
    isError: query.isError || lacksNumbers,
    refetch,
    retry: () => (isReady ? refetch() : numbers.refetch()),
  };
}
