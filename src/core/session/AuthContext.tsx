import {createContext, useEffect, type ReactNode} from 'react';
import {watchOtherWindows} from '@/platform/otherWindows';
import {biometryUserEnabled, nativeBiometrics, verifyBiometricData} from './biometrics';
import {validateSessionTimeout} from './idleDeadline';
import {watchIdleTime} from './idleWatch';
import {authNativeLogin} from './login';
import {authNativeValidateToken} from './refresh';
import {
  authNativeLoginSuccess,
  authNativeRemoveSessionToken,
  authNativeValidateSession,
  leaveIfTakenOver,
  startSession,
} from './session';
import {authNativeGetAuthUserDetails} from './tokens';

async function initialUserTokenSetUp(mode?: string) {
  if (mode === 'restart') await authNativeValidateSession();
}

const operations = {
  biometryUserEnabled,
  authNativeValidateToken,
  authNativeLogin,
  authNativeLoginSuccess,
  initialUserTokenSetUp,
  nativeBiometrics,
  authNativeValidateSession,
  authNativeGetAuthUserDetails,
  validateSessionTimeout,
  authNativeRemoveSessionToken,
  verifyBiometricData,
};

export type AuthContextValue = typeof operations;

/** The session's operations. They keep their state in their modules, so they may as well be imported from there. */
export const AuthContext = createContext<AuthContextValue | null>(null);

/** Runs the start-up session check when it mounts, and watches for whatever ends the session from then on. */
export function AuthContextProvider({children}: {children: ReactNode}) {
  useEffect(() => void startSession(), []);
  useEffect(watchIdleTime, []);
  useEffect(() => watchOtherWindows(leaveIfTakenOver), []);
  return <AuthContext value={operations}>{children}</AuthContext>;
}
