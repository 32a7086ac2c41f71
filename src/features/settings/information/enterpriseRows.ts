import type {EnterpriseBalance} from '@/core/api/records/balance';
import {UNKNOWN, writtenAmount} from '@/core/format/money';
import {parseNumber} from '@/core/format/numbers';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

const COLOURS = ['#A04073', '#40A08D', '#A04042', '#408EA0', '#4059A0'];

const ICONS = new Map([
  ['Voice', 'Voice'],
  ['Data', 'Data'],
  ['SMS', 'Sms'],
]);

export const enterpriseRowsOf = (balances?: EnterpriseBalance[]) =>
  recordsOf(balances).map(({balanceType, usage, limit}, index) => {
    const type = textOf(balanceType);
    const allowed = parseNumber(limit?.value);
    const used = type === 'Data' ? writtenAmount(usage) : textOf(usage?.value) || UNKNOWN;
    return {
      type,
      icon: ICONS.get(type) ?? 'MultipleUsers',
      colour: COLOURS[index % COLOURS.length],
      amount: `${used} of ${writtenAmount(limit)}`,
      percentage: allowed > 0 ? Math.min(100, (parseNumber(usage?.value) / allowed) * 100) : 0,
    };
  });
