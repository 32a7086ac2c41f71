import {useDataContext} from '@/core/homeData/useDataContext';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {itemOf} from './rules';

/**
 * The linked numbers as list items. Holds the loading overlay while there are none yet to show. While an outcome is told,
 * neither that nor a failure takes its place.
 */
export function useLinkedNumbers(isTelling: boolean) {
  const {msisdn, linkedNumbersData} = useDataContext();
  const {data: numbers = [], isLoading, isFetching, isRefetching, isError, isSuccess, refetch} = linkedNumbersData;
  const isMissing = numbers.length === 0 && !isTelling;
  useLoadingOverlay(isMissing && isFetching);

  return {
    linkedNumbers: numbers.map(itemOf),
    refetchLinkedNumbersData: refetch,
    linkedNumberisRefetching: isRefetching,
    linkedNumbersLoading: isLoading,
    linkedNumbersData: numbers,
    msisdn,
    hasFailed: isMissing && !isFetching && (isError || isSuccess),
  };
}
