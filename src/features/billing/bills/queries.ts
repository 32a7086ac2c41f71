import {useQuery} from '@tanstack/react-query';
import {useCallback} from 'react';
import {useOverdueBillOptions} from '@/core/homeData/overdueBill';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useUpcomingBill} from '@/core/homeData/useUpcomingBill';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {loadAfter, type Load} from '../load';

export const BILL_FAILED = 'Your bill couldn’t load.';

/** The service is asked about a linked prepaid number too, and refuses. That is no failure: such a number has no bill. */
function useBill<Bill>(msisdn: string, query: Load<Bill> & {isEnabled: boolean}) {
  const {dashboardData, linkedNumbersData} = useDataContext();
  const load = {...loadAfter(dashboardData, query), isAsked: query.isEnabled};
  const isPrepaid = linkedNumbersData.data?.some(
    number => number.msisdn === msisdn && number.subscriberType === 'PREPAID',
  );
  return isPrepaid && load.isError ? {...load, data: null, isError: false} : load;
}

export const useBillSoFar = (msisdn: string) => useBill(msisdn, useUpcomingBill(msisdn));

/** What is owed for a number. It is read anew whenever the page is shown, so also after the checkout. */
export function useOverdueBill(msisdn: string) {
  const options = useOverdueBillOptions(msisdn);
  const {enabled} = options;
  const query = useQuery(options);

  useRefetchOnFocus(
    useCallback(() => enabled && reloadOverdueBill(msisdn), [enabled, msisdn]),
    0,
  );

  return useBill(msisdn, query);
}

/** Also asks again for a failed dashboard, without which there is no bill to ask for. */
export function reloadOverdueBill(msisdn: string) {
  void queryClient.refetchQueries({queryKey: keys.overdueBill(msisdn)}, {cancelRefetch: false});
  void queryClient.refetchQueries({queryKey: keys.dashboard(), type: 'active', predicate: ({state}) => !state.data});
}
