import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf, filledRecordOf} from '@/core/gateway/replies';

export type VoiceShareBeneficiary = {
  beneficiaryMsisdn?: string;
  beneficiaryAlias?: string;
  /** "Unlimited", or minutes and seconds as M:SS. */
  beneficiaryLimit?: string;
  beneficiaryUsage?: string;
};

export type VoiceShareBeneficiaries = {
  /** A host has at most one. */
  beneficiaries?: VoiceShareBeneficiary[];
  remainingEdits?: number;
  activityCount?: number;
  allowableActivityCount?: number;
};

/** `msisdn` is the host. */
export type Sharing = {msisdn: string; beneficiaryMsisdn: string};

/** `limitValue` is whole minutes, or "-1" for no limit. */
export type MinuteLimitRequest = Sharing & {limitValue: string};

export const NO_MINUTE_LIMIT = '-1';

const pathOf = (operation: string) => `productShare/${operation}?type=voiceSharing`;

const post = (operation: string, host: string, body = {}) =>
  bodyOf(gateway.accounts.post(pathOf(operation), body, forNumber(formatSouthAfricanPhoneNumber(host))));

export const getVoiceShareBeneficiaries = (msisdn: string) =>
  filledRecordOf<VoiceShareBeneficiaries>(
    gateway.accounts.get(pathOf('beneficiaries'), forNumber(formatSouthAfricanPhoneNumber(msisdn))),
    'beneficiaries',
    'remainingEdits',
  );

export const activateVoiceShare = (msisdn: string) => post('activate', msisdn);

export const deactivateVoiceShare = (msisdn: string) => post('deactivate', msisdn);

export const addVoiceShareBeneficiary = ({msisdn, beneficiaryMsisdn, limitValue}: MinuteLimitRequest) =>
  post('beneficiary/add', msisdn, {
    beneficiaryMsisdn: formatSouthAfricanPhoneNumber(beneficiaryMsisdn),
    limitValue: limitValue && limitValue !== '0' ? limitValue : NO_MINUTE_LIMIT,
  });

export const updateVoiceShareBeneficiary = ({msisdn, ...body}: MinuteLimitRequest) =>
  post('beneficiary/update', msisdn, body);
