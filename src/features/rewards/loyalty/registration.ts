/*
 * Holds the rules for the answers of the registration and turns them into the record that is sent.
 * The checks give a verdict with an optional message, which lets a form block the next step
 * without showing an error.
 */
import type {LoyaltyRegistration} from '@/core/api/records/rewards';
import {looksLikeEmail, validateSouthAfricanId} from '@/core/format/identity';
import {withoutBlanks} from '@/core/format/values';

/** A text may fall short without deserving a message yet. */
export type FieldVerdict = {passes: boolean; message?: string};

const verdictOf = (passes: boolean, message: string): FieldVerdict => (passes ? {passes} : {passes, message});

const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean);

/**
 * Apostrophes and hyphens are refused only at the ends of the whole name: "Anne-Marie" gets past
 * this test, "-Anne" does not.
 */
const NOT_IN_A_NAME = /[\d`!@#$%^&*()_+=[\]{};:"\\|,.<>/?~“”]|^[‘’'-]|[‘’'-]$/;

export function checkName(text: string): FieldVerdict {
  const words = wordsOf(text);
  const name = words.join(' ');
  if (NOT_IN_A_NAME.test(name) || name.length > 50 || words.some(word => word.length > 30))
    return {passes: false, message: 'Enter a valid name'};
  // Up to 3 characters a single word fails silently, as the user is still typing: "Jo" gets no
  // message, "John" is asked for the full name, and "Jo Li" passes.
  return name.length > 3 ? verdictOf(words.length > 1, 'Please provide your full name') : {passes: words.length > 1};
}

export function checkIdNumber(text: string): FieldVerdict {
  const {isError, errorMessage} = validateSouthAfricanId(text);
  return verdictOf(!isError, errorMessage);
}

export const checkPassport = (text: string) =>
  verdictOf(withoutBlanks(text).length >= 6, 'Please enter a valid Passport number');

/** The programme's own rule, looser than that of the login. */
export const checkEmail = (text: string) => verdictOf(looksLikeEmail(text), 'Enter a valid eMail address');

export type LoyaltyIdType = 'RSA ID' | 'Passport';
export type Answers = {fullName: string; idType?: LoyaltyIdType; documentNumber: string; email: string};

export const NO_ANSWERS: Answers = {fullName: '', documentNumber: '', email: ''};

/**
 * The first word becomes the first name and the rest the surname: "Anna van Wyk" gives "Anna" and
 * "van Wyk". The terms are marked as accepted without a check, so call this only after the user
 * has agreed.
 */
export function registrationOf({fullName, idType, documentNumber, email}: Answers): LoyaltyRegistration {
  const [firstName = '', ...surname] = wordsOf(fullName);
  return {
    firstName,
    lastName: surname.join(' '),
    email,
    tsAndCsAccepted: true,
    idType: idType ?? '',
    idValue: withoutBlanks(documentNumber),
  };
}
