import {useQuery} from '@tanstack/react-query';
import {queryClient} from '@/core/query/queryClient';
import {useReferTheAppApi} from './api';
import {formatReferralList, outcomeOfAppReferral, refer} from './rules';

const queryKey = ['appreferals'];

/** The user's app referrals, and the function that makes another and tells how it went. */
export function useFetchAppReferals() {
  const {appReferralList, doInstantAppReferral} = useReferTheAppApi();

  const appreferals = useQuery({
    queryKey,
    async queryFn() {
      const {referrals, total} = await appReferralList();
      return {rows: formatReferralList(referrals), total: Number(total) || 0};
    },
  });

  async function referToApp(phoneNumber?: string) {
    const outcome = await refer(phoneNumber, doInstantAppReferral, outcomeOfAppReferral);
    if (outcome.isReferred) void queryClient.invalidateQueries({queryKey});
    return outcome;
  }

  return {appreferals, referToApp};
}
