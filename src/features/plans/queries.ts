import {useQuery} from '@tanstack/react-query';
import {getSinglePlanDetails} from '@/core/api/products';
import {getPlanDetails} from '@/core/api/profile';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {queryClient} from '@/core/query/queryClient';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';

const planDetailsKey = (msisdn: string) => [`getPlanDetails${msisdn}`, msisdn];

/** Loads the number's plan details again. Its current and scheduled plans follow when their ids change. */
export const reloadPlanDetails = (msisdn: string) =>
  void queryClient.invalidateQueries({queryKey: planDetailsKey(msisdn)});

/** The plan details of a number (the default one unless named), its current plan and the plan it is scheduled to move to. */
export function usePricePlan(number?: string) {
  const defaultMsisdn = useDefaultMsisdn();
  const msisdn = number ?? defaultMsisdn;
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const details = useQuery({
    queryKey: planDetailsKey(msisdn),
    queryFn: () => getPlanDetails(msisdn, segment),
    enabled: msisdn !== '',
  });

  const subscriber = details.data?.subscriber;
  const change = subscriber?.migrationPlanDetails?.migrationDetails;
  const currentId = textOf(subscriber?.pricePlan?.planId);
  const scheduledId = change?.isScheduled ? textOf(change.planId) : '';
  const fetchPlan = (id: string) => getSinglePlanDetails(msisdn, textOf(subscriber?.activationDate) || undefined, id);
  const current = useQuery({
    queryKey: [`currentPlanDetails${msisdn}`, currentId],
    queryFn: () => fetchPlan(currentId),
    enabled: currentId !== '',
  });
  const scheduled = useQuery({
    queryKey: [`scheduledPlanDetails${msisdn}${scheduledId}`, scheduledId],
    queryFn: () => fetchPlan(scheduledId),
    enabled: scheduledId !== '',
  });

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
