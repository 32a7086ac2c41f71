import {useQuery} from '@tanstack/react-query';
import {useCallback} from 'react';
import {overdueBills} from '@/core/api/balance';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useUpcomingBillOptions} from '@/core/homeData/useUpcomingBill';
import {queryClient} from '@/core/query/queryClient';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {loadAfter} from '../load';

export const BILL_FAILED = 'Your bill couldn’t load.';

const overdueKey = (msisdn: string) => [`overdueBills${msisdn}`, msisdn];

/** What is owed for a number. It is read anew whenever the page is shown, so also after the checkout. */
export function useOverdueBill(msisdn: string) {
  const {dashboardData} = useDataContext();
  const system = textOf(dashboardData.data?.kyc?.system);
  // An account has both bills or neither.
  const {enabled} = useUpcomingBillOptions(msisdn);
  const query = useQuery({queryKey: overdueKey(msisdn), queryFn: () => overdueBills(msisdn, system), enabled});

  useRefetchOnFocus(
    useCallback(() => enabled && reloadOverdueBill(msisdn), [enabled, msisdn]),
    0,
  );

  return loadAfter(dashboardData, query);
}

/** Also asks again for a failed dashboard, without which there is no bill to ask for. */
export function reloadOverdueBill(msisdn: string) {
  void queryClient.refetchQueries({queryKey: overdueKey(msisdn)}, {cancelRefetch: false});
  void queryClient.refetchQueries({queryKey: ['dashboard'], type: 'active', predicate: ({state}) => !state.data});
}
