import {useState} from 'react';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {cancelPlanSchedule, cancelPricePlan} from '@/core/api/subscription';
import {textOf} from '@/core/format/values';
import {useOrder} from '@/core/interaction/useOrder';
import {log} from '@/core/log';
import type {SheetContent} from '../components/PlanSheet';
import {billingDateOf, packageOf, PLAN_MIGRATION_CONSTANT, priceOf} from '../planFacts';
import {reloadPlanDetails} from '../queries';

const {PLEXANO_CHANGE_REQUEST, PLEXANO_CANCEL, PLEXANO_SUCCESS} = PLAN_MIGRATION_CONSTANT;

export type Cancellation = typeof PLEXANO_CHANGE_REQUEST | typeof PLEXANO_CANCEL;

type PlanCancelSheet = SheetContent & {action?: Cancellation | typeof PLEXANO_SUCCESS};

const CANCELLED: PlanCancelSheet = {
  icon: 'success',
  title: 'Your plan change has been cancelled.',
  btnTxt: 'Done',
  action: PLEXANO_SUCCESS,
};

const FAILED: PlanCancelSheet = {
  icon: 'error',
  title: 'There was a technical glitch.',
  text: "Your plan change can't be cancelled at this time. Please wait a moment and try again.",
  btnTxt: 'Done',
};

/** "10GB for R169,00"; nothing for a plan without a data package. */
export function formatAllocation(plan?: PricePlan) {
  const data = packageOf(plan, 'data');
  return data && `${textOf(data.size?.displayName)} for ${priceOf(plan)}`;
}

function questionOf(action: Cancellation, details?: PlanDetails, current?: PricePlan): PlanCancelSheet {
  if (action === PLEXANO_CANCEL) {
    return {
      icon: 'question',
      title: 'Do you want to cancel your Plexano plan?',
      text: `If you cancel, you will be switched to Flowpay (Bonzara) and your 6-month Disney+ subscription on us will be cancelled on ${billingDateOf(details).displayValue}.`,
      btnTxt: 'Cancel plan',
      action,
    };
  }
  const allocation = formatAllocation(current);
  return {
    icon: 'question',
    title: 'Do you want to cancel your plan change?',
    text: `If you cancel, you will remain on your current plan of ${allocation ? `${allocation} PM` : textOf(current?.name)}`,
    btnTxt: 'Cancel change',
    action,
  };
}

function send(action: Cancellation, msisdn: string, details?: PlanDetails) {
  const subscriber = details?.subscriber;
  if (action === PLEXANO_CHANGE_REQUEST) {
    const scheduleId = subscriber?.migrationPlanDetails?.migrationDetails?.id ?? '';
    return cancelPlanSchedule(msisdn, {scheduleId, beneficiaryMsisdn: msisdn});
  }
  return cancelPricePlan(msisdn, {
    beneficiaryMsisdn: msisdn,
    scheduledDate: billingDateOf(details).date,
    isScheduledMigration: true,
    existingPricePlanId: subscriber?.pricePlanId ?? '',
  });
}

/** Withdraws a scheduled change or ends the Plexano plan. Gives the way to ask, and the properties of the sheet. */
export function usePlanCancellation(msisdn: string, details?: PlanDetails, current?: PricePlan) {
  const [content, setContent] = useState<PlanCancelSheet>();
  const [isBusy, setBusy] = useState(false);
  const handleShowPopUp = (action: Cancellation) => setContent(questionOf(action, details, current));
  const close = () => setContent(undefined);

  const handleCancelChangePlanRequest = useOrder(async (action: Cancellation) => {
    // The press arrives late, and the back key may have closed the sheet meanwhile.
    handleShowPopUp(action);
    setBusy(true);
    try {
      await send(action, msisdn, details);
      setContent(CANCELLED);
      reloadPlanDetails(msisdn);
    } catch (error) {
      log.warn(`${action} error:`, error);
      setContent(FAILED);
    }
    setBusy(false);
  });

  function onPress() {
    if (!content?.action || content.action === PLEXANO_SUCCESS) close();
    else void handleCancelChangePlanRequest(content.action);
  }

  return {handleShowPopUp, sheet: {content, isBusy, onPress, onClose: close, onDismiss: close}};
}
