/*
 * Builds query options for gifts that stay disabled while the number is empty.
 */
import {getGiftDetails} from '@/core/api/products';
import {keys} from '@/core/query/keys';

/** One number's gifts. */
export const giftsQuery = (msisdn: string) => ({
  queryKey: keys.gifts(msisdn),
  queryFn: () => getGiftDetails(msisdn),
  enabled: msisdn !== '',
});
