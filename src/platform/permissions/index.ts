import {Linking, PermissionsAndroid, type PermissionStatus} from 'react-native';
import {device} from '../device';
import type {Permission, PermissionAnswer, Permissions, Rationale} from './types';

export type {Permission, PermissionAnswer};

const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const COARSE_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';

const answers = {granted: 'granted', denied: 'denied', never_ask_again: 'blocked'} as const;

const isAtLeastApi = (level: number) => device.readFacts().apiLevel >= level;

const requests: Record<Permission, (rationale?: Rationale) => Promise<PermissionStatus>> = {
  contacts: rationale => PermissionsAndroid.request('android.permission.READ_CONTACTS', rationale),
  camera: rationale => PermissionsAndroid.request('android.permission.CAMERA', rationale),
  // Android 12 ignores a request for the fine location that does not offer the coarse one as well.
  location: async () => (await PermissionsAndroid.requestMultiple([FINE_LOCATION, COARSE_LOCATION]))[FINE_LOCATION],
  // Before Android 13 there is no such permission, and asking for it reads as a refusal.
  notifications: async rationale =>
    isAtLeastApi(33) ? PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS', rationale) : 'granted',
  // From Android 10 on, an app adds to the Downloads folder without one.
  storage: async rationale =>
    isAtLeastApi(29) ? 'granted' : PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE', rationale),
};

export const permissions: Permissions = {
  ask: async (permission, rationale) => answers[await requests[permission](rationale)],
  openSettings: () => void Linking.openSettings(),
};
