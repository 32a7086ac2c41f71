import type {Money} from './money';

export type PurchaseRequest = {
  /** Number served, 27 form. */
  beneficiaryId: string;
  bundleId?: string | null;
  bundleType?: string;
  bundlePrice: Money;
  validity?: {filter?: string; displayName?: string; authKey?: string};
  bundleSize?: Money;
  bundleDescription?: string;
  /** Static, KRIX, ADVANCE or BILLING. */
  bundleOrigin?: string;
  quantity: number;
  rechargeType?: string;
  serviceOrderId?: string;
  authKey?: string | null;
  provisonSize?: unknown[] | null;
};

export type PurchaseResponse = {
  statusMessage?: string;
  orderRedirectUrl?: string;
  redirect?: boolean;
  message?: string;
  title?: string;
  icon?: string;
  productInfo?: {label?: string; value?: string};
  validityInfo?: {label?: string; value?: string};
  beneficiaryInfo?: {label?: string; value?: string};
  paymentInfo?: {label?: string; value?: string};
};

export type PaymentMethodOption = {
  value?: string;
  /** Exactly Bank Card for the bank card. */
  title?: string;
  icon?: string;
  description?: string;
};

export type VoucherReply = {
  /** voucherPinSuccess, voucherPinBarred, voucherPinInvalid, voucherPinRedeemed or another value. */
  status?: string;
  title?: string;
  message?: string;
  description?: string;
  icon?: string;
};

export type RecurringBundle = {
  name?: string;
  description?: string;
  size?: {displayName?: string};
  expiryDate?: {label?: string; displayName?: string; separator?: string; hour?: string};
  msisdn?: string;
  serviceOrderId?: string;
  provisionSequenceId?: string;
};

export type RecurringBundleGroup = {
  linkedNumber?: {msisdn?: string; isDefault?: boolean};
  validityFilter?: {title?: string; displayName?: string}[];
  bundles?: RecurringBundle[];
};
