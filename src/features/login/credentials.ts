import {checkPinDuplicates, isSequentialNumbers, validateEmail} from '@/core/format/identity';
import {formatPhoneNumberWithSpacing, validatePhone} from '@/core/format/phone';
import {withoutBlanks} from '@/core/format/values';
import {settings} from '@/core/settings';

export const PIN_LENGTH = 5;

/** A username is an e-mail address or a mobile number, and this alone tells which. */
export const isEmail = (username: string) => username.includes('@');

export const isValidPhone = (text: string) => validatePhone(withoutBlanks(text))[0];

/** Only a PIN that is too easy to guess has a message. Its length is not judged here. */
export function validateFormFields(field: 'username' | 'password', value = '') {
  const text = withoutBlanks(value);
  if (!text) return {isValid: false, message: ''};
  if (field === 'username') return {isValid: isEmail(text) ? validateEmail(text) : isValidPhone(text), message: ''};
  if (!isSequentialNumbers(text)) return {isValid: false, message: 'No basic sequences e.g. 12345 or 54321'};
  if (checkPinDuplicates(text)) return {isValid: false, message: "Can't have the same number 3 times in a row."};
  return {isValid: true, message: ''};
}

export const isValidUsername = (text: string) => validateFormFields('username', text).isValid;

/** The form in which a username is compared and sent. */
export const removeFriendlyUsername = (text: string) => withoutBlanks(text).toLowerCase();

/** The form in which a username is shown. */
export function getFriendlyUsername(text: string) {
  return isEmail(text) ? removeFriendlyUsername(text) : (formatPhoneNumberWithSpacing(withoutBlanks(text)) ?? '');
}

/** Whatever the spelling: the identity provider writes a number with +27, people with a 0. */
export const isSameUsername = (one: string, other: string) => getFriendlyUsername(one) === getFriendlyUsername(other);

export type UsernameProblem = {usernameErrorMessage?: string; emailPhoneConfirmErrorMessage?: string};

/** What keeps a username from being looked up, if anything. `repeat` is its second entry at registration. */
export function usernameProblemOf(
  username: string,
  repeat?: string,
  mustBeEmail = isEmail(username),
): UsernameProblem | undefined {
  const marker = settings.INTERNAL_MAIL_MARKER.toLowerCase();
  if (marker && removeFriendlyUsername(username).includes(marker)) {
    return {usernameErrorMessage: "Internal Orvane eMail addresses can't be used."};
  }
  if (!isValidUsername(username)) {
    return {usernameErrorMessage: mustBeEmail ? 'Enter a valid eMail address.' : 'Enter a valid Orvane number.'};
  }
  if (repeat !== undefined && !isSameUsername(repeat, username)) {
    const kind = isEmail(username) ? 'eMails' : 'numbers';
    return {emailPhoneConfirmErrorMessage: `Those ${kind} don't match. Try entering them again.`};
  }
  return undefined;
}

/** Why a new PIN is too easy to guess. An unfinished one is not judged yet. */
export function pinProblemOf(pin: string) {
  if (pin.length !== PIN_LENGTH) return undefined;
  return validateFormFields('password', pin).message || undefined;
}

export const isAcceptablePin = (pin: string) => pin.length === PIN_LENGTH && !pinProblemOf(pin);
