import {getApps} from '@react-native-firebase/app';

/** The app that analytics and push messages run on. A phone build has one only when it was given the settings file. */
export function findFirebaseApp() {
  try {
    return getApps()[0];
  } catch {
    return undefined;
  }
}
