/*
 * Renders cents, allowances and dates as the values and display texts that replies carry.
 */
import type {Bearer} from './state/lines';

export function rand(cents: number) {
  const [whole = '', fraction] = (cents / 100).toFixed(2).split('.');
  // A space goes before each group of three digits counted from the right, and `\B` keeps one off
  // the front: 123456 cents give "R1 234,56".
  return {value: cents / 100, uom: 'R', displayName: `R${whole.replace(/\B(?=(\d{3})+$)/g, ' ')},${fraction}`};
}

/** An amount of megabytes, minutes or messages as the gateway writes it. */
export function quantity(bearer: Bearer, amount: number) {
  if (amount === Infinity) return {value: 0, uom: '', displayName: 'Unlimited', displayValue: 'Unlimited'};
  if (bearer === 'Voice') return {value: amount, uom: 'MIN', displayName: `${amount} Min`};
  if (bearer === 'SMS') return {value: amount, uom: 'UNITS', displayName: `${amount} SMS`};
  // 1023 stays "1023.00 MB", while 1536 becomes "1.50 GB".
  const [value, uom] = amount >= 1024 ? [amount / 1024, 'GB'] : [amount, 'MB'];
  return {value: Number(value.toFixed(2)), uom, displayName: `${value.toFixed(2)} ${uom}`};
}

/**
 * Uses the runtime's time zone, so near midnight the day can differ from that of a UTC timestamp.
 */
export const day = (time: number | Date) =>
  new Date(time).toLocaleDateString('en-GB', {day: 'numeric', month: 'short', year: 'numeric'});
