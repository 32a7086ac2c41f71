/*
 * Hooks that load the itemised bills of a number and the usage lines of one month. Each request
 * needs something from another query first, so each result goes through `loadAfter`, which reports
 * the state of that other query for as long as the request is not enabled.
 */
import {useQuery} from '@tanstack/react-query';
import {getItemisedBillDetails, getItemisedBills} from '@/core/api/billing';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {documentsOf} from '../documents/billingDocument';
import {loadAfter} from '../load';
import {daysOf} from './period';

/** A number, with the account under which its itemised bills are filed. */
export type BilledNumber = {msisdn: string; account: string};

export function useItemisedBills({msisdn, account}: BilledNumber) {
  const query = useQuery({
    queryKey: [`itemisedBills${msisdn}`, msisdn],
    queryFn: async () => documentsOf((await getItemisedBills(msisdn, account)).itemizedBills, 'Statement'),
    enabled: Boolean(msisdn && account),
  });
  // The account comes with the linked numbers, so their loading or failure stands in while it is
  // missing.
  return loadAfter(useDataContext().linkedNumbersData, query);
}

export function useUsageLines({msisdn, account}: BilledNumber, monthYear: string) {
  const {dashboardData} = useDataContext();
  const system = textOf(dashboardData.data?.kyc?.system);
  // Undefined for text that is no month, which keeps the query disabled; `loadAfter` then gives
  // null once the dashboard has answered well. For "2023-02" the request spans 2023-02-01 to
  // 2023-02-28.
  const days = daysOf(monthYear);
  const query = useQuery({
    queryKey: ['detailedItemisedBills', msisdn, account, monthYear],
    queryFn: () => (days ? getItemisedBillDetails(msisdn, account, system, ...days) : null),
    enabled: Boolean(account && days && system),
  });
  return loadAfter(dashboardData, query);
}
