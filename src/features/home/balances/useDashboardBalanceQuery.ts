import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useFlag} from '@/core/config/appConfig';
import {useDataContext} from '@/core/homeData/useDataContext';
import {isSpotloEligible} from '../hotSpot/hotSpotRules';
import {useFetchValidatePlan} from '../hotSpot/queries';
import {useCountdown} from '../hotSpot/useCountdown';
import {balanceCardsOf, withHotSpotCard} from './balanceCards';
import {useRefreshDashboard} from './useRefreshDashboard';

/** An answer this young was asked for by the start or the pull that brought the cards up. */
const JUST_ANSWERED = 10_000;

/** The balance cards of the default number, renewed whenever their screen comes into view. */
export function useDashboardBalanceQuery() {
  const {msisdn, dashboardData, billSoFarData} = useDataContext();
  const dashboard = dashboardData.data;
  const hidesAdvance = useFlag('TOGGLE_KREDA_APPLET');
  const hasHotSpot = useFlag('FEATURE_SPOTLO_APPLET_V2') && isSpotloEligible(dashboard);
  const hotSpotPlan = useFetchValidatePlan(msisdn, hasHotSpot);
  const timeLeft = useCountdown(dashboard?.spotlo?.expiryDate, hasHotSpot);
  const handleRefresh = useRefreshDashboard();

  useOnFocus(isFirst => {
    // On a return, a request that is still out may be from before a purchase.
    const options = {cancelRefetch: !isFirst};
    for (const query of [dashboardData, billSoFarData]) {
      const age = Date.now() - Math.max(query.dataUpdatedAt, query.errorUpdatedAt);
      // Right after a login this runs before the query has taken on the user's number, but it is already on its way.
      if (!isFirst || (age > JUST_ANSWERED && !query.isFetching)) void query.refetch(options);
    }
    void hotSpotPlan.refetch(options);
  });

  const bill = billSoFarData.isSuccess ? billSoFarData.data : undefined;
  const cards = dashboard ? balanceCardsOf(dashboard, {msisdn, bill, hidesAdvance}) : [];
  return {
    balanceCards: timeLeft ? withHotSpotCard(cards, hotSpotPlan.data?.isActive ?? false, timeLeft) : cards,
    isRefreshing: dashboardData.isRefetching || billSoFarData.isRefetching,
    handleRefresh,
    dashboardData,
    billData: billSoFarData,
    msisdn,
  };
}

function useOnFocus(handler: (isFirst: boolean) => void) {
  const isFocused = useIsFocused();
  const isFirst = useRef(true);
  const handleFocus = useEffectEvent(handler);

  useEffect(() => {
    if (isFocused) handleFocus(isFirst.current);
    isFirst.current = false;
  }, [isFocused]);
}
