import {openSecureStore, type SecureStore} from '@/platform/secureStore';
import {settings} from '../settings';

let opened: SecureStore | undefined;
const store = () => (opened ??= openSecureStore(settings.APP_STORAGE_KEY));

/** The encrypted store, for tokens, session flags and the cached configuration. Answers at once. */
export const storage: SecureStore = {
  getString: key => store().getString(key),
  getBoolean: key => store().getBoolean(key),
  set: (key, value) => store().set(key, value),
  remove: key => store().remove(key),
};
