import {getGiftDetails, redeemGift} from '@/core/api/products';
import {keys} from '@/core/query/keys';

const gifts = {getMyGifts: getGiftDetails, redeemMyGift: redeemGift};

/** The calls that list a number's gifts and claim one. */
export const useGifts = () => gifts;

export const giftsQuery = (msisdn: string) => ({
  queryKey: keys.gifts(msisdn),
  queryFn: () => getGiftDetails(msisdn),
  enabled: msisdn !== '',
});
