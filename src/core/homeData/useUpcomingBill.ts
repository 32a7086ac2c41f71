import {useQuery} from '@tanstack/react-query';
import {upcomingBill} from '@/core/api/balance';
import {parseIsPrepaid} from '@/core/format/balances';
import {useDataContext} from './useDataContext';

/** The query for a linked number's next bill. It is off where the account has no bill, and then a refetch sends nothing. */
export function useUpcomingBillOptions(msisdn: string) {
  const {userEnabled, dashboardData} = useDataContext();
  const kyc = dashboardData.data?.kyc;
  const system = kyc?.system;

  return {
    queryKey: [`upcomingBillSelectedMsisdn${msisdn}`, msisdn],
    queryFn: () => (system && msisdn ? upcomingBill(msisdn, system) : Promise.reject(new Error('No bill to ask for'))),
    enabled: userEnabled && Boolean(msisdn && system) && !parseIsPrepaid(kyc),
  };
}

export const useUpcomingBill = (msisdn: string) => useQuery(useUpcomingBillOptions(msisdn));
