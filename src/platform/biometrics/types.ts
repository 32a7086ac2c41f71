type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

/** The screen's PIN or pattern never stands in for any of these. */
export type Biometrics = {
  /** Whether this device may ever have a sensor: a phone may, even while its sensor is off. */
  isPossible(): boolean;
  readSensor(): Promise<{available: boolean; biometryType?: BiometryType}>;
  /** True when the user passed, false when they cancelled. Fails when the prompt cannot run. */
  prompt(message: string): Promise<boolean>;
  /** Makes a new key pair and gives its public key, or the empty text where none can be kept. */
  createKeys(): Promise<string>;
  /** Signs with that pair, after a prompt. Undefined when no signature came of it. */
  sign(payload: string, message: string): Promise<string | undefined>;
};
