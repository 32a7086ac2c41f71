import {currencyMask} from '@/core/format/masks';
import {withoutBlanks} from '@/core/format/values';
import type {CurrencyInputValue} from '@/design-system/inputModel';

const LEAST_RANDS = 5;
const MOST_RANDS = 1000;

/** What both airtime screens give their amount field. */
export const AIRTIME_FIELD = {
  inputType: 'currency',
  // Cents are never bought, so nothing invites to type them. Where they are typed, no comma turns them into thousands.
  keyboardType: 'number-pad',
  mask: (text: string) => currencyMask(text.replace(/([.,].{2}).*/, '$1'), true),
  label: 'Airtime amount',
  name: 'airtimeInput',
  placeholder: '0',
  hint: 'From R5 to R1 000',
  largeInput: true,
  largeInputPreText: 'R',
  largeInputTextSize: 64,
  neumorphic: true,
  required: true,
  showRequired: false,
  min: LEAST_RANDS,
  max: MOST_RANDS,
  maxLength: 5,
} as const;

export type AirtimeAmount = {
  /** As typed, with its cents. */
  text: string;
  /** What is bought; `NaN` while the field holds no number. */
  rands: number;
  isValid: boolean;
  error: string;
};

export const isOnSale = (rands: number) => rands >= LEAST_RANDS && rands <= MOST_RANDS;

export function airtimeAmountOf({raw = NaN, formatted}: CurrencyInputValue): AirtimeAmount {
  const rands = Math.trunc(raw);
  return {
    text: Number.isNaN(rands) ? '' : withoutBlanks(formatted),
    rands,
    isValid: isOnSale(rands),
    error: rands > MOST_RANDS ? "You can't buy more than R1 000" : '',
  };
}

export const NO_AIRTIME = airtimeAmountOf({formatted: ''});

/** Once the field is left, it shows what is bought. */
export const inWholeRands = (amount: AirtimeAmount) => ({
  ...amount,
  text: Number.isNaN(amount.rands) ? '' : String(amount.rands),
});
