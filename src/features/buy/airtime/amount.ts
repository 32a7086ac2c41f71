const LEAST_RANDS = 5;
const MOST_RANDS = 1000;

/** What both airtime screens give their amount field. */
export const AIRTIME_FIELD = {
  inputType: 'currency',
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

/** Airtime is sold in whole rands: a fraction is cut off, and what is shown is what is checked and bought. */
export function airtimeAmountOf(typed: number | undefined) {
  const rands = Math.trunc(typed ?? NaN);
  return {
    text: Number.isNaN(rands) ? '' : String(rands),
    isValid: rands >= LEAST_RANDS && rands <= MOST_RANDS,
    error: rands > MOST_RANDS ? "You can't buy more than R1 000" : '',
  };
}
