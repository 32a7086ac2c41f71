import {bearerUser, body, caller, complain, header, ownLine, refuse, service, type Call} from '../http';
import type {State} from '../state';
import type {Line} from '../state/lines';
import {findRecipient} from '../state/recipients';
import {slice} from '../state/slice';

/** Minutes and megabytes. As a limit, -1 means none. */
type Usage = {VOICE: number; DATA: number};
type Member = {name: string; msisdn: string; status: 'LINKED' | 'pending'; limit: Usage; used: Usage};

/** The numbers that use one owner's plan. */
type Group = {owner: string; members: Member[]};

const GROUP_SIZE = 5;
const NOTHING = {VOICE: 0, DATA: 0};
const UNLIMITED = {VOICE: -1, DATA: -1};

const linked = (name: string, msisdn: string, limit: Usage, used: Usage): Member => ({
  name,
  msisdn,
  status: 'LINKED',
  limit: {...limit},
  used,
});

const groupsOf = slice<State, Group[]>(() => [
  {
    owner: '27830000031',
    members: [
      {...linked('Kabelo', '27830000032', {VOICE: 100, DATA: 5120}, NOTHING), status: 'pending'},
      linked('Gogo', '27830000034', {VOICE: 200, DATA: 2560}, {VOICE: 64, DATA: 512}),
    ],
  },
  {
    owner: '27830000091',
    members: ['Ayanda', 'Busi', 'Chris', 'Dumi'].map((name, index) =>
      linked(name, `2783000008${5 + index}`, UNLIMITED, {VOICE: 20 * index, DATA: 768 * index}),
    ),
  },
]);

const numbersOf = ({owner, members}: Group) => [owner, ...members.map(({msisdn}) => msisdn)];
export const groupOf = (state: State, msisdn: string) =>
  groupsOf(state).find(group => numbersOf(group).includes(msisdn));
const memberOf = (group: Group | undefined, msisdn: string) => group?.members.find(member => member.msisdn === msisdn);

/** What the dashboard tells about a number's place in a group. */
export function groupRole(state: State, {msisdn}: Line) {
  const group = groupOf(state, msisdn);
  const member = memberOf(group, msisdn);
  return {
    isSharwellMaster: group?.owner === msisdn,
    isSharwellMember: Boolean(member),
    sharwellStatus: member?.status,
  };
}

const amount = (bundleType: string, value: number, uom: string) => ({
  bundleType,
  value,
  uom,
  displayName: `${value} ${uom}`,
});

/** Data comes in gigabytes where two decimals hold it exactly. */
const amounts = ({VOICE, DATA}: Usage) => [
  amount('VOICE', VOICE, 'Minutes'),
  DATA >= 1024 && DATA % 256 === 0 ? amount('DATA', DATA / 1024, 'GB') : amount('DATA', DATA, 'MB'),
];

const extras = (messages: number, minutes: number) => [
  amount('SMS', messages, 'SMS'),
  amount('GROUP CALLS', minutes, 'Minutes'),
];

const sum = (usages: Usage[]) =>
  usages.reduce((all, each) => ({VOICE: all.VOICE + each.VOICE, DATA: all.DATA + each.DATA}), NOTHING);

function planUsage({bundles}: Line) {
  const usageOf = (bearer: string, size: number) => ({
    VOICE: bearer === 'Voice' ? size : 0,
    DATA: bearer === 'Data' ? size : 0,
  });
  return {
    limit: sum(bundles.map(({bearer, size}) => usageOf(bearer, size))),
    used: sum(bundles.map(({bearer, size, left}) => usageOf(bearer, size - left))),
  };
}

const memberDetails = ({name, msisdn, status, limit, used}: Member) => ({
  name,
  msisdn,
  status,
  package: amounts(limit).map((size, index) => ({bundleType: size.bundleType, size, usage: amounts(used)[index]})),
});

function groupBalances(group: Group, line: Line) {
  const member = memberOf(group, line.msisdn);
  const plan = planUsage(line);
  const byMembers = sum(group.members.map(each => each.used));
  // The whole group draws on the owner's bundles: the owner has used what the members have not.
  const byOwner = {
    VOICE: Math.max(0, plan.used.VOICE - byMembers.VOICE),
    DATA: Math.max(0, plan.used.DATA - byMembers.DATA),
  };
  const {limit, used} = member ?? {limit: plan.limit, used: byOwner};
  return {
    msisdn: line.msisdn,
    isPrimary: !member,
    total: [...amounts(limit), ...extras(100, 500)],
    usage: [...amounts(used), ...(member?.status === 'pending' ? extras(0, 0) : extras(12, 85))],
    sharedUsage: amounts(member ? byMembers : sum([byOwner, byMembers])),
    totalMember: numbersOf(group).length,
    totalMemberLimit: GROUP_SIZE,
    memberDetails: member ? [] : group.members.map(memberDetails),
    secondaryInfo: {primaryMsisdn: group.owner, status: member?.status ?? 'LINKED'},
  };
}

function checkCallerIsAmong(c: Call, numbers: string[]) {
  if (!bearerUser(c).numbers.some(msisdn => numbers.includes(msisdn))) refuse(403, 'The caller has no part in this');
}

const ownedBy = (c: Call, owner: string) =>
  groupsOf(c.var.state).find(group => group.owner === owner) ?? refuse(404, 'This number owns no group');

/** An invitation or an edit, which only the owner may send. */
async function memberRequest(c: Call, ...alsoRequired: 'limits'[]) {
  type Limit = {type: keyof Usage; uom: string; value: number};
  type Sent = Record<'primaryMsisdn' | 'secondaryMsisdn' | 'name' | 'secondaryMsisdnLinked', string> & {
    limits?: Limit[];
  };
  caller(c);
  const sent = await body<Sent>(c, 'primaryMsisdn', 'secondaryMsisdn', 'name', ...alsoRequired);
  checkCallerIsAmong(c, [sent.primaryMsisdn]);
  const limit: Partial<Usage> = {};
  for (const {type, uom, value} of sent.limits ?? []) {
    const isWellFormed = uom === {VOICE: 'Minutes', DATA: 'MB'}[type] && Number.isInteger(value) && value >= -1;
    if (!isWellFormed) complain('A limit must be whole Minutes or MB, or -1');
    limit[type] = value;
  }
  return {...sent, group: ownedBy(c, sent.primaryMsisdn), limit};
}

const DONE = {statusMessage: 'Success'};
const NO_MEMBER = 'This number is no member of the group';

export const sharing = service()
  .get('/accounts/v1/sharwellBalances', c => {
    caller(c);
    const line = findRecipient(c.var.state, header(c, 'X-Customer-Id', /^27\d{9}$/)) ?? refuse(404, 'Unknown number');
    const group = groupOf(c.var.state, line.msisdn) ?? refuse(404, 'This number is in no group');
    // Members ask in the owner's name too.
    checkCallerIsAmong(c, numbersOf(group));
    return c.json(groupBalances(group, line));
  })
  .post('/profile/v1/memberStatus', async c => {
    const {msisdn} = ownLine(c);
    type Answer = Record<'msisdnPrimary' | 'secondaryMsisdn' | 'status' | 'IsPrimary', unknown>;
    const sent = await body<Answer>(c, 'msisdnPrimary', 'secondaryMsisdn', 'status', 'IsPrimary');
    if (sent.status !== 'linked') complain('The status must be linked');
    const group = groupOf(c.var.state, msisdn);
    const member = memberOf(group, msisdn);
    if (!member || sent.msisdnPrimary !== group?.owner || sent.secondaryMsisdn !== msisdn) {
      refuse(404, 'This number has no such invitation');
    }
    member.status = 'LINKED';
    return c.json(DONE);
  })
  .post('/profile/v1/addMember', async c => {
    const {group, name, secondaryMsisdn: msisdn, secondaryMsisdnLinked, limit} = await memberRequest(c, 'limits');
    header(c, 'X-Customer-Id', group.owner);
    if (secondaryMsisdnLinked !== 'pending') complain('The secondaryMsisdnLinked must be pending');
    if (numbersOf(group).length >= GROUP_SIZE) refuse(409, 'The group is full');
    if (!findRecipient(c.var.state, msisdn) || groupOf(c.var.state, msisdn)) refuse(409, 'This number cannot join');
    group.members.push({name, msisdn, status: 'pending', limit: {...UNLIMITED, ...limit}, used: NOTHING});
    return c.json(DONE, 201);
  })
  .put('/profile/v1/multiShare/editMember', async c => {
    const {group, name, secondaryMsisdn, limit} = await memberRequest(c);
    const member = memberOf(group, secondaryMsisdn) ?? refuse(404, NO_MEMBER);
    Object.assign(member, {name, limit: {...member.limit, ...limit}});
    return c.json(DONE);
  })
  .post('/profile/v1/multiShare/removeMember', async c => {
    caller(c);
    type Sent = {secondaryMsisdn: string; PrimaryMsisdn: string; IsPrimary: boolean};
    const sent = await body<Sent>(c, 'secondaryMsisdn', 'PrimaryMsisdn', 'IsPrimary');
    checkCallerIsAmong(c, [sent.IsPrimary ? sent.PrimaryMsisdn : sent.secondaryMsisdn]);
    const group = ownedBy(c, sent.PrimaryMsisdn);
    const member = memberOf(group, sent.secondaryMsisdn) ?? refuse(404, NO_MEMBER);
    group.members = group.members.filter(other => other !== member);
    return c.json(DONE);
  });
