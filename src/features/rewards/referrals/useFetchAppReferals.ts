import {useMutation, useQuery} from '@tanstack/react-query';
import {pause} from '@/core/helpers/pause';
import {queryClient} from '@/core/query/queryClient';
import {useReferTheAppApi} from './api';
import {formatReferralList, outcomeOfAppReferral, refer} from './rules';

const queryKey = ['appreferals'];

/** Lets the picker slide away before the outcome slides in. */
const OUTCOME_DELAY = 700;

/** The user's app referrals. */
export function useFetchAppReferals() {
  const {appReferralList} = useReferTheAppApi();
  const appreferals = useQuery({
    queryKey,
    async queryFn() {
      const {referrals, total} = await appReferralList();
      return {rows: formatReferralList(referrals), total: Number(total) || 0};
    },
  });
  return {appreferals};
}

/** Refers a number to the app. It never fails: a refusal is an outcome too. */
export function useDoInstantAppReferral() {
  const {doInstantAppReferral} = useReferTheAppApi();
  return useMutation({
    async mutationFn(phoneNumber?: string) {
      const outcome = await refer(phoneNumber, doInstantAppReferral, outcomeOfAppReferral);
      if (outcome.isReferred) void queryClient.invalidateQueries({queryKey});
      await pause(OUTCOME_DELAY);
      return outcome;
    },
  });
}
