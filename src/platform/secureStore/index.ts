import {createMMKV, deleteMMKV, existsMMKV} from 'react-native-mmkv';
import type {SecureStore} from './types';

export type {SecureStore};

const UNENCRYPTED_ID = 'mmkv.default';
const LONGEST_KEY = 32;

/** Opens the encrypted store, and moves into it whatever an earlier version left unencrypted. */
export function openSecureStore(key: string): SecureStore {
  const store = createMMKV({id: 'orvane.secure', encryptionKey: key.slice(0, LONGEST_KEY), encryptionType: 'AES-256'});
  if (existsMMKV(UNENCRYPTED_ID)) {
    store.importAllFrom(createMMKV({id: UNENCRYPTED_ID}));
    deleteMMKV(UNENCRYPTED_ID);
  }
  return store;
}
