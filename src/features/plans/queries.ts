import {useQuery} from '@tanstack/react-query';
import {getSinglePlanDetails} from '@/core/api/products';
import {planDetailsQuery} from '@/core/api/profile';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';

/** Loads the number's plan details again. Its current and scheduled plans follow when their ids change. */
export const reloadPlanDetails = (msisdn: string) =>
  void queryClient.invalidateQueries({queryKey: keys.planDetails(msisdn)});

export const planQuery = (msisdn: string, planId: string, activationDate?: string) => ({
  queryKey: ['plan', msisdn, planId],
  queryFn: () => getSinglePlanDetails(msisdn, textOf(activationDate) || undefined, planId),
  enabled: planId !== '',
});

/** The plan details of a number (the default one unless named), its current plan and the plan it is scheduled to move to. */
export function usePricePlan(number?: string) {
  const defaultMsisdn = useDefaultMsisdn();
  const msisdn = number ?? defaultMsisdn;
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const details = useQuery({...planDetailsQuery(msisdn, segment), enabled: msisdn !== ''});

  const subscriber = details.data?.subscriber;
  const change = subscriber?.migrationPlanDetails?.migrationDetails;
  const currentId = textOf(subscriber?.pricePlan?.planId);
  const scheduledId = change?.isScheduled ? textOf(change.planId) : '';
  const current = useQuery(planQuery(msisdn, currentId, subscriber?.activationDate));
  const scheduled = useQuery(planQuery(msisdn, scheduledId, subscriber?.activationDate));

  return {
    selectedMsisdn: msisdn,
    data: details.data ?? undefined,
    isLoading: details.isLoading,
    isRefetching: details.isRefetching,
    isError: details.isError,
    refetch: details.refetch,
    currentPlanDetails: current.data ?? undefined,
    isLoadingCurrentPlanDetails: current.isLoading,
    scheduledPlanDetails: scheduled.data ?? undefined,
    isLoadingScheduledPlanDetails: scheduled.isLoading,
  };
}
