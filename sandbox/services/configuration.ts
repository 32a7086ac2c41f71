/*
 * Builds the app's remote configuration as a list of key and value pairs: feature switches,
 * service addresses and the menu shown before login. The addresses all start with the origin of
 * the request, so the app is directed back to this server. Entries from the shared state are laid
 * over these defaults at each request, so a change there shows in the next reply.
 */
import {header, originOf, service} from '../http';
import {keys} from '../keys';

const switchedOn = [
  'FEATURE_NEW_LOGIN_REGISTER',
  'FEATURE_NEW_DESIGN',
  'FEATURE_NEW_DESIGN_DASHBOARD',
  'FEATURE_NEW_DESIGN_BUY',
  'FEATURE_NEW_DESIGN_BUY_AIRTIME',
  'FEATURE_NEW_DESIGN_BUY_COMBO',
  'FEATURE_NEW_DESIGN_BUY_DATA',
  'FEATURE_NEW_DESIGN_BUY_KREDA',
  'FEATURE_NEW_DESIGN_BUY_ROAMING',
  'FEATURE_NEW_DESIGN_BUY_SMS',
  'FEATURE_NEW_DESIGN_BUY_SOCIAL',
  'FEATURE_NEW_DESIGN_BUY_VOICE',
  'FEATURE_NEW_DESIGN_BUY_VOUCHER',
  'FEATURE_NEW_DESIGN_CAMPAIGN_BANNER',
  'FEATURE_NEW_DATASHARE',
  'FEATURE_KILOMARK_CAMPAIGN',
  'FEATURE_SPOTLO_APPLET_V2',
  'PRE_LOGIN_ESIM',
  'TOGGLE_APP_RATING',
  'TOGGLE_ARCADE',
  'TOGGLE_PWA',
  'TOGGLE_AZURA_PREMIUM_CONTACT_MSG',
];

/**
 * Each name gives both a key and a path: 'banners' becomes BASE_URL_BANNERS with the address
 * origin/banners/. A name added here therefore needs a service at that path.
 */
const families = [
  'accounts',
  'banners',
  'biometric',
  'datashare',
  'leadcreation',
  'notification',
  'payment',
  'personalisation',
  'products',
  'profile',
  'rewards',
  'subscription',
];

const eSimMenu = (site: string) => ({
  heading: 'A SIM without the card.',
  items: [
    {title: 'Get an eSIM', subtitle: 'Join Orvane with a new number.', icon: 'sim', web_url: `${site}/get-an-esim`},
    {title: 'Travel eSIM', subtitle: 'Data for your trip abroad.', icon: 'roaming', web_url: `${site}/travel-esim`},
  ],
});

const entriesAt = (origin: string) => ({
  ...Object.fromEntries(switchedOn.map(flag => [flag, 'true'])),
  ...Object.fromEntries(families.map(family => [`BASE_URL_${family.toUpperCase()}`, `${origin}/${family}/`])),
  FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN: 'false',
  BASE_URL_VERSION: 'v1/',
  KXL_CONFIG_URL: `${origin}/kxl/`,
  SPOTLO_STATUS_URL: `${origin}/spotlo-status/`,
  SPOTLO_PRODUCT_URL: `${origin}/spotlo-product/v1/spotlo`,
  SPOTLO_URL: `${origin}/pages/hotspot`,
  ARCADE_GAME_URL: `${origin}/pages/twinzo`,
  SELF_RICA_URL: `${origin}/pages/site/sim-registration`,
  CHANGE_HOME_INTERNET_PWA_URL: `${origin}/pages/site/home-internet`,
  FEATURE_KILOMARK_CAMPAIGN_TERMS_AND_CONDITION: `${origin}/pages/site/terms-and-conditions`,
  INSURANCE_CALL_ME_BACK_URL: `${origin}/pages/site/insurance/call-me-back`,
  INSURANCE_CLAIMS_URL: `${origin}/pages/site/insurance/claims`,
  INSURANCE_DEVICE_COVER_URL: `${origin}/pages/site/insurance/device-cover`,
  PRE_LOGIN_MENU_ITEMS: [
    {title: 'Register SIM', icon: 'sim', web_url: `${origin}/pages/site/sim-registration`},
    {title: 'eSIM', icon: 'esim', navigation_screen: 'ESimScreen', content: eSimMenu(`${origin}/pages/site`)},
    {title: 'Find a store', icon: 'findastore', web_url: `${origin}/pages/site/stores`},
    {title: 'Help', icon: 'question', web_url: `${origin}/pages/site/help`},
  ],
});

export const configuration = service().get('/v1/configs', c => {
  header(c, 'x-api-key', keys.configuration);
  // The state's entries are spread last and so win over a default with the same key.
  const entries = Object.entries<unknown>({...entriesAt(originOf(c)), ...c.var.state.config});
  // Setting a key to undefined in the state removes that entry from the reply, default included.
  // Without the filter, JSON would drop just the value and leave an object with a key alone.
  return c.json(entries.filter(([, value]) => value !== undefined).map(([key, value]) => ({key, value})));
});
