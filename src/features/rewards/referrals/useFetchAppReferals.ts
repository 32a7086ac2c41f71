import {useQuery} from '@tanstack/react-query';
import {appReferralList, appReferralsKey} from './api';
import {formatReferralList} from './rules';

/** The user's app referrals. */
export function useFetchAppReferals() {
  const appreferals = useQuery({
    queryKey: appReferralsKey,
    async queryFn() {
      const {referrals, total} = await appReferralList();
      return {rows: formatReferralList(referrals), total: Number(total) || 0};
    },
  });
  return {appreferals};
}
