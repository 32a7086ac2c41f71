import {useIsFocused} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useFlag} from '@/core/config/appConfig';
import {refusalOf, replyOfFailure} from '@/core/gateway/replies';
import {holderOf, useOverdueBillOptions} from '@/core/homeData/overdueBill';
import {useDataContext} from '@/core/homeData/useDataContext';
import {isSpotloEligible} from '../hotSpot/hotSpotRules';
import {useFetchValidatePlan} from '../hotSpot/queries';
import {NO_TIME_LEFT, useCountdown} from '../hotSpot/useCountdown';
import {balanceCardsOf, withHotSpotCard} from './balanceCards';
import {useRefreshDashboard} from './useRefreshDashboard';

/** An answer this young was asked for by the start, the pull or the purchase that brought the cards up. */
const JUST_ANSWERED = 10_000;
/** How much later than the phone's clock the service may end a hot-spot period. */
const END_DELAY = 3000;

/** Whether a service has answered that there is no bill, also within a good status. A lost answer says nothing. */
function saysNoBill({data, error}: {data?: unknown; error: unknown}) {
  // A bill that was there may have been paid elsewhere, but with the other codes a gateway also turns callers away.
  const codes = data ? [404] : [400, 403, 404];
  const answered = [replyOfFailure(error)?.status, refusalOf<{statusCode: unknown}>(error).statusCode];
  return answered.some(code => codes.includes(Number(code)));
}

const billIn = <Bill>(query: {data?: Bill; error: unknown}) => (saysNoBill(query) ? undefined : query.data);

/** The balance cards of the default number, renewed whenever their screen comes into view. */
export function useDashboardBalanceQuery() {
  const {msisdn, dashboardData, billSoFarData, linkedNumbersData} = useDataContext();
  const dashboard = dashboardData.data;
  const hidesAdvance = useFlag('TOGGLE_KREDA_APPLET');
  const hasHotSpot = useFlag('FEATURE_SPOTLO_APPLET_V2') && isSpotloEligible(dashboard);
  const hotSpotPlan = useFetchValidatePlan(msisdn, hasHotSpot);
  const timeLeft = useCountdown(dashboard?.spotlo?.expiryDate, hasHotSpot);
  const handleRefresh = useRefreshDashboard();
  const overdueBill = useOverdueBillOptions(msisdn);
  const canPayBill = overdueBill.enabled && holderOf(linkedNumbersData.data) !== undefined;
  const overdueBillData = useQuery({...overdueBill, enabled: canPayBill});
  const amountDue = billIn(overdueBillData)?.overdueAmount;
  const bills = [billSoFarData, ...(canPayBill ? [overdueBillData] : [])];

  useOnFocus(leftAt => {
    for (const query of [dashboardData, ...bills]) {
      const answeredAt = Math.max(query.dataUpdatedAt, query.errorUpdatedAt);
      const isNew = answeredAt > leftAt && Date.now() - answeredAt <= JUST_ANSWERED;
      // A request that is still out is newer than any purchase, since each of them starts it again.
      if (!isNew && !query.isFetching) void query.refetch();
    }
    void hotSpotPlan.refetch({cancelRefetch: leftAt > 0});
  });

  const {refetch: readHotSpotPlan} = hotSpotPlan;
  const hasHotSpotEnded = timeLeft === NO_TIME_LEFT && hotSpotPlan.data?.isActive === true;
  useEffect(() => {
    if (!hasHotSpotEnded) return undefined;
    const timer = setTimeout(() => void readHotSpotPlan(), END_DELAY);
    return () => clearTimeout(timer);
  }, [hasHotSpotEnded, readHotSpotPlan]);

  const extras = {msisdn, bill: billIn(billSoFarData), amountDue, hidesAdvance};
  const cards = dashboard ? balanceCardsOf(dashboard, extras) : [];
  return {
    balanceCards: timeLeft ? withHotSpotCard(cards, hotSpotPlan.data?.isActive ?? false, timeLeft) : cards,
    /** A card may be old, or missing. */
    isOutOfDate: dashboardData.isError || bills.some(query => query.isError && !saysNoBill(query)),
    isRefreshing: dashboardData.isRefetching || billSoFarData.isRefetching,
    handleRefresh,
    dashboardData,
    billData: billSoFarData,
    msisdn,
  };
}

/** Tells the handler when the screen was last left: 0 at its first focus. */
function useOnFocus(handler: (leftAt: number) => void) {
  const isFocused = useIsFocused();
  const leftAt = useRef(0);
  const handleFocus = useEffectEvent(handler);

  useEffect(() => {
    if (!isFocused) return undefined;
    handleFocus(leftAt.current);
    return () => {
      leftAt.current = Date.now();
    };
  }, [isFocused]);
}
