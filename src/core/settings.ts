/*
 * Copies the build's variables into one plain object when the module loads, and turns a host value
 * and a path into a full address. `??` steps in only for an absent variable, so one that is set
 * but empty reads the same as one that is missing, and code using a setting cannot tell the two
 * apart. `ENV` is matched against `envArray` instead of being taken as it is, so a misspelt name
 * ends up as production too. `urlOnHost` does not read the object: the caller passes it the host
 * setting it wants.
 */
import {ENV, envArray} from './config/buildFlags';

/**
 * The values fixed when the app is built, from `.env`; a missing one is the empty text. The bundler replaces
 * `process.env.EXPO_PUBLIC_…` only where it is written out in full.
 */
export const settings = {
  // A build that does not say what it is gets the strictest rules.
  ENV: envArray.find(name => name === process.env.EXPO_PUBLIC_ENV) ?? ENV.production,
  KXL_CONFIG_URL: process.env.EXPO_PUBLIC_KXL_CONFIG_URL ?? '',
  KXL_API_KEY: process.env.EXPO_PUBLIC_KXL_API_KEY ?? '',
  X_API_KEY: process.env.EXPO_PUBLIC_X_API_KEY ?? '',
  AUTH0_DOMAIN: process.env.EXPO_PUBLIC_AUTH0_DOMAIN ?? '',
  AUTH0_CLIENTID: process.env.EXPO_PUBLIC_AUTH0_CLIENTID ?? '',
  AUTH0_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_AUDIENCE ?? '',
  AUTH0_CLIENT_MANAGEMENT_ID: process.env.EXPO_PUBLIC_AUTH0_CLIENT_MANAGEMENT_ID ?? '',
  // Compiled out of release builds, where anybody could unpack it.
  AUTH0_CLIENT_MANAGEMENT_SECRET: __DEV__ ? (process.env.EXPO_PUBLIC_AUTH0_CLIENT_MANAGEMENT_SECRET ?? '') : '',
  AUTH0_CLIENT_MANAGEMENT_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_CLIENT_MANAGEMENT_AUDIENCE ?? '',
  ORVANEID_DOMAIN: process.env.EXPO_PUBLIC_ORVANEID_DOMAIN ?? '',
  SMS_DOMAIN: process.env.EXPO_PUBLIC_SMS_DOMAIN ?? '',
  APP_STORAGE_KEY: process.env.EXPO_PUBLIC_APP_STORAGE_KEY ?? '',
  DATASHARE_USERNAME: process.env.EXPO_PUBLIC_DATASHARE_USERNAME ?? '',
  DATASHARE_PASSWORD: process.env.EXPO_PUBLIC_DATASHARE_PASSWORD ?? '',
  DATASHARE_SOURCE_IDENTIFIER: process.env.EXPO_PUBLIC_DATASHARE_SOURCE_IDENTIFIER ?? '',
  SPOTLO_X_API_KEY: process.env.EXPO_PUBLIC_SPOTLO_X_API_KEY ?? '',
  SPOTLO_TRANSACTION_ID: process.env.EXPO_PUBLIC_SPOTLO_TRANSACTION_ID ?? '',
  TWINZO_ENC_KEY: process.env.EXPO_PUBLIC_TWINZO_ENC_KEY ?? '',
  APP_DYNAMIC_RUN_ACCESS_TOKEN: process.env.EXPO_PUBLIC_APP_DYNAMIC_RUN_ACCESS_TOKEN ?? '',
  APP_DYNAMIC_ENV: process.env.EXPO_PUBLIC_APP_DYNAMIC_ENV ?? '',
  FIREBASE_WEB_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_WEB_API_KEY ?? '',
  FIREBASE_AUTH_DOMAIN: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN ?? '',
  FIREBASE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID ?? '',
  FIREBASE_STORAGE_BUCKET: process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET ?? '',
  FIREBASE_MESSAGING_SENDER_ID: process.env.EXPO_PUBLIC_FIREBASE_MESSAGING_SENDER_ID ?? '',
  FIREBASE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_APP_ID ?? '',
  FIREBASE_MEASUREMENT_ID: process.env.EXPO_PUBLIC_FIREBASE_MEASUREMENT_ID ?? '',
  TELEMETRY_URL: process.env.EXPO_PUBLIC_TELEMETRY_URL ?? '',
  TELEMETRY_STAGING_URL: process.env.EXPO_PUBLIC_TELEMETRY_STAGING_URL ?? '',
  TELEMETRY_API_KEY: process.env.EXPO_PUBLIC_TELEMETRY_API_KEY ?? '',
  EMULATOR_IP_PREFIX: process.env.EXPO_PUBLIC_EMULATOR_IP_PREFIX ?? '',
  SHOP_URL: process.env.EXPO_PUBLIC_SHOP_URL ?? '',
  SHOP_PICTURE_URL: process.env.EXPO_PUBLIC_SHOP_PICTURE_URL ?? '',
  TOP_DEALS_PICTURE_URL: process.env.EXPO_PUBLIC_TOP_DEALS_PICTURE_URL ?? '',
  WEB_SITE_URL: process.env.EXPO_PUBLIC_WEB_SITE_URL ?? '',
  LOYALTY_TERMS_URL: process.env.EXPO_PUBLIC_LOYALTY_TERMS_URL ?? '',
  YOUTH_PLAN_TERMS_URL: process.env.EXPO_PUBLIC_YOUTH_PLAN_TERMS_URL ?? '',
  CUSTOMER_CARE_WHATSAPP: process.env.EXPO_PUBLIC_CUSTOMER_CARE_WHATSAPP ?? '',
  CUSTOMER_CARE_PHONE: process.env.EXPO_PUBLIC_CUSTOMER_CARE_PHONE ?? '',
  CUSTOMER_CARE_EMAIL: process.env.EXPO_PUBLIC_CUSTOMER_CARE_EMAIL ?? '',
  BUSINESS_SUPPORT_PHONE: process.env.EXPO_PUBLIC_BUSINESS_SUPPORT_PHONE ?? '',
  FRAUD_LINE_PHONE: process.env.EXPO_PUBLIC_FRAUD_LINE_PHONE ?? '',
  FEEDBACK_EMAIL: process.env.EXPO_PUBLIC_FEEDBACK_EMAIL ?? '',
  RELAY_CHAT_URL: process.env.EXPO_PUBLIC_RELAY_CHAT_URL ?? '',
  ACCESSIBILITY_PHONE: process.env.EXPO_PUBLIC_ACCESSIBILITY_PHONE ?? '',
  ACCESSIBILITY_SMS: process.env.EXPO_PUBLIC_ACCESSIBILITY_SMS ?? '',
  TRAVEL_ESIM_URL: process.env.EXPO_PUBLIC_TRAVEL_ESIM_URL ?? '',
  BUILD_DATE: process.env.EXPO_PUBLIC_BUILD_DATE ?? '',
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? '',
  APP_GALLERY_URL: process.env.EXPO_PUBLIC_APP_GALLERY_URL ?? '',
  PARTNER_GAMES_HOST: process.env.EXPO_PUBLIC_PARTNER_GAMES_HOST ?? '',
  INTERNAL_MAIL_MARKER: process.env.EXPO_PUBLIC_INTERNAL_MAIL_MARKER ?? '',
};

/** The address of a path on a host setting. A host that names no scheme is reached over HTTPS. */
export function urlOnHost(host: string, path = ''): string {
  const origin = /^https?:\/\//i.test(host) ? host : `https://${host}`;
  return `${origin.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
}
