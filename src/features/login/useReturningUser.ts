import {useCallback, useReducer, useState} from 'react';
import {CREDENTIALS} from '@/core/config/holders';
import {biometryUserEnabled, nativeBiometrics, PUBLIC_KEY_MARK, registerBiometric} from '@/core/session/biometrics';
import {readUserSummary} from '@/core/session/userSummary';
import {appStorage} from '@/core/storage/appStorage';
import {useAppStore} from '@/core/stores/useAppStore';
import {biometrics} from '@/platform/biometrics';
import {device} from '@/platform/device';
import type {LoginParams} from './useAuthForm';

/** The type is the empty text until the phone has answered, and absent on a phone without a sensor. */
type BiometryState = {biometryAvailable: boolean; biometryType?: string; biometryIsUserEnabled: boolean};

const InitialBiometryState: BiometryState = {biometryAvailable: false, biometryType: '', biometryIsUserEnabled: false};

type FieldAction = {[Field in keyof BiometryState]-?: {type: Field; value: BiometryState[Field]}}[keyof BiometryState];

const BiometryReducer = (state: BiometryState, {type, value}: FieldAction): BiometryState => ({
  ...state,
  [type]: value,
});

const getBiometryinfo = async (): Promise<FieldAction[]> => [
  {type: 'biometryAvailable', value: await nativeBiometrics('biometryAvailable')},
  {type: 'biometryType', value: await nativeBiometrics('biometryType')},
  {type: 'biometryIsUserEnabled', value: biometryUserEnabled('get')},
];

/** What a landing knows of the phone's last user, as of the last `refresh`. */
export function useReturningUser() {
  const isFirstTimeUser = useAppStore(state => state.appStoreZust.isFirstTimeUser);
  const [user, setUser] = useState(readUserSummary);
  const [holdsTokens, setHoldsTokens] = useState(false);
  const [{biometryAvailable, biometryType, biometryIsUserEnabled}, dispatch] = useReducer(
    BiometryReducer,
    InitialBiometryState,
  );

  const refresh = useCallback(() => {
    const lastUser = readUserSummary();
    setUser(lastUser);
    // Whether they are still accepted is found out after the finger.
    setHoldsTokens(!!CREDENTIALS.value?.access_token);
    void getBiometryinfo().then(answers => answers.forEach(answer => dispatch(answer)));
  }, []);

  const loginParams = {
    user,
    isFirstTimeUser,
    biometryAvailable: biometryType !== undefined,
    biometryIsUserEnabled,
  } satisfies LoginParams;
  const canQuickLogin = biometryAvailable && !!biometryType && biometryIsUserEnabled && !!user && holdsTokens;

  return {loginParams, canQuickLogin, refresh};
}

/** Registers this phone's public key with the gateway, once for each installation. */
export async function handleBiometricPublicKey() {
  if (await appStorage({key: PUBLIC_KEY_MARK, type: 'getItem', value: false})) return;
  const publicKey = await biometrics.createKeys();
  if (!publicKey) return;
  await registerBiometric({userId: '', deviceId: await device.readUniqueId(), publicKey});
  await appStorage({key: PUBLIC_KEY_MARK, type: 'setItem', value: true});
}
