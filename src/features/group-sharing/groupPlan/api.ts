import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf} from '@/core/gateway/replies';
import {RequestError, type Reply} from '@/core/gateway/request';

/** The owner's number, then the member's. */
export type Membership = {primaryMsisdn: string; secondaryMsisdn: string};

/** Whole megabytes or minutes; -1 is no limit. */
export type GroupMemberLimit = {type: 'VOICE' | 'DATA'; uom: 'Minutes' | 'MB'; value: number};

type GroupMemberRequest = Membership & {name: string; limits: GroupMemberLimit[]};

const {profile} = gateway;

/** Only 200 and 201 say that a change was made. */
async function carriedOut(call: Promise<Reply>) {
  const answer = await bodyOf(call);
  const reply = await call;
  if (reply.status !== 200 && reply.status !== 201) throw new RequestError('The change was not made', reply);
  return answer;
}

export const addMemberAndSetLimit = ({primaryMsisdn, secondaryMsisdn, ...member}: GroupMemberRequest) =>
  carriedOut(
    profile.post(
      'addMember',
      {primaryMsisdn, secondaryMsisdn, secondaryMsisdnLinked: 'pending', ...member},
      forNumber(primaryMsisdn),
    ),
  );

/** For a new name or new limits. Limits that are not repeated stay. */
export const editMember = (member: GroupMemberRequest) => carriedOut(profile.put('multiShare/editMember', member));

/** `IsPrimary` is true when the owner removes the member, and false when the member leaves or declines. */
export const removeMemberFromGroup = ({primaryMsisdn, secondaryMsisdn}: Membership, IsPrimary: boolean) =>
  carriedOut(profile.post('multiShare/removeMember', {secondaryMsisdn, PrimaryMsisdn: primaryMsisdn, IsPrimary}));
