import type {LooseValue} from '@/core/format/values';

/** An amount that came as a number has lost the zero of its cents: 32.5 is to read "32.50". */
export const withCents = (amount: LooseValue) =>
  typeof amount === 'number' && !Number.isInteger(amount) ? amount.toFixed(2) : amount;
