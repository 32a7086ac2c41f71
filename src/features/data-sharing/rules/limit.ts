import {convertValueToUnits, parseNumber} from '@/core/format/numbers';
import {withoutBlanks} from '@/core/format/values';
import {hasLimitValue} from './format';
import {NO_DATA_LIMIT, type DataShareBeneficiary} from '../records';

/** What the switch and the two wheels of an editor stand at. */
export type WheelChoice = {hasLimit: boolean; giga: number; mega: number};

export const MEGA_STEP = 100;
export const LAST_MEGA = 900;
/** Where the gigabyte wheel ends when no balance is known. */
export const LAST_GIGA = 99;

// The wheels are decimal: 2 and 500 stand for 2.5 GB.
const MEGAS_IN_UNIT: Record<string, number> = {GB: 1000, MB: 1};

export const isUpdating = (beneficiary?: DataShareBeneficiary) => Boolean(beneficiary && !beneficiary.isNew);

/**
 * The switch and the wheels at the entries nearest to the stored limit, the lower of two. A small limit is still no 0, which
 * would say that nothing is shared.
 */
export function storedChoiceOf(beneficiary: DataShareBeneficiary): WheelChoice {
  const {beneficiaryLimit, beneficiaryLimitUom = ''} = beneficiary;
  const steps = (parseNumber(beneficiaryLimit) * (MEGAS_IN_UNIT[beneficiaryLimitUom] ?? 0)) / MEGA_STEP;
  const megas = steps > 0 ? Math.max(Math.ceil(steps - 0.5), 1) * MEGA_STEP : 0;
  return {hasLimit: hasLimitValue(beneficiary), giga: Math.floor(megas / 1000), mega: megas % 1000};
}

/** The limit as the service takes it. Its unit follows the wheels also when there is no limit. */
export function limitOf({hasLimit, giga, mega}: WheelChoice): [value: string, unit: string] {
  const [value, unit] = giga > 0 ? [(giga * 1000 + mega) / 1000, 'GB'] : [mega, 'MB'];
  return [hasLimit ? String(value) : NO_DATA_LIMIT, unit];
}

/** The gigabytes in a balance text such as "12.5 GB" or "500 MB". */
export const gigabytesIn = (balance: string) =>
  convertValueToUnits(balance, balance.match(/[kmgt]b/i)?.[0] ?? 'GB') / convertValueToUnits(1, 'GB');

export function usedPercentageOf(beneficiary: DataShareBeneficiary) {
  const limit = convertValueToUnits(beneficiary.beneficiaryLimit, beneficiary.beneficiaryLimitUom ?? 'GB');
  const usage = convertValueToUnits(beneficiary.beneficiaryUsage, beneficiary.beneficiaryUsageUom);
  return limit > 0 ? Math.min((usage / limit) * 100, 100) : 0;
}

export const transformMsisdn = (msisdn: string) => withoutBlanks(msisdn).replace(/^0/, '27').replace(/^\+/, '');
