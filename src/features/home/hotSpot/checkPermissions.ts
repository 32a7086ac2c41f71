import {log} from '@/core/log';
import {navigationRef} from '@/core/navigation/navigationRef';
import {showLoading} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {showAlert} from '@/platform/alert';
import {device} from '@/platform/device';
import {openLink} from '@/platform/links';
import {location} from '@/platform/location';
import {permissions} from '@/platform/permissions';
import {DeviceVerificationAPI} from './api';
import {isValidDevice} from './hotSpotRules';

const HUAWEI_SETTINGS = 'content://com.huawei.securitymgr/.settings.SettingsActivity';
const CANCEL = {text: 'Cancel', style: 'cancel'} as const;

async function openLocationSettings() {
  const isOpen = device.readFacts().brand === 'HUAWEI' && (await openLink(HUAWEI_SETTINGS));
  if (!isOpen) permissions.openSettings();
}

async function requestLocationPermission() {
  const answer = await location.ask();
  if (answer === 'blocked') {
    showAlert('Location Permission', 'Please enable location permission in the settings to continue with Spotlo', [
      CANCEL,
      {text: 'Open Settings', onPress: () => void openLocationSettings()},
    ]);
  }
  return answer === 'granted';
}

async function verifySimCard(hasLeft: () => boolean) {
  const msisdn = useAppStore.getState().appStoreZust.userData?.defaultLinkedNumber?.msisdn ?? '';
  const answer = await DeviceVerificationAPI.fetchDevice(msisdn);
  if (hasLeft()) return false;
  const isValid = isValidDevice(answer, device.readFacts().model);
  if (!isValid) {
    showAlert(
      'SIM Validation',
      'This SIM card doesn’t match the default number on the Orvane App. Insert the correct SIM card and try again',
      [CANCEL],
    );
  }
  return isValid;
}

const currentScreen = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.key;

/**
 * The gate before every hot-spot page: the location permission, and the default number's SIM card in this phone.
 * Tells the user itself why it refuses, lets nobody through who has left the screen meanwhile, and never fails.
 */
export async function checkPermissions() {
  const shown = currentScreen();
  const release = showLoading();
  try {
    return (await requestLocationPermission()) && (await verifySimCard(() => currentScreen() !== shown));
  } catch (error) {
    log.warn('checkPermissions error:', error);
    return false;
  } finally {
    release();
  }
}
