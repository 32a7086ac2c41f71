import {Contact, ContactField} from 'expo-contacts';
import {permissions} from '../permissions';
import type {Contacts, PhoneContact} from './types';

export type {PhoneContact};

export const contacts: Contacts = {
  ask: rationale => permissions.ask('contacts', rationale),
  async read() {
    const {FULL_NAME, GIVEN_NAME, FAMILY_NAME, COMPANY, PHONES} = ContactField;
    const entries = await Contact.getAllDetails([FULL_NAME, GIVEN_NAME, FAMILY_NAME, COMPANY, PHONES] as const);
    return entries.map(entry => ({
      recordID: entry.id,
      displayName: entry.fullName ?? '',
      givenName: entry.givenName ?? '',
      familyName: entry.familyName ?? '',
      company: entry.company ?? '',
      phoneNumbers: (entry.phones ?? []).map(({label, number}) => ({label: label ?? '', number: number ?? ''})),
    }));
  },
};
