import type {Contacts} from './types';

/** A browser has no phone book, so the list is empty and typing a number still works. */
export const contacts: Contacts = {ask: async () => 'absent', read: async () => []};
