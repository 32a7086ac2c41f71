import {useQuery} from '@tanstack/react-query';
import {helvobucksBalances} from '@/core/api/account';
import {formatDay} from '@/core/format/dates';
import {UNKNOWN} from '@/core/format/money';
import {formatNumberWithSpaces, parseNumber} from '@/core/format/numbers';
import {textOf, type LooseValue} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {keys} from '@/core/query/keys';

/** The day on which points expire. A text that is no date stays as it is. */
export const formatExpiry = (expiry: LooseValue) => formatDay(expiry, 'MMM').toUpperCase();

async function fetchBalance(msisdn: string) {
  const balance = await helvobucksBalances(msisdn);
  // Read as "not registered", silence would invite a member to register again.
  if (!balance) throw new Error('The points balance is empty');
  const isCounted = !balance.registered || formatNumberWithSpaces(balance.value) !== '';
  const next = balance.next_expiry_points;
  return {
    registered: balance.registered === true,
    /** Undefined when a member's points are unknown. */
    value: isCounted ? parseNumber(balance.value) : undefined,
    displayName: textOf(balance.displayName) || (isCounted ? `HB ${parseNumber(balance.value)}` : UNKNOWN),
    awarenessMessage: {title: textOf(balance.awarenessMessage?.title)},
    next_expiry_points: isRecord(next)
      ? {
          displayName: textOf(next.displayName),
          awarenessMessage: {title: textOf(next.awarenessMessage?.title)},
          expiry: textOf(next.expiry),
        }
      : undefined,
  };
}

/** One number's HelvoBucks, with `value` as a number and every text safe to draw. */
export function useHelvobucksBalances({selectedMsisdn}: {selectedMsisdn: string}) {
  const {userEnabled} = useDataContext();
  return useQuery({
    queryKey: keys.points(selectedMsisdn),
    queryFn: () => fetchBalance(selectedMsisdn),
    enabled: userEnabled && Boolean(selectedMsisdn),
  });
}
