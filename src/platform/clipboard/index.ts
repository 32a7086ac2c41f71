import {setStringAsync} from 'expo-clipboard';

/** Puts a text on the clipboard. False when the phone or the browser would not have it. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
