import {sharwellMemberStatus} from '@/core/api/profile';
import {change} from '@/core/changes/change';
import {unbroken} from '@/core/format/values';
import {keys} from '@/core/query/keys';
import {addMemberAndSetLimit, editMember, removeMemberFromGroup, type GroupMemberLimit, type Membership} from './api';
import {formatNumber} from './rules';

/** The service takes the name with every new limit too. */
type NamedMember = Membership & {name: string};

const numberOf = ({secondaryMsisdn}: Membership) => unbroken(formatNumber(secondaryMsisdn));

const unconfirmed = () => ({
  title: "We couldn't confirm your change.",
  description: 'Check your Sharwell group before you try again.',
});

/** Every member sees the others, so a change to one is a change to the group. */
const inGroup = {lock: 'Sharwell group', alters: () => [keys.sharwell()]};

/** Also alters what the member may use, and which tiles Home has for it. */
const ofMembership = {...inGroup, alters: () => [keys.sharwell(), keys.dashboard(), keys.balances()]};

export const inviteMember = change({
  ...inGroup,
  about: ({name}) => name,
  send: (invitation: NamedMember & {limits: GroupMemberLimit[]}) => addMemberAndSetLimit(invitation),
  words: {unconfirmed, done: (_answer, {name}) => ({title: `${name} has been invited to your Sharwell group.`})},
});

export const renameMember = change({
  ...inGroup,
  about: numberOf,
  send: ({limits, ...member}: NamedMember & {limits: GroupMemberLimit[]}) =>
    editMember(limits.length > 0 ? {...member, limits} : member),
  words: {
    unconfirmed,
    done: (_answer, {name}) => ({
      title: 'The member name has been updated.',
      description: `The new member name is ${name}.`,
    }),
    refused: () => ({title: 'The member name couldn’t be updated.'}),
  },
});

export const setMemberLimit = change({
  ...inGroup,
  about: ({name}) => name,
  send: ({limit, ...member}: NamedMember & {limit: GroupMemberLimit}) => editMember({...member, limits: [limit]}),
  words: {
    unconfirmed,
    done: () => ({title: 'The member limits has been updated.', description: 'The new member limits are set'}),
    refused: (_error, {limit}) => ({title: `The member ${limit.type.toLowerCase()} limit couldn’t be updated.`}),
  },
});

export const removeMember = change({
  ...ofMembership,
  about: numberOf,
  send: (member: Membership) => removeMemberFromGroup(member, true),
  words: {
    unconfirmed,
    done: (_answer, member) => ({title: `You have removed ${numberOf(member)} from your Sharwell group.`}),
  },
});

export const leaveGroup = change({
  ...ofMembership,
  about: () => 'Sharwell',
  send: (own: Membership) => removeMemberFromGroup(own, false),
  words: {unconfirmed, done: () => ({title: 'You have left the sharwell group'})},
});

const ofInvitation = {...ofMembership, about: () => 'Sharwell'};
const invitationRefused = () => ({title: 'Oops, something went wrong'});

export const acceptInvitation = change({
  ...ofInvitation,
  send: ({primaryMsisdn, secondaryMsisdn}: Membership) =>
    sharwellMemberStatus(secondaryMsisdn, {
      msisdnPrimary: primaryMsisdn,
      secondaryMsisdn,
      status: 'linked',
      IsPrimary: false,
    }),
  words: {unconfirmed, refused: invitationRefused, done: () => ({title: 'You have joined the Sharwell group.'})},
});

export const declineInvitation = change({
  ...ofInvitation,
  send: (own: Membership) => removeMemberFromGroup(own, false),
  words: {
    unconfirmed,
    refused: invitationRefused,
    done: () => ({title: 'You have declined to join the Sharwell group.'}),
  },
});
