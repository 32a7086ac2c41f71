import {useState} from 'react';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useOrder} from '@/core/interaction/useOrder';
import {navigate} from '@/core/navigation/navigationRef';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {queryClient} from '@/core/query/queryClient';
import {showLoading, showResult} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {resultOf, type Outcome} from './outcomes';

/** Whichever number receives, the user's default number pays. */
type Payer = {msisdn: string; sub: string};

type Purchase = {
  send: (payer: Payer) => Promise<Outcome>;
  /** Shows the outcome on the screen that placed the order. A checkout page opens right after it. */
  show: (outcome: Outcome) => void;
  hasLoader?: boolean;
};

/** How the keys of the queries begin whose answers a purchase changes. */
const CHANGED_BY_PURCHASE = [
  'dashboard',
  'unifiedBalances',
  'prioritizedBalanceType',
  'remainingBalanceTypes',
  'recentTransactions',
  'helvobucksBalances',
  'kuvoBalance',
];

/** Renews the dashboard, and with it the balances and history of any screen that waits underneath. */
export const reloadDashboard = () =>
  void queryClient.invalidateQueries({
    predicate: ({queryKey}) => CHANGED_BY_PURCHASE.some(start => String(queryKey[0]).startsWith(start)),
  });

/**
 * Places orders under the app's one guard, and sees to it that every outcome is told once: by the caller while its screen
 * is shown, and else by the result sheet. `purchase` gives the outcome that the caller was shown, if any.
 */
export function usePurchase() {
  const msisdn = useDefaultMsisdn();
  const sub = useAppStore(state => state.appStoreZust.userData?.sub ?? '');
  const isStillShown = useIsStillShown();
  const [ispayment, setIspayment] = useState(false);

  const purchase = useOrder(async ({send, show, hasLoader}: Purchase) => {
    const release = hasLoader ? showLoading() : undefined;
    setIspayment(true);
    const outcome = await send({msisdn, sub}).finally(() => {
      setIspayment(false);
      release?.();
    });

    const isShown = isStillShown();
    // A screen that shows its purchase picks the moment of the reload itself.
    if (outcome.kind === 'unconfirmed' || (outcome.kind === 'bought' && !isShown)) reloadDashboard();
    if (!isShown) return void showResult(resultOf(outcome));
    show(outcome);
    if (outcome.kind === 'page') navigate('WebviewScreen', {url: outcome.url, screen: 'payment'});
    return outcome;
  });

  return {ispayment, purchase};
}
