/*
 * Loads one number's gifts, turns each list into drawable texts, and passes the default number's
 * count on to the dashboard store.
 */
import {useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import type {MyGifts} from '@/core/api/records/rewards';
import {useDashboardApplets} from '@/core/applets/useDashboardApplets';
import {recordsOf} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {giftsQuery} from '@/core/rewards/giftsQuery';
import {readGift} from './gift';

/**
 * Kept outside the hook so that its identity is stable and the query needn't select again on each
 * render. A given count wins over the list's length.
 */
const giftListOf = (gifts: MyGifts) => ({
  count: Number(gifts.unclaimedGiftsCount ?? recordsOf(gifts.unclaimedGifts).length) || 0,
  unclaimed: recordsOf(gifts.unclaimedGifts).map(readGift),
  claimed: recordsOf(gifts.claimedGifts).map(readGift),
  expired: recordsOf(gifts.expiredGifts).map(readGift),
});

/** One number's gifts. The default number's count is kept for home. */
export function useGiftList(msisdn: string) {
  const gifts = useQuery({...ALWAYS_ANEW, ...giftsQuery(msisdn), select: giftListOf});
  const isDefault = useDefaultMsisdn() === msisdn;
  // Undefined while loading and for other numbers, which leaves the stored count alone; a count of
  // 0 is still written.
  const count = isDefault ? gifts.data?.count : undefined;

  useEffect(() => {
    if (count !== undefined) useDashboardApplets.getState().setGiftdetails({count});
  }, [count]);

  return gifts;
}
