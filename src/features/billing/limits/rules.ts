import type {BeneficiaryCredit} from '@/core/api/records/billing';
import type {Money} from '@/core/api/records/money';
import {centsOf} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

export const LIMITS_FAILED = {
  title: 'Your usage limits couldn’t load.',
  body: 'Please try again later.',
  icon: 'Fault',
} as const;

/** The most that can be sent when no ceiling is known. */
export const DEFAULT_CAP = 1000;

export function randOf(money?: Money) {
  const cents = centsOf(money);
  return cents === undefined ? undefined : cents / 100;
}

/** The highest bill limit that a number can get: the free credit, and what it has now. Unknown without the free credit. */
export function ceilingOf(unallocatedCredit?: Money, present?: Money): Money | undefined {
  const free = centsOf(unallocatedCredit);
  return free === undefined ? undefined : {value: (free + (centsOf(present) ?? 0)) / 100};
}

export const percentageOf = (part?: Money, whole?: Money) => (Number(randOf(part)) / Number(randOf(whole))) * 100 || 0;

export function withDefaultFirst(beneficiaries: BeneficiaryCredit[] | undefined, defaultMsisdn: string) {
  const all = recordsOf(beneficiaries);
  const isDefault = ({beneficiaryId}: BeneficiaryCredit) => textOf(beneficiaryId) === defaultMsisdn;
  return [...all.filter(isDefault), ...all.filter(other => !isDefault(other))];
}

/** Whether a typed amount is above the ceiling, and whether it may be sent. */
export function judgeLimit(amount: number | undefined, ceiling: number | undefined) {
  if (amount === undefined) return {isExceeded: false, isValid: false};
  const isExceeded = ceiling !== undefined && amount > ceiling;
  return {isExceeded, isValid: !isExceeded && amount >= 0 && amount <= (ceiling || DEFAULT_CAP)};
}
