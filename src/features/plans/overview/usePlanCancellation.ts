import {useState} from 'react';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {useChange} from '@/core/changes/useChange';
import {UNKNOWN} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {cancelPlan, type Cancellation, type PlanCancellation} from '../changes';
import type {SheetContent} from '../components/PlanSheet';
import {effectiveDateOf, packageOf, PLAN_MIGRATION_CONSTANT, priceOf} from '../planFacts';

/** "10GB for R169,00"; nothing for a plan whose data or price is unknown, which its name tells better. */
export function formatAllocation(plan?: PricePlan) {
  const [size, price] = [textOf(packageOf(plan, 'data')?.size?.displayName), priceOf(plan)];
  return size && price !== UNKNOWN ? `${size} for ${price}` : '';
}

function questionOf(kind: Cancellation, details: PlanDetails, current?: PricePlan): SheetContent {
  if (kind === PLAN_MIGRATION_CONSTANT.PLEXANO_CANCEL) {
    return {
      icon: 'question',
      title: 'Do you want to cancel your Plexano plan?',
      text: `If you cancel, you will be switched to Flowpay (Bonzara) and your 6-month Disney+ subscription on us will be cancelled on ${effectiveDateOf(details)}.`,
      btnTxt: 'Cancel plan',
    };
  }
  const allocation = formatAllocation(current);
  return {
    icon: 'question',
    title: 'Do you want to cancel your plan change?',
    text: `If you cancel, you will remain on your current plan of ${allocation ? `${allocation} PM` : textOf(current?.name)}`,
    btnTxt: 'Cancel change',
  };
}

/** Withdraws a scheduled change or ends the Plexano plan. Gives the way to ask, and the properties of the sheet. */
export function usePlanCancellation(msisdn: string, details: PlanDetails = {}, current?: PricePlan) {
  // A link can show another number under the question.
  const [asked, setAsked] = useState<{cancellation: PlanCancellation; content: SheetContent}>();
  const {run, isBusy} = useChange(cancelPlan, {ownLoader: true});
  const close = () => setAsked(undefined);

  async function onPress() {
    if (asked && (await run(asked.cancellation))) close();
  }

  return {
    handleShowPopUp: (kind: Cancellation) =>
      setAsked({cancellation: {kind, msisdn, details}, content: questionOf(kind, details, current)}),
    sheet: {content: asked?.content, isBusy, onPress, onClose: close, onDismiss: close},
  };
}
