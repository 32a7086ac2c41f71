import {BIOMETRIC_SIGNATURE_VERIFICATION} from '@/core/config/buildFlags';
import {gateway} from '@/core/gateway/clients';
import {bodyOf, recordOrNone} from '@/core/gateway/replies';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {biometrics} from '@/platform/biometrics';
import {device} from '@/platform/device';
import {admitBy} from './roads';

type BiometricOutcome = 'success' | 'cancelled' | 'error';

/** Marks, in the asynchronous store, that this phone's public key is registered with the gateway. */
export const PUBLIC_KEY_MARK = 'isPublicKey';

const SIGN_IN_PROMPT = 'Authenticate to sign in.';

export const registerBiometric = (key: {userId: ''; deviceId: string; publicKey: string}) =>
  bodyOf(gateway.biometric.post('registerBiometric', key));

export const verifyBiometric = (proof: {userId: ''; deviceId: string; signature: string; payload: string}) =>
  recordOrNone<{statusCode?: number}>(gateway.biometric.post('verifyBiometric', proof));

const endpoints = {registerBiometric, verifyBiometric};

export const useBiometricApi = () => endpoints;

/** Reads, sets or removes the user's choice of biometric login, and gives the choice as it then stands. */
export function biometryUserEnabled(action: 'get' | 'set' | 'remove', value = false) {
  if (action === 'set') storage.set(STORAGE_KEY.BIOMETRY_USER_ENABLED, value);
  if (action === 'remove') storage.remove(STORAGE_KEY.BIOMETRY_USER_ENABLED);
  return storage.getBoolean(STORAGE_KEY.BIOMETRY_USER_ENABLED) ?? false;
}

/** Makes the login form offer biometric login anew. */
export function forgetBiometricChoice() {
  biometryUserEnabled('remove');
  storage.remove(STORAGE_KEY.BIOMETRY_USER_SKIPPED);
}

/** The prompt, then a signature that the gateway checks if this phone has a registered key. */
export async function verifyBiometricData(): Promise<BiometricOutcome> {
  const payload = `login-verify-${Date.now()}`;
  try {
    if (!(await biometrics.prompt(SIGN_IN_PROMPT))) return 'cancelled';
    if (!(await appStorage({key: PUBLIC_KEY_MARK, type: 'getItem', value: false}))) return 'success';
    const signature = await biometrics.sign(payload, 'Authenticate with biometrics');
    if (!signature) return 'error';
    const reply = await verifyBiometric({userId: '', deviceId: await device.readUniqueId(), signature, payload});
    return reply?.statusCode === 200 ? 'success' : 'cancelled';
  } catch {
    return 'cancelled';
  }
}

const showPrompt = () =>
  biometrics.prompt(SIGN_IN_PROMPT).then<BiometricOutcome, BiometricOutcome>(
    hasPassed => (hasPassed ? 'success' : 'cancelled'),
    () => 'error',
  );

const readSensor = () => biometrics.readSensor().catch(() => undefined);

const questions = {
  biometryType: async () => (await readSensor())?.biometryType,
  biometryAvailable: async () => (await readSensor())?.available ?? false,
  async authenticate() {
    const outcome = await (BIOMETRIC_SIGNATURE_VERIFICATION ? verifyBiometricData() : showPrompt());
    if (outcome === 'success' && biometryUserEnabled('get')) admitBy('biometrics');
    return outcome;
  },
};

type Questions = typeof questions;

/** Asks the phone about its sensor, or shows the sign-in prompt. Never fails. */
export const nativeBiometrics = <Kind extends keyof Questions>(kind: Kind) =>
  questions[kind]() as ReturnType<Questions[Kind]>;
