/*
 * Lets a host share voice minutes with one beneficiary at a time, under a limited number of edits.
 * Hosts are kept per sandbox, by the host's number, and a beneficiary has no record of its own: it
 * is found by searching the hosts. Activation must come before a beneficiary can be added, and
 * deactivation drops the beneficiary. Adding and dropping each count as an edit, while a new limit
 * does not.
 */
import {anyLine, bearerUser, body, complain, ownLine, refuse, service, type Call} from '../http';
import type {State} from '../state';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';

/** No limit when it is absent. */
type Beneficiary = {msisdn: string; usedSeconds: number; limitSeconds?: number};
/**
 * `edits` counts those used, from 0 up to EDITS_ALLOWED.
 */
type Host = {isOn: boolean; edits: number; beneficiary?: Beneficiary};

const EDITS_ALLOWED = 6;

/** The numbers that cannot be added, with the service's code for each. */
const REFUSED: Record<string, number> = {
  '27830000093': 201,
  '27830000094': 203,
  '27830000095': 204,
  '27830000096': 207,
  '27830000097': 208,
  '27830000098': 209,
};

export const hostsOf = slice<State, Record<string, Host>>(() => ({
  '27830000031': {isOn: true, edits: 2, beneficiary: {msisdn: '27830000032', usedSeconds: 750, limitSeconds: 3600}},
  '27830000091': {isOn: true, edits: EDITS_ALLOWED, beneficiary: {msisdn: '27830000085', usedSeconds: 5400}},
}));

/**
 * Gives the host's number together with its record: for 27830000032 that is 27830000031 and its
 * host.
 */
const giverTo = (state: State, msisdn: string) =>
  Object.entries(hostsOf(state)).find(([, {beneficiary}]) => beneficiary?.msisdn === msisdn);

/**
 * A record is enough, whether sharing is on or off; a Stafferon plan has the feature before any
 * record exists.
 */
export const hasVoiceShare = (state: State, {msisdn, plan}: Line) =>
  /stafferon/i.test(plan.name) || msisdn in hostsOf(state) || Boolean(giverTo(state, msisdn));

/**
 * Makes and stores the record when there is none, so that changes to the returned host last. Code
 * that must not create one reads `hostsOf` directly.
 */
function hostOf(c: Call, {msisdn}: Line = ownLine(c)) {
  return (hostsOf(c.var.state)[msisdn] ??= {isOn: false, edits: 0});
}

/**
 * Minutes are not carried into hours: 750 seconds give "12:30" and 3,600 give "60:00".
 */
const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

const minutesOf = ({usedSeconds, limitSeconds}: Beneficiary) => ({
  beneficiaryUsage: clock(usedSeconds),
  beneficiaryLimit: limitSeconds === undefined ? 'Unlimited' : clock(limitSeconds),
});

async function limitRequest(c: Call) {
  type Sent = {beneficiaryMsisdn: string; limitValue: string};
  const {beneficiaryMsisdn: msisdn, limitValue} = await body<Sent>(c, 'beneficiaryMsisdn', 'limitValue');
  if (!/^27\d{9}$/.test(msisdn)) complain('The beneficiaryMsisdn must be in the 27 form');
  // Zero and leading zeros are refused. "-1" means no limit and becomes undefined below, while
  // "60" becomes 3,600 seconds.
  if (!/^(-1|[1-9]\d*)$/.test(limitValue)) complain('The limitValue must be whole minutes, or -1');
  return {msisdn, limitSeconds: limitValue === '-1' ? undefined : Number(limitValue) * 60};
}

function refuseWith(statusCode: number, message: string): never {
  refuse(400, {dsResponse: {statusCode, message}});
}

function checkEditsLeft(host: Host) {
  if (host.edits >= EDITS_ALLOWED) refuseWith(210, 'You have no edits left for this month.');
}

function dropBeneficiary(host: Host) {
  // Deactivating, or a beneficiary who leaves, is allowed with no edits left. The cap keeps
  // `remainingEdits` from falling below 0 then. Without a beneficiary nothing is counted.
  if (host.beneficiary) host.edits = Math.min(host.edits + 1, EDITS_ALLOWED);
  host.beneficiary = undefined;
}

const DONE = {statusMessage: 'Success'};

export const voiceShare = service()
  .basePath('/accounts/v1/productShare')
  .use((c, next) => (c.req.query('type') === 'voiceSharing' ? next() : complain('The type must be voiceSharing')))
  .get('/status', c => {
    const {msisdn, bundles} = ownLine(c);
    // Asking for the status creates no host record. Unlimited bundles stay out of the balance,
    // because JSON cannot carry Infinity.
    return c.json({
      isBeneficiary: Boolean(giverTo(c.var.state, msisdn)),
      isMasterUser: hostsOf(c.var.state)[msisdn]?.isOn ?? false,
      voiceShareBalance: bundles
        .filter(({bearer, left}) => bearer === 'Voice' && left < Infinity)
        .reduce((minutes, {left}) => minutes + left, 0),
    });
  })
  .post('/activate', c => {
    if (!ownLine(c).bundles.some(({bearer}) => bearer === 'Voice')) {
      refuse(400, {title: 'You have no minutes to share.', subtitle: 'Buy a voice bundle and try again.'});
    }
    hostOf(c).isOn = true;
    return c.json(DONE);
  })
  .post('/deactivate', c => {
    const host = hostOf(c);
    dropBeneficiary(host);
    host.isOn = false;
    return c.json(DONE);
  })
  .get('/beneficiaries', c => {
    const {beneficiary, edits} = hostOf(c);
    return c.json({
      beneficiaries: beneficiary ? [{beneficiaryMsisdn: beneficiary.msisdn, ...minutesOf(beneficiary)}] : [],
      remainingEdits: EDITS_ALLOWED - edits,
      activityCount: edits,
      allowableActivityCount: EDITS_ALLOWED,
    });
  })
  .get('/beneficiary/details', c => {
    const [masterMsisdn, host] = giverTo(c.var.state, ownLine(c).msisdn) ?? [];
    if (!host?.beneficiary) refuse(404, 'Nobody shares minutes with this number');
    return c.json({masterMsisdn, ...minutesOf(host.beneficiary)});
  })
  .post('/beneficiary/add', async c => {
    const host = hostOf(c);
    const {msisdn, limitSeconds} = await limitRequest(c);
    if (!host.isOn) refuse(409, 'VoiceShare is switched off.');
    checkEditsLeft(host);
    // A number may receive from one host only, and may not be an active host itself.
    const isTaken = giverTo(c.var.state, msisdn) || hostsOf(c.var.state)[msisdn]?.isOn;
    // The order decides the code: a host that already has a beneficiary gets 203, even if the
    // number asked for is also taken. For an ordinary number the lookup gives undefined and the
    // request goes on.
    const code = host.beneficiary ? 203 : isTaken ? 204 : REFUSED[msisdn];
    if (code) refuseWith(code, 'The number cannot be added.');
    host.beneficiary = {msisdn, limitSeconds, usedSeconds: 0};
    host.edits++;
    return c.json(DONE);
  })
  .post('/beneficiary/update', async c => {
    const {beneficiary} = hostOf(c);
    const {msisdn, limitSeconds} = await limitRequest(c);
    if (beneficiary?.msisdn !== msisdn) refuse(404, 'These numbers share no minutes.');
    beneficiary.limitSeconds = limitSeconds;
    return c.json(DONE);
  })
  .post('/beneficiary/remove', async c => {
    // A beneficiary asks in the host's name, and may always leave.
    const line = anyLine(c);
    const host = hostOf(c, line);
    const {beneficiaryMsisdn} = await body<{beneficiaryMsisdn: string}>(c, 'beneficiaryMsisdn');
    const {numbers} = bearerUser(c);
    // The host needs an edit left, but the beneficiary does not. A caller who owns neither number
    // is refused before the pair is looked at.
    if (numbers.includes(line.msisdn)) checkEditsLeft(host);
    else if (!numbers.includes(beneficiaryMsisdn)) refuse(403, 'The caller has no part in this');
    if (host.beneficiary?.msisdn !== beneficiaryMsisdn) refuse(404, 'These numbers share no minutes.');
    dropBeneficiary(host);
    return c.json(DONE);
  });
