import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {subscriberRoamingStatus} from '@/core/api/profile';
import {linkedNumbersQuery} from '@/core/api/user';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {keys} from '@/core/query/keys';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';

/** The roaming status of one number, which each caller chooses for itself, and the list of the linked numbers. */
export function useRoaming() {
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const [selectedMsisdn, setselectedMsisdn] = useState('');

  const status = useQuery({
    queryKey: keys.roamingStatus(selectedMsisdn),
    queryFn: () => subscriberRoamingStatus(selectedMsisdn),
    enabled: selectedMsisdn !== '',
    gcTime: 0,
  });
  const linkedNumbers = useQuery(linkedNumbersQuery(useDefaultMsisdn(), segment));

  return {
    selectedMsisdn,
    setselectedMsisdn,
    roamingData: status.data,
    isLoadingRoamingData: status.isLoading,
    isRefetchingRoamingData: status.isRefetching,
    isErrorRoamingData: status.isError,
    refetchRoamingData: status.refetch,
    linkedNumbersData: linkedNumbers.data,
    isLoadingLinkedNumbersData: linkedNumbers.isLoading,
    isRefetchingLinkedNumbersData: linkedNumbers.isRefetching,
    isErrorLinkedNumbersData: linkedNumbers.isError,
    refetchLinkedNumbersData: linkedNumbers.refetch,
  };
}
