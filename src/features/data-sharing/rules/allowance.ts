import {parseNumber} from '@/core/format/numbers';
import {lower, textOf} from '@/core/format/values';
import {DEFAULT_BENEFICIARY, type DataShareBeneficiaryList, type EditAllowance} from '../records';

const SLOT_COUNT = 5;

export const isCounted = (allowance?: EditAllowance) =>
  [allowance?.allowableActivityCount, allowance?.activityCount].every(
    count => !Number.isNaN(Number.parseFloat(textOf(count))),
  );

/** Whether the master may still add or remove a beneficiary in this period. */
export function allowActivity(allowance?: EditAllowance) {
  if (lower(allowance?.allowableActivityCount) === 'unlimited') return true;
  const made = parseNumber(allowance?.activityCount);
  const allowed = parseNumber(allowance?.allowableActivityCount);
  return made < allowed || (made === 0 && allowed !== 0);
}

export function remainingActivityCount(allowance?: EditAllowance) {
  if (!allowance) return 0;
  if (!isCounted(allowance)) return 'Unlimited';
  return Math.max(parseNumber(allowance.allowableActivityCount) - parseNumber(allowance.activityCount), 0);
}

/** A list that names no allowance allows no edits, but is no reason to say that they are used up. */
export const isUsedUp = (allowance?: EditAllowance) => isCounted(allowance) && !allowActivity(allowance);

/** A master keeps its slots when the edits are used up. Any other number is then only told when it can share again. */
export const showsSlots = (list: DataShareBeneficiaryList | undefined, hasOptedIn: boolean) =>
  !isUsedUp(list?.dataShareDetails) || (hasOptedIn && Boolean(list?.beneficiaryListDetails));

export const slotsOf = (list?: DataShareBeneficiaryList) =>
  Array.from({length: SLOT_COUNT}, (_, place) => list?.beneficiaryListDetails?.[place] ?? DEFAULT_BENEFICIARY);
