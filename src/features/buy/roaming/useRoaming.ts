import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {activateRoaming, deactivateRoaming, subscriberRoamingStatus} from '@/core/api/profile';
import {userLinkedNumbers} from '@/core/api/user';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';

/** The roaming status of one number, which each caller chooses for itself, and the ways to change it. */
export function useRoaming() {
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const [selectedMsisdn, setselectedMsisdn] = useState('');

  const status = useQuery({
    queryKey: [`roamingAppletWidget${selectedMsisdn}`, selectedMsisdn],
    queryFn: () => subscriberRoamingStatus(selectedMsisdn),
    enabled: selectedMsisdn !== '',
    gcTime: 0,
  });
  const linkedNumbers = useQuery({
    queryKey: ['linkedUserNumbers', segment],
    queryFn: () => userLinkedNumbers(segment, 'false'),
  });

  return {
    enableRoaming: activateRoaming,
    disableRoaming: deactivateRoaming,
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
