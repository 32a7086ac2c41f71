import {anyLine, bearerUser, body, complain, ownLine, refuse, service, type Call} from '../http';
import type {State} from '../state';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';

type Usage = {minutes: number; megabytes: number};
type Member = {name: string; msisdn: string; status: 'LINKED' | 'pending'; limit: Usage; used: Usage};

/** The numbers that use one owner's plan. */
type Group = {owner: string; members: Member[]};

/** Minutes that one number lets another use; no limit when it is absent. */
type VoiceShare = {master: string; beneficiary: string; usedSeconds: number; limitSeconds?: number};

const GROUP_SIZE = 5;

export const sharingOf = slice<State, {groups: Group[]; voiceShares: VoiceShare[]}>(() => ({
  groups: [
    {
      owner: '27830000031',
      members: [
        {
          name: 'Kabelo',
          msisdn: '27830000032',
          status: 'pending',
          limit: {minutes: 100, megabytes: 5120},
          used: {minutes: 0, megabytes: 0},
        },
        {
          name: 'Gogo',
          msisdn: '27830000034',
          status: 'LINKED',
          limit: {minutes: 200, megabytes: 2048},
          used: {minutes: 64, megabytes: 512},
        },
      ],
    },
  ],
  voiceShares: [{master: '27830000031', beneficiary: '27830000032', usedSeconds: 754, limitSeconds: 3600}],
}));

const numbersOf = ({owner, members}: Group) => [owner, ...members.map(({msisdn}) => msisdn)];
const groupOf = (state: State, {msisdn}: Line) =>
  sharingOf(state).groups.find(group => numbersOf(group).includes(msisdn));
const memberOf = (group: Group | undefined, {msisdn}: Line) => group?.members.find(member => member.msisdn === msisdn);

/** What the dashboard tells about a number's place in a group. */
export function groupRole(state: State, line: Line) {
  const group = groupOf(state, line);
  const member = memberOf(group, line);
  return {
    isSharwellMaster: group?.owner === line.msisdn,
    isSharwellMember: Boolean(member),
    sharwellStatus: member?.status,
  };
}

const amounts = ({minutes, megabytes}: Usage) => [
  {bundleType: 'VOICE', value: minutes, uom: 'Minutes', displayName: `${minutes} Minutes`},
  {bundleType: 'DATA', value: megabytes, uom: 'MB', displayName: `${megabytes} MB`},
];

const sum = (usages: Usage[]) =>
  usages.reduce((all, each) => ({minutes: all.minutes + each.minutes, megabytes: all.megabytes + each.megabytes}), {
    minutes: 0,
    megabytes: 0,
  });

function planUsage({bundles}: Line) {
  const usageOf = (bearer: string, amount: number) => ({
    minutes: bearer === 'Voice' ? amount : 0,
    megabytes: bearer === 'Data' ? amount : 0,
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
  const member = memberOf(group, line);
  const {limit, used} = member ?? planUsage(line);
  return {
    msisdn: line.msisdn,
    isPrimary: !member,
    total: amounts(limit),
    usage: amounts(used),
    sharedUsage: amounts(sum(group.members.map(each => each.used))),
    totalMember: numbersOf(group).length,
    totalMemberLimit: GROUP_SIZE,
    memberDetails: member ? [] : group.members.map(memberDetails),
    secondaryInfo: {primaryMsisdn: group.owner, status: member?.status ?? 'LINKED'},
  };
}

function voiceShares(c: Call) {
  if (c.req.query('type') !== 'voiceSharing') complain('The type must be voiceSharing');
  return sharingOf(c.var.state).voiceShares;
}

/** Members ask in the owner's name, so any number of those who share will do. */
function checkCallerIsAmong(c: Call, numbers: string[]) {
  if (!bearerUser(c).numbers.some(msisdn => numbers.includes(msisdn))) refuse(403, 'The caller has no part in this');
}

const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

export const sharing = service()
  .get('/accounts/v1/sharwellBalances', c => {
    const line = anyLine(c);
    const group = groupOf(c.var.state, line) ?? refuse(404, 'This number is in no group');
    checkCallerIsAmong(c, numbersOf(group));
    return c.json(groupBalances(group, line));
  })
  .post('/profile/v1/memberStatus', async c => {
    const line = ownLine(c);
    type Answer = Record<'msisdnPrimary' | 'secondaryMsisdn' | 'status' | 'IsPrimary', unknown>;
    const sent = await body<Answer>(c, 'msisdnPrimary', 'secondaryMsisdn', 'status', 'IsPrimary');
    if (sent.status !== 'linked') complain('The status must be linked');
    const group = groupOf(c.var.state, line);
    const member = memberOf(group, line);
    if (!member || sent.msisdnPrimary !== group?.owner || sent.secondaryMsisdn !== line.msisdn) {
      refuse(404, 'This number has no such invitation');
    }
    member.status = 'LINKED';
    return c.json({statusMessage: 'Success'});
  })
  .get('/accounts/v1/productShare/status', c => {
    const {msisdn, bundles} = ownLine(c);
    const shares = voiceShares(c);
    return c.json({
      isBeneficiary: shares.some(({beneficiary}) => beneficiary === msisdn),
      isMasterUser: shares.some(({master}) => master === msisdn),
      voiceShareBalance: bundles
        .filter(({bearer, left}) => bearer === 'Voice' && left < Infinity)
        .reduce((minutes, {left}) => minutes + left, 0),
    });
  })
  .get('/accounts/v1/productShare/beneficiary/details', c => {
    const {msisdn} = ownLine(c);
    const {master, usedSeconds, limitSeconds} =
      voiceShares(c).find(({beneficiary}) => beneficiary === msisdn) ??
      refuse(404, 'Nobody shares minutes with this number');
    return c.json({
      masterMsisdn: master,
      beneficiaryUsage: clock(usedSeconds),
      beneficiaryLimit: limitSeconds === undefined ? 'Unlimited' : clock(limitSeconds),
    });
  })
  .post('/accounts/v1/productShare/beneficiary/remove', async c => {
    const {msisdn} = anyLine(c);
    const shares = voiceShares(c);
    const {beneficiaryMsisdn} = await body<{beneficiaryMsisdn: string}>(c, 'beneficiaryMsisdn');
    checkCallerIsAmong(c, [msisdn, beneficiaryMsisdn]);
    const index = shares.findIndex(({master, beneficiary}) => master === msisdn && beneficiary === beneficiaryMsisdn);
    if (index < 0) refuse(404, 'These numbers share no minutes.');
    shares.splice(index, 1);
    return c.json({statusMessage: 'Success'});
  });
