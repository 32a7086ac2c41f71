import {digitsOf, type LooseValue} from '@/core/format/values';

export type MsisdnValidationResult =
  {ok: true; normalized: string} | {ok: false; reason: 'EMPTY' | 'INVALID_LENGTH' | 'UNSUPPORTED_FORMAT'};

/** A number in its "27" form, or why it has none. Nothing is cut to fit. */
export function validateAndNormalizeMsisdn(value: LooseValue): MsisdnValidationResult {
  const digits = value ? digitsOf(value) : '';
  if (!digits) return {ok: false, reason: 'EMPTY'};
  if (/^(0|27)\d{9}$/.test(digits)) return {ok: true, normalized: `27${digits.slice(-9)}`};
  return {ok: false, reason: digits.startsWith('27') ? 'INVALID_LENGTH' : 'UNSUPPORTED_FORMAT'};
}

export const isValidMsisdn = (value: LooseValue) => validateAndNormalizeMsisdn(value).ok;
