import {addMonths} from 'date-fns/addMonths';
import {format} from 'date-fns/format';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {UNKNOWN, writtenAmount} from '@/core/format/money';
import {parseNumber} from '@/core/format/numbers';
import {textOf, type LooseValue} from '@/core/format/values';
import {NO_DATA_LIMIT, type DataShareBeneficiary} from '../records';

export const UNLIMITED_DATA = 'Unlimited data';

/** An amount of data without a ".00". A text may carry its own unit; one of another form comes back as it came. */
export function formatDecimalNumberDataShare(value: LooseValue, unit?: string): string {
  const parts = typeof value === 'string' && !unit ? /^([\d.]+)\s*(MB|GB)?$/i.exec(value) : ['', textOf(value), unit];
  if (!parts) return textOf(value);
  const [, number = '', shownUnit] = parts;
  const [whole = '', fraction] = number.split('.');
  const amount = !fraction || fraction === '00' ? whole : `${whole}.${fraction}`;
  return shownUnit ? `${amount} ${shownUnit}` : amount;
}

export function getUsageText(beneficiary?: DataShareBeneficiary) {
  const {beneficiaryLimit: limit, beneficiaryLimitUom, beneficiaryUsage, beneficiaryUsageUom} = beneficiary ?? {};
  if (!limit || !beneficiaryLimitUom || !beneficiaryUsage || !beneficiaryUsageUom) return 'Not set';
  const whole = limit === NO_DATA_LIMIT ? UNLIMITED_DATA : formatDecimalNumberDataShare(limit, beneficiaryLimitUom);
  return `Used ${formatDecimalNumberDataShare(beneficiaryUsage, beneficiaryUsageUom)} of ${whole}`;
}

/** A missing or unreadable limit reads as 0, and so counts as a limit. */
export const hasLimitValue = (beneficiary?: DataShareBeneficiary) => parseNumber(beneficiary?.beneficiaryLimit) >= 0;

export function beneficiaryLimit(beneficiary?: DataShareBeneficiary) {
  if (!beneficiary?.beneficiaryLimit) return UNKNOWN;
  if (!hasLimitValue(beneficiary)) return UNLIMITED_DATA;
  return formatDecimalNumberDataShare(beneficiary.beneficiaryLimit, beneficiary.beneficiaryLimitUom);
}

/** What a linked number can share, such as "12 GB". */
export function parseSubscriberBalance(linkedNumber?: Pick<LinkedNumberSummary, 'shareableBundle'>) {
  const remaining = linkedNumber?.shareableBundle?.totalRemaining;
  const amount = remaining ? writtenAmount(remaining) : '';
  // A number without such a record has nothing to share.
  if (/^[0.,]*\s*([MG]B)?$/i.test(amount)) return '0 MB';
  return amount.replace(/(\d)([a-z])/i, '$1 $2').replace('.00', '');
}

/** Such as "1 March 2026". */
export const getFirstDayNextMonth = (today = new Date()) => format(addMonths(today, 1), "'1' MMMM yyyy");
