import {useQuery} from '@tanstack/react-query';
import {useRef, useState} from 'react';
import {useBalances} from '@/core/api/balance';
import {pricePlanList} from '@/core/api/products';
import type {PricePlan} from '@/core/api/records/plans';
import {changePricePlan} from '@/core/api/subscription';
import {refusalOf} from '@/core/gateway/replies';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useOrder} from '@/core/interaction/useOrder';
import {log} from '@/core/log';
import {untilSignOut} from '@/core/session/signOuts';
import {isUnconfirmed} from '@/features/buy';
import {usePricePlan} from '../queries';
import {reloadAfterChange} from './reloadAfterChange';
import {
  changeRequestOf,
  chargeOf,
  confirmationOf,
  failureSheetOf,
  hasMovedTo,
  isShortOf,
  rechargeSheetOf,
  successSheetOf,
  type ChangingNumber,
  type MigrationSheet,
  type Refusal,
} from './rules';

/** The plans that a number may change to, and the sheet that leads from the question to the outcome. */
export function usePlanChange(number: ChangingNumber) {
  const {selectedMsisdn: msisdn, currentPlanDetails: current} = number;
  const {msisdn: defaultMsisdn, dashboardData} = useDataContext();
  const balances = useBalances(msisdn, false);
  const plan = usePricePlan(msisdn);
  const [change, setChange] = useState<{target: PricePlan; sheet: MigrationSheet}>();
  const [isBusy, setBusy] = useState(false);
  const failures = useRef(0);

  const plans = current.migration?.inclusionPlanList ?? [];
  const targets = useQuery({
    queryKey: [`pricePlanList${plans}`, plans],
    queryFn: () => pricePlanList(msisdn, plans),
  });

  const refetchPlans = () => void targets.refetch();

  // A sign-out empties the cache, which settles a read under way. Nothing may be sent after that.
  async function fetchBalances() {
    if (msisdn === defaultMsisdn) return dashboardData.data?.unifiedBalances;
    const answer = await untilSignOut(balances.refetch());
    return answer.isError ? undefined : answer.data;
  }

  async function attempt(target: PricePlan) {
    const charge = chargeOf(current, target);
    if (charge > 0 && isShortOf(charge, await fetchBalances())) return rechargeSheetOf(charge, target);
    try {
      await changePricePlan(msisdn, changeRequestOf(number, target));
    } catch (error) {
      log.warn('changePricePlan error:', error);
      // A change whose answer was lost may have been made and charged. Then it must not be offered again.
      const isMade = isUnconfirmed(error) && hasMovedTo(target, current, (await untilSignOut(plan.refetch())).data);
      if (!isMade) return failureSheetOf(++failures.current, refusalOf<Refusal>(error), target);
    } finally {
      reloadAfterChange(msisdn);
    }
    refetchPlans();
    return successSheetOf(target);
  }

  const switchTo = useOrder(async (target: PricePlan) => {
    setBusy(true);
    setChange({target, sheet: await attempt(target)});
    setBusy(false);
  });

  return {
    targets,
    refetchPlans,
    change,
    isBusy,
    ask: (target: PricePlan) => setChange({target, sheet: confirmationOf(number, target)}),
    switchTo,
    close: () => setChange(undefined),
  };
}
