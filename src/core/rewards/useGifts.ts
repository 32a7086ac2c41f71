import {getGiftDetails, redeemGift} from '@/core/api/products';

const gifts = {getMyGifts: getGiftDetails, redeemMyGift: redeemGift};

/** The calls that list a number's gifts and claim one. */
export const useGifts = () => gifts;

/** The key of home's gift counter, which a claim makes stale. */
export const giftCountKey = (msisdn: string) => ['myGift', msisdn] as const;
