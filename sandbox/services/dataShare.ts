/*
 * Simulates a data-sharing service, in which one number, the master, shares its data with up to
 * five others. The credentials and headers are checked first, then a route reads or changes the
 * sharers kept in the state. A number takes one role at a time: opting in is refused to a
 * beneficiary, and adding is refused for a master or for a number that already has one. A refusal
 * ends the handler at once, so the order of the checks decides which code a client sees.
 */
import {quantity} from '../format';
import {body, complain, header, refuse, service, type Call} from '../http';
import {keys} from '../keys';
import {findLine, type State} from '../state';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';

type Limit = {limitValue: string; limitValueUom: string};
type Beneficiary = {msisdn: string; limit: Limit; usedMegabytes: number};

/** `edits` counts the additions and removals of this month. */
type Sharer = {isMaster: boolean; beneficiaries: Beneficiary[]; edits: number; allowance: number | 'unlimited'};

const GROUP_SIZE = 5;
const MSISDN = /^27\d{9}$/;

const sharer = (facts: Partial<Sharer> = {}): Sharer => ({
  isMaster: false,
  beneficiaries: [],
  edits: 0,
  allowance: 6,
  ...facts,
});

const beneficiary = (msisdn: string, limitValue: string, limitValueUom: string, usedMegabytes = 0): Beneficiary => ({
  msisdn,
  limit: {limitValue, limitValueUom},
  usedMegabytes,
});

const sharersOf = slice<State, Record<string, Sharer>>(() => ({
  '27830000060': sharer({
    isMaster: true,
    edits: 2,
    beneficiaries: [beneficiary('27830000066', '2.50', 'GB', 640), beneficiary('27830000067', '-1', 'MB', 0.45)],
  }),
  '27830000061': sharer({isMaster: true, edits: 6, beneficiaries: [beneficiary('27830000063', '300', 'MB', 150)]}),
  '27830000062': sharer({allowance: 'unlimited'}),
}));

/**
 * Hands out the stored entry itself, adding a default one for an unseen number; opting in, adding
 * and removing rely on changing that same object.
 */
export const sharerOf = (state: State, msisdn: string) => (sharersOf(state)[msisdn] ??= sharer());

/**
 * Scans the beneficiary lists and gives the pair of master number and sharer, or undefined. The
 * first match is enough, because adding refuses a number that already has a master.
 */
const masterOf = (state: State, msisdn: string) =>
  Object.entries(sharersOf(state)).find(([, {beneficiaries}]) => beneficiaries.some(each => each.msisdn === msisdn));

const refusals = {
  201: 'The subscriber is not eligible for DataShare',
  203: 'The beneficiary has already been added',
  204: 'The subscriber already has DataShare active',
  207: 'The previous request is still being processed',
  208: 'The subscriber is a dual-call subscriber',
  209: 'The subscriber is not active on the network',
};

type Code = keyof typeof refusals;

/** From 27830000068 on, one number for each code inside an HTTP 200, and then one for each with the status 400. */
const refusedNumbers = new Map(
  ([200, 400] as const)
    .flatMap(status => Object.keys(refusals).map(code => ({status, code: Number(code) as Code})))
    .map((refusal, index) => [`278300000${68 + index}`, refusal]),
);

const statusOf = (statusCode = 0, statusMessage = 'Success') => ({
  statusCode,
  statusMessage,
  supportMessage: statusMessage,
  transactionId: String(Date.now()),
});

/**
 * The code travels in the body and the HTTP status stays 200 unless the caller asks for 400, so a
 * client must read statusCode to see the refusal.
 */
const decline = (code: Code, status: 200 | 400 = 200) => refuse(status, statusOf(code, refusals[code]));

function checkNumber(msisdn: string) {
  // 27830000068 gets code 201 inside a 200 and 27830000073 gets 209; 27830000074 starts over with
  // 201 under the status 400. Object.keys lists such keys in ascending order, so a new code in the
  // table shifts the numbers after it.
  const refusal = refusedNumbers.get(msisdn);
  if (refusal) decline(refusal.code, refusal.status);
}

const hasEditsLeft = ({edits, allowance}: Sharer) => allowance === 'unlimited' || edits < allowance;

/**
 * Sums what is left of the Data bundles. Endless ones are left out, as one Infinity would make the
 * sum infinite; a missing line gives 0.
 */
const shareableMegabytes = (line?: Line) =>
  (line?.bundles ?? [])
    .filter(({bearer, left}) => bearer === 'Data' && left !== Infinity)
    .reduce((sum, {left}) => sum + left, 0);

/** What the detailed list of linked numbers tells about the data that a number can share. */
export function shareableSummary(line: Line) {
  const megabytes = shareableMegabytes(line);
  if (megabytes === 0) return {};
  const total = quantity('Data', megabytes);
  return {shareableBundle: {totalRemaining: {...total, displayName: total.displayName.replace(' ', '')}}};
}

const entryOf = ({msisdn, limit, usedMegabytes}: Beneficiary) => ({
  beneficiaryMsisdn: msisdn,
  beneficiaryLimit: limit.limitValue,
  beneficiaryLimitUom: limit.limitValueUom,
  beneficiaryUsage: usedMegabytes.toFixed(2),
  beneficiaryUsageUom: 'MB',
  isDataShareBenefeciary: true,
});

/** The body of a change, in which these members must be numbers in their "27" form. */
async function change<Name extends string, Rest = unknown>(c: Call, ...numbers: Name[]) {
  type Prefix = {transactionId: string; sourceIdentifier: string};
  const request = await body<Prefix & Record<Name, string> & Rest>(c, 'transactionId', 'sourceIdentifier');
  // The type check comes before the pattern, since test would turn a numeric 27830000060 into a
  // string and accept it. The first wrong member is the one named in the complaint.
  const wrong = numbers.find(name => typeof request[name] !== 'string' || !MSISDN.test(request[name]));
  return wrong ? complain(`${wrong} is no number in the 27 form`) : request;
}

/** This service knows nothing of the user's tokens: it trusts the app's Basic credentials. */
export const dataShare = service()
  .use((c, next) => {
    header(c, 'transactionId', /^\d+$/);
    header(c, 'sourceIdentifier', keys.sourceIdentifier);
    if (c.req.header('X-API-KEY')) complain('This service takes no API key');
    if (c.req.header('Authorization') !== `Basic ${btoa(keys.basic)}`) refuse(401, 'Wrong credentials');
    return next();
  })
  .get('/v1/subscriber-details', c => {
    const {state} = c.var;
    const msisdn = header(c, 'msisdn', MSISDN);
    return c.json({
      dataShareBalance: (shareableMegabytes(findLine(state, msisdn)) / 1024).toFixed(2),
      dataShareBalanceUOM: 'GB',
      isDataShareMasterUser: sharerOf(state, msisdn).isMaster,
      isDataShareBenefeciary: Boolean(masterOf(state, msisdn)),
      ...statusOf(),
    });
  })
  .get('/v3/beneficiary-list', c => {
    const {state} = c.var;
    const msisdn = header(c, 'msisdn', MSISDN);
    // A beneficiary is answered with its master's entry, any other number with its own. The filter
    // then shows a master the whole list and a beneficiary just its own row: 27830000066 gets the
    // master 27830000060 and one row, with a usage of 640.00.
    const [masterMsisdn, {beneficiaries, edits, allowance}] = masterOf(state, msisdn) ?? [
      msisdn,
      sharerOf(state, msisdn),
    ];
    return c.json({
      masterMsisdn,
      beneficiaryListDetails: beneficiaries.filter(each => [masterMsisdn, each.msisdn].includes(msisdn)).map(entryOf),
      dataShareDetails: {activityCount: String(edits), allowableActivityCount: String(allowance)},
    });
  })
  .post('/v1/opt-in', async c => {
    const {msisdn} = await change(c, 'msisdn');
    const own = sharerOf(c.var.state, msisdn);
    checkNumber(msisdn);
    if (own.isMaster || masterOf(c.var.state, msisdn)) decline(204);
    own.isMaster = true;
    return c.json(statusOf());
  })
  .post('/v1/opt-out', async c => {
    const {msisdn} = await change(c, 'msisdn');
    const own = sharerOf(c.var.state, msisdn);
    if (!own.isMaster) refuse(404, statusOf(404, 'This number does not share data'));
    // The count of edits is kept, so opting out and in again does not renew the allowance.
    Object.assign(own, {isMaster: false, beneficiaries: []});
    return c.json(statusOf());
  })
  .post('/v2/beneficiary', async c => {
    const {state} = c.var;
    const request = await change<
      'ownerMsisdn' | 'beneficiaryMsisdn',
      {action: string; beneficiaryLimitValues?: Limit[]}
    >(c, 'ownerMsisdn', 'beneficiaryMsisdn');
    const {ownerMsisdn, beneficiaryMsisdn: msisdn, action} = request;
    const limit = request.beneficiaryLimitValues?.[0];
    // Value and unit are tested as one text: 2.50 GB and -1 MB pass, -2 GB and 300 KB do not.
    if (!limit || !/^(-1|\d+(\.\d+)?) (GB|MB)$/.test(`${limit.limitValue} ${limit.limitValueUom}`))
      complain('The limit is wrong');
    const owner = sharerOf(state, ownerMsisdn);
    const known = owner.beneficiaries.find(each => each.msisdn === msisdn);
    if (!owner.isMaster) refuse(404, statusOf(404, 'This number does not share data'));

    // An update changes the limit alone: it uses up no edit and skips the checks for additions
    // below.
    if (action === 'Update') {
      if (!known) refuse(404, statusOf(404, 'This number is not one of your beneficiaries'));
      known.limit = limit;
      return c.json(statusOf());
    }
    if (action !== 'Add') complain('The action is wrong');
    checkNumber(msisdn);
    if (known) decline(203);
    // An owner that tries to add itself is stopped here too, because it is a master.
    if (sharerOf(state, msisdn).isMaster || masterOf(state, msisdn)) decline(204);
    if (findLine(state, msisdn)?.isActive === false) decline(209);
    if (owner.beneficiaries.length >= GROUP_SIZE) refuse(409, statusOf(409, 'Your group is full'));
    if (!hasEditsLeft(owner)) refuse(409, statusOf(409, 'You have no edits left this month'));
    owner.beneficiaries.push({msisdn, limit, usedMegabytes: 0});
    owner.edits++;
    return c.json(statusOf());
  })
  .post('/v1/delink-beneficiary', async c => {
    const {ownerMsisdn, beneficiaryMsisdn} = await change(c, 'ownerMsisdn', 'beneficiaryMsisdn');
    const owner = sharerOf(c.var.state, ownerMsisdn);
    // A number that has opted out has an empty list, so it gets the 404 below without a check of
    // isMaster.
    const place = owner.beneficiaries.findIndex(each => each.msisdn === beneficiaryMsisdn);
    if (place < 0) refuse(404, statusOf(404, 'This number is not one of your beneficiaries'));
    owner.beneficiaries.splice(place, 1);
    // A removal goes through even when the edits are used up, and the count then stays at the
    // allowance: 27830000061 can drop its beneficiary at 6 of 6.
    if (hasEditsLeft(owner)) owner.edits++;
    return c.json(statusOf());
  });
