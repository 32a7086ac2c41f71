import {useQuery} from '@tanstack/react-query';
import {upcomingBillQuery} from '@/core/api/balance';
import {useDataContext} from './useDataContext';

/** The query for a linked number's next bill. The account is the one that the dashboard tells of. */
export function useUpcomingBillOptions(msisdn: string) {
  const {userEnabled, dashboardData} = useDataContext();
  const query = upcomingBillQuery(msisdn, dashboardData.data?.kyc);
  return {...query, enabled: userEnabled && query.enabled};
}

export const useUpcomingBill = (msisdn: string) => useQuery(useUpcomingBillOptions(msisdn));
