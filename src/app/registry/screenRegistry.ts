/*
 * Maps each screen's key to a loader that fetches its code, and derives from that same map which
 * keys a route may use. Features with several screens go through group, which makes one loader for
 * each key over a shared import. The value comes first and the types follow from it, so a screen
 * added to the map needs no second entry in ScreenKey.
 */
import type {ComponentProps, ComponentType} from 'react';

/** Each screen declares the properties of its own route, which is why no common type fits them. */
type Screen = ComponentType<never>;

/**
 * The screen's own properties are hidden behind never here, so screenOf has to cast the component
 * before it can render it.
 */
export type ScreenLoader = () => Promise<Screen>;

/**
 * The loaders of one feature's screens, which the browser fetches as one file. In that file each screen stands behind a
 * function, so that its module runs only when it is asked for.
 */
function group<Screens extends Record<string, () => Screen>, const Key extends keyof Screens>(
  fetch: () => Promise<{screens: Screens}>,
  keys: readonly Key[],
) {
  // For HomeScreen the loader awaits the import, reads screens.HomeScreen and calls it, and the
  // promise resolves to the component. A second key of the group awaits the same module, which
  // runs once. The keys are listed by hand because they must be known before anything is fetched.
  // A failed import rejects the loader's promise, and screenOf deals with it.
  const loaders = keys.map(key => [key, async () => (await fetch()).screens[key]!()]);
  return Object.fromEntries(loaders) as {[Name in Key]: () => Promise<ReturnType<Screens[Name]>>};
}

/** A loader for each screen, so that its code is fetched and run only when it is first opened. */
export const ScreenRegistry = {
  // The shell's screens have an import each, so opening one does not fetch the others. The loader
  // functions are made once, with this object: screenOf remembers loaded components by the
  // function itself and would not recognise a fresh wrapper.
  AppThemeScreen: async () => (await import('@/shell/AppThemeScreen')).AppThemeScreen,
  NotFoundScreen: async () => (await import('@/shell/NotFoundScreen')).NotFoundScreen,
  WebviewScreen: async () => (await import('@/shell/webView/WebviewScreen')).WebviewScreen,
  ...group(
    () => import('./loginScreens'),
    [
      'ChangePinScreen',
      'LoginRegisterScreen',
      'LoginScreen',
      'PasswordAndSecurityScreen',
      'RegistrationFormScreen',
      'RegistrationScreen',
      'TermsAndConditionsScreen',
    ],
  ),
  ...group(() => import('./homeScreens'), ['HomeScreen', 'LandingHomeScreen', 'LinkedNumbersScreen']),
  ...group(
    () => import('./appletScreens'),
    ['AppletOrderScreen', 'AppletsAddScreen', 'AppletsHomeScreen', 'StoriesScreen'],
  ),
  ...group(
    () => import('./landingScreens'),
    [
      'InstantRechargeAddSuccessScreen',
      'InstantRechargeEditScreen',
      'InstantRechargePaymentMethodScreen',
      'InstantRechargeScreen',
      'LandingAccountScreen',
      'LandingBuyScreen',
      'LandingDiscoverScreen',
      'LandingMoreScreen',
      'RechargeDashboardScreen',
    ],
  ),
  ...group(
    () => import('./buyScreens'),
    [
      'BuyAirtimeScreen',
      'BuyComboScreen',
      'BuyDataScreen',
      'BuyDynamicScreen',
      'BuyKredaScreen',
      'BuyOfferScreen',
      'BuyRoamingScreen',
      'BuySmsScreen',
      'BuySocialScreen',
      'BuyVoiceScreen',
    ],
  ),
  ...group(
    () => import('./rechargeScreens'),
    [
      'PayScreen',
      'PaymethodsScreen',
      'ProvisionsSelectorScreen',
      'RechargeForOthers',
      'RechargeScreen',
      'RecurringBundlesScreen',
      'VoucherRechargeScreen',
    ],
  ),
  ...group(
    () => import('./billingScreens'),
    ['AccountManagementScreen', 'CreditLimitUpdateScreen', 'OutOfBundleScreen', 'ViewStatementInvoice'],
  ),
  ...group(
    () => import('./sharingScreens'),
    [
      'AddGroupMemberScreen',
      'BalancesScreen',
      'DataShareScreen',
      'DataShareSubscriberScreen',
      'NewDataShareManageScreen',
      'NewDataShareScreen',
      'NewUpdateLimitScreen',
      'SharwellScreen',
      'SharwellSubscriberScreen',
      'UpdateLimitScreen',
      'VoiceShareLimitScreen',
      'VoiceShareScreen',
    ],
  ),
  ...group(
    () => import('./plansScreens'),
    [
      'ProductsDetailsScreen',
      'ProductsScreen',
      'SubscriptionDetailsScreen',
      'SubscriptionScreen',
      'TribeoMigration',
      'UpgradeDealsScreen',
      'UpgradeNumberScreen',
    ],
  ),
  ...group(
    () => import('./rewardsScreens'),
    [
      'CampaignsScreen',
      'GiftScreen',
      'HelvoBucksBundleScreen',
      'HelvoBucksScreen',
      'KilomarkCampaignScreen',
      'ReferAFriend',
      'ShareTheApp',
    ],
  ),
  ...group(
    () => import('./insuranceScreens'),
    [
      'InsuranceCallMeBackScreen',
      'InsuranceCyberSim',
      'InsuranceDeviceBrands',
      'InsuranceDeviceModels',
      'InsuranceHomeScreen',
      'InsuranceQuoteOfferScreen',
      'InsuranceQuoteScreen',
      'QuoteSelection',
      'RouterInsurance',
    ],
  ),
  ...group(
    () => import('./settingsScreens'),
    [
      'CellphoneScreen',
      'ChangeDisplayNameScreen',
      'ContactMethodScreen',
      'ContactUsScreen',
      'DeregisterScreen',
      'DisabilityScreen',
      'ESimScreen',
      'EmailScreen',
      'EnterpriseScreen',
      'FeedBackScreen',
      'LandingScreen',
      'ManageConsentScreen',
      'NotificationDetailsScreen',
      'NotificationScreen',
      'NotificationWingmateDetailsScreen',
      'PersonalDetailsScreen',
      'RegisterScreen',
      'Registered',
      'RoamingScreen',
      'RoamingSettingScreen',
      'SettingsScreen',
      'UpdateProfileImageScreen',
    ],
  ),
};

type Registry = typeof ScreenRegistry;

/**
 * The names of the properties that must be given. An optional one can be left out of an object, so
 * it turns into never and drops from the union: {route: R; amount: number; note?: string} gives
 * 'route' | 'amount'. The -? keeps undefined out of the result.
 */
type NeededProps<Props> = {[Name in keyof Props]-?: object extends Pick<Props, Name> ? never : Name}[keyof Props];

/** The screens that a route can show. The others are steps of a wizard, which alone can give them their properties. */
export type ScreenKey = {
  /**
   * A key stays if its screen needs nothing beyond what the navigator passes. One that needs
   * 'route' | 'quote' becomes never, and preloadScreen then refuses it. A screen that needs
   * nothing gives never, which fits the pair too, so it stays.
   */
  [Key in keyof Registry]: NeededProps<ComponentProps<Awaited<ReturnType<Registry[Key]>>>> extends
    'navigation' | 'route'
    ? Key
    : never;
}[keyof Registry];
