import {withLeadingZero} from './phone';

// Every mask drops what its type does not keep and builds its separators anew, so it can be given its own output.

const digitsOf = (text: string, limit?: number) => text.replace(/\D/g, '').slice(0, limit);

export const numberMask = (text: string) => digitsOf(text);
export const bankAccountNumberMask = (text: string) => digitsOf(text, 11);
export const cvvMask = (text: string) => digitsOf(text, 3);
export const cvvMask2 = (text: string) => digitsOf(text, 4);
export const simNumberMask = (text: string) => digitsOf(text, 9);
export const visaNumberMask = (text: string) => digitsOf(text, 8);
export const percentageMask = (text: string) => `${digitsOf(text, 3)}%`;

export const cardNumberMask = (text: string) => digitsOf(text).replace(/\d{4}(?=\d)/g, '$& ');
export const voucherNumberMask = cardNumberMask;
export const branchCodeMask = (text: string) => digitsOf(text).replace(/^(\d{3})(\d{1,3})$/, '$1 $2');
export const monthYearMask = (text: string) => digitsOf(text, 4).replace(/^(\d{2})(\d+)$/, '$1 / $2');
export const imeiMask = (text: string) => digitsOf(text, 15).replace(/\d{6}(?=\d)/g, '$& ');
export const idNumberMask = (text: string) => digitsOf(text, 13).replace(/^(\d{6})(\d{1,4})/, '$1 $2 ');
export const taxNumberMask = (text: string) => digitsOf(text, 13).replace(/^(\d{4})(\d{1,4})/, '$1 $2 ');

export const companyRegistrationNumberMask = (text: string) =>
  digitsOf(text, 15)
    .replace(/^(\d{6})(\d{1,4})/, '$1 $2 ')
    .trimEnd();

export const vatNumberMask = (text: string) =>
  digitsOf(text, 12)
    .replace(/^(\d{4})(\d{1,6})/, '$1 $2 ')
    .trimEnd();

/** Groups a national number while it is typed; a full group is followed by its blank at once. */
export function cellphoneMask(text: string) {
  const digits = withLeadingZero(digitsOf(text));
  if (digits.length < 6) return digits.replace(/^\d{3}/, '$& ');
  return digits.replace(/^(\d{3})(\d{3})(\d{0,4})$/, '$1 $2 $3');
}

export function cellphoneIntMask(text: string) {
  const digits = digitsOf(text);
  // A typed "+" stays: the numbers of small countries are no longer than a local one.
  const isInternational = digits.length > 10 || text.trimStart().startsWith('+');
  return isInternational
    ? `+${digits.replace(/^(\d{3})(\d{2})(\d{3})(\d{4,})$/, '$1 ($2) $3-$4')}`
    : digits.replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');
}

/**
 * Cents may follow a point or a comma. A comma before exactly three digits separates thousands instead. Zeros alone stay:
 * they are the rest of a round amount whose first digit is being replaced.
 */
export function currencyMask(text: string, noPrefix = false) {
  const amount = text
    .replace(/[^\d.,]/g, '')
    .replace(/,(?=\d{3}(?!\d))/g, '')
    .replace(/([.,].{2}).*/, '$1')
    .replace(/^0+(?=[1-9]|0[.,])/, '')
    .replace(/\d(?=(\d{3})+(?!\d))/g, '$& ');
  return noPrefix ? amount : `R ${amount}`;
}

/** The number in a masked amount: `NaN` when it has no digits. */
export const readAmount = (masked: string) => parseFloat(masked.replace(',', '.').replace(/[^\d.]/g, ''));
