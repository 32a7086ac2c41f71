import {useState} from 'react';
import type {ContactSelection, PhoneEntry, PickerContact} from './phoneBook';

export type Choice = ReturnType<typeof useChoice>;

const keyOf = (contact: PickerContact, entry?: PhoneEntry) => `${contact.id}-${entry?.number}`;

/** What the user has picked so far. With `onPicked` the first number picked is the answer; without, they add up. */
export function useChoice(onPicked?: (selection: ContactSelection) => void) {
  /** The contact whose numbers are on show. */
  const [opened, setOpened] = useState<PickerContact>();
  const [selected, setSelected] = useState<{contact: PickerContact; entry: PhoneEntry; key: string}[]>([]);

  const isSelected = (contact: PickerContact, entry?: PhoneEntry) =>
    selected.some(({key}) => key === keyOf(contact, entry));

  const pickNumber = (contact: PickerContact, entry: PhoneEntry) => {
    if (onPicked) {
      setOpened(undefined);
      return onPicked({name: contact.name, phoneNumber: entry.number});
    }
    const key = keyOf(contact, entry);
    setSelected(
      isSelected(contact, entry) ? selected.filter(other => other.key !== key) : [...selected, {contact, entry, key}],
    );
  };

  const pickContact = (contact: PickerContact) => {
    const [first, second] = contact.phoneNumbers ?? [];
    if (second) setOpened(contact);
    else if (first) pickNumber(contact, first);
  };

  return {
    isMultiple: !onPicked,
    opened,
    selected,
    isSelected,
    pickNumber,
    pickContact,
    goBack: () => setOpened(undefined),
  };
}
