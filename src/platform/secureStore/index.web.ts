import {createMMKV} from 'react-native-mmkv';
import type {SecureStore} from './types';

/** A browser has nowhere to hide a key, so this is the page's local storage, unencrypted. */
export const openSecureStore = (_key: string): SecureStore => createMMKV({id: 'orvane.secure'});
