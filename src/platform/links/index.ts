import {Linking} from 'react-native';

/** Opens an address outside the app (browser, dialler, mail, store). False when nothing could open it. */
export async function openLink(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
