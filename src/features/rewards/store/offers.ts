import type {LoyaltyOfferCategory} from '@/core/api/records/rewards';
import {writtenAmount} from '@/core/format/money';
import {parseNumber} from '@/core/format/numbers';
import {lower, textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

const CATEGORY_ORDER = ['lifestyle\nbundle', 'data', 'airtime', 'voice', 'sms'];

type LoyaltyOffer = NonNullable<LoyaltyOfferCategory['bundles']>[number];

export type Offer = ReturnType<typeof offerOf>;
export type Category = ReturnType<typeof categoryOf>;

/** Under the names of the catalogue's flat bundles: what ends in 1 is the price. */
const offerOf = (offer: LoyaltyOffer, index: number) => ({
  id: index + 1,
  productId: textOf(offer.productId),
  catalogueType: textOf(offer.bundleType),
  value: textOf(offer.size?.value),
  type: textOf(offer.size?.uom),
  displayName: textOf(offer.size?.displayName),
  value1: parseNumber(offer.cost?.value),
  displayName1: writtenAmount(offer.cost),
  text: textOf(offer.description),
  filterDisplayName: textOf(offer.validity?.displayName),
});

function categoryOf({bundleType, bearerIcon, filters, bundles}: LoyaltyOfferCategory) {
  const isSms = lower(bundleType) === 'sms';
  return {
    bearerName: isSms ? 'SMS' : textOf(bundleType),
    bearerIcon: isSms ? 'Sms' : textOf(bearerIcon),
    filters: recordsOf(filters).map(({title}) => ({title: textOf(title)})),
    bundles: recordsOf(bundles)
      .map(offerOf)
      .sort((one, other) => one.value1 - other.value1),
  };
}

/** The categories that the store knows, in its own order, each with its cheapest offer first. */
export function prepareCategories(answer: LoyaltyOfferCategory[]): Category[] {
  const categories = answer.map(categoryOf);
  return CATEGORY_ORDER.flatMap(name => categories.filter(({bearerName}) => bearerName.toLowerCase() === name));
}

/** Without a duration, the offers that name none. */
export const offersOf = (category: Category | undefined, duration = '') =>
  category?.bundles.filter(({filterDisplayName}) => filterDisplayName === duration) ?? [];

/** The description without the size that stands before it, however that is spaced. */
export function descriptionOf({displayName, text}: Pick<Offer, 'displayName' | 'text'>) {
  const size = displayName.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/\s+/g, '\\s*');
  return text.replace(new RegExp(size, 'g'), '').replace(/ {2,}/g, ' ').trim();
}
