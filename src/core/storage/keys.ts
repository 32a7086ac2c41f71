/** Keys of the app's own state. `USER_DATA` names a short summary in the encrypted store and the full record in the other. */
export const STORAGE_KEY = {
  IS_DARK_MODE: 'IS_DARK_MODE',
  USE_SYSTEM_DEFAULT_THEME: 'USE_SYSTEM_DEFAULT_THEME',
  IS_USER_LOGGED_IN: 'IS_USER_LOGGED_IN',
  APPLETS: 'APPLETS',
  IS_FIRST_TIME_USER: 'IS_FIRST_TIME_USER',
  USER_CREDENTIALS: 'USER_CREDENTIALS',
  USER_DATA: 'USER_DATA',
  VOUCHER_PIN_BARRED: 'VOUCHER_PIN_BARRED',
  AUTH_TOKEN: 'AUTH_TOKEN',
  BIOMETRY_USER_ENABLED: 'BIOMETRY_USER_ENABLED',
  USER_LOGGED_OUT: 'USER_LOGGED_OUT',
  USER_SESSION_TIMEOUT: 'USER_SESSION_TIMEOUT',
  USER_REGISTER_DETAILS: 'USER_REGISTER_DETAILS',
  COACHMARKS: 'COACHMARKS',
  CAMPAIGNS: 'CAMPAIGNS',
  APPLETS_ORDER: 'APPLETS_ORDER',
  APPLETS_USER_REMOVED: 'APPLETS_USER_REMOVED',
  REWARDS_ECHECK: 'REWARDS_ECHECK',
  SESSION_TIMEOUT: 'SESSION_TIMEOUT',
  ROAMING_ALERT_STATUS: 'ROAMING_ALERT_STATUS',
  APPLETS_CACHE_DATA: 'APPLETS_CACHE_DATA',
  USER_INSTANT_RECHARGE_DATA: 'USER_INSTANT_RECHARGE_DATA',
  KREDA_DETAILS: 'KREDA_DETAILS',
  OTA_BUNDLE_VERSION: '@ota_bundle_version',
  APP_CONFIGS: 'APP_CONFIGS',
  BIOMETRY_USER_SKIPPED: 'BIOMETRY_USER_SKIPPED',
} as const;

/** Keys of the home applets' caches in the asynchronous store. */
export const STORAGE_KEY_APPLETS = {
  AppletWidget_Recharge: 'AppletWidget_Recharge',
  AppletWidget_Balances: 'AppletWidget_Balances',
  AppletWidget_HelvoBucks: 'AppletWidget_HelvoBucks',
  AppletWidget_Gifts: 'AppletWidget_Gifts',
  AppletWidget_Kuvo: 'AppletWidget_Kuvo',
  AppletWidget_BillSoFar: 'AppletWidget_BillSoFar',
  AppletWidget_Kreda: 'AppletWidget_Kreda',
  AppletWidget_Sharwell: 'AppletWidget_Sharwell',
} as const;

/**
 * Derived from the map above, so a new cache key joins the list by being added there alone. It
 * holds the values, not the member names: should the two ever differ, the value is what counts,
 * since that is the key in the store. Because the map is `as const`, an element's type is the
 * union of these exact texts and not just `string`. The array is built once and shared by its
 * importers, so copy it before sorting or changing it.
 */
export const appletsCacheArray = Object.values(STORAGE_KEY_APPLETS);
