import type {EnterpriseBalance} from '@/core/api/records/balance';
import {writtenAmount} from '@/core/format/money';
import {parseNumber} from '@/core/format/numbers';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

const COLOURS = ['#A04073', '#40A08D', '#A04042', '#408EA0', '#4059A0'];

const ICONS = new Map([
  ['Voice', 'Voice'],
  ['Data', 'Data'],
  ['SMS', 'Sms'],
]);

/** Nothing where no amount came. */
const written = (amount: EnterpriseBalance['usage']) => recordsOf([amount]).map(writtenAmount).join('');

export const enterpriseRowsOf = (balances?: EnterpriseBalance[]) =>
  recordsOf(balances).map(({balanceType, usage, limit}, index) => {
    const type = textOf(balanceType);
    const allowed = parseNumber(limit?.value);
    const total = written(limit);
    // Outside of data, the limit names the unit of both.
    const used = (type !== 'Data' && total && textOf(usage?.value)) || written(usage);
    return {
      type,
      icon: ICONS.get(type) ?? 'MultipleUsers',
      colour: COLOURS[index % COLOURS.length],
      amount: [used, total].filter(Boolean).join(' of '),
      percentage: allowed > 0 ? Math.min(100, (parseNumber(usage?.value) / allowed) * 100) : 0,
    };
  });
