import {useQuery} from '@tanstack/react-query';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import type {GiftRedeemResult, MyGifts} from '@/core/api/records/rewards';
import {useDashboardApplets} from '@/core/applets/useDashboardApplets';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {recordsOf} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {log} from '@/core/log';
import {keys} from '@/core/query/keys';
import {ALWAYS_ANEW, queryClient} from '@/core/query/queryClient';
import {reloadNotifications} from '@/core/query/reloadNotifications';
import {giftsQuery, useGifts} from '@/core/rewards/useGifts';
import {isUnconfirmed, reloadDashboard} from '@/features/buy';
import {isSilent, UNCONFIRMED, type Result} from '../results';
import {readGift, type ShownGift} from './gift';

const giftListOf = (gifts: MyGifts) => ({
  unclaimed: recordsOf(gifts.unclaimedGifts).map(readGift),
  claimed: recordsOf(gifts.claimedGifts).map(readGift),
  expired: recordsOf(gifts.expiredGifts).map(readGift),
});

export const useGiftList = (msisdn: string) => useQuery({...ALWAYS_ANEW, ...giftsQuery(msisdn), select: giftListOf});

const refused = ({message, description}: GiftRedeemResult = {}): Result => ({
  contentIcon: 'error',
  title: textOf(message) || "You can't claim this gift at this time.",
  subTitle: textOf(description) || 'Please try again later',
});

/** Gives the function that claims a gift and tells how it went. What is renewed afterwards never changes that. */
export function useClaimGift(isFromNotification: boolean) {
  const {redeemMyGift} = useGifts();
  const defaultMsisdn = useDefaultMsisdn();

  async function storeCount(msisdn: string) {
    const {unclaimedGiftsCount} = await queryClient.fetchQuery(giftsQuery(msisdn));
    useDashboardApplets.getState().setGiftdetails({count: Number(unclaimedGiftsCount) || 0});
  }

  function renew(msisdn: string) {
    reloadDashboard();
    void queryClient.invalidateQueries({queryKey: keys.gifts(msisdn)});
    void queryClient.invalidateQueries({queryKey: keys.summerCampaign(msisdn)});
    if (msisdn === defaultMsisdn) storeCount(msisdn).catch(error => log.warn('Gift count error:', error));
    if (msisdn === defaultMsisdn || isFromNotification) reloadNotifications();
  }

  return async (msisdn: string, {redeemId, isFree}: ShownGift): Promise<Result> => {
    try {
      const answer = await redeemMyGift(msisdn, {msisdn, redeemId});
      if (!isSilent(answer) && answer?.status !== 'Success') return refused();
      renew(msisdn);
      if (answer?.status !== 'Success') return isFree ? refused() : UNCONFIRMED;
      trackScreenView('Claim-A-Gift-Success-Screen');
      const title = textOf(answer.message) || 'Your gift has been claimed.';
      return {contentIcon: 'VoucherSuccess', title, subTitle: textOf(answer.description)};
    } catch (error) {
      // The gift may be gone all the same: expired, or claimed by this very call.
      renew(msisdn);
      trackScreenView('Claim-A-Gift-Failure-Screen');
      return !isFree && isUnconfirmed(error) ? UNCONFIRMED : refused(refusalOf<GiftRedeemResult>(error));
    }
  };
}
