import type {Query, QueryKey} from '@tanstack/react-query';
import type {DashboardRecord} from '@/core/api/records/balance';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import type {Change, Ending} from './change';
import {SPENDING} from './locks';
import {isNotSent} from './verdicts';

const CHANGED_BY_SPENDING = [
  keys.dashboard(),
  keys.balances(),
  keys.wallet(),
  keys.points(),
  keys.history(),
  keys.recentTransactions(),
  keys.upcomingBill(),
  keys.overdueBill(),
  keys.dataShareDetails(),
  keys.sharwell(),
  keys.voiceShareStatus(),
  keys.catalogue(),
  keys.linkedNumbersSummary(),
  keys.linkedNumbers(),
  keys.notifications(),
];

/** Whole pages hang on these, so the old answer stays in sight until the new one has come. */
const KEPT_IN_SIGHT = [
  keys.catalogue(),
  keys.linkedNumbersSummary(),
  keys.linkedNumbers(),
  keys.notifications(),
  keys.userProfile(),
];

const startsWith = (key: QueryKey, start: QueryKey) => start.every((member, index) => key[index] === member);

const isAmong = (starts: QueryKey[]) => (query: Pick<Query, 'queryKey'>) =>
  starts.some(start => startsWith(query.queryKey, start));

/** The dashboard also says who the subscriber is, and that stays. */
const withoutBalances = (dashboard?: DashboardRecord): DashboardRecord | undefined =>
  dashboard && {
    ...dashboard,
    unifiedBalances: undefined,
    kuvoBalance: undefined,
    helvoBucksBalance: undefined,
  };

/** Reads the answers again, the old ones staying in sight. Settles when those on a screen have come. */
const readAgain = (altered: QueryKey[]) => queryClient.invalidateQueries({predicate: isAmong(altered)});

/** Reads the answers anew. Until the new ones have come, the screens wait, and no old figure is shown. */
export async function forget(altered: QueryKey[]) {
  const isAltered = isAmong(altered);
  const staysInSight = isAmong([...KEPT_IN_SIGHT, keys.dashboard()]);
  queryClient.setQueriesData<DashboardRecord>({queryKey: keys.dashboard(), predicate: isAltered}, withoutBalances);
  await Promise.all([
    queryClient.invalidateQueries({predicate: query => isAltered(query) && staysInSight(query)}),
    queryClient.resetQueries({predicate: query => isAltered(query) && !staysInSight(query)}),
  ]);
}

/** Renews what a purchase alters, for whichever number it was made. */
export const renewAfterSpending = () => forget(CHANGED_BY_SPENDING);

/**
 * Reads anew what a change has altered or may have. Settles when the answers on a screen have come or failed, and gives
 * whether all that the change itself altered is there.
 */
export async function renewAfter<Input, Answer>(
  {lock, alters, touches, isSwitch}: Change<Input, Answer>,
  input: Input,
  ending: Ending,
) {
  const own = alters?.(input) ?? [];
  const altered = [...own, ...(lock === SPENDING ? CHANGED_BY_SPENDING : [])];
  const beside = (touches?.(input) ?? []).filter(key => !own.some(start => startsWith(key, start)));
  if (ending.kind === 'page' || (ending.kind === 'refused' && isNotSent(ending.error))) return true;
  if (ending.kind === 'refused') {
    await readAgain([...altered, ...beside]);
    return true;
  }

  void readAgain(beside);
  const begunAt = Date.now();
  // The page around a switch stays.
  await (isSwitch ? readAgain(altered) : forget(altered));

  // Not the dashboard: without it, one lost read would empty the shop.
  const isOwn = isAmong(own.filter(key => !startsWith(key, keys.dashboard())));
  const isFormer = ({state}: Query) =>
    state.isInvalidated && state.data !== undefined && state.dataUpdatedAt <= begunAt;
  // An answer from before the change that could not be read anew, or that no screen asks for now, is no answer any more.
  // Where a screen shows it, this reads it once more.
  await queryClient.resetQueries({fetchStatus: 'idle', predicate: query => isOwn(query) && isFormer(query)});
  return queryClient
    .getQueryCache()
    .findAll({predicate: isOwn})
    .every(({state}) => state.status !== 'error' || state.errorUpdatedAt < begunAt);
}
