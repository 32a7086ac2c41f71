import type {UnifiedBalances} from '@/core/api/records/balance';
import type {PlanChangeRequest, PlanDetails, PricePlan} from '@/core/api/records/plans';
import {textOf, type LooseValue} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import type {SheetContent} from '../components/PlanSheet';
import {billingDateOf, isNamed, isPlexano, leadingCents, priceOf} from '../planFacts';

/** The number whose plan changes, as the plans screen showed it. */
export type ChangingNumber = {selectedMsisdn: string; currentPlanDetails: PricePlan; data?: PlanDetails};

/** `status` picks what the button does. */
export type MigrationSheet = SheetContent & {status: 'swtichPlan' | 'Recharge' | 'success' | 'error'};

// By a function, since a text would have its "$" signs read as patterns.
const withName = (text: LooseValue, plan: PricePlan) => textOf(text).replace('%v', () => textOf(plan.name));

function notesOf(current: PricePlan, target: PricePlan) {
  const read = (notes?: string[]) => (Array.isArray(notes) ? notes.map(note => withName(note, current)) : undefined);
  const leaving = read(current.migration?.rule?.migrationOut);
  const joining = read(target.migration?.rule?.migrationIn) ?? [];
  if (!leaving?.length && !joining.length) return '';
  return `If you switch plans, ${leaving ? `${leaving.join('\n\n')}\n\n` : ''}${joining.join('\n\n')}`;
}

export function confirmationOf({currentPlanDetails: current, data}: ChangingNumber, target: PricePlan): MigrationSheet {
  const title = `Do you want to switch to the ${textOf(target.name)}?`;
  const question = {icon: 'question', title, btnTxt: 'Switch plan', status: 'swtichPlan'} as const;
  if (isPlexano(current)) {
    const from = billingDateOf(data).displayValue;
    const text = `Your plan will be changed and the new amount of ${priceOf(target)} PM will be charged from ${from}.`;
    return {...question, text};
  }
  const btnTxt = isNamed(target, 'tribeo') ? 'Register for Tribeo' : question.btnTxt;
  return {...question, btnTxt, text: notesOf(current, target)};
}

/** What joining the one plan and leaving the other cost together, in cents. */
export function chargeOf({migration: leaving}: PricePlan, {migration: joining}: PricePlan) {
  const centsIf = (isCharged?: boolean, amount?: string) => (isCharged && leadingCents(amount)) || 0;
  return (
    centsIf(joining?.isChargeIn, joining?.ChargableInAmount) + centsIf(leaving?.isChargeOut, leaving?.ChargeOutAmount)
  );
}

/** Where the airtime is unknown or unreadable, the service decides. */
export function isShortOf(charge: number, balances?: UnifiedBalances | null) {
  if (charge <= 0 || !balances) return false;
  const airtime = recordsOf(balances.mainBalances).find(({balanceType}) => balanceType === 'Airtime');
  return (leadingCents(airtime?.totalRemaining?.value || 0) ?? Infinity) < charge;
}

export const rechargeSheetOf = (charge: number, target: PricePlan): MigrationSheet => ({
  icon: 'info',
  title: `Please recharge with R${charge / 100} or more to switch to the ${textOf(target.name)}.`,
  text: `Your airtime balance is lower than R${charge / 100}.`,
  btnTxt: 'Recharge airtime',
  status: 'Recharge',
});

export function changeRequestOf(number: ChangingNumber, target: PricePlan): PlanChangeRequest {
  const current = number.currentPlanDetails;
  return {
    beneficiaryMsisdn: number.selectedMsisdn,
    planId: target.id ?? '',
    scheduledDate: isPlexano(current) ? billingDateOf(number.data).date : '',
    isScheduledMigration: isPlexano(current),
    existingPricePlanId: current.id ?? '',
    pricePlanType: target.planType ?? '',
    chargeIndicator: target.migration?.isChargeIn || current.migration?.isChargeOut,
  };
}

/** Whether the plan details show the change as made or, from a Plexano plan, as scheduled. */
export function hasMovedTo(target: PricePlan, current: PricePlan, details?: PlanDetails | null) {
  const change = details?.subscriber?.migrationPlanDetails?.migrationDetails;
  const planId = isPlexano(current) ? change?.isScheduled && change.planId : details?.subscriber?.pricePlan?.planId;
  return Boolean(planId) && planId === target.id;
}

export const successSheetOf = (target: PricePlan): MigrationSheet => ({
  icon: 'success',
  title: `You've switched to the ${textOf(target.name)}.`,
  btnTxt: 'Done',
  status: 'success',
});

export type Refusal = {title?: string; description?: string};

const FINAL_FAILURE = 3;

/** `failures` counts this one too. */
export function failureSheetOf(failures: number, refusal: Refusal, target: PricePlan): MigrationSheet {
  const later = {icon: 'error', text: 'Please try again later.'} as const;
  if (failures >= FINAL_FAILURE) {
    return {...later, title: 'You cannot change your plan at this time.', btnTxt: 'Done', status: 'error'};
  }
  const told = {title: textOf(refusal.title), text: withName(refusal.description, target)};
  const words = told.title || told.text ? told : {title: 'There was a technical glitch.'};
  return {...later, ...words, btnTxt: 'Try again', status: 'swtichPlan'};
}
