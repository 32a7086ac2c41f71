import type {PermissionAnswer, Rationale} from '../permissions/types';

/** An entry of the phone book. What it lacks is the empty text. */
export type PhoneContact = {
  recordID: string;
  displayName: string;
  givenName: string;
  familyName: string;
  company: string;
  phoneNumbers: {label: string; number: string}[];
};

export type Contacts = {
  /** "absent": there is no phone book to ask for. */
  ask(rationale?: Rationale): Promise<PermissionAnswer | 'absent'>;
  /** Every entry, without photos. Fails without the permission. */
  read(): Promise<PhoneContact[]>;
};
