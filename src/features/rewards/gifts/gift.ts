/*
 * Flattens a gift record into the texts that the cards, the history and the claim sheet draw.
 */
import type {Gift} from '@/core/api/records/rewards';
import {centsOf, writtenAmount} from '@/core/format/money';
import {textOf} from '@/core/format/values';

export type ShownGift = ReturnType<typeof readGift>;

/** A gift as texts that are safe to draw. */
export function readGift(gift: Gift) {
  const name = textOf(gift.name);
  const value = textOf(gift.size?.value);
  // A unit alone is no size.
  const uom = value && textOf(gift.size?.uom);
  // A cost of null counts as free, just like one of zero cents.
  const isFree = gift.redeemCost === null || centsOf(gift.redeemCost) === 0;
  const freeText = name ? 'On us' : 'Free';
  // "50" with "R" gives "R50", and "2" with "GB" gives "2 GB". A named gift shows "On us" in the
  // history instead.
  const size = uom === 'R' ? `R${value}` : `${value} ${uom}`;
  return {
    redeemId: textOf(gift.redeemId),
    name,
    value,
    uom,
    icon: textOf(gift.icon),
    tag: textOf(gift.tag),
    description: textOf(gift.description),
    validity: textOf(gift.validity?.displayName),
    expiryDate: textOf(gift.expiryDate),
    redeemedDate: textOf(gift.redeemedDate),
    isFree,
    price: isFree ? freeText : writtenAmount({uom: 'R', ...gift.redeemCost}),
    historySize: name ? 'On us' : size,
  };
}
