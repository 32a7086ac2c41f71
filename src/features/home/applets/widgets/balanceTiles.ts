/*
 * Turns balances into tiles ordered by BALANCE_TYPES, each with an index, an icon name and a short
 * text for the amount.
 */
import type {MainBalance} from '@/core/api/records/balance';
import {parseIsUncapped, parseIsZeroBalance} from '@/core/format/balances';
import {writtenAmount} from '@/core/format/money';
import {lower, textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {findZolvaIcon} from '@/design-tokens/icons/zolvaIcons';

/** In the order by which the usage screen names its tabs. */
export const BALANCE_TYPES = ['Data', 'Airtime', 'Voice', 'SMS'];
/**
 * Runs parallel to BALANCE_TYPES: index 1 is 'Airtime' there and 'Phone' here, so a change to one
 * list needs the same change in the other.
 */
const USUAL_ICONS = ['Data', 'Phone', 'Voice', 'Sms'];

export type BalanceTile = {type: string; currentIndex: number; icon?: string; value?: string};

function valueOf(balance: MainBalance) {
  const written = writtenAmount(balance.totalRemaining);
  if (/unlimited/i.test(written)) return 'Unlimited';
  // '12.00 GB' becomes '12 GB', while '12.50 GB' stays as it is.
  const text = written.replace('.00', '');
  if (lower(balance.balanceType) !== 'data' || !parseIsUncapped(balance)) return text;
  // An uncapped data balance shows its amount only when it is at zero.
  return parseIsZeroBalance(balance) ? `${text} FUP` : 'Uncapped';
}

/** One tile for each balance. Types that the app does not know come first. */
export function balanceTilesOf(balances?: MainBalance[]): BalanceTile[] {
  // The match is case-sensitive, and an unknown type gives -1, which sorts before 0.
  const placeOf = ({balanceType}: MainBalance) => BALANCE_TYPES.indexOf(textOf(balanceType));
  return recordsOf(balances)
    .sort((one, other) => placeOf(one) - placeOf(other))
    .map(balance => {
      const place = placeOf(balance);
      const named = textOf(balance.iconName).replace(/^airtime$/i, 'Phone');
      // A place of -1 turns into index 4, and USUAL_ICONS[-1] leaves the icon undefined unless the
      // balance names one that findZolvaIcon knows.
      return {
        type: textOf(balance.balanceType),
        currentIndex: place < 0 ? BALANCE_TYPES.length : place,
        icon: findZolvaIcon(named) ? named : USUAL_ICONS[place],
        value: valueOf(balance),
      };
    });
}
