import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {gateway} from '@/core/gateway/clients';
import {filledRecordOf} from '@/core/gateway/replies';
import {path} from '@/core/gateway/request';
import {useAppStore} from '@/core/stores/useAppStore';

export type Referral = {
  referredMsisdn?: string;
  /** For example 2025-03-05 14:20:00. */
  transactionDate?: string;
  /** PENDING, REWARDED, SUCCESSFUL, EXPIRED or another word. */
  status?: string;
};

/** `status` is "success" or "error". A refusal's body has the same shape. */
export type ReferralResult = {status?: string; message?: string; data?: {message?: string; transactionId?: string}};

export type AppReferralList = {referrals?: Referral[]; total?: number};

/** `status` is "Yes" or "No", and `errorReasonIfAny` is the message for both. A refusal's body has the same shape. */
export type AppReferralResult = {status?: string; icon?: string; errorReasonIfAny?: string};

const {referafriend} = gateway;

const customer = (msisdn: string) => ({'x-customer-id': formatSouthAfricanPhoneNumber(msisdn)});
const user = () => ({'x-user-id': useAppStore.getState().appStoreZust.userData?.sub});

// Referrals to the Tribeo plan belong to a number.

export const tribeoReferralsKey = (msisdn: string) => ['tribeoReferrals', msisdn];

export const referralList = (msisdn: string) =>
  filledRecordOf<{data?: Referral[]}>(referafriend.get('tribeo/referrals', {headers: customer(msisdn)}), 'data');

export const doInstantReferral = ({msisdn, refer}: {msisdn: string; refer: string}) =>
  filledRecordOf<ReferralResult>(
    referafriend.post(path`tribeo/refer/${formatSouthAfricanPhoneNumber(refer)}`, {}, {headers: customer(msisdn)}),
  );

// Referrals to the app belong to the user.

export const appReferralsKey = ['appreferals'];

export const appReferralList = () =>
  filledRecordOf<AppReferralList>(referafriend.get('referrallist', {headers: user()}), 'referrals', 'total');

export const doInstantAppReferral = (friend: string) =>
  filledRecordOf<AppReferralResult>(referafriend.post('appReferral', {}, {headers: {...customer(friend), ...user()}}));
