import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that outlive the run and are no secret. In the browser they lie in the page's local storage. */
export const asyncStore = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, text: string) => AsyncStorage.setItem(key, text),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
  multiRemove: (keys: readonly string[]) => AsyncStorage.multiRemove(keys),
  getAllKeys: () => AsyncStorage.getAllKeys(),
};
