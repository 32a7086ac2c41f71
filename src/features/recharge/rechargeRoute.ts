import {parseRecipient} from '@/core/format/phone';
import {lower, textOf} from '@/core/format/values';
import {isFromLink} from '@/core/navigation/fromLink';
import {titleOfType} from '@/features/buy';

export type RechargeParams = {
  /** The number to buy for; the default number when absent. */
  msisdn?: string;
  bundleType?: string;
  someoneelse?: boolean;
  /** A favourite is chosen, and nothing is bought. */
  instantRechargeAdd?: boolean;
  /** That favourite is the user's first. */
  instantRechargeAddIsNew?: boolean;
  /** The contact to buy for, in place of `msisdn`. No renewing bundles are offered. */
  rechargeNumber?: {phoneNumbers?: {number?: string}};
  isKreda?: boolean;
  isRoaming?: boolean;
  /** The country's code and name, for roaming. */
  code?: string;
  country?: string;
  isSharwell?: boolean;
  isKredaOverdue?: boolean;
  outstandingAmount?: string;
};

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    RechargeScreen: RechargeParams;
  }
}

export type RechargeRoute = ReturnType<typeof readRechargeRoute>;

/** Links and server tiles may write a flag as a text. */
const isOn = (flag: unknown) => flag === true || flag === 'true';

export function readRechargeRoute(params: RechargeParams = {}) {
  const named = (!isFromLink(params) && textOf(params.msisdn)) || textOf(params.rechargeNumber?.phoneNumbers?.number);
  // A linked number need not be a mobile one.
  const msisdn = /^27\d{9}$/.test(named) ? named : parseRecipient(named);
  const bundleType = textOf(params.bundleType);
  return {
    msisdn,
    /** The default number must not stand in for one that was named and cannot be read. */
    hasBadNumber: named !== '' && !msisdn,
    bundleType,
    typeTitle: bundleType && titleOfType(bundleType, params),
    code: textOf(params.code),
    outstandingAmount: isFromLink(params) ? '' : textOf(params.outstandingAmount),
    isForContact: Boolean(params.rechargeNumber),
    someoneelse: isOn(params.someoneelse),
    instantRechargeAdd: isOn(params.instantRechargeAdd),
    instantRechargeAddIsNew: isOn(params.instantRechargeAddIsNew),
    isKreda: isOn(params.isKreda),
    isRoaming: isOn(params.isRoaming),
    isSharwell: isOn(params.isSharwell),
    isKredaOverdue: isOn(params.isKredaOverdue),
  };
}

export function rechargeTitleOf({instantRechargeAdd, isKreda, isRoaming, bundleType, typeTitle}: RechargeRoute) {
  if (instantRechargeAdd) return 'Bundles';
  if (isKreda) return 'Kreda';
  if (isRoaming) return 'Roaming';
  if (lower(bundleType) === 'lifestyle') return 'Social';
  return lower(bundleType) === 'sms' ? 'SMS' : typeTitle || 'Bundles';
}

export function bearerTypeOf({isSharwell, isRoaming, isKreda}: RechargeRoute, bundleType: string) {
  if (isSharwell) return 'sharwell';
  if (isRoaming) return 'roaming';
  return isKreda ? 'kreda' : lower(bundleType);
}
