/** The switches that always read "true" or "false" once a configuration is applied. */
export const AppConfigFlags = [
  'FEATURE_NEW_LOGIN_REGISTER',
  'FEATURE_NEW_DESIGN',
  'FEATURE_NEW_DESIGN_BUY',
  'FEATURE_NEW_DESIGN_BUY_DATA',
  'FEATURE_NEW_DESIGN_BUY_SOCIAL',
  'FEATURE_NEW_DESIGN_BUY_VOICE',
  'FEATURE_NEW_DESIGN_BUY_COMBO',
  'FEATURE_NEW_DESIGN_BUY_OURBURG',
  'FEATURE_NEW_DESIGN_BUY_APP_EXCLUSIVES',
  'FEATURE_NEW_DESIGN_BUY_KREDA',
  'FEATURE_NEW_DESIGN_DASHBOARD',
  'FEATURE_NEW_DESIGN_BUY_SMS',
  'FEATURE_NEW_DESIGN_BUY_AIRTIME',
  'FEATURE_NEW_DESIGN_BUY_VOUCHER',
  'FEATURE_STAFF_PLAN_VOICE_SHARE',
  'FEATURE_SPOTLO_APPLET_V2',
  'GA_TOGGLE',
  'FEATURE_KILOMARK_CAMPAIGN',
  'FEATURE_NEW_DATASHARE',
  'FEATURE_FULL_STORY',
  'PRE_LOGIN_ESIM',
] as const;

/** Switches that are kept as the service sent them. */
type ToggleKey =
  | 'FEATURE_NEW_DESIGN_BUY_ROAMING'
  | 'FEATURE_NEW_DESIGN_CAMPAIGN_BANNER'
  | 'FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN'
  | 'TOGGLE_APP_RATING'
  | 'TOGGLE_ARCADE'
  | 'TOGGLE_PWA'
  | 'TOGGLE_AZURA_PREMIUM_CONTACT_MSG'
  | 'TOGGLE_KREDA_APPLET';

export type FlagKey = (typeof AppConfigFlags)[number] | ToggleKey;

/** The parts from which the addresses of the gateway's services are joined. */
export type ServiceKey =
  | 'BASE_URL_ACCOUNTS'
  | 'BASE_URL_BANNERS'
  | 'BASE_URL_BIOMETRIC'
  | 'BASE_URL_DATASHARE'
  | 'BASE_URL_LEADCREATION'
  | 'BASE_URL_NOTIFICATION'
  | 'BASE_URL_PAYMENT'
  | 'BASE_URL_PERSONALISATION'
  | 'BASE_URL_PRODUCTS'
  | 'BASE_URL_PROFILE'
  | 'BASE_URL_REWARDS'
  | 'BASE_URL_SUBSCRIPTION'
  | 'BASE_URL_VERSION'
  | 'KXL_CONFIG_URL'
  | 'SPOTLO_STATUS_URL'
  | 'SPOTLO_PRODUCT_URL';

type PageKey =
  | 'SPOTLO_URL'
  | 'ARCADE_GAME_URL'
  | 'CHANGE_HOME_INTERNET_PWA_URL'
  | 'FEATURE_KILOMARK_CAMPAIGN_TERMS_AND_CONDITION'
  | 'INSURANCE_CALL_ME_BACK_URL'
  | 'INSURANCE_CLAIMS_URL'
  | 'INSURANCE_DEVICE_COVER_URL'
  | 'SELF_RICA_URL';

export type RemoteTextKey = FlagKey | ServiceKey | PageKey;

export type PreLoginMenuItem = {
  title?: string;
  icon?: string;
  /** Route to open, with `content` as its parameters. */
  navigation_screen?: string;
  content?: {heading?: string; items?: {title?: string; subtitle?: string; icon?: string; web_url?: string}[]};
  /** Page to open when no route is given. */
  web_url?: string;
};
