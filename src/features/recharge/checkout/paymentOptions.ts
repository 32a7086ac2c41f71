import type {PaymentMethodOption} from '@/core/api/records/purchase';
import {parseCents} from '@/core/format/money';
import {textOf, type LooseValue} from '@/core/format/values';

/** What the payer holds: the wallet as a rand text, and a count of points. */
export type Purses = {wallet?: string; points?: number};

export type PaymentOption = ReturnType<typeof paymentOptionOf>;

/** A point is worth one cent. */
const formatPoints = (points: number) =>
  `HB ${points} (R${points === 0 ? '0' : (points / 100).toFixed(2).replace('.', ',')})`;

function purseOf(method: string, {wallet, points = 0}: Purses) {
  if (method === 'kuvo') return {text: textOf(wallet) || 'R0', cents: parseCents(wallet) ?? 0};
  return method === 'loyalty' ? {text: formatPoints(points), cents: points} : undefined;
}

export function paymentOptionOf(option: PaymentMethodOption, price: LooseValue, purses: Purses) {
  const value = textOf(option.value);
  const purse = purseOf(value.toLowerCase(), purses);
  const isBankCard = option.title === 'Bank Card';
  return {
    value,
    isBankCard,
    icon: textOf(option.icon),
    title: isBankCard ? 'Bank card' : textOf(option.title),
    subTitle: isBankCard ? '' : [purse?.text, textOf(option.description)].filter(Boolean).join(' '),
    isTooLow: purse !== undefined && purse.cents < (parseCents(price) ?? 0),
  };
}
