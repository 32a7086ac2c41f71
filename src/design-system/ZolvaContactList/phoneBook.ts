import {
  isValidSouthAfricanNumberContactList,
  normalizePhoneNumberContactList,
  withLeadingZero,
  withoutSeparators,
} from '@/core/format/phone';
import {digitsOf} from '@/core/format/values';
import type {PhoneContact} from '@/platform/contacts';

export type PhoneEntry = {label?: string; number: string};

export type PickerContact = {id?: string; name?: string; thumbnail?: string; phoneNumbers?: readonly PhoneEntry[]};

/** The number is as it was stored or given; the screen checks and formats it. */
export type ContactSelection = {name?: string; phoneNumber: string};

/** Without case and accents. A collator would cross into native code for every comparison on the phone. */
const folded = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

function sortList(book: readonly PhoneContact[]) {
  const keyed = book.map(contact => {
    const number = contact.phoneNumbers[0]?.number ?? '';
    const name = folded(contact.givenName.trim() || contact.familyName.trim() || number);
    return {contact, key: `${/^[a-z]/.test(name) ? 0 : 1}${name}\t${number}`};
  });
  return keyed.sort((a, b) => Number(a.key > b.key) - Number(a.key < b.key)).map(({contact}) => contact);
}

function mobileNumbersOf({phoneNumbers}: PhoneContact) {
  const plain = phoneNumbers.map(({number}) => normalizePhoneNumberContactList(number));
  return phoneNumbers.filter(
    (_, index) => isValidSouthAfricanNumberContactList(plain[index]) && plain.indexOf(plain[index] ?? '') === index,
  );
}

function nameOf({displayName, givenName, company}: PhoneContact) {
  const name = (displayName || givenName).trim();
  return name && company ? `${name} (${company})` : name || company;
}

/** The contacts that have a mobile number, letters before signs. */
export const contactRowsOf = (book: readonly PhoneContact[]): PickerContact[] =>
  sortList(book)
    .map((contact, index) => ({
      id: contact.recordID || String(index),
      name: nameOf(contact),
      phoneNumbers: mobileNumbersOf(contact),
    }))
    .filter(row => row.phoneNumbers.length > 0);

/** One row for every number of every contact, unchecked. */
export const numberRowsOf = (book: readonly PhoneContact[]): PickerContact[] =>
  sortList(book).flatMap(({givenName, familyName, phoneNumbers}, index) =>
    phoneNumbers.map(entry => ({
      id: `${index}-${entry.number}`,
      name: `${givenName} ${familyName}`.trim(),
      phoneNumbers: [entry],
    })),
  );

/** Searches numbers, in their "0" and "27" spellings alike, when the text holds a digit, and names otherwise. */
export function matching(contacts: readonly PickerContact[], text: string) {
  const digits = digitsOf(text);
  if (!digits) {
    const wanted = text.trim().toLowerCase();
    return contacts.filter(({name}) => name?.toLowerCase().includes(wanted));
  }
  // "+27 (0)82 …" is a whole number, but the same digits may also stand in the middle of one.
  const wanted = [digits, withLeadingZero(digits)];
  const holdsDigits = ({number}: PhoneEntry) => {
    const national = withLeadingZero(digitsOf(number)).replace(/^0/, '');
    return wanted.some(part => `0${national} 27${national}`.includes(part));
  };
  return contacts.filter(({phoneNumbers}) => phoneNumbers?.some(holdsDigits));
}

/** The number in a search text, once it is long enough to be one. */
export function typedNumberOf(text: string) {
  const number = withoutSeparators(text);
  if (number.length < 10 || !/^\+?\d+$/.test(number)) return undefined;
  return {number, isValid: isValidSouthAfricanNumberContactList(number)};
}
