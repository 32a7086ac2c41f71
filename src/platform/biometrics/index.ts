import {
  authenticateWithOptions,
  createKeys,
  isSensorAvailable,
  signWithOptions,
} from '@sbaiahmed1/react-native-biometrics';
import type {Biometrics} from './types';

const CANCEL = 'Cancel';

/** Android reports a cancelled prompt as a failure. */
const isCancellation = (error: unknown) => /CANCEL/.test(String((error as {code?: unknown} | null)?.code));

export const biometrics: Biometrics = {
  isPossible: () => true,
  async readSensor() {
    const {available, biometryType} = await isSensorAvailable();
    if (!available) return {available};
    return {
      available,
      biometryType: biometryType === 'TouchID' || biometryType === 'FaceID' ? biometryType : 'Biometrics',
    };
  },
  async prompt(title) {
    try {
      const result = await authenticateWithOptions({
        title,
        // Or the library adds a line of its own.
        subtitle: '',
        cancelLabel: CANCEL,
        allowDeviceCredentials: false,
        disableDeviceFallback: true,
      });
      return result.success;
    } catch (error) {
      if (isCancellation(error)) return false;
      throw error;
    }
  },
  createKeys: async () => (await createKeys()).publicKey,
  async sign(data, promptTitle) {
    const result = await signWithOptions({data, promptTitle, cancelButtonText: CANCEL, disableDeviceFallback: true});
    return result.success ? result.signature : undefined;
  },
};
