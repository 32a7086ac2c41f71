import type {LinkedNumberSummary} from '@/core/api/records/user';
import {privacyPolicyUrl} from '@/core/config/legalPages';
import type {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import type {ListViewItem} from '@/design-system/ZolvaListView';
import {
  hexCharcoalBlue,
  hexPurpleGray,
  hexRoseTaupe,
  hexSigmaOrange,
  hexStateGray,
  hexSunshineNew,
} from '@/design-tokens/palette';

export type MenuItem = ListViewItem & {route?: IRoutesStack; screen?: IRoutes; params?: object; url?: string};

export type MenuSection = {itemsIconBg: string; showSection: boolean; items: MenuItem[]};

type Subscriber = {
  isUserLoggedIn: boolean;
  hasDefaultNumber: boolean;
  defaultRow?: LinkedNumberSummary;
  ricaUrl?: string;
  biometricSwitch?: ListViewItem['customContent'];
};

const row = (itemIcon: string, title: string, subTitle: string, target?: Partial<MenuItem>): MenuItem => ({
  itemIcon,
  title,
  subTitle,
  ...target,
});

const to = (screen: IRoutes, route: IRoutesStack = 'SettingsStack') => ({route, screen});

const billingTab = (index: string) => ({...to('AccountManagementScreen', 'AccountManagementStack'), params: {index}});

export const NOTIFICATIONS = row(
  'Notifications',
  'Notifications',
  'View messages and transactions.',
  to('NotificationScreen'),
);

export const DELETE_PROFILE = row('Trash', 'Delete profile', 'Remove your profile from the Orvane App.');

function paymentRows(defaultRow?: LinkedNumberSummary) {
  const {subscriberType, role, isAccountHolder} = defaultRow ?? {};
  const outOfBundle = row(
    'OutOfBundleSettings',
    'Out-of-bundle',
    'Enable and set limits for out-of-bundle usage.',
    to('OutOfBundleScreen'),
  );
  const methods = row('CardFront', 'Payment methods', 'Manage how you make purchases.', to('PaymethodsScreen'));
  if (subscriberType === 'PREPAID' || role === 'line-holder' || role === 'corporate-enduser')
    return [outOfBundle, methods];

  const limits = row('ManageLimitSettings', 'Manage limits', 'Manage your bill usage limits.', billingTab('Limits'));
  // Only the account holder's billing page has them.
  if (defaultRow && !isAccountHolder) return [limits, outOfBundle, methods];
  const details = row(
    'BillingDetailsSettings',
    'Billing details',
    'Manage how you pay your bill.',
    billingTab('Billing details'),
  );
  return [limits, outOfBundle, details, methods];
}

const PRODUCTS = [
  row('SettingPlans', 'Plans and devices', 'Manage plans and devices.', to('ProductsScreen', 'ProductsStack')),
  row('SettingSubscriptions', 'Subscriptions', 'Manage your subscriptions.', to('SubscriptionScreen')),
  row(
    'SettingRecurringBundles',
    'Recurring bundles',
    'View and manage your recurring bundles.',
    to('RecurringBundlesScreen'),
  ),
];

const SERVICES = [
  row(
    'Insurance',
    'Insurance',
    'Apply, manage and claim for your Orvane insurance policies.',
    to('InsuranceHomeScreen', 'InsuranceStack'),
  ),
  row(
    'SettingLinked',
    'Linked numbers',
    'Add, view and manage numbers linked to your account.',
    to('LinkedNumbersScreen'),
  ),
];

const CONTACT = row(
  'ContactUs',
  'Contact us',
  'Get in touch if there’s anything we can help you with.',
  to('ContactUsScreen'),
);

const PREFERENCES = [
  row('General', 'Manage consent', 'Manage the notifications that you receive from Orvane.', to('ManageConsentScreen')),
  row(
    'Roaming',
    'Disability',
    'Register your disability and access priority services like the National Relay Service.',
    to('DisabilityScreen'),
  ),
];

const LEGAL = [
  row('Linked', 'Terms and conditions', 'Review the Orvane App terms and conditions.', to('TermsAndConditionsScreen')),
  row('Privacy', 'Privacy policy', 'Read the standard Orvane Privacy Policy.', {url: privacyPolicyUrl()}),
];

const THEME = row(
  'SettingTheme',
  'App theme',
  'Choose between light mode, dark mode or your system default.',
  to('AppThemeScreen'),
);

/** The sections that this subscriber sees. */
export function menuOf({isUserLoggedIn, hasDefaultNumber, defaultRow, ricaUrl, biometricSwitch}: Subscriber) {
  const showSection = isUserLoggedIn && hasDefaultNumber;
  const rica = row('SmartIdCard', 'RICA', 'RICA a SIM card.', {url: ricaUrl});
  const biometrics = row('SettingBiometric', 'Biometric access', 'Log in with facial recognition or fingerprint.', {
    disablePressable: true,
    disableFixedColor: true,
    customContent: biometricSwitch,
  });
  const sections: MenuSection[] = [
    {itemsIconBg: hexCharcoalBlue, showSection, items: [NOTIFICATIONS]},
    {itemsIconBg: hexSunshineNew, showSection, items: PRODUCTS},
    {itemsIconBg: hexStateGray, showSection, items: [...SERVICES, rica]},
    {itemsIconBg: hexPurpleGray, showSection, items: paymentRows(defaultRow)},
    {itemsIconBg: hexCharcoalBlue, showSection, items: [CONTACT]},
    {
      itemsIconBg: hexRoseTaupe,
      showSection: isUserLoggedIn,
      items: hasDefaultNumber ? [...PREFERENCES, ...LEGAL] : LEGAL,
    },
    {itemsIconBg: hexSigmaOrange, showSection: isUserLoggedIn, items: [THEME, DELETE_PROFILE, biometrics]},
  ];
  return sections.filter(section => section.showSection);
}
