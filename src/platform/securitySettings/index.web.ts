import {showAlert} from '../alert';

/** A page cannot open the device's settings, so it says where biometric login is to be had. */
export function openSecuritySettings() {
  showAlert('Biometric login', 'A browser cannot use your fingerprint or face. Use the app on your phone for that.');
}
