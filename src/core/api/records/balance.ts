import type {Money} from './money';

type PricePlanBrief = {
  id?: string;
  name?: string;
  /** FUP (any case) marks a fair-usage plan. */
  accountCategory?: string;
};

export type MainBalance = {
  name?: string;
  label?: string;
  /** Data, Airtime, Voice, SMS or CUGVoice. */
  balanceType?: string;
  iconName?: string;
  totalRemaining?: {
    /** Decimal, for example 0.00. */
    value?: string;
    uom?: string;
    /** Ready to show with unit, for example R0,00 or 1.50 GB; containing Unlimited marks an unlimited balance. */
    displayName?: string;
    displayValue?: string;
    awarenessMessage?: {title?: string; subtitle?: string};
  };
  threshold?: {value?: number | string};
  subscriber?: {
    /** PREPAID or POSTPAID, any case. */
    subscriberType?: string;
    pricePlan?: PricePlanBrief;
  };
  bundles?: {
    name?: string;
    size?: Money;
    status?: {name?: string};
    expiryDate?: {timestamp?: string; displayName?: string};
    activationDate?: {timestamp?: string};
  }[];
};

type LoanBalance = {
  creditScore?: {
    /** ELIGIBLE, NOT_ELIGIBLE, NE_LOAN or NE_TCL_REACHED. */
    status?: string;
    code?: string;
  };
  amountDue?: Money;
  loanableAmount?: Money;
};

export type EnterpriseBalance = {
  /** Voice, Data, SMS or CUGVoice. */
  balanceType?: string;
  limit?: {value?: string; displayName?: string};
  usage?: {value?: string; displayName?: string};
};

export type UnifiedBalances = {mainBalances?: MainBalance[]; loanBalance?: LoanBalance};

export type DashboardRecord = {
  /** In the "27" form. */
  msisdn?: string;
  subscriber?: {
    /** CBU or EBU. */
    customerSegment?: string;
    /** PREPAID or POSTPAID, any case. */
    subscriberType?: string;
    isGovt?: boolean;
    pricePlan?: PricePlanBrief;
    pricePlanSuite?: string;
    ppid?: string;
    isSharwellMaster?: boolean;
    isSharwellMember?: boolean;
    sharwellStatus?: string;
    isEnterpriseMember?: boolean;
  };
  kyc?: {
    /** prepaid or converged, any case. */
    subscriptionType?: string;
    system?: string;
  };
  unifiedBalances?: {mainBalances?: MainBalance[]; loanBalance?: LoanBalance; enterpriseBalances?: EnterpriseBalance[]};
  lowAirtimeBalance?: boolean;
  lowDataBalance?: boolean;
  helvoBucksBalance?: {
    /** Registered or Enrolled count as registered. */
    registrationStatus?: string;
    totalPointsBalance?: number;
  };
  kuvoBalance?: {data?: {balance?: {kuvoBalanceData?: {balance?: {value?: number}}}[]}};
  spotlo?: {
    /** Local time as YYYYMMDDTHH:mm:ss; present while a hot-spot period runs. */
    expiryDate?: string;
  };
};

export type PurchasedBundle = {
  name?: string;
  size?: Money;
  status?: {
    /** Active or Expired, any case. */
    name?: string;
  };
  activationDate?: {timestamp?: string};
  expiryDate?: {timestamp?: string; label?: string; displayName?: string; separator?: string; hour?: string};
  isPromotional?: boolean;
  isShareable?: boolean;
};

export type TopUsageEntry = {
  totalUsage?: {
    /** 7 Days, 30 Days or 60 Days, any case. */
    validity?: string;
    value?: string;
    uom?: string;
    label?: string;
  };
  actualUsage?: {appName?: string; appIcon?: string; displayName?: string; percentage?: number}[];
};

export type UpcomingBill = {label?: string; amount?: Money; status?: string; billingPeriod?: string; dueDate?: string};

export type OverdueBill = {
  label?: string;
  inArrears?: boolean;
  amount?: Money;
  overdueAmount?: Money;
  status?: string;
  message?: string;
  metaData?: {message?: string; disclaimer?: string};
  invoices?: {label?: string; amount?: Money; billingPeriod?: string; dueDate?: string}[];
};
