import {parseNumber} from './numbers';
import {textOf, type LooseValue} from './values';

type Maybe<Value> = Value | null | undefined;
type Measure = Maybe<{value?: LooseValue}>;
type Balance = Maybe<{totalRemaining?: Measure; threshold?: Measure}>;
type Dashboard = Maybe<{subscriber?: Maybe<{pricePlan?: Maybe<{accountCategory?: Maybe<string>}>}>}>;

export function parseTotalUsed(balance: Balance): number {
  const threshold = parseNumber(balance?.threshold?.value);
  const remaining = textOf(balance?.totalRemaining?.value) === '' ? threshold : balance?.totalRemaining?.value;
  return threshold === 0 ? 0 : threshold - parseNumber(remaining);
}

export function parseTotalUsedPercentage(balance: Balance): number {
  const threshold = parseNumber(balance?.threshold?.value);
  if (threshold === 0) return 100;
  return Math.round(((threshold - parseNumber(balance?.totalRemaining?.value)) / threshold) * 100);
}

export const parseIsZeroBalance = (balance: Balance) => parseNumber(balance?.threshold?.value) <= 0;

export function parseIsUncapped(dashboard: Dashboard): boolean {
  return textOf(dashboard?.subscriber?.pricePlan?.accountCategory).toUpperCase() === 'FUP';
}

export function parseIsPrepaid(record: Maybe<{subscriptionType?: Maybe<string>}>): boolean {
  return textOf(record?.subscriptionType).toUpperCase() === 'PREPAID';
}

/** The day a bundle expires, or for one that has no such day, the day it was activated. */
export function parseBundleExpiryDate<Day extends {timestamp?: LooseValue}>(
  bundle: Maybe<{expiryDate?: Maybe<Day>; activationDate?: Maybe<Day>}>,
): Maybe<Day> {
  return Number(bundle?.expiryDate?.timestamp) > 0 ? bundle?.expiryDate : bundle?.activationDate;
}
