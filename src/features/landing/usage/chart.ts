import type {MainBalance, PurchasedBundle} from '@/core/api/records/balance';
import {ConvertValueToHundredRange, convertValueToUnits, parseNumber} from '@/core/format/numbers';
import {textOf, type LooseValue} from '@/core/format/values';
import {PricePlanType} from './balanceTypes';
import {withStatus} from './bundles';

export const isZero = (value: LooseValue) => /^0([.,]0+)?$/.test(textOf(value));

export const isFairUsage = (balance: MainBalance) =>
  textOf(balance.subscriber?.pricePlan?.accountCategory).toUpperCase() === PricePlanType.FUP.toUpperCase();

/** Each value as its percentage of their sum; [0], the empty ring, when there is nothing to share out. */
export function convertValueToRatio(values: readonly LooseValue[] = []) {
  const shares = ConvertValueToHundredRange(values);
  return shares.some(Boolean) ? shares : [0];
}

export const sizeOf = ({size}: PurchasedBundle) => convertValueToUnits(size?.value, textOf(size?.uom));

/** The active bundles that hold something, largest first, as the ring draws them. */
export const chartBundlesOf = (bundles?: PurchasedBundle[]) =>
  withStatus(bundles, 'active')
    .filter(bundle => !isZero(bundle.size?.value))
    .sort((one, other) => sizeOf(other) - sizeOf(one));

/** What is used and what is left of a fair-usage allowance; nothing when either is unknown. */
export function fairUsageParts({totalRemaining, threshold}: MainBalance) {
  const allowance = parseNumber(threshold?.value);
  const left = Math.max(parseNumber(totalRemaining?.value), 0);
  return allowance > 0 && textOf(totalRemaining?.value) !== '' ? [Math.max(allowance - left, 0), left] : [];
}
