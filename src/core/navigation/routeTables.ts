/*
 * Builds the app's navigation tables as plain data when the module loads. Rows made by row are
 * grouped into one table per stack, mostly through inStack with that stack's name, while
 * coreRoutes and coreRoutesStacks hold the top level. The tables then feed three hand-kept
 * collections: stackTables pairs a stack with its rows, and linkedRoutes and trackedRoutes flatten
 * chosen tables into one list each. A new table reaches none of them until it is added there, and
 * the order inside those lists decides which of two rows with the same name comes first.
 */
import {inStack, row, stackRow, type DrawerRouteDefinition, type RouteTable} from './routeRow';

// Order matters: a stack opens on its first row, and lookups take the first or the last row of a name.
// Columns: route name, title, path, analytics name, and what differs from the usual row.

export const landingRoutes = [
  row('LandingHomeScreen', 'Home', 'landing-home-screen', 'Home-Screen', {icon: 'Home', active: true}),
  row('LandingAccountScreen', 'Account', 'account-discover-screen', 'Account-Screen', {icon: 'User'}),
  row('LandingBuyScreen', 'Recharge', 'landing-buy-screen', 'Entry-And-Recharge-Shop-Screen', {icon: 'Recharge'}),
  row('LandingDiscoverScreen', 'Discover', 'landing-discover-screen', 'Discover-Screen', {icon: 'Star'}),
  row('LandingMoreScreen', 'More', 'landing-more-screen', 'More-Screen', {icon: 'VerticalOther'}),
];

/**
 * The spread reads landingRoutes at load time, so that table has to stay declared above this one.
 * linkedRoutes and trackedRoutes list both tables, so each landing row occurs twice there:
 * LandingHomeScreen comes once near the start through this spread and once more from landingRoutes
 * itself. Code that walks those lists must cope with repeated names. The two modal rows reuse a
 * component under a second route name, so a component name does not identify a row.
 */
export const coreRoutes = [
  row('HomeScreen', 'Dashboard', 'dashboard', 'Dashboard-Screen'),
  row('CampaignsScreen', 'Campaigns', 'campaigns', 'Campaigns-Screen'),
  row('SettingsScreenModal', 'Settings', 'settings-modal', 'Settings-Screen', {
    component: 'SettingsScreen',
    defaultMenuOptions: false,
  }),
  row('WebviewScreen', 'Webview', 'wv', 'Webview-Screen'),
  row('WebviewScreenModal', 'Webview Modal', 'wvm', 'Webview-Modal-Screen', {component: 'WebviewScreen'}),
  row('AppletOrderScreen', 'Order applets', 'order-applets', 'Order-Applets-Screen'),
  row('AppletsAddScreen', 'Add applets', 'add-applets', 'Add-Applets-Screen'),
  row('StoriesScreen', 'Deals', 'deals', 'Deals-Screen'),
  row('NotFoundScreen', 'Not found', '404', 'Not-Found-Screen'),
  ...landingRoutes,
];

/**
 * One row for a stack as a whole, beside the rows of the screens inside it. A path may be shared
 * between the two levels: 'campaigns' belongs to CampaignStack here and to CampaignsScreen in
 * coreRoutes and in the stack's own table, and 'login' to LoginRegisterStack and LoginScreen. A
 * path alone therefore does not name one row. DrawerStack replaces both name and component by
 * DrawerMain, and it has no entry in stackTables.
 */
export const coreRoutesStacks: RouteTable = [
  stackRow('DrawerStack', 'Home', 'home', 'Home-Screen', {
    name: 'DrawerMain',
    component: 'DrawerMain',
    defaultMenuOptions: false,
  }),
  stackRow('RechargeStack', 'Recharge', 'recharge', 'Recharge-Screen'),
  stackRow('SettingsStack', 'Settings', 'settings', 'Settings-Screen'),
  stackRow('BalancesStack', 'Balances', 'balances', 'Balances-Screen'),
  stackRow('LoginRegisterStack', 'Login', 'login', 'Login-Screen'),
  stackRow('CampaignStack', 'Campaigns', 'campaigns', 'Campaigns-Screen'),
  stackRow('ProductsStack', 'Products', 'products', 'Products-Plans-Landing-Screen'),
  stackRow('AccountManagementStack', 'Account Management', 'account-management', 'Account-Management-Screen'),
  stackRow('RoamingStack', 'Roaming', 'roamingStack', 'International-Roaming-Landing-Screen'),
  stackRow('RewardsStack', 'Rewards', 'rewards', 'Loyalty-And-Rewards-Landing-Screen'),
  stackRow('SharwellStack', 'Sharwell', 'Sharwell', 'Sharwell-Landing-Screen'),
  stackRow('DataShareStack', 'DataShare', 'datashare', 'Data-Share-Landing-Screen'),
  stackRow('InsuranceStack', 'Insurance', 'Insurance', 'Insurance-Landing-Screen'),
  stackRow('SpotloStack', 'Spotlo', 'Spotlo', 'Spotlo-Landing-Screen'),
  stackRow('ReferAFriendStack', 'ReferAFriend', 'ReferAFriend', 'Tribeo-Refer-A-Friend-Screen'),
  stackRow('LandingScreenStack', 'LandingScreen', 'Landing Screen Stack', 'Landing-Screen'),
  stackRow('ArcadeGameStack', 'ArcadeGame', 'ArcadeGame', 'Arcade-Game-Landing-Screen'),
  stackRow('BuyStack', 'Buy', 'buy', 'Entry-And-Rechrage-Shop-Screen'),
  stackRow('OrvaneCampaignsStack', 'Orvane Campaign', 'Orvane-Campaign', 'Orvane-Campaigns-Stack'),
];

/**
 * Opens on the dashboard, so RechargeDashboardScreen must stay first. PayScreen is also a row of
 * buyStackRoutes with other values: in linkedRoutes the first PayScreen is this one, with an empty
 * path, and the last is the one with 'pay'. trackedRoutes leaves the buy table out, so there the
 * name leads only to 'Pay-Screen'. RechargeForOthersScreen names a component that differs from its
 * route name, so renaming one does not rename the other.
 */
export const rechargeStackRoutes = inStack('RechargeStack', [
  row('RechargeDashboardScreen', 'Recharge Dashboard', 'recharge', 'Entry-And-Recharge-Shop-Screen'),
  row('RechargeScreen', 'Recharge', '', 'Recharge-Screen'),
  row('PayScreen', 'Pay', '', 'Pay-Screen'),
  row('InstantRechargeScreen', 'Instant recharge', 'instant-recharge', 'Instant-Recharge-Screen'),
  row('InstantRechargeEditScreen', 'Instant recharge edit', 'instant-recharge-edit', 'Instant-Recharge-Edit-Screen'),
  row(
    'InstantRechargePaymentMethodScreen',
    'Instant recharge payment method',
    'instant-recharge-payment-method',
    'Instant-Recharge-Payment-Method-Screen',
  ),
  row(
    'InstantRechargeAddSuccessScreen',
    'Instant recharge add success screen',
    'instant-recharge-add-success-screen',
    'Instant-Recharge-Add-Success-Screen',
  ),
  row('RechargeForOthersScreen', 'Recharge for others', 'recharge-for-others', 'Recharge-For-Someone-Else-Screen', {
    component: 'RechargeForOthers',
  }),
]);

/**
 * SettingsScreen stays first as the stack's opening screen; SettingsScreenModal in coreRoutes
 * draws the same component under another analytics name. Several names here recur in other tables:
 * ESimScreen in the login stack, UpdateLimitScreen in the data share stack, and both
 * NotificationScreen and NotificationDetailsScreen in notificationsStackRoutes. When one of them
 * changes, compare its twin, since lookups may land on either. NotificationDetailsScreen alone in
 * this table passes an explicit undefined parentStack, and TermsAndConditionsScreen is the only
 * row given no analytics name.
 */
export const settingsStackRoutes = inStack('SettingsStack', [
  row('SettingsScreen', 'Settings', '', 'Settings-Landing-Screen'),
  row('UpdateProfileImageScreen', 'Update profile image', 'update-profile-image', 'Profile-Picture-Screen'),
  row('ChangeDisplayNameScreen', 'Change display name', 'change-display-name', 'Profile-Display-Name-Screen'),
  row('ShareTheApp', 'Share the app', 'share-the-app', 'Share-The-App-Screen'),
  row('ChangePinScreen', 'Change pin', 'change-pin', 'Change-PIN-Screen'),
  row('PersonalDetailsScreen', 'Personal details', 'personal-details', 'Personal-Details-View-Screen'),
  row('SubscriptionScreen', 'Subscription', 'Subscription', 'Subscription-Landing-Screen'),
  row('TermsAndConditionsScreen', 'Terms And Conditions', 'TermsAndConditionsScreen'),
  row(
    'SubscriptionDetailsScreen',
    'Subscription Details',
    'Subscription-Details',
    'Subscription-View-And-Unsubscribe-Screen',
  ),
  row('RecurringBundlesScreen', 'Recurring Bundles', 'recurring-bundles', 'Recurring-Bundles-Landing-Screen'),
  row('LinkedNumbersScreen', 'Linked Numbers', 'linked-numbers', 'View-Linked-Numbers-Screen'),
  row('FeedBackScreen', 'App Feedback', 'App Feedback', 'App-Feedback-Screen'),
  row('ContactUsScreen', 'Contact us', 'Contact us', 'Contact-Us-Screen', {defaultMenuOptions: false}),
  row('ManageConsentScreen', 'Manage consent', 'manage-consent', 'Manage-Consent-Screen', {defaultMenuOptions: false}),
  row('OutOfBundleScreen', 'Out of Bundle', 'out-of-bundle', 'Out-Of-Bundle-Screen', {defaultMenuOptions: false}),
  row('DataShareScreen', 'Data Share', 'data-share', 'Data-Share-Landing-Screen'),
  row('DataShareSubscriberScreen', 'Shared Data', 'shared-number', 'Data-Share-Dashboard-Screen'),
  row('UpdateLimitScreen', 'Update limit', 'update-limit', 'Data-Share-Update-Limit-Screen'),
  row('AppThemeScreen', 'App Theme', 'AppThemeScreen', 'App-Theme-Screen'),
  row(
    'PasswordAndSecurityScreen',
    'Password And Security',
    'PasswordAndSecurityScreen',
    'Password-And-Security-Screen',
  ),
  row('DisabilityScreen', 'Disability', 'disability', 'Disability-Screen'),
  row('DeregisterScreen', 'Deregister', 'deregister-disability', 'Deregister-From-Disability-Screen'),
  row('NotificationScreen', 'Notifications', 'notifications', 'Inbox-Notifications-Screen'),
  row(
    'NotificationDetailsScreen',
    'Notification Details',
    'notification-details',
    'Inbox-Notification-Details-Screen',
    {parentStack: undefined},
  ),
  row(
    'NotificationWingmateDetailsScreen',
    'Notification Wingmate Details',
    '',
    'Inbox-Notification-Wingmate-Details-Screen',
  ),
  row('CreditLimitUpdateScreen', 'Update credit limit', 'update-credit-limit', 'Update-Bill-Limit-Screen'),
  row('PaymethodsScreen', 'Paymethods', 'PaymethodsScreen', 'Paymethods-Screen'),
  row('UpgradeNumberScreen', 'Upgrade Number', '', 'User-Switcher-Screen'),
  row('ESimScreen', 'eSIM', 'esim', 'ESim-Screen'),
]);

/**
 * The empty path leaves 'balances' to the BalancesStack row alone. Both rows carry the analytics
 * name 'Balances-Screen', so that name does not tell stack and screen apart.
 */
export const balancesStackRoutes = inStack('BalancesStack', [row('BalancesScreen', 'Balances', '', 'Balances-Screen')]);

/**
 * Opens on registration, not on login, because RegistrationScreen comes first. The WebviewScreen
 * row repeats title, path and analytics name of the one in coreRoutes but sets parentStack to
 * undefined explicitly. Both flattened lists put coreRoutes earlier, so a search for the first
 * WebviewScreen finds that one, not this.
 */
export const loginRegisterStackRoutes = inStack('LoginRegisterStack', [
  row('RegistrationScreen', 'Register', 'register', 'Registration-Screen'),
  row('LoginScreen', 'Log in', 'login', 'Login-Screen'),
  row('ESimScreen', 'eSIM', 'esim', 'ESim-Screen'),
  row('RegistrationFormScreen', 'Registration Form', 'Registration-Form', 'Registration-Form-Screen'),
  row('WebviewScreen', 'Webview', 'wv', 'Webview-Screen', {parentStack: undefined}),
]);

/**
 * Repeats the CampaignsScreen row of coreRoutes with the same title, path and analytics name, now
 * with a stack name. Keep the two alike, or the result will depend on which of them a lookup
 * takes.
 */
export const campaignStackStackRoutes = inStack('CampaignStack', [
  row('CampaignsScreen', 'Campaigns', 'campaigns', 'Campaigns-Screen'),
]);

/**
 * Both paths are empty, as in several tables below; 'account-management' stands only on the
 * stack's row. An empty path is shared by many rows, so it can't serve as a key.
 */
export const accountManagementStackRoutes = inStack('AccountManagementStack', [
  row('AccountManagementScreen', 'Account Management', '', 'Account-Management-Screen'),
  row('ViewStatementInvoice', 'View Statement Invoice', '', 'View-Statement-Invoice-Screen'),
]);

/**
 * GiftScreen is first and so opens the stack, yet the RewardsStack row shares its analytics name
 * with the second row, HelvoBucksScreen. Reordering these rows changes the opening screen.
 */
export const rewardsStackRoutes = inStack('RewardsStack', [
  row('GiftScreen', 'Gift', '', 'Gift-World-Screen'),
  row('HelvoBucksScreen', 'Helvo Bucks', '', 'Loyalty-And-Rewards-Landing-Screen'),
  row('HelvoBucksBundleScreen', 'Helvo Bucks Bundle', '', 'Loyalty-And-Rewards-Bundle-Screen'),
]);

/**
 * The opening row has the same analytics name as the SharwellStack row, while the other two have
 * their own.
 */
export const sharwellStackRoutes = inStack('SharwellStack', [
  row('SharwellScreen', 'Sharwell', '', 'Sharwell-Landing-Screen'),
  row('SharwellSubscriberScreen', 'Sharwell Subscriber', '', 'Sharwell-Subscriber-Screen'),
  row('AddGroupMemberScreen', 'Add Group Member', '', 'Sharwell-Add-Group-Member-Screen'),
]);

/**
 * Filed under SettingsStack, not under a stack of its own, and absent from stackTables and
 * linkedRoutes. Only trackedRoutes takes these rows, after settingsStackRoutes, so a search there
 * for the last NotificationScreen ends here and one for the first ends in the settings table. Both
 * give 'Inbox-Notifications-Screen'; an analytics name changed in one table must be changed in the
 * other.
 */
export const notificationsStackRoutes = inStack('SettingsStack', [
  row('NotificationScreen', 'Notifications', '', 'Inbox-Notifications-Screen'),
  row('NotificationDetailsScreen', 'Notification Details', '', 'Inbox-Notification-Details-Screen'),
]);

/**
 * ProductsScreen opens the stack. With all paths empty, only the ProductsStack row offers a path,
 * 'products'.
 */
export const productsStackRoutes = inStack('ProductsStack', [
  row('ProductsScreen', 'Products', '', 'Products-Plans-Landing-Screen'),
  row('ProductsDetailsScreen', 'Products Details', '', 'Products-Plan-Migration-Screen'),
  row('TribeoMigration', 'Tribeo Migration', '', 'Tribeo-Migration-Screen'),
]);

/**
 * RoamingScreen comes first to open the stack, and shares its analytics name with the RoamingStack
 * row.
 */
export const roamingStackRoutes = inStack('RoamingStack', [
  row('RoamingScreen', 'Roaming', '', 'International-Roaming-Landing-Screen'),
  row('RoamingSettingScreen', 'Roaming Setting', '', 'International-Roaming-switch-Screen'),
]);

/**
 * Shows the common WebviewScreen under a title and path of its own. It is the last row of that
 * name in both linkedRoutes and trackedRoutes, so a last-row lookup of WebviewScreen gives
 * 'spotlo', while a first-row lookup gives 'wv' from coreRoutes.
 */
export const spotloStackStackRoutes = inStack('SpotloStack', [
  row('WebviewScreen', 'Spotlo', 'spotlo', 'Spotlo-Screen', {defaultMenuOptions: false}),
]);

/**
 * The path 'ReferAFriend' belongs to the stack's row; this row has the same text as its route name
 * and leaves its path empty.
 */
export const ReferAFriendStackRoutes = inStack('ReferAFriendStack', [
  row('ReferAFriend', 'Refer A Friend', '', 'Tribeo-Refer-A-Friend-Screen'),
]);

/**
 * UpdateLimitScreen shares route name, path and analytics name with the settings row but draws
 * NewUpdateLimitScreen, so the name alone does not tell which component appears. In linkedRoutes
 * the settings row comes first and this one last.
 */
export const dataShareStackRoutes = inStack('DataShareStack', [
  row('NewDataShareScreen', 'Share My Data New', 'share-my-data-new', 'Data-Share-Landing-Screen'),
  row('NewDataShareManageScreen', 'Manage DataShare', 'manage-datashare', 'Data-Share-Dashboard-Screen'),
  row('UpdateLimitScreen', 'Update Limit', 'update-limit', 'Data-Share-Update-Limit-Screen', {
    component: 'NewUpdateLimitScreen',
  }),
]);

/**
 * Not passed through inStack, so no stack name is given here, though stackTables pairs the table
 * with EnterpriseStack.
 */
export const enterpriseStackRoutes = [row('EnterpriseScreen', 'Enterprise', 'enterprise', 'Enterprise-Sharing-Screen')];

/**
 * InsuranceHomeScreen opens the stack. These rows are in linkedRoutes but not in trackedRoutes,
 * where only the InsuranceStack row stands for them.
 */
export const insuranceStackRoutes = inStack('InsuranceStack', [
  row('InsuranceHomeScreen', 'Insurance Home', '', 'Insurance-Home-Screen'),
  row('InsuranceQuoteScreen', 'Insurance Quotes', '', 'Insurance-Quotes-Screen'),
  row('InsuranceQuoteOfferScreen', 'Insurance Quotes Offers', '', 'Insurance-Quote-Offers-Screen'),
  row('InsuranceCallMeBackScreen', 'Insurance Quotes Offers', '', 'Insurance-Call-Me-Back-Screen'),
]);

/**
 * Reached through stackTables only. The flattened lists hold the row of OrvaneCampaignsStack
 * itself, but not this screen.
 */
export const OrvaneCampaignsStackRoutes = inStack('OrvaneCampaignsStack', [
  row('KilomarkCampaignScreen', 'Kilomark Campaigns', 'Kilomark-Campaigns', 'Kilomark-Campaigns-Screen'),
]);

/**
 * Another WebviewScreen, kept in stackTables alone. Appending this table to linkedRoutes or
 * trackedRoutes would make it the last row of that name and take over last-row lookups from the
 * Spotlo row.
 */
export const arcadeGameStackRoutes = inStack('ArcadeGameStack', [
  row('WebviewScreen', 'ArcadeGame', 'arcadegame', 'Arcade-Game-Screen', {defaultMenuOptions: false}),
]);

/**
 * Last table in linkedRoutes, so its PayScreen wins there over the recharge stack's when the last
 * row is taken. BuyDataScreen opens the stack. VoucherRecharge is a route name without the suffix
 * that its component, VoucherRechargeScreen, has.
 */
export const buyStackRoutes = inStack('BuyStack', [
  row('BuyDataScreen', 'Buy data', 'biy-data', 'Data-Recharges-Screen'),
  row('BuyVoiceScreen', 'Buy voice', 'buy-voice', 'Voice-Recharges-Screen'),
  row('BuyKredaScreen', 'Buy kreda', 'buy-kreda', 'Kreda-Recharges-Screen'),
  row('ProvisionsSelectorScreen', 'Provisions selector', 'provisions-selector', 'Recurring-Bundle-Selection-Screen'),
  row('PayScreen', 'Pay', 'pay', 'Payment-Screen'),
  row('BuyComboScreen', 'Combo', 'Combo', 'Combo-Recharges-Screen'),
  row('BuySocialScreen', 'Buy social', 'buy-social', 'Social-Recharges-Screen'),
  row('VoucherRecharge', 'Voucher recharge', 'voucher-recharge', 'Voucher-Recharge-Screen', {
    component: 'VoucherRechargeScreen',
  }),
  row('BuySmsScreen', 'Buy sms', 'buy-sms', 'SMS-Recharges-Screen'),
  row('BuyAirtimeScreen', 'Buy airtime', 'buy-airtime', 'Airtime-Recharges-Screen'),
  row('BuyOfferScreen', 'Buy offer', 'buy-offer', 'Offer-Recharges-Screen'),
  row('BuyRoamingScreen', 'Buy roaming', 'buy-roaming', 'Roaming-Recharges-Screen'),
  row('BuyDynamicScreen', 'Buy product', 'buy-product', 'Dynamic-Recharges-Screen'),
]);

/**
 * Used by stackTables only, so neither row is found in linkedRoutes or trackedRoutes.
 * VoiceShareScreen has to stay first to open the stack.
 */
export const voiceShareStackRoutes = inStack('VoiceShareStack', [
  row('VoiceShareScreen', 'VoiceShare', '', 'Voice-Share-Landing-Screen'),
  row('VoiceShareLimitScreen', 'VoiceShare Limit', 'voice-share-limit', 'Voice-Share-Limit-Screen'),
]);

/** The entries of the side bar. */
export const drawerRoutes: readonly DrawerRouteDefinition[] = [
  {
    route: 'HomeScreen',
    name: 'DrawerRoot',
    friendlyName: 'Dashboard',
    icon: 'Dashboard',
    component: 'HomeScreen',
    friendlyURL: '',
  },
  {
    route: 'DrawerRechargeScreen',
    name: 'DrawerRechargeScreen',
    friendlyName: 'Recharge',
    icon: 'MyLimits',
    component: 'RechargeScreen',
    friendlyURL: 'home/recharge',
    parentStack: 'RechargeStack',
  },
  {
    route: 'DrawerBalancesScreen',
    name: 'DrawerBalancesScreen',
    friendlyName: 'Balances',
    icon: 'Balances',
    component: 'BalancesScreen',
    friendlyURL: 'home/balances',
    parentStack: 'BalancesStack',
  },
  {
    route: 'DrawerSettingsScreen',
    name: 'DrawerSettingsScreen',
    friendlyName: 'Settings',
    icon: 'Edit',
    component: 'SettingsScreen',
    friendlyURL: 'home/settings',
    parentStack: 'SettingsStack',
  },
];

/** The table that each stack navigator mounts. */
export const stackTables = {
  LoginRegisterStack: loginRegisterStackRoutes,
  RechargeStack: rechargeStackRoutes,
  SettingsStack: settingsStackRoutes,
  BalancesStack: balancesStackRoutes,
  ProductsStack: productsStackRoutes,
  AccountManagementStack: accountManagementStackRoutes,
  RoamingStack: roamingStackRoutes,
  CampaignStack: campaignStackStackRoutes,
  RewardsStack: rewardsStackRoutes,
  SharwellStack: sharwellStackRoutes,
  DataShareStack: dataShareStackRoutes,
  EnterpriseStack: enterpriseStackRoutes,
  SpotloStack: spotloStackStackRoutes,
  InsuranceStack: insuranceStackRoutes,
  ReferAFriendStack: ReferAFriendStackRoutes,
  LandingScreenStack: landingRoutes,
  ArcadeGameStack: arcadeGameStackRoutes,
  BuyStack: buyStackRoutes,
  VoiceShareStack: voiceShareStackRoutes,
  OrvaneCampaignsStack: OrvaneCampaignsStackRoutes,
};

/** The rows that have a path and a page title. */
export const linkedRoutes: RouteTable = [
  coreRoutes,
  coreRoutesStacks,
  rechargeStackRoutes,
  settingsStackRoutes,
  balancesStackRoutes,
  loginRegisterStackRoutes,
  campaignStackStackRoutes,
  productsStackRoutes,
  accountManagementStackRoutes,
  roamingStackRoutes,
  rewardsStackRoutes,
  sharwellStackRoutes,
  dataShareStackRoutes,
  insuranceStackRoutes,
  enterpriseStackRoutes,
  spotloStackStackRoutes,
  landingRoutes,
  ReferAFriendStackRoutes,
  buyStackRoutes,
].flat();

/** The rows whose analytics name is reported. */
export const trackedRoutes: RouteTable = [
  coreRoutes,
  coreRoutesStacks,
  rechargeStackRoutes,
  settingsStackRoutes,
  balancesStackRoutes,
  loginRegisterStackRoutes,
  campaignStackStackRoutes,
  accountManagementStackRoutes,
  rewardsStackRoutes,
  sharwellStackRoutes,
  notificationsStackRoutes,
  productsStackRoutes,
  roamingStackRoutes,
  spotloStackStackRoutes,
  ReferAFriendStackRoutes,
  landingRoutes,
].flat();
