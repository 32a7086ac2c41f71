import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import type {DigitalSubscription, PlanDetails, TribeoRegistration, TribeoReply} from '@/core/api/records/plans';
import {
  cancelPlanSchedule,
  cancelPricePlan,
  changePricePlan,
  createLead,
  deleteSubscriptionQuery,
  getTokenforLeadCreation,
  tribeoMigrationRegistration,
} from '@/core/api/subscription';
import {change} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {checkOffer, reasonsOf} from '@/core/changes/verdicts';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {NotSentError} from '@/core/gateway/request';
import {keys} from '@/core/query/keys';
import {changeRequestOf, switchedTo, withName, type PlanChange} from './change/rules';
import {leadOf, THANKS, type HomeInternetLeadAnswers, type IdType} from './homeInternet/lead';
import {billingDateOf, effectiveDateOf, isPlexano, PLAN_MIGRATION_CONSTANT, priceOf} from './planFacts';
import {refusedWordsOf} from './subscriptions/rules';
import {wordsOf} from './youthPlan/rules';

/** What every change of a number's plan has in common. */
const ofPlan = {
  lock: SPENDING,
  about: ({msisdn}: {msisdn: string}) => `Plan of ${formatPhoneNumberWithSpacing(msisdn)}`,
  alters: ({msisdn}: {msisdn: string}) => [keys.planDetails(msisdn), keys.promotions(msisdn)],
};

const CHECK_PLAN = 'Check your plan before you try again.';

export const changePlan = change({
  ...ofPlan,
  send(planChange: PlanChange) {
    const {msisdn, current, target} = planChange;
    checkOffer(Boolean(target.id), isPlexano(current) && priceOf(target));
    return changePricePlan(msisdn, changeRequestOf(planChange));
  },
  words: {
    done: (_answer, {current, details, target}) => ({
      title: isPlexano(current)
        ? `Your switch to the ${textOf(target.name)} is scheduled for ${effectiveDateOf(details)}.`
        : switchedTo(target),
    }),
    refused(error, {target}) {
      const [title = 'There was a technical glitch.', ...rest] = reasonsOf(error).map(text => withName(text, target));
      return {title, description: rest.join('\n') || 'Please try again later.'};
    },
    unconfirmed: ({target}) => ({
      title: `We couldn't confirm your switch to the ${textOf(target.name)}.`,
      description: CHECK_PLAN,
    }),
  },
});

const {PLEXANO_CHANGE_REQUEST, PLEXANO_CANCEL} = PLAN_MIGRATION_CONSTANT;

export type Cancellation = typeof PLEXANO_CHANGE_REQUEST | typeof PLEXANO_CANCEL;
export type PlanCancellation = {kind: Cancellation; msisdn: string; details: PlanDetails};

/** Withdraws a scheduled change, or ends the Plexano plan on the next billing date. */
export const cancelPlan = change({
  ...ofPlan,
  send({kind, msisdn, details}: PlanCancellation) {
    const {migrationPlanDetails, pricePlanId = ''} = details.subscriber ?? {};
    if (kind === PLEXANO_CHANGE_REQUEST) {
      const scheduleId = migrationPlanDetails?.migrationDetails?.id ?? '';
      return cancelPlanSchedule(msisdn, {scheduleId, beneficiaryMsisdn: msisdn});
    }
    return cancelPricePlan(msisdn, {
      beneficiaryMsisdn: msisdn,
      scheduledDate: billingDateOf(details).date,
      isScheduledMigration: true,
      existingPricePlanId: pricePlanId,
    });
  },
  words: {
    done: (_answer, {kind, details}) => ({
      title:
        kind === PLEXANO_CANCEL
          ? `Your Plexano plan ends on ${effectiveDateOf(details)}.`
          : 'Your plan change has been cancelled.',
    }),
    refused: (_error, {kind}) => ({
      title: 'There was a technical glitch.',
      description: `Your ${kind === PLEXANO_CANCEL ? 'Plexano plan' : 'plan change'} can't be cancelled at this time. Please wait a moment and try again.`,
    }),
    unconfirmed: () => ({title: "We couldn't confirm your cancellation.", description: CHECK_PLAN}),
  },
});

/** The service answers a refusal like a success, in words of its own. */
export const registerForTribeo = change({
  ...ofPlan,
  send: (registration: Omit<TribeoRegistration, 'consentType' | 'propositionName'>) =>
    tribeoMigrationRegistration(registration.msisdn, {
      ...registration,
      consentType: 'Yes',
      propositionName: 'YOUTH_P2',
    }),
  judge(reply) {
    if (!wordsOf(reply)) return 'unconfirmed';
    return reply.icon === 'success' ? 'done' : 'refused';
  },
  words: {
    done: reply => wordsOf(reply ?? {}),
    refused(error) {
      const {title, ...reply} = refusalOf<TribeoReply>(error);
      // "Bad Request" is no heading.
      const isHeading = reasonsOf(error).includes(textOf(title).trim());
      const words = wordsOf({...reply, title: isHeading ? title : undefined});
      return {...words, title: words?.title || 'You can’t change your plan at this time.'};
    },
    unconfirmed: () => ({title: "We couldn't confirm your registration for Tribeo.", description: CHECK_PLAN}),
  },
});

type Unsubscription = {msisdn: string; subscription: DigitalSubscription; refusals: number};

export const unsubscribe = change({
  lock: SPENDING,
  about: ({subscription}: Unsubscription) => textOf(subscription.name),
  send: ({msisdn, subscription: {id = '', name = '', renewDate = ''}}) =>
    deleteSubscriptionQuery(msisdn, {subscriptionId: id, name, renewDate}),
  alters: () => [keys.subscriptions()],
  words: {
    done: (answer, {subscription}) => ({
      title: textOf(answer?.message) || `You have unsubscribed from ${textOf(subscription.name)}.`,
      description: textOf(answer?.description),
    }),
    refused: (_error, {subscription, refusals}) => refusedWordsOf(refusals + 1, subscription),
    unconfirmed: ({subscription}) => ({
      title: `We couldn't confirm that you have unsubscribed from ${textOf(subscription.name)}.`,
      description: 'Check your subscriptions before you try again.',
    }),
  },
});

type Lead = {answers: HomeInternetLeadAnswers; idType: IdType};

/** Asks for an agent, who calls back about another home-internet plan. */
export const requestCall = change({
  lock: 'home internet lead',
  about: (_lead: Lead) => 'Home internet',
  async send({answers, idType}) {
    const transactionId = String(Date.now());
    const reply = await getTokenforLeadCreation('', transactionId).catch(() => null);
    const token = textOf(reply?.token);
    if (!token) throw new NotSentError('There is no token for the lead');
    return createLead(leadOf(answers, idType, transactionId), token);
  },
  judge: ({statusCode}) => (textOf(statusCode) === '0' ? 'done' : 'refused'),
  words: {
    done: () => THANKS,
    refused: () => TECHNICAL_ISSUE,
    unconfirmed: () => ({
      title: "We couldn't confirm your request.",
      description: 'An agent may call you all the same. Please try again only if nobody does.',
    }),
  },
});
