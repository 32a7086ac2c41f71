import type {DigitalSubscription, LinkedNumberSubscriptions} from '@/core/api/records/plans';
import {lower} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

export const expectedSubscriptionStatus = {
  active: 'ACTIVE',
  suspended: 'SUSPENDED',
  grace: 'EXPIRED',
  expired: 'EXPIRED',
  cancelled: 'CANCELLED',
} as const;

const groupOfStatus = new Map<string, string>(Object.entries(expectedSubscriptionStatus));

/** Subscriptions by the name of their group. The groups stand in the order of their first members. */
export type SubscriptionStatusGroups = Record<string, DigitalSubscription[]>;

/** A subscription with an unknown status belongs to no group. */
export function handleGroupedByStatus(row?: LinkedNumberSubscriptions): SubscriptionStatusGroups {
  const groups: SubscriptionStatusGroups = {};
  for (const subscription of recordsOf(row?.subscriptions)) {
    const name = groupOfStatus.get(lower(subscription.status));
    if (name) (groups[name] ??= []).push(subscription);
  }
  return groups;
}

export const hasSubscriptions = (row: LinkedNumberSubscriptions) => recordsOf(row.subscriptions).length > 0;

/** The groups of the default number, as a list of one; an empty list when it has no subscriptions. */
export const extractSubscription = (rows?: LinkedNumberSubscriptions[] | null) =>
  recordsOf(rows)
    .filter(row => row.linkedNumber?.isDefault && hasSubscriptions(row))
    .map(handleGroupedByStatus);

/** What the dashboard counts: the first group of the first entry, the second of the second, and so on. */
export const extractSubscriptionTotal = (list?: SubscriptionStatusGroups[] | null) =>
  recordsOf(list).reduce((total, groups, index) => total + (Object.values(groups)[index]?.length ?? 0), 0);
