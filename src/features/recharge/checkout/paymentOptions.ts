/*
 * Turns a payment method from the server into what the list shows and whether the payer can afford
 * it. `purseOf` matches the method to a balance in cents, and `paymentOptionOf` compares that with
 * the price.
 */
import type {PaymentMethodOption} from '@/core/api/records/purchase';
import {parseCents} from '@/core/format/money';
import {textOf, type LooseValue} from '@/core/format/values';

/** What the payer holds: the wallet as a rand text, null without one, and a count of points. Absent until known. */
export type Purses = {wallet?: string | null; points?: number};

export type PaymentOption = ReturnType<typeof paymentOptionOf>;

/** A point is worth one cent. */
const formatPoints = (points: number) =>
  `HB ${points} (R${points === 0 ? '0' : (points / 100).toFixed(2).replace('.', ',')})`;

function purseOf(method: string, {wallet, points}: Purses) {
  // Undefined means not loaded yet, while null is a known lack of a wallet and reads R0. Text that
  // cannot be parsed counts as no money.
  if (method === 'kuvo') return {isKnown: wallet !== undefined, text: wallet || 'R0', cents: parseCents(wallet) ?? 0};
  if (method !== 'loyalty') return undefined;
  return {isKnown: points !== undefined, text: formatPoints(points ?? 0), cents: points ?? 0};
}

/**
 * A purse that just covers the price is enough: 1990 points against 19.9 is 1990 < 1990, so not
 * too low. An unknown purse counts as too low, and a method without a purse does not.
 */
export function paymentOptionOf(option: PaymentMethodOption, price: LooseValue, purses: Purses) {
  const value = textOf(option.value);
  const purse = purseOf(value.toLowerCase(), purses);
  const isBankCard = option.title === 'Bank Card';
  const isUnknown = purse?.isKnown === false;
  return {
    value,
    isBankCard,
    icon: textOf(option.icon),
    title: isBankCard ? 'Bank card' : textOf(option.title),
    subTitle: isBankCard || isUnknown ? '' : [purse?.text, textOf(option.description)].filter(Boolean).join(' '),
    isUnknown,
    isTooLow: purse !== undefined && (isUnknown || purse.cents < (parseCents(price) ?? 0)),
  };
}
