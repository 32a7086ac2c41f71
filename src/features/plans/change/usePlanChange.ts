import {useQuery} from '@tanstack/react-query';
import {useLayoutEffect, useRef, useState} from 'react';
import {useBalances} from '@/core/api/balance';
import {pricePlanList} from '@/core/api/products';
import type {PricePlan} from '@/core/api/records/plans';
import {useChange} from '@/core/changes/useChange';
import {isNotSent} from '@/core/changes/verdicts';
import {useDataContext} from '@/core/homeData/useDataContext';
import {noteMovement} from '@/core/interaction/movement';
import {changePlan} from '../changes';
import {usePricePlan} from '../queries';
import {
  chargeOf,
  confirmationOf,
  isShortOf,
  outcomeOf,
  rechargeSheetOf,
  switchedTo,
  type MigrationSheet,
  type PlanChange,
} from './rules';

/** A number's airtime. That of a linked one is read when it `isNeeded`; nothing when it could not be read. */
function useAirtime(msisdn: string, isNeeded: boolean) {
  const {msisdn: defaultMsisdn, dashboardData} = useDataContext();
  const isDefault = msisdn === defaultMsisdn;
  const {data, isError, isFetching} = useBalances(msisdn, isNeeded && !isDefault);
  if (isDefault) return {airtime: dashboardData.data?.unifiedBalances, isReading: false};
  return {airtime: isError ? undefined : data, isReading: isNeeded && isFetching};
}

/** The plans that a number may change to, and the sheet that leads from the question to the outcome. */
export function usePlanChange(msisdn: string) {
  const plan = usePricePlan(msisdn);
  const {data: details, currentPlanDetails: current} = plan;
  const [asked, setAsked] = useState<{change: PlanChange; sheet: MigrationSheet}>();
  const isAsking = asked?.sheet.status === 'swtichPlan';
  const {airtime, isReading} = useAirtime(msisdn, isAsking && chargeOf(asked.change) > 0);
  const isWaiting = isReading || (isAsking && (plan.isRefetching || plan.isLoadingCurrentPlanDetails));
  const {run, isBusy} = useChange(changePlan, {ownLoader: true, ownEnding: true});
  const refusals = useRef(0);
  // The sheet's button comes alive under an impatient finger.
  useLayoutEffect(noteMovement, [isWaiting]);

  const plans = current?.migration?.inclusionPlanList ?? [];
  const targets = useQuery({
    queryKey: [`pricePlanList${plans}`, plans],
    queryFn: () => pricePlanList(msisdn, plans),
    enabled: current !== undefined,
  });

  function ask(target: PricePlan) {
    const change = {msisdn, current: current ?? {}, details, target};
    setAsked({change, sheet: confirmationOf(change)});
  }

  async function switchTo(change: PlanChange) {
    // The plan may have been changed on another device, as a refusal brings to light. Leaving that one is a new question.
    if (change.msisdn === msisdn && current && current.id !== change.current.id) {
      if (current.id !== change.target.id) return ask(change.target);
      return setAsked({
        change,
        sheet: {icon: 'success', title: switchedTo(current), btnTxt: 'Done', status: 'success'},
      });
    }
    const charge = chargeOf(change);
    if (isShortOf(charge, airtime)) return setAsked({change, sheet: rechargeSheetOf(charge, change.target)});
    const ending = await run(change);
    if (ending?.kind === 'refused' && !isNotSent(ending.error)) refusals.current += 1;
    if (ending) setAsked(ending.isTold ? undefined : {change, sheet: outcomeOf(ending, refusals.current)});
  }

  return {
    current,
    targets: current && targets.data,
    isLoading: plan.isLoading || plan.isLoadingCurrentPlanDetails || targets.isFetching,
    refetch: () => void (current ? targets : plan).refetch(),
    asked,
    isBusy,
    /** The airtime and the plan decide what the button does. */
    isWaiting,
    ask,
    switchTo,
    close: () => setAsked(undefined),
  };
}
