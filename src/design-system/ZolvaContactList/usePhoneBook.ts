import {useEffect, useState} from 'react';
import {log} from '@/core/log';
import {contacts} from '@/platform/contacts';
import {contactRowsOf, numberRowsOf, type PickerContact} from './phoneBook';

export type PhoneBookOptions = {
  /** Every number of every contact is a row of its own, mobile or not. */
  flattenList?: boolean;
  permissionRequestTitle?: string;
  permissionRequestMessage?: string;
  permissionRequestNeutral?: string;
  permissionRequestNegative?: string;
  permissionRequestPositive?: string;
};

export type PhoneBook = {
  status: 'asking' | 'absent' | 'refused' | 'reading' | 'read' | 'unreadable';
  rows: PickerContact[];
};

async function loadContacts(options: PhoneBookOptions, report: (book: PhoneBook) => void) {
  try {
    const answer = await contacts.ask({
      title: options.permissionRequestTitle ?? 'Contacts Permission',
      message: options.permissionRequestMessage ?? 'This app would like to display your contacts.',
      buttonNeutral: options.permissionRequestNeutral ?? 'Ask Me Later',
      buttonNegative: options.permissionRequestNegative ?? 'Cancel',
      buttonPositive: options.permissionRequestPositive ?? 'OK',
    });
    if (answer !== 'granted') return report({status: answer === 'absent' ? answer : 'refused', rows: []});
    report({status: 'reading', rows: []});
    const rowsOf = options.flattenList ? numberRowsOf : contactRowsOf;
    report({status: 'read', rows: rowsOf(await contacts.read())});
  } catch (error) {
    log.error('Error loading contacts:', error);
    report({status: 'unreadable', rows: []});
  }
}

/** Asks for the permission and reads the phone book, once for each mounting. */
export function usePhoneBook(options: PhoneBookOptions): PhoneBook {
  const [firstOptions] = useState(options);
  const [book, setBook] = useState<PhoneBook>({status: 'asking', rows: []});
  useEffect(() => void loadContacts(firstOptions, setBook), [firstOptions]);
  return book;
}
