import {formatDecimal, formatNumberWithSpaces, groupThousands, splitDecimal} from './numbers';
import {textOf, withoutBlanks, type LooseValue} from './values';

/** An amount of rand ("R1 234,56", "-R5", 12.5) in whole cents, or undefined when it is no amount. Reckon in cents. */
export function parseCents(amount: LooseValue): number | undefined {
  const text = typeof amount === 'number' ? amount.toFixed(6) : withoutBlanks(textOf(amount));
  const [, sign, written] = /^(-?R?|R-)([\d.,]*\d[.,]?)$/i.exec(text) ?? [];
  if (!written) return undefined;
  const {whole, fraction} = splitDecimal(written);
  // Moving the point in the text is exact; multiplying by 100 is not.
  const cents = Math.round(Number(`${whole}.${fraction}e2`));
  return sign?.includes('-') ? 0 - cents : cents;
}

/** "R1 234,50", and "R15" for whole rand. */
export function formatCents(cents: number): string {
  const rand = (Math.abs(cents) / 100).toFixed(2).replace(/\.00$/, '');
  return (cents < 0 ? '-' : '') + formatRandAmountWithSpaces(rand);
}

/** "R1 234,5": the amount's own currency letter or R, and its decimals as they came. */
export function formatRandAmountWithSpaces(amount: LooseValue): string {
  if (!amount) return 'R0';
  const [, minus = '', currency = 'R', written = ''] = /^(?:(-?)([a-z]))?(.*)$/is.exec(textOf(amount).trim()) ?? [];
  const {whole, fraction} = splitDecimal(written);
  return minus + currency + groupThousands(whole) + (fraction && `,${fraction}`);
}

/** "R 1234.5" as "R 1 234.5". Anything but a prefix, one blank and a number comes back as it came. */
export function formatCurrencyWithSpacing(text: LooseValue): string {
  const parts = textOf(text).split(' ');
  const number = Number(parts[1]);
  if (parts.length !== 2 || Number.isNaN(number)) return textOf(text);
  return `${parts[0]} ${formatDecimal(number, {thousands: ' ', decimal: '.'})}`;
}

/** "R1234,00" as "R1 234", without its cents. Any other text comes back as it came. */
export function formatDisplayName(text: LooseValue): string {
  return textOf(text).replace(/^R(\d+),\d{2}$/, (_amount, whole: string) => `R${groupThousands(whole)}`);
}

/** An amount that a service did not tell. A word, so that a screen reader needs no label for it. */
export const UNKNOWN = 'Unknown';

type Amount = {value?: LooseValue; uom?: LooseValue; displayName?: LooseValue} | null | undefined;

/** An amount of rand in cents; undefined when it is unknown. */
export const centsOf = (amount: Amount) => parseCents(amount?.value) ?? parseCents(amount?.displayName);

/** An amount of rand in the app's own writing: "R50" for "R50,00". */
export function plainRand(amount: Amount): string {
  const cents = centsOf(amount);
  return cents === undefined ? UNKNOWN : formatCents(cents);
}

/** An amount of rand as its service wrote it, else written from its value. */
export function writtenRand(amount: Amount): string {
  const text = textOf(amount?.displayName).trim();
  return text ? formatRandAmountWithSpaces(text) : plainRand(amount);
}

/** An amount of anything as its service wrote it, else written from its value and unit. */
export function writtenAmount(amount: Amount): string {
  const [text, unit] = [amount?.displayName, amount?.uom].map(said => textOf(said).trim());
  if (text) return text;
  if (unit === 'R') return writtenRand(amount);
  const number = formatNumberWithSpaces(amount?.value);
  return number && unit ? `${number} ${unit}` : UNKNOWN;
}
