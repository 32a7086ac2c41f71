import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf, carriedOut} from '@/core/gateway/replies';

/** The owner's number, then the member's. */
export type Membership = {primaryMsisdn: string; secondaryMsisdn: string};

/** Whole megabytes or minutes; -1 is no limit. */
export type GroupMemberLimit = {type: 'VOICE' | 'DATA'; uom: 'Minutes' | 'MB'; value: number};

type GroupMemberRequest = Membership & {name: string; limits?: GroupMemberLimit[]};

const {profile} = gateway;

export const addMemberAndSetLimit = ({primaryMsisdn, secondaryMsisdn, ...member}: GroupMemberRequest) =>
  bodyOf(
    carriedOut(
      profile.post(
        'addMember',
        {primaryMsisdn, secondaryMsisdn, secondaryMsisdnLinked: 'pending', ...member},
        forNumber(primaryMsisdn),
      ),
    ),
  );

/** For a new name or new limits. Limits that are not repeated stay. */
export const editMember = (member: GroupMemberRequest) =>
  bodyOf(carriedOut(profile.put('multiShare/editMember', member)));

/** `IsPrimary` is true when the owner removes the member, and false when the member leaves or declines. */
export const removeMemberFromGroup = ({primaryMsisdn, secondaryMsisdn}: Membership, IsPrimary: boolean) =>
  bodyOf(
    carriedOut(profile.post('multiShare/removeMember', {secondaryMsisdn, PrimaryMsisdn: primaryMsisdn, IsPrimary})),
  );
