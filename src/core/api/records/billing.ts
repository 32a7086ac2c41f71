import type {Money} from './money';

export type BillDocumentEntry = {
  documentId?: string;
  billingCycle?: {
    billingMonth?: string;
    billingPeriod?: string;
    /** YYYY-MM. */
    monthYear?: string;
  };
};

export type ItemisedBillList = {itemizedBills?: BillDocumentEntry[]};

export type BillingAccountDetails = {
  billingDetails?: {
    msisdn?: string[];
    BillingAccountInfo?: {
      paymentMethod?: string;
      bankAccountName?: string;
      bankName?: string;
      bankAccountNumber?: string;
      bankAccountType?: string;
      bankBranch?: string;
      paymentType?: string;
      creditCardName?: string;
      creditCardNumber?: string;
      /** MM/DD/YYYY. */
      paymentDay?: string;
    };
  }[];
  filters?: {BAN_ID?: string; msisdn?: string[]}[];
};

export type ItemisedUsageRow = {
  /** Of a data line. */
  network?: string;
  /** Of an SMS or a call, as is `time`. */
  dialledNumber?: string;
  time?: string;
  charge?: string;
  displayDate?: string;
  value?: string;
};

export type ItemisedBillDetails = {data?: ItemisedUsageRow[]; sms?: ItemisedUsageRow[]; voice?: ItemisedUsageRow[]};

/** The credit given to one number: its bill limit. */
export type BeneficiaryCredit = {beneficiaryId?: string; price?: Money};

export type CreditLimitRecord = {
  creditLimit?: Money;
  allocatedCredit?: Money;
  unallocatedCredit?: Money;
  beneficiaries?: BeneficiaryCredit[];
};

export type UsageLimitRecord = {
  /** The spend limit, which may not exceed `allocatedLimit`, the bill limit. */
  personalLimit?: Money;
  allocatedLimit?: Money;
  usedValue?: Money;
  remainingValue?: Money;
};

/** In rand. */
export type LimitRequest = {thresholdLimit: number};

export type LimitReply = {title?: string; description?: string; icon?: string};

export type DocumentEmailRequest = {
  name: string;
  email: string;
  customerBillId: string;
  billMonth: string;
  /** statement, invoice or itemised bill. */
  documentType: string;
};

export type SavedCard = {
  cardTokenisedValue?: string;
  cardNumber?: string;
  cardType?: string;
  cardIssuer?: string;
  firstName?: string;
  surname?: string;
  expiryDate?: string;
  email?: string;
  plexano?: boolean;
};

export type CardRemoval = {cardTokenisedValue?: string; cardNickName?: string; cardNumber?: string; ppid?: string};

export type CardCheckout = {
  /** success (any case). */
  statusMessage?: string;
  statusCode?: number;
  orderRedirectUrl?: string;
};

export type OutOfBundleOption = {bundleType?: string; icon?: string; flag?: boolean; serviceOptionId?: string};

export type OutOfBundleRequest = {serviceOptionId: string; bundleType: string; action: boolean};
