import {useQuery} from '@tanstack/react-query';
import {getSecondaryUserData, sharwellBalances} from '@/core/api/account';
import {useDataContext} from '@/core/homeData/useDataContext';
import {getGroupMembers} from './api';

/** The group as the default number sees it. It is asked for by itself only for an owner or a member. */
export function useSharwellBalances() {
  const {msisdn, dashboardData} = useDataContext();
  const {isSharwellMaster, isSharwellMember} = dashboardData.data?.subscriber ?? {};
  return useQuery({
    queryKey: ['sharwellBalances', msisdn],
    queryFn: () => sharwellBalances(msisdn),
    enabled: msisdn !== '' && (isSharwellMaster === true || isSharwellMember === true),
  });
}

export const useSubscriberData = (msisdn: string) =>
  useQuery({
    queryKey: ['subscriberData', msisdn],
    queryFn: () => getSecondaryUserData(msisdn),
    enabled: msisdn !== '',
    gcTime: 0,
  });

export const useGroupMembers = (ownerMsisdn: string) =>
  useQuery({
    queryKey: ['groupMembers', ownerMsisdn],
    queryFn: () => getGroupMembers(ownerMsisdn),
    enabled: ownerMsisdn !== '',
    gcTime: 0,
  });
