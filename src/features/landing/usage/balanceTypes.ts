import type {MainBalance} from '@/core/api/records/balance';
import {lower, textOf, type LooseValue} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

export const BalanceType = {DATA: 'Data', VOICE: 'Voice', SMS: 'SMS', AIRTIME: 'Airtime'} as const;
export const SubscriberType = {PREPAID: 'Prepaid', POSTPAID: 'Postpaid', ANY: 'Any'} as const;
export const PricePlanType = {FUP: 'Fup', ANY: 'Any'} as const;

/** The types as requests name them, in the order of the tabs. */
export const TYPE_KEYS = ['data', 'airtime', 'voice', 'sms'] as const;
export type TypeKey = (typeof TYPE_KEYS)[number];

export const keyOf = (balance?: MainBalance) => lower(balance?.balanceType);
export const asTypeKey = (key?: string) => TYPE_KEYS.find(known => known === key);

/** The type that a card or a link asks for by number. */
export const typeKeyAt = (index: LooseValue): TypeKey | undefined => TYPE_KEYS[Number(textOf(index))];

/** A type outside the four comes first. */
export function sortBalances(list: MainBalance[] | undefined) {
  const placeOf = (balance: MainBalance) => TYPE_KEYS.findIndex(key => key === keyOf(balance));
  return recordsOf(list).sort((one, other) => placeOf(one) - placeOf(other));
}

/** The tab of that type, or the first when the number has no such balance. */
export const tabIndexOf = (balances: MainBalance[], key?: string) =>
  Math.max(
    0,
    balances.findIndex(balance => keyOf(balance) === key),
  );

export const isUnlimited = (balance: MainBalance) => lower(balance.totalRemaining?.displayValue) === 'unlimited';
