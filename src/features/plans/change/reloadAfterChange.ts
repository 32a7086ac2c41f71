import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {reloadDashboard} from '@/features/buy';
import {reloadPlanDetails} from '../queries';

/** Renews what hangs on a number's plan, and the airtime that a change may have cost. */
export function reloadAfterChange(msisdn: string) {
  reloadPlanDetails(msisdn);
  reloadDashboard();
  void queryClient.invalidateQueries({queryKey: keys.catalogue()});
  void queryClient.invalidateQueries({queryKey: keys.promotions(msisdn)});
}
