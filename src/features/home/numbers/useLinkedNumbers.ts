import {useDataContext} from '@/core/homeData/useDataContext';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {itemOf} from './rules';

/** The linked numbers as list items. Holds the loading overlay while there are none yet to show. */
export function useLinkedNumbers() {
  const {msisdn, linkedNumbersData} = useDataContext();
  const {data: numbers = [], isLoading, isFetching, isRefetching, isError, isSuccess, refetch} = linkedNumbersData;
  const isEmpty = numbers.length === 0;
  useLoadingOverlay(isEmpty && isFetching);

  return {
    linkedNumbers: numbers.map(itemOf),
    refetchLinkedNumbersData: refetch,
    linkedNumberisRefetching: isRefetching,
    linkedNumbersLoading: isLoading,
    linkedNumbersData: numbers,
    msisdn,
    hasFailed: isEmpty && !isFetching && (isError || isSuccess),
  };
}
