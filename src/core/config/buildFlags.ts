export const ENV = {development: 'development', staging: 'staging', production: 'production'} as const;
export type ENV = (typeof ENV)[keyof typeof ENV];
export const envArray = Object.values(ENV);

/** User look-up, activation mail and PIN change go through the gateway, not the identity provider's own interfaces. */
export const AUTH0_KXL: boolean = true;
/** Login, refresh, registration and PIN reset go straight to the identity provider, whatever `AUTH0_KXL` says. */
export const AUTH0_DIRECT: boolean = true;
/** Path of the identity provider's management interface. */
export const AUTH0_CLIENT_URL = '/api/v2/';
/** Biometric sign-in also has the gateway verify a signature. */
export const BIOMETRIC_SIGNATURE_VERIFICATION: boolean = false;
/** Minutes after which an idle session ends. */
export const DEFAULT_SESSION_TIMEOUT = 5;
/** The airtime-advance policy is shown once for each number. */
export const KREDA_POLICY_TOGGLE: boolean = true;

export const screenAnimation = 'none';
export const screenAnimationDuration = 0;
export const screenPresentation = 'card';
