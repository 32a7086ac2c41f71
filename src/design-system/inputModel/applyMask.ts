import type {InputType} from '@/core/format/inputTypes';
import {readAmount} from '@/core/format/masks';
import {inputKindOf} from './inputKinds';

/** A caller's own mask: gives the text to show for what was typed. */
export type CustomMask = (text: string) => string;

/** What an amount field reports. `raw` is unset for an empty text and `NaN` for one without digits. */
export type CurrencyInputValue = {raw?: number; formatted: string};

/**
 * The text to show after a change. A deletion is left alone, or the mask's own blanks could never be deleted; but an
 * amount is grouped anew, since "1 50" would read as one rand and fifty cents.
 */
export function applyMask(
  inputType: InputType | undefined,
  text: string,
  mask?: CustomMask,
  noPrefix = false,
  lastKey?: string,
) {
  if (lastKey === 'Backspace' && !(inputType === 'currency' && /\d/.test(text))) return text;
  if (mask) return mask(text);
  return inputKindOf(inputType).mask?.(text, noPrefix) ?? text;
}

export const currencyValueOf = (formatted: string): CurrencyInputValue => ({
  raw: formatted ? readAmount(formatted) : undefined,
  formatted,
});

/** The text of whatever an input has reported. */
export const textOfValue = (value?: string | CurrencyInputValue | null) =>
  typeof value === 'string' ? value : value?.formatted;
