import type {DigitalSubscription, LinkedNumberSubscriptions} from '@/core/api/records/plans';
import type {Words} from '@/core/changes/change';
import {lower, textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import type {Served} from '@/core/homeData/selectedNumber';
import {findZolvaIcon} from '@/design-tokens/icons/zolvaIcons';
import type {SheetContent} from '../components/PlanSheet';
import {FINAL_REFUSAL, leadingCents} from '../planFacts';

const statusWords = new Map<unknown, string>([
  ['ACTIVE', 'Renews'],
  ['EXPIRED', 'Expired'],
  ['CANCELLED', 'Cancelled'],
  ['SUSPENDED', 'Suspended'],
]);

export const statusWordOf = ({status}: DigitalSubscription) => statusWords.get(status) ?? '';

/** Two numbers may hold the same service under one `id`, so a subscription is known by its number as well. */
export type OpenedSubscription = DigitalSubscription & Served;

/** The subscription as the list has it by now: a refusal may bring to light that it was ended on another device. */
export function latestOf(opened: OpenedSubscription, list?: LinkedNumberSubscriptions[] | null) {
  const [latest = opened, ...others] = recordsOf(list)
    .filter(({linkedNumber}) => linkedNumber?.msisdn === opened.msisdn)
    .flatMap(({subscriptions}) => recordsOf(subscriptions))
    .filter(({id}) => id && id === opened.id);
  // A number that took a service again may list the ended one too, and nothing tells which of them was opened.
  return others.length > 0 ? opened : latest;
}

/** A service's icon is the address of a picture, or the name of one of the app's icons. */
export function artOf(icon?: string) {
  const text = textOf(icon);
  return text.includes('http') ? {picture: text} : {iconName: findZolvaIcon(text) ? text : 'Entertainment'};
}

export const isInPeriod = (period: string, {billingCycle}: DigitalSubscription) =>
  period === 'All' || lower(billingCycle) === period.toLowerCase();

/** What costs nothing needs no ending. What may cost something does. */
export function canUnsubscribe({canCancel, billingRate}: DigitalSubscription) {
  const rate = textOf(billingRate?.value) || textOf(billingRate?.displayName);
  return Boolean(canCancel && (!rate || leadingCents(rate)));
}

export const questionOf = ({renewDate}: DigitalSubscription): SheetContent => ({
  icon: 'question',
  title: 'Are you sure you want to unsubscribe?',
  text: `You will lose access from ${textOf(renewDate)} and will not be billed again for this subscription.`,
  btnTxt: 'Unsubscribe',
});

/** `refusals` counts this one too. */
export const refusedWordsOf = (refusals: number, {name}: DigitalSubscription): Words =>
  refusals >= FINAL_REFUSAL
    ? {title: 'You cannot unsubscribe at this time', description: 'Please try again later.'}
    : {
        title: 'There was a technical glitch.',
        description: `You could not be unsubscribed from ${textOf(name)}. Please wait a moment and then try again.`,
      };
