export type PlanDetails = {
  subscriber?: {
    /** PREPAID exactly for a prepaid number on the data-sharing screens. */
    subscriptionType?: string;
    pricePlan?: {planId?: string; name?: string; activationDate?: string};
    pricePlanId?: string;
    pricePlanName?: string;
    /** Containing fwa (any case) marks home internet. */
    pricePlanSuite?: string;
    activationDate?: string;
    migrationPlanDetails?: MigrationPlanDetails;
    simDetails?: {pukNumber?: string; serialNumber?: string};
    deviceDetails?: {customerId?: string; [field: string]: unknown}[];
  };
  kyc?: {
    /** prepaid, converged or homeinternet, any case. */
    subscriptionType?: string;
    terminationDate?: string;
    /** RSAID or PASSPORT. */
    idType?: string;
    idNumber?: string;
    msisdn?: string;
  };
  upgrade?: {Eligible?: boolean | number; eligibilityDate?: string};
  contactDetails?: {firstName?: string; lastName?: string; emailAddress?: string; cellularPhone?: string};
};

type MigrationPlanDetails = {
  billingDate?: {date?: string; displayValue?: string};
  showCancel?: boolean;
  migrationDetails?: {id?: string; planId?: string; isScheduled?: boolean};
};

export type PricePlan = {
  id?: string;
  /** Tested for plexano, tribeo, vrylo, voska and home internet, any case. */
  name?: string;
  code?: string;
  planType?: string;
  category?: string;
  description?: string;
  longDescription?: string;
  bannerUrl?: string;
  cost?: {
    /** For example R399,00. */
    displayName?: string;
  };
  packages?: PricePlanPackage[];
  rates?: PricePlanRate[];
  migration?: PlanMigrationRules;
};

type PricePlanPackage = {
  /** data, voice or sms, any case. */
  bundleType?: string;
  size?: {
    /** gigabytes, minutes or messages. */
    value?: number;
    displayName?: string;
  };
};

export type PricePlanRate = {
  bearerType?: string;
  title?: string;
  key?: string;
  value?: string;
  /** MB or MIN. */
  uom?: string;
};

type PlanMigrationRules = {
  canMigrate?: boolean;
  isChargeIn?: boolean;
  /** For example R12,50. */
  ChargableInAmount?: string;
  isChargeOut?: boolean;
  /** For example R12,50. */
  ChargeOutAmount?: string;
  inclusionPlanList?: string[];
  rule?: {migrationOut?: string[]; migrationIn?: string[]};
};

export type PlanChangeRequest = {
  beneficiaryMsisdn: string;
  planId: string;
  scheduledDate: string;
  isScheduledMigration: boolean;
  existingPricePlanId: string;
  pricePlanType: string;
  chargeIndicator?: boolean;
};

export type PlanScheduleCancelRequest = {scheduleId: string; beneficiaryMsisdn: string};

export type PlanCancelRequest = {
  beneficiaryMsisdn: string;
  scheduledDate: string;
  isScheduledMigration: boolean;
  existingPricePlanId: string;
};

export type TribeoRegistration = {
  firstName: string;
  lastName: string;
  emailId: string;
  idNumber: string;
  msisdn: string;
  consentType: string;
  /** YOUTH_P2. */
  propositionName: string;
};

export type TribeoReply = {title?: string; description?: string; icon?: string; dsResponse?: {supportMessage?: string}};

export type HomeInternetLead = {
  additionalParams: Record<string, unknown>;
  contractType: string;
  customerName: string;
  customerSurname: string;
  customerEmailAddress: string;
  /** In the "27" form. */
  customerContactNumber: string;
  idNumber: string;
  deliveryAddress: string;
  /** RSAID or PASSPORT. */
  idType: string;
  leadType: string;
  permissionToVet: string;
  siteId: string;
  sourceSystem: string;
  transactionId: string;
};

export type DigitalSubscription = {
  /** active, suspended, grace, expired or cancelled, any case. */
  status?: string;
  id?: string;
  name?: string;
  renewDate?: string;
  billingRate?: {
    /** For example R49.00; 0 cannot be cancelled. */
    value?: string;
    displayName?: string;
  };
  billingCycle?: string;
  description?: string;
  icon?: string;
  canCancel?: boolean;
};

export type LinkedNumberSubscriptions = {
  linkedNumber?: {isDefault?: boolean; msisdn?: string};
  subscriptions?: DigitalSubscription[];
  filter?: SubscriptionPeriodFilter[];
};

/** A renewal period on offer. The first word of `title` is its `billingCycle`, or "All". */
type SubscriptionPeriodFilter = {displayName?: string; title?: string};

export type SubscriptionPromo = {
  name?: string;
  billingRate?: string;
  description?: string;
  icon?: string;
  pwaUrl?: string;
};
