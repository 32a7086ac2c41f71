import type {UnifiedBalances} from '@/core/api/records/balance';
import type {PlanChangeRequest, PlanDetails, PricePlan} from '@/core/api/records/plans';
import type {Ending} from '@/core/changes/change';
import {textOf, type LooseValue} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import type {SheetContent} from '../components/PlanSheet';
import {billingDateOf, effectiveDateOf, FINAL_REFUSAL, isNamed, isPlexano, leadingCents, priceOf} from '../planFacts';

/** A change from the plan that the user saw. */
export type PlanChange = {msisdn: string; current: PricePlan; details?: PlanDetails; target: PricePlan};

/** `status` picks what the button does. */
export type MigrationSheet = SheetContent & {status: 'swtichPlan' | 'Recharge' | 'success' | 'error'};

// By a function, since a text would have its "$" signs read as patterns.
export const withName = (text: LooseValue, plan: PricePlan) => textOf(text).replace('%v', () => textOf(plan.name));

function notesOf(current: PricePlan, target: PricePlan) {
  const read = (notes?: string[]) => (Array.isArray(notes) ? notes.map(note => withName(note, current)) : undefined);
  const leaving = read(current.migration?.rule?.migrationOut);
  const joining = read(target.migration?.rule?.migrationIn) ?? [];
  if (!leaving?.length && !joining.length) return '';
  return `If you switch plans, ${leaving ? `${leaving.join('\n\n')}\n\n` : ''}${joining.join('\n\n')}`;
}

export function confirmationOf({current, details, target}: PlanChange): MigrationSheet {
  const title = `Do you want to switch to the ${textOf(target.name)}?`;
  const question = {icon: 'question', title, btnTxt: 'Switch plan', status: 'swtichPlan'} as const;
  if (isPlexano(current)) {
    const text = `Your plan will be changed and the new amount of ${priceOf(target)} PM will be charged from ${effectiveDateOf(details)}.`;
    return {...question, text};
  }
  const btnTxt = isNamed(target, 'tribeo') ? 'Register for Tribeo' : question.btnTxt;
  return {...question, btnTxt, text: notesOf(current, target)};
}

/** What joining the one plan and leaving the other cost together, in cents. */
export function chargeOf({current: {migration: leaving}, target: {migration: joining}}: PlanChange) {
  const centsIf = (isCharged?: boolean, amount?: string) => (isCharged && leadingCents(amount)) || 0;
  return (
    centsIf(joining?.isChargeIn, joining?.ChargableInAmount) + centsIf(leaving?.isChargeOut, leaving?.ChargeOutAmount)
  );
}

/** Where the airtime is unknown or unreadable, the service decides. */
export function isShortOf(charge: number, balances?: UnifiedBalances | null) {
  if (charge <= 0 || !balances) return false;
  const airtime = recordsOf(balances.mainBalances).find(({balanceType}) => balanceType === 'Airtime');
  if (!airtime) return true;
  const {value, displayName} = airtime.totalRemaining ?? {};
  return (leadingCents(value) ?? leadingCents(displayName) ?? Infinity) < charge;
}

export const rechargeSheetOf = (charge: number, target: PricePlan): MigrationSheet => ({
  icon: 'info',
  title: `Please recharge with R${charge / 100} or more to switch to the ${textOf(target.name)}.`,
  text: `Your airtime balance is lower than R${charge / 100}.`,
  btnTxt: 'Recharge airtime',
  status: 'Recharge',
});

export function changeRequestOf({msisdn, current, details, target}: PlanChange): PlanChangeRequest {
  return {
    beneficiaryMsisdn: msisdn,
    planId: target.id ?? '',
    scheduledDate: isPlexano(current) ? billingDateOf(details).date : '',
    isScheduledMigration: isPlexano(current),
    existingPricePlanId: current.id ?? '',
    pricePlanType: target.planType ?? '',
    chargeIndicator: target.migration?.isChargeIn || current.migration?.isChargeOut,
  };
}

export const switchedTo = ({name}: PricePlan) => `You've switched to the ${textOf(name)}.`;

/** `refusals` counts this one too. */
export function outcomeOf({kind, words}: Ending, refusals: number): MigrationSheet {
  const sheet = {icon: getContentIconFromString(words?.icon), title: words?.title, text: words?.description};
  if (kind !== 'refused') return {...sheet, btnTxt: 'Done', status: 'success'};
  if (refusals < FINAL_REFUSAL) return {...sheet, btnTxt: 'Try again', status: 'swtichPlan'};
  const title = 'You cannot change your plan at this time.';
  return {icon: 'error', title, text: 'Please try again later.', btnTxt: 'Done', status: 'error'};
}
