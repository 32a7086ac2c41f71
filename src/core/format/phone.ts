// A mobile number has nine national digits. The gateway wants 27 in front of them (the wire form), the identity
// provider +27 (the international form), and people read them after a 0, grouped three, three and four.
import {digitsOf, textOf, type LooseValue} from './values';

export const mobileRegex = /^(?:\+27|27|0)?[6-8]\d{8}$/;
const NATIONAL_MOBILE = /^0[6-8]\d{8}$/;

/** Reads every spelling of the country code: 27, +27, 0027, and each with the zero that many write after it. */
export const withLeadingZero = (number: string) => number.replace(/^(?:\+|00)?270?(?=[1-8])/, '0');
const grouped = (digits: string) => digits.replace(/^(\d{3})(\d{3})(\d{4})/, '$1 $2 $3');

/** The wire form of a number known to be good. It cuts to fit: check what people type with `parseRecipient`. */
export function formatSouthAfricanPhoneNumber(value: LooseValue): string {
  const digits = digitsOf(value);
  return digits && `27${digits.slice(-9)}`;
}

/** Drops blanks, dashes, dots, slashes, brackets and the unseen format characters that a copied number brings along. */
export const withoutSeparators = (text: string) => text.replace(/[\s()./\u2010-\u2015-]|\p{Cf}/gu, '');

/** The wire form of a number to buy for or share with, or undefined. Only separators are forgiven. */
export function parseRecipient(value: LooseValue): string | undefined {
  const number = withLeadingZero(withoutSeparators(textOf(value)));
  return NATIONAL_MOBILE.test(number) ? formatSouthAfricanPhoneNumber(number) : undefined;
}

/** Whether the text is a mobile number in any of its four spellings, and if so its international form. */
export function validatePhone(
  value: LooseValue,
): [isValid: true, international: string] | [isValid: false, none: undefined] {
  const number = textOf(value);
  return mobileRegex.test(number) ? [true, `+27${number.slice(-9)}`] : [false, undefined];
}

export const isValidSouthAfricanNumber = (value: LooseValue) => /^(?:27|0)[6-8]\d{8}$/.test(textOf(value));

export const formatSANWithPrefixZero = (value: LooseValue) => grouped(withLeadingZero(digitsOf(value)));

/** The number as people read it. A text that is not one plain number comes back as it came. */
export function formatPhoneNumberWithSpacing(value: LooseValue): string | undefined {
  if (!value) return undefined;
  if (Number.isNaN(Number(value))) return textOf(value);
  const digits = digitsOf(value);
  return digits && grouped(withLeadingZero(digits).replace(/^(?:27|0)?/, '0'));
}

export function parsePhoneNumber(value: LooseValue): string {
  const number = textOf(value);
  return number.length <= 10 ? number : (formatPhoneNumberWithSpacing(number) ?? number);
}

/** A wire-form number as its nine national digits in threes, to stand after a country code. */
export function formatLinkedNumber(value: LooseValue): string {
  const number = textOf(value);
  return number.length <= 10 ? number : `${number.slice(2, 5)} ${number.slice(5, 8)} ${number.slice(8)}`;
}

export const normalizePhoneNumberContactList = (value: LooseValue) => textOf(value).replace(/[^\d+]/g, '');

export function isValidSouthAfricanNumberContactList(value: LooseValue): boolean {
  return NATIONAL_MOBILE.test(withLeadingZero(normalizePhoneNumberContactList(value)));
}

/** A phone-book entry as people read it, or the empty text when it is no national number. */
export function formatSouthAfricanNumberContactList(value: LooseValue): string {
  const national = withLeadingZero(normalizePhoneNumberContactList(value));
  return /^\d{10}$/.test(national) ? grouped(national) : '';
}
