import {Linking} from 'react-native';

type Options = {
  /** The page leads back to the app, so where a browser lets no tab come up it may take the app's place. */
  leadsBack?: boolean;
};

/** Opens an address outside the app (browser, dialler, mail, store). False when nothing could open it. */
export async function openLink(url: string, _options?: Options): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
