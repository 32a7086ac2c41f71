/*
 * Describes price plans and a number's subscription, and changes its plan. A change goes one of
 * two ways: a line on a flexible plan gets it scheduled, and any other line pays from its airtime
 * and moves at once. Both ways record into the same slice, which holds the times of past moves and
 * at most one pending change. The subscriber details read that slice back, and the cancelling
 * routes set or clear its pending change.
 */
import {addMonths} from 'date-fns/addMonths';
import {differenceInYears} from 'date-fns/differenceInYears';
import {format} from 'date-fns/format';
import {isToday} from 'date-fns/isToday';
import {parse} from 'date-fns/parse';
import {startOfMonth} from 'date-fns/startOfMonth';
import {day, rand} from '../format';
import {bearerUser, body, complain, originOf, ownLine, refuse, segmentOf, service, type Call} from '../http';
import {findPlan, isFlexible, targetsOf, TRIBEO, type Plan} from '../plans';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';

/**
 * Counts moves made at once. Scheduled changes are not entered in madeAt and do not use up the
 * limit.
 */
const CHANGES_A_DAY = 2;
const TRIBEO_AGE_LIMIT = 25;
const PASSPORT_HOLDER = '27830000104';

/** A cancelled flexible plan becomes plain prepaid on the next billing date. */
const CANCELLATION = {id: 'cancellation', planId: 'PP100'};

/**
 * Times are appended as moves happen, so the last of madeAt is the latest. There is one pending
 * change at a time, and a new one replaces it.
 */
type Changes = {madeAt: number[]; scheduled?: {id: string; planId: string}};

const changesOf = slice<Line, Changes>(() => ({madeAt: []}));

const isoDay = (time: number | Date) => format(time, 'yyyy-MM-dd');
/**
 * Gives the first day of a month counted from now. On 15 May 2025, 1 gives 1 June 2025 and -22
 * gives 1 July 2023.
 */
const inMonths = (months: number) => startOfMonth(addMonths(Date.now(), months));
const knownPlan = (id: string) => findPlan(id) ?? refuse(404, 'Unknown price plan');

function packagesOf({allowance}: Plan) {
  if (!allowance) return [];
  // The allowance is read by position: gigabytes, then minutes, then messages.
  const [gigabytes, minutes, messages] = allowance;
  return [
    {bundleType: 'Data', size: {value: gigabytes, displayName: `${gigabytes}GB`}},
    {bundleType: 'Voice', size: {value: minutes, displayName: `${minutes} Min`}},
    {bundleType: 'SMS', size: {value: messages, displayName: `${messages} SMS`}},
  ];
}

/** The app writes in white on the banners of some plans. The cards show only the picture, so it carries the name. */
function bannerOf({name}: Plan) {
  const [ground, ink] = /plexano|vrylo/i.test(name) ? ['#082838', '#ffffff'] : ['#ffcb05', '#000000'];
  // The circles are centred near the lower right corner and reach past the edge, where the picture
  // cuts them off.
  const rings = [150, 230, 310].map(
    radius => `<circle cx="560" cy="620" r="${radius}" fill="none" stroke="${ink}" stroke-width="30" opacity="0.08"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 640" width="640" height="640">
    <rect width="640" height="640" fill="${ground}"/>${rings.join('')}
    <text x="320" y="330" fill="${ink}" font-family="sans-serif" font-size="36" font-weight="bold" text-anchor="middle">${name}</text></svg>`;
}

function deviceOf({msisdn, plan}: Line) {
  // The plan's name decides the device: home or voska anywhere in it, in any case, gives a router.
  // The imeiNumber is made from the msisdn: four digits and the eleven of 27830000104 make
  // fifteen.
  const isRouter = /home|voska/i.test(plan.name);
  const model = isRouter ? {name: 'Orvane Hub 5G'} : {make: 'Orvane', model: 'One 5G'};
  return {customerId: msisdn, ...model, imeiNumber: `3500${msisdn}`};
}

/** A home-internet number shows by its plan's suite, or else by its type. */
function subscriptionTypeOf({kind, plan}: Line) {
  // The line keeps just the id, name and suite of its plan, so the family has to be looked up. A
  // suite with FWA in it falls through to the answer by kind.
  if (findPlan(plan.id)?.family === 'home' && !plan.suite.includes('FWA')) return 'HomeInternet';
  return kind === 'prepaid' ? 'prepaid' : 'converged';
}

/**
 * Answers with a list so that the callers can spread it: a cost of zero or none adds no sentence.
 */
const chargeNote = (what: string, cents?: number) =>
  cents ? [`${what} costs ${rand(cents).displayName} of your airtime.`] : [];

/**
 * The %v goes out as it stands and is not filled in here.
 */
const notesOf = (plan: Plan) => ({
  migrationOut: ['you will lose the benefits of %v.', ...chargeNote('Leaving it', plan.leavingCents)],
  migrationIn: ['Bundles bought on %v stay valid.', ...chargeNote(`Joining ${plan.name}`, plan.joiningCents)],
});

/**
 * Whether the plan can be left and the list of plans to move to both come from targetsOf, so they
 * agree. Costs that are missing show as zero with their flag off, and a plan without rules sends
 * no rule, since JSON drops undefined.
 */
const pricePlan = (c: Call, plan: Plan) => ({
  id: plan.id,
  name: plan.name,
  code: plan.code ?? plan.id,
  planType: plan.family,
  category: plan.family === 'home' ? 'Home Internet' : 'Mobile',
  description: plan.description,
  longDescription: `${plan.description} Prices include VAT, and bundles can be added at any time.`,
  bannerUrl: `${originOf(c)}/products/v1/banners/${plan.id}`,
  cost: rand(plan.cents),
  packages: packagesOf(plan),
  rates: [
    {bearerType: 'Data', value: 'R0,49', uom: 'MB'},
    {bearerType: 'Voice', value: 'R0,99', uom: 'MIN'},
  ],
  migration: {
    canMigrate: targetsOf(plan).length > 0,
    isChargeIn: Boolean(plan.joiningCents),
    ChargableInAmount: rand(plan.joiningCents ?? 0).displayName,
    isChargeOut: Boolean(plan.leavingCents),
    ChargeOutAmount: rand(plan.leavingCents ?? 0).displayName,
    inclusionPlanList: targetsOf(plan).map(({id}) => id),
    rule: plan.isWithoutRules ? undefined : notesOf(plan),
  },
});

function planDetails(c: Call, line: Line) {
  const {msisdn, kind, plan} = line;
  // Holds what the answer says about changes. The plan's own activationDate is the time of the
  // last move, or 22 months back if there was none, while the subscriber's stays at 22 months
  // back. The cancel button goes once a cancellation is pending, but stays while another change
  // is.
  const {madeAt, scheduled} = changesOf(line);
  const {profile, email} = bearerUser(c);
  const activationDate = isoDay(inMonths(-22));
  const isPrepaid = kind === 'prepaid';
  return {
    subscriber: {
      subscriptionType: isPrepaid ? 'PREPAID' : 'POSTPAID',
      pricePlan: {planId: plan.id, name: plan.name, activationDate: isoDay(madeAt.at(-1) ?? inMonths(-22))},
      pricePlanId: plan.id,
      pricePlanName: plan.name,
      pricePlanSuite: plan.suite,
      activationDate,
      migrationPlanDetails: {
        billingDate: {date: isoDay(inMonths(1)), displayValue: day(inMonths(1))},
        showCancel: isFlexible(line) && scheduled?.id !== CANCELLATION.id,
        migrationDetails: {...scheduled, isScheduled: Boolean(scheduled)},
      },
      simDetails: {pukNumber: `4${msisdn.slice(-7)}`, serialNumber: `89270000${msisdn}`},
      deviceDetails: [deviceOf(line)],
    },
    kyc: {
      subscriptionType: subscriptionTypeOf(line),
      terminationDate: isPrepaid ? undefined : isoDay(inMonths(2)),
      ...(msisdn === PASSPORT_HOLDER
        ? {idType: 'PASSPORT', idNumber: 'A01234567'}
        : {idType: 'RSAID', idNumber: '8001015009087'}),
      msisdn,
    },
    upgrade: isPrepaid ? {Eligible: false} : {Eligible: line.isAccountHolder, eligibilityDate: isoDay(inMonths(-1))},
    contactDetails: {firstName: profile.displayName, lastName: 'Demo', emailAddress: email, cellularPhone: msisdn},
  };
}

/**
 * Both checks run before the first write, so a refused move leaves the airtime, the plan and the
 * count as they were.
 */
function moveTo(line: Line, {id, name, suite, joiningCents = 0}: Plan) {
  const {madeAt} = changesOf(line);
  const title = 'Your plan could not be changed.';
  // Counts the moves of the current calendar day, so the third one is refused and the count starts
  // afresh at midnight.
  if (madeAt.filter(time => isToday(time)).length >= CHANGES_A_DAY) {
    refuse(409, {title, description: 'You have changed your plan twice today. You can move to %v tomorrow.'});
  }
  // Adds the cost of leaving the old plan to that of joining the new: 3000 and 5000 cents need
  // 8000 of airtime. It has to be worked out before line.plan is replaced.
  const cents = joiningCents + (findPlan(line.plan.id)?.leavingCents ?? 0);
  if (line.airtimeCents < cents) refuse(402, {title, description: 'You need more airtime to move to %v.'});
  line.airtimeCents -= cents;
  line.plan = {id, name, suite};
  madeAt.push(Date.now());
}

type PlanRequest = {
  beneficiaryMsisdn: string;
  existingPricePlanId: string;
  scheduledDate: string;
  isScheduledMigration: boolean;
  planId: string;
};

/**
 * Shared by changing and cancelling. Just a change names a planId, so that field is demanded
 * through the extra argument.
 */
async function planRequest(c: Call, ...further: 'planId'[]) {
  const line = ownLine(c);
  const request = await body<PlanRequest>(
    c,
    'beneficiaryMsisdn',
    'existingPricePlanId',
    'scheduledDate',
    'isScheduledMigration',
    ...further,
  );
  // Guards against an app that still shows an old plan: the request has to name the plan the line
  // is on now.
  if (request.existingPricePlanId !== line.plan.id) refuse(409, 'The number is no longer on that plan');
  // The flag sent has to agree with the plan in both directions: a flexible plan must be
  // scheduled, and another must not be.
  if (request.isScheduledMigration !== isFlexible(line)) complain('Just the changes of a flexible plan are scheduled');
  return {line, request};
}

function ageOf(idNumber: string) {
  // The first six digits are the birth date as year, month and day. An impossible date gives NaN,
  // which passes through here and then fails the comparison with the age limit, so the caller does
  // not qualify.
  const age = differenceInYears(Date.now(), parse(idNumber.slice(0, 6), 'yyMMdd', Date.now()));
  // Two digits do not tell the century, and nobody is born in the future.
  return age < 0 ? age + 100 : age;
}

export const plans = service()
  .get('/profile/v1/subscriber', c => {
    // Called for its check of the request, as the segment itself is not used.
    segmentOf(c);
    return c.json(planDetails(c, ownLine(c)));
  })
  .get('/products/v1/pricePlans/:id', c => {
    ownLine(c);
    return c.json(pricePlan(c, knownPlan(c.req.param('id'))));
  })
  .get('/products/v1/banners/:id', c =>
    c.body(bannerOf(knownPlan(c.req.param('id'))), 200, {'Content-Type': 'image/svg+xml'}),
  )
  .post('/products/v1/pricePlans', async c => {
    ownLine(c);
    // One unknown id refuses the whole request, not just its own entry.
    return c.json((await body<{plans: string[]}>(c, 'plans')).plans.map(id => pricePlan(c, knownPlan(id))));
  })
  .post('/subscription/v1/changePricePlan', async c => {
    const {line, request} = await planRequest(c, 'planId');
    // Looks among the targets of the current plan, so a plan that exists but cannot be reached
    // from there is refused as well.
    const target =
      targetsOf(knownPlan(line.plan.id)).find(({id}) => id === request.planId) ??
      refuse(409, {title: 'Your plan could not be changed.', description: '%v is not available for this number.'});
    // Scheduling costs nothing here and overwrites any pending change, even a cancellation.
    if (isFlexible(line)) changesOf(line).scheduled = {id: `schedule-${target.id}`, planId: target.id};
    else moveTo(line, target);
    return c.json({statusMessage: 'Success'});
  })
  .post('/subscription/v1/cancelPlanSchedule', async c => {
    const changes = changesOf(ownLine(c));
    const sent = await body<{scheduleId: string; beneficiaryMsisdn: string}>(c, 'scheduleId', 'beneficiaryMsisdn');
    // With nothing pending the left side is undefined, which equals no id that was sent, so that
    // case is refused too.
    if (changes.scheduled?.id !== sent.scheduleId) refuse(404, 'No such change is scheduled');
    changes.scheduled = undefined;
    return c.json({statusMessage: 'Success'});
  })
  .post('/subscription/v1/cancelPricePlan', async c => {
    const {line} = await planRequest(c);
    if (!isFlexible(line)) refuse(409, 'This plan cannot be cancelled here');
    // Uses the same slot as a scheduled change, so it displaces one, and cancelPlanSchedule can
    // take it back by its id.
    changesOf(line).scheduled = CANCELLATION;
    return c.json({statusMessage: 'Success'});
  })
  .post('/subscription/v1/tribeoMigrationRegistration', async c => {
    const line = ownLine(c);
    type Registration = Record<'firstName' | 'lastName' | 'idNumber' | 'consentType' | 'propositionName', string>;
    const {idNumber} = await body<Registration>(
      c,
      'firstName',
      'lastName',
      'idNumber',
      'consentType',
      'propositionName',
    );
    if (!/^\d{13}$/.test(idNumber)) complain('An identity number has 13 digits');
    // The limit is inclusive: 25 qualifies and 26 does not.
    if (line.kind === 'prepaid' && ageOf(idNumber) <= TRIBEO_AGE_LIMIT) {
      // Goes straight to the plan without looking at targetsOf, but the daily limit and the
      // airtime check of moveTo still apply.
      moveTo(line, TRIBEO);
      return c.json({title: 'Welcome to Tribeo!', description: 'Your plan has been changed.', icon: 'success'});
    }
    const supportMessage = `Tribeo is for prepaid customers of ${TRIBEO_AGE_LIMIT} or younger.`;
    // Not qualifying is an ordinary answer with an error icon, not a refusal.
    return c.json({title: 'You do not qualify.', description: '', icon: 'error', dsResponse: {supportMessage}});
  });
