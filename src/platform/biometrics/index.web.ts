import type {Biometrics} from './types';

/** A browser has no sensor unless the page brings one, as a browser test does. */
const pageSensor = () => (window as {orvaneBiometrics?: {prompt(message: string): Promise<boolean>}}).orvaneBiometrics;

export const biometrics: Biometrics = {
  isPossible: () => !!pageSensor(),
  readSensor: async () => (pageSensor() ? {available: true, biometryType: 'Biometrics'} : {available: false}),
  async prompt(message) {
    const sensor = pageSensor();
    if (!sensor) throw new Error('No biometric sensor');
    return sensor.prompt(message);
  },
  createKeys: async () => '',
  sign: async () => undefined,
};
