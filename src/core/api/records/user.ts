export type LinkedNumberSummary = {
  /** In the "27" form. */
  msisdn: string;
  isDefault?: boolean;
  /** active (any case) is usable. */
  networkStatus?: string;
  isAccountHolder?: boolean;
  /** PREPAID, or CONVERGED for a contract; capitals. */
  subscriberType?: string;
  planId?: string;
  /** Containing azura premium (any case) shows the premium-care line. */
  planName?: string;
  account?: string;
  billingAccount?: string;
  shareableBundle?: {
    totalRemaining?: {
      value?: number;
      uom?: string;
      /** For example 12.00GB. */
      displayName?: string;
    };
  };
  role?: string;
  roaming?: {status?: {id?: number; color?: string; description?: string}};
  roamingBalance?: {
    totalRemaining?: {
      /** For example 1.5 GB; 0 is shown as 0 MB. */
      displayName?: string;
      awarenessMessage?: {title?: string; subtitle?: string};
    };
  };
};

export type UserProfile = {
  displayName?: string;
  avatar?: string;
  appRequiredVersion?: string;
  showAppNotification?: boolean;
  hasRatedApp?: boolean;
  hasDeclinedRating?: boolean;
  firstLogin?: string;
  lastLogin?: string;
  userId?: string;
  /** Percent. */
  profileCompletion?: number;
};

export type UserChanges = {displayName?: string; hasRatedApp?: boolean; hasDeclinedRating?: boolean};

export type RegistrationStatus = {metaData?: {registered?: boolean; emailVerified?: boolean}};

export type LinkAccountResult = {
  redirect?: boolean;
  redirectUrl?: string;
  /** success (any case) or Error. */
  statusMessage?: string;
  title?: string;
  subtitle?: string;
  /** TickLarge, Info or Fault. */
  iconName?: string;
};

export type ProfileDeletionAnswer = {
  status?: string;
  title?: string;
  description?: string;
  /** TickLarge, Info, Fault, Help, Union, Rating or VoucherSuccess. */
  icon?: string;
};

export type DefaultNumberRequest = {
  msisdn: string;
  /** Enabled or Disabled. */
  status: string;
  isAccountHolder: boolean;
};

export type DisabilityStatus = {
  status?: boolean;
  /** An e-mail address, a number in 27 form or details; the first of three is the preferred one, two mean both. */
  contactMethod?: string[];
};

export type DisabilityRegistration = {contactMethod: string};

export type DisabilityDeregistration = {contactMethod?: string; reason: string};

export type ServedConsentGroup = {list?: {title?: string; status?: boolean}[]};

export type ConsentUpdate = {description: string; title: string; ApiTitle: string; status: boolean};

export type RoamingType = {
  id?: unknown;
  title?: string;
  description?: string;
  /** Some services write it as a text. The record goes back to them as it came, so `isActive` reads it. */
  active?: boolean | 'true' | 'false';
  index?: number;
  value?: unknown;
};

export type SubscriberRoamingStatus = {
  status?: {
    /** ON or OFF. */
    name?: string;
  };
  roamingTypes?: RoamingType[];
};
