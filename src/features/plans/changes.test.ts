import {row, testChanges} from '@test/changes';
import {cancelPlan, changePlan, registerForTribeo, requestCall, unsubscribe} from './changes';
import {PLAN_MIGRATION_CONSTANT} from './planFacts';

const {PLEXANO_CANCEL, PLEXANO_CHANGE_REQUEST} = PLAN_MIGRATION_CONSTANT;

const msisdn = '27830000100';
const flexible = '27830000101';
const change = {msisdn, current: {id: 'PP100', name: 'Orvane Connect'}, target: {id: 'PP150', name: 'Orvane Basic'}};
const end = {
  kind: PLEXANO_CANCEL,
  msisdn: flexible,
  details: {subscriber: {pricePlanId: 'PX110'}},
};
const youth = {firstName: 'Jo', lastName: 'Li', emailId: 'jo@example.com', idNumber: '0501015009087', msisdn};
const subscription = {id: 'films', name: 'Orvane Films', renewDate: '01 Feb'};

testChanges({
  'changing a plan': row(changePlan, change, 'changePricePlan', 'switcher'),
  'ending a Plexano plan': row(cancelPlan, end, 'cancelPricePlan', 'switcher'),
  'withdrawing a plan change': row(
    cancelPlan,
    {...end, kind: PLEXANO_CHANGE_REQUEST},
    'cancelPlanSchedule',
    'switcher',
  ),
  'registering for the youth plan': row(registerForTribeo, youth, 'tribeoMigrationRegistration', 'switcher'),
  unsubscribing: row(unsubscribe, {msisdn, subscription, refusals: 0}, 'cancelSubscription', 'switcher'),
  'asking for a call': row(requestCall, {answers: {}, idType: 'PASSPORT'}, 'lead-management', 'household', {
    statusCode: 1,
  }),
});
