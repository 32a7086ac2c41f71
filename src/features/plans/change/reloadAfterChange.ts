import {queryClient} from '@/core/query/queryClient';
import {CATALOGUE_QUERY_KEYS, reloadDashboard} from '@/features/buy';
import {reloadPlanDetails} from '../queries';

/** Renews what hangs on a number's plan, and the airtime that a change may have cost. */
export function reloadAfterChange(msisdn: string) {
  reloadPlanDetails(msisdn);
  reloadDashboard();
  void queryClient.invalidateQueries({queryKey: CATALOGUE_QUERY_KEYS.all});
  void queryClient.invalidateQueries({queryKey: [`promos${msisdn}`]});
}
