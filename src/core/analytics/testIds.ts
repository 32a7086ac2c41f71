// What UI automation finds the controls by, one group for each screen.

/** Of the page before the login; the disability registration begins with a step of the same name. */
export const LandingScreen = {
  SELF_RICA: 'self-rica',
  HELP: 'help',
  QUICK_LINK_RECHARGE: 'quick-link-recharge',
  QUICK_LINK_BALANCE: 'quick-link-balance',
  QUICK_LINK_ACCOUNT: 'quick-link-account',
  LOGIN: 'login',
  REGISTRATION: 'registration',
  RECHARGE: 'recharge',
} as const;

export const SettingScreen = {
  EDIT: 'edit',
  DISPLAY_NAME: 'display-name',
  UPLOAD_PICTURE: 'upload-picture',
  QUICK_LINK_BALANCE: 'quick-link-balance',
  DARK_MODE_SWITCH: 'dark-mode-switch',
  LOGOUT: 'logout',
  LINKED_NUMBERS: 'linked-numbers',
} as const;

export const PersonalDetailScreen = {
  PERSONAL_DETAILS: 'personal-details',
  PROFILE_PICTURE: 'profile-picture',
} as const;

export const UploadImageScreen = {
  CHANGE_PICTURE: 'change-picture',
  TAKE_PHOTO: 'take-a-photo',
  CHOOSE_PHOTO_GALLERY: 'choose-photo-from-gallery',
  ACTION_SHEET_CANCEL: 'action-sheet-cancel',
  SAVE: 'save-picture',
  CANCEL: 'cancel-picture',
} as const;

export const DisplayNameScreen = {
  UPDATE: 'update-display-name',
  DONE: 'done-display-name',
} as const;

export const ItemisedBillingScreen = {
  DOWNLOAD: 'download-itemised-bill',
  SEND: 'send-itemised-bill',
} as const;

export const DisRegisterScreen = {
  UPDATE: 'update-disability-register',
  DONE: 'done-disability-register',
} as const;
