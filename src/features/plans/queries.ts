import {useQuery} from '@tanstack/react-query';
import {getSinglePlanDetails} from '@/core/api/products';
import {planDetailsQuery} from '@/core/api/profile';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';

const planQuery = (msisdn: string, planId: string, activationDate?: string) => ({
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
  const failed = [current, scheduled].filter(({isError}) => isError);

  return {
    selectedMsisdn: msisdn,
    data: details.data ?? undefined,
    /** Also while a number that is not the default one has still to be confirmed as the user's. */
    isLoading: details.isPending && defaultMsisdn !== '',
    isRefetching: details.isRefetching,
    isError: details.isError,
    /** Also reads the plans that have failed. */
    refetch: () => [details, ...failed].forEach(({refetch}) => void refetch()),
    /** The number's details may be there all the same. */
    hasPlanFailed: failed.length > 0,
    currentPlanDetails: current.data ?? undefined,
    isLoadingCurrentPlanDetails: current.isLoading,
    scheduledPlanDetails: scheduled.data ?? undefined,
    isLoadingScheduledPlanDetails: scheduled.isLoading,
  };
}
