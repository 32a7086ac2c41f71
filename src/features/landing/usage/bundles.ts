import type {PurchasedBundle} from '@/core/api/records/balance';
import {writtenAmount} from '@/core/format/money';
import {lower, textOf, type LooseValue} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

export const withStatus = (bundles: PurchasedBundle[] | undefined, status: string) =>
  recordsOf(bundles).filter(bundle => lower(bundle.status?.name) === status.toLowerCase());

export const formatSize = (bundle: PurchasedBundle) => writtenAmount(bundle.size).replace(/[.:]00/g, '');

/** "1GBMonthly(30Days)" as "1 GBMonthly (30 Days)". */
export const formatBundleName = (name: LooseValue) =>
  textOf(name)
    .replace(/(\d)([a-z])/gi, '$1 $2')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/ ?\(/g, ' (');
