import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {parseCents, writtenAmount} from '@/core/format/money';
import {lower, textOf, unbroken, type LooseValue} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';

export const PLAN_MIGRATION_CONSTANT = {
  PREPAID: 'prepaid',
  POSTPAID: 'converged',
  PLEXANO_CHANGE_REQUEST: 'plexanoChangeRequest',
  PLEXANO_CANCEL: 'plexanoCancel',
  PLEXANO_SUCCESS: 'plexanoSuccess',
} as const;

/** From this refusal of one screen on, the user is told that it can't be done at this time. */
export const FINAL_REFUSAL = 3;

/** The catalogue tells the kind of a plan only by a word in its name. */
export const isNamed = (plan: PricePlan | undefined, ...words: string[]) =>
  words.some(word => lower(plan?.name).includes(word));

export const isPlexano = (plan?: PricePlan) => isNamed(plan, 'plexano');

export const hasDarkBanner = (plan?: PricePlan) => isNamed(plan, 'plexano', 'vrylo');

export const isRouterPlan = (plan?: PricePlan) =>
  lower(plan?.category) === 'home internet' || isNamed(plan, 'home internet', 'voska');

export function planViewOf(details?: PlanDetails) {
  const type = lower(details?.kyc?.subscriptionType);
  if (lower(details?.subscriber?.pricePlanSuite).includes('fwa') || type === 'homeinternet') return 'homeInternet';
  if (type === PLAN_MIGRATION_CONSTANT.PREPAID) return 'prepaid';
  return type === PLAN_MIGRATION_CONSTANT.POSTPAID ? 'postpaid' : undefined;
}

export const packageOf = (plan: PricePlan | undefined, type: 'data' | 'voice' | 'sms') =>
  recordsOf(plan?.packages).find(({bundleType}) => lower(bundleType) === type);

export const priceOf = (plan?: PricePlan) => writtenAmount(plan?.cost);

/** What a Plexano plan includes, as the entries of a `DetailCard`. */
export function allowanceOf(plan: PricePlan | undefined, price: string) {
  const gigabytes = textOf(packageOf(plan, 'data')?.size?.value);
  return {
    [gigabytes ? `${gigabytes} GB data` : 'Data']: `${price} PM`,
    Calls: packageOf(plan, 'voice')?.size?.value,
    SMS: packageOf(plan, 'sms')?.size?.value,
  };
}

/** The next billing date, as the service takes it back and as people read it. */
export function billingDateOf(details?: PlanDetails) {
  const billingDate = details?.subscriber?.migrationPlanDetails?.billingDate;
  return {date: textOf(billingDate?.date), displayValue: textOf(billingDate?.displayValue)};
}

/** When a change that waits for the next billing date takes effect. */
export const effectiveDateOf = (details?: PlanDetails) =>
  unbroken(billingDateOf(details).displayValue) || 'your next billing date';

/** The cents of the amount that a text starts with, such as "R1 250,00" or "r 0.99 a day". */
export const leadingCents = (text: LooseValue) =>
  parseCents(typeof text === 'number' ? text : /^\s*r?\s*(-?\d(?:[\d\s.,]*\d)?)/i.exec(textOf(text))?.[1]);
