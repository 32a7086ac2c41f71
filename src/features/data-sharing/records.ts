import {isRefusal} from '@/core/gateway/replies';
import {isRecord, recordsOf} from '@/core/helpers/json';

/** One member of a master's group. Also stands for an empty slot, and for a number that is about to be added. */
export type DataShareBeneficiary = {
  beneficiaryMsisdn: string;
  name?: string;
  /** A decimal number; a negative one means no limit. */
  beneficiaryLimit?: string;
  /** GB or MB. */
  beneficiaryLimitUom?: string;
  beneficiaryUsage?: string;
  beneficiaryUsageUom?: string;
  isDataShareBenefeciary?: boolean;
  /** Not known to the service yet. */
  isNew?: boolean;
};

type DataShareStatus = {
  /** 0 when the service processed the request. */
  statusCode?: number | string;
  statusMessage?: string;
  supportMessage?: string;
  transactionId?: string;
};

export type DataShareSubscriberDetails = DataShareStatus & {
  dataShareBalance?: string;
  dataShareBalanceUOM?: string;
  isDataShareMasterUser?: boolean;
  isDataShareBenefeciary?: boolean;
};

/** The additions and removals made in this period, and how many are allowed: a whole number or "unlimited". */
export type EditAllowance = {activityCount?: string | number; allowableActivityCount?: string | number};

export type DataShareBeneficiaryList = {
  masterMsisdn?: string;
  /** A master's beneficiaries, or a beneficiary's own entry. */
  beneficiaryListDetails?: DataShareBeneficiary[];
  dataShareDetails?: EditAllowance;
};

export const NO_DATA_LIMIT = '-1';

export const DEFAULT_BENEFICIARY: Readonly<DataShareBeneficiary> = {
  isNew: true,
  beneficiaryLimit: NO_DATA_LIMIT,
  beneficiaryLimitUom: 'GB',
  beneficiaryMsisdn: '',
  beneficiaryUsage: '0.00',
  beneficiaryUsageUom: 'MB',
  isDataShareBenefeciary: false,
};

export const DEFAULT_DATASHARE_STATUS_MESSAGE = "Data can't be shared with this number.";

/** A `statusCode` with which the service refuses a request, also inside an HTTP 200. */
export const BUSINESS_ERROR_CODES: readonly number[] = [201, 203, 204, 207, 208, 209];

export const isHtmlResponse = (body: unknown) => typeof body === 'string' && body.trimStart().startsWith('<');

const textIn = (value: unknown) =>
  (typeof value === 'string' || typeof value === 'number') && value !== '' ? String(value) : undefined;

/** The status of any answer. Members that are no text or number count as absent, and so does a bare "Error". */
export function statusOf(body: unknown): DataShareStatus {
  if (!isRecord(body)) return {};
  return {
    statusCode: typeof body.statusCode === 'number' ? body.statusCode : textIn(body.statusCode),
    statusMessage: isRefusal(body) ? undefined : textIn(body.statusMessage),
    supportMessage: textIn(body.supportMessage),
  };
}

/** Whether the service refused by a code of its own, as it also does while a change is still being processed. */
export const isBusinessRefusal = (body: unknown) => BUSINESS_ERROR_CODES.includes(Number(statusOf(body).statusCode));

export const beneficiaryOf = (entry: Record<string, unknown>): DataShareBeneficiary => ({
  beneficiaryMsisdn: textIn(entry.beneficiaryMsisdn) ?? '',
  name: textIn(entry.name),
  beneficiaryLimit: textIn(entry.beneficiaryLimit),
  beneficiaryLimitUom: textIn(entry.beneficiaryLimitUom),
  beneficiaryUsage: textIn(entry.beneficiaryUsage),
  beneficiaryUsageUom: textIn(entry.beneficiaryUsageUom),
  isDataShareBenefeciary: entry.isDataShareBenefeciary === true,
  isNew: entry.isNew === true,
});

const unreadable = () => new Error('The answer could not be read');

/** The details that an answer holds. One that says nothing of them fails, so that it is never drawn as "not sharing". */
export function subscriberDetailsOf(body: unknown): DataShareSubscriberDetails {
  if (!isRecord(body) || isBusinessRefusal(body)) throw unreadable();
  if (body.isDataShareMasterUser == null && body.isDataShareBenefeciary == null) throw unreadable();
  return {
    ...statusOf(body),
    dataShareBalance: textIn(body.dataShareBalance),
    dataShareBalanceUOM: textIn(body.dataShareBalanceUOM),
    isDataShareMasterUser: body.isDataShareMasterUser === true,
    isDataShareBenefeciary: body.isDataShareBenefeciary === true,
  };
}

/** The list that an answer holds. A refusal, or an answer that names no group, fails rather than count as an empty group. */
export function beneficiaryListOf(body: unknown): DataShareBeneficiaryList {
  if (!isRecord(body) || isBusinessRefusal(body)) throw unreadable();
  const {masterMsisdn, beneficiaryListDetails: entries, dataShareDetails: allowance} = body;
  if (!textIn(masterMsisdn) && entries == null && !isRecord(allowance)) throw unreadable();
  return {
    masterMsisdn: textIn(masterMsisdn),
    beneficiaryListDetails:
      entries == null ? undefined : recordsOf(entries as Record<string, unknown>[]).map(beneficiaryOf),
    dataShareDetails: isRecord(allowance)
      ? {
          activityCount: textIn(allowance.activityCount),
          allowableActivityCount: textIn(allowance.allowableActivityCount),
        }
      : undefined,
  };
}

export const findBeneficiary = (msisdn: string, list: readonly DataShareBeneficiary[]) =>
  list.find(entry => entry.beneficiaryMsisdn === msisdn) ?? DEFAULT_BENEFICIARY;
