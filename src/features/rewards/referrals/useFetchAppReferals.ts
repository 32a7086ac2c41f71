/*
 * Loads the user's app referrals as rows with their total.
 */
import {useQuery} from '@tanstack/react-query';
import {appReferralList, appReferralsKey} from './api';
import {formatReferralList} from './rules';

/** The user's app referrals. */
export function useFetchAppReferals() {
  const appreferals = useQuery({
    queryKey: appReferralsKey,
    async queryFn() {
      const {referrals, total} = await appReferralList();
      const rows = formatReferralList(referrals);
      // A missing total becomes the number of rows, and one that is not a number becomes 0.
      return {rows, total: Number(total ?? rows.length) || 0};
    },
  });
  return {appreferals};
}
