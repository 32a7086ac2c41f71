export const EventName = {
  screen_view: 'screen_view',
  navigation: 'navigation',
  filter_interaction: 'filter_interaction',
  click_filter: 'click_filter',
  form_start: 'form_start',
} as const;
export type EventName = (typeof EventName)[keyof typeof EventName];

export const ScreenName = {
  LANDING_SCREEN: 'landing',
  LOGIN_SCREEN: 'landing',
  REGISTRATION_FORM_SCREEN: 'landing',
  BIOMETRY_ENABLE_SCREEN: 'landing',
  USER_RETURN_SCREEN: 'user return',
  PROFILE_SCREEN: 'profile',
  HOME_SCREEN: 'home',
  GUEST_HOME_SCREEN: 'guest home',
  PERSONAL_DETAILS_SCREEN: 'personal details',
  CHANGE_DISPLAY_NAME_SCREEN: 'change display name',
  DISPLAY_NAME_CONFIRMATION_SCREEN: 'display nam confirmation',
  CHANGE_PROFILE_PICTURE_SCREEN: 'change profile picture',
  ADJUST_PROFILE_PICTURE_NAME: 'adjust profile picture name',
  RECHARGE_DATA_SCREEN: 'recharge data',
  RECHARGE_VOICE_SCREEN: 'recharge voice',
  RECHARGE_SMS_SCREEN: 'recharge sms',
  AIRTIME_BUNDLE_SCREEN: 'recharge airtime',
  DATA_DETAIL_BALANCE: 'data detailed balance',
  ACCOUNT_MANAGEMENT_SCREEN: 'account management',
  STATEMENTS_SCREEN: 'statements',
  INVOICES_SCREEN: 'invoices',
  ITEMISED_SCREEN: 'itemised',
  UPDATE_LIMIT_DATA_SHARE_SCREEN: 'update limit data share',
  DATA_SHARE_SUBSCRIBER_SCREEN: 'data share subscriber',
  SPLASH_SCREEN: 'Splash',
} as const;
export type ScreenName = (typeof ScreenName)[keyof typeof ScreenName];

export const NavigationCategory = {
  FOOTER: 'footer',
  CENTER: 'center',
  PROFILE_SETTINGS: 'profile_settings',
  PASSWORD_AND_SECURITY: 'password_and_security',
  DISPLAY_NAME: 'display_name',
  CHANGE_DISPLAY_NAME: 'change_display_name',
  PROFILE_PICTURE: 'profile_picture',
  ADJUST_PROFILE_PICTURE_NAME: 'adjust_profile_picture_name',
  CHANGE_PROFILE_PICTURE_NAME: 'change_profile_picture_name',
  RECHARGE: 'recharge',
  SELECT_PERIOD: 'select_period',
  RECHARGE_BUY: 'recharge_buy',
  USAGE_AND_HISTORY: 'usage_and_history',
  LINKED_NUMBERS: 'linked_numbers',
} as const;
export type NavigationCategory = (typeof NavigationCategory)[keyof typeof NavigationCategory];

export const NavigationAction = {
  CLICK: 'click',
  CLICK_FILTER: 'click_filter',
  SCROLL: 'scroll',
} as const;
export type NavigationAction = (typeof NavigationAction)[keyof typeof NavigationAction];

export const NavigationText = {
  COMPLETE_PROFILE_SETUP: 'complete_profile_setup',
  LOGIN: 'login',
  REGISTER_AN_ORVANE_ID: 'register an orvane id',
  EDIT: 'edit',
  IMAGE: 'image',
  DISPLAY_TEXT: 'display_name',
  UPDATE: 'update',
  DONE: 'done',
  TAKE_A_PHOTO: 'take_a_photo',
  CHOOSE_PHOTO: 'choose_photo',
  PROFILE_PICTURE: 'profile_picture',
  SAVE: 'save',
  CANCEL: 'Cancel',
  RECHARGE_DATA: 'recharge_data',
  DATA: 'data',
  BUY_NOW: 'buy_now',
  LINKED_NUMBERS: 'linked_numbers',
} as const;
export type NavigationText = (typeof NavigationText)[keyof typeof NavigationText];
