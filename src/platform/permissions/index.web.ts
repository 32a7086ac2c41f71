import {showAlert} from '../alert';
import type {Permission, PermissionAnswer, Permissions} from './types';

/** A browser asks only when a position is wanted, and does not ask again after a refusal. */
function askForLocation() {
  return new Promise<PermissionAnswer>(answer =>
    navigator.geolocation.getCurrentPosition(
      () => answer('granted'),
      error => answer(error.code === error.PERMISSION_DENIED ? 'blocked' : 'granted'),
      {timeout: 1000, maximumAge: Infinity},
    ),
  );
}

// There is no phone book. Pictures and downloads go through the browser's own dialogs, and no push message ever comes.
const fixedAnswers: Record<Exclude<Permission, 'location'>, PermissionAnswer> = {
  contacts: 'denied',
  camera: 'granted',
  storage: 'granted',
  notifications: 'granted',
};

export const permissions: Permissions = {
  ask: async permission => (permission === 'location' ? askForLocation() : fixedAnswers[permission]),
  // A page cannot open the browser's settings.
  openSettings: () =>
    showAlert(
      'Site settings',
      'Change what this site may use under the icon beside your browser’s address bar. Contacts can only be read in the phone app.',
    ),
};
