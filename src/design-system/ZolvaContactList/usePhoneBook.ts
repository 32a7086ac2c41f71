import {useEffect, useEffectEvent, useState} from 'react';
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

export type PhoneBook = {status: 'asking' | 'refused' | 'reading' | 'read' | 'unreadable'; rows: PickerContact[]};

/** Asks for the permission and reads the phone book, once for each mounting. */
export function usePhoneBook(options: PhoneBookOptions): PhoneBook {
  const [book, setBook] = useState<PhoneBook>({status: 'asking', rows: []});

  const load = useEffectEvent(async () => {
    try {
      const answer = await contacts.ask({
        title: options.permissionRequestTitle ?? 'Contacts Permission',
        message: options.permissionRequestMessage ?? 'This app would like to display your contacts.',
        buttonNeutral: options.permissionRequestNeutral ?? 'Ask Me Later',
        buttonNegative: options.permissionRequestNegative ?? 'Cancel',
        buttonPositive: options.permissionRequestPositive ?? 'OK',
      });
      if (answer !== 'granted') return setBook({status: 'refused', rows: []});
      setBook({status: 'reading', rows: []});
      const rowsOf = options.flattenList ? numberRowsOf : contactRowsOf;
      setBook({status: 'read', rows: rowsOf(await contacts.read())});
    } catch (error) {
      log.error('Error loading contacts:', error);
      setBook({status: 'unreadable', rows: []});
    }
  });

  useEffect(() => void load(), []);

  return book;
}
