import {lower, textOf, withoutBlanks, type LooseValue} from './values';

const NO_BREAK_SPACE = '\u00A0';

/**
 * Splits a written number at its decimal mark, dropping blanks and thousands marks. The decimal mark is the last comma
 * or point, unless that same mark occurs earlier too, as in "1,234,567".
 */
export function splitDecimal(text: string): {whole: string; fraction: string} {
  const written = withoutBlanks(text).replace(/[.,]+$/, '');
  const lastMark = Math.max(written.lastIndexOf(','), written.lastIndexOf('.'));
  const hasFraction = lastMark >= 0 && written.indexOf(written.charAt(lastMark)) === lastMark;
  const end = hasFraction ? lastMark : written.length;
  return {whole: written.slice(0, end).replace(/[.,]/g, ''), fraction: written.slice(end + 1)};
}

export const groupThousands = (whole: string, separator = ' ') => whole.replace(/\B(?=(\d{3})+(?!\d))/g, separator);

/** The number that a text begins with, or NaN. */
function leadingNumber(value: LooseValue): number {
  if (typeof value === 'number') return value;
  const {whole, fraction} = splitDecimal(/^\s*[+-]?[\d\s.,]*/.exec(textOf(value))?.[0] ?? '');
  return Number.parseFloat(`${whole}.${fraction}`);
}

/** A number from what a server sent, 0 when there is none. */
export const parseNumber = (value: LooseValue) => leadingNumber(value) || 0;

/** At most three decimals, and the thousands set apart. */
export function formatDecimal(value: number, marks: {thousands: string; decimal: string}): string {
  const [whole = '', fraction] = String(Number(value.toFixed(3))).split('.');
  return groupThousands(whole, marks.thousands) + (fraction ? marks.decimal + fraction : '');
}

/** "1 234,5", held together by no-break spaces; the empty text for what is no number. */
export function formatNumberWithSpaces(value: LooseValue): string {
  const number = leadingNumber(value);
  return Number.isNaN(number) ? '' : formatDecimal(number, {thousands: NO_BREAK_SPACE, decimal: ','});
}

/** Each value as its percentage of their sum; all 0 when there is nothing to share out. */
export function ConvertValueToHundredRange(values: readonly LooseValue[]): number[] {
  const numbers = values.map(parseNumber);
  const sum = numbers.reduce((total, number) => total + number, 0);
  return numbers.map(number => (sum === 0 ? 0 : (number / sum) * 100));
}

/** The whole of which `value` is that percentage: 300 and 25 give 1200. */
export const getPercentage = ({value, percentage}: {value: number; percentage: number}) => (value * 100) / percentage;

/** `val2` as a percentage of `val1`. */
export const getChartPercentage = ({val1, val2}: {val1: number; val2: number}) => Math.abs((val2 / val1) * 100);

const MEGABYTES = new Map([
  ['kb', 1 / 1024],
  ['gb', 1024],
  ['tb', 1024 ** 2],
]);

/** An amount of data in megabytes. Minutes and other units are taken as they stand. */
export const convertValueToUnits = (value: LooseValue, unit?: string) =>
  parseNumber(value) * (MEGABYTES.get(lower(unit)) ?? 1);
