import {textOf, withoutBlanks, type LooseValue} from './values';

export const emailRegex = /^[\w.!#$%&'’"*+/=?^`{|}~-]+@(?:[\w-]+\.)+[\w-]+$/;
export const emailSplitter = '_orvaneid_';

export const validateEmail = (text: LooseValue) => emailRegex.test(textOf(text));

/** The looser check, for an address that is only written to and never signed in with. */
export const looksLikeEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** The identity provider's username for an e-mail address. */
export function getCustomUsername(email: string): string {
  const [localPart, domain = ''] = email.split('@');
  return `${localPart}${emailSplitter}${domain}`;
}

/** The identity provider's username for a number in its international form. */
export const getCustomUsernameFromCellphone = (number: string, domain: string) => `${number}@sms.${domain}`;

export function getFirstNameFromEmail(email: LooseValue): string {
  const name = /^[a-z]*/i.exec(textOf(email))?.[0] ?? '';
  return name.charAt(0).toUpperCase() + name.slice(1);
}

/** Mind the sense: true means acceptable, that is, the PIN is NOT a run such as 12345 or 54321. */
export const isSequentialNumbers = (pin: LooseValue) =>
  !['0123456789', '9876543210'].some(run => run.includes(textOf(pin)));

/** Whether one character stands three times in a row. */
export const checkPinDuplicates = (pin: LooseValue) => /(.)\1\1/.test(textOf(pin));

/** Checks the length and the month and day of birth; the check digit is left to the services. */
export function validateSouthAfricanId(text: LooseValue): {isError: boolean; errorMessage: string} {
  const id = withoutBlanks(textOf(text));
  if (!/^\d{13}$/.test(id)) return {isError: true, errorMessage: 'Invalid South African ID number format'};

  const month = Number(id.slice(2, 4));
  const day = Number(id.slice(4, 6));
  if (month < 1 || month > 12 || day < 1 || day > 31) {
    return {isError: true, errorMessage: 'Invalid date in South African ID number'};
  }
  return {isError: false, errorMessage: ''};
}
