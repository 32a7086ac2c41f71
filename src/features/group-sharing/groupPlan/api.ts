import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf} from '@/core/gateway/replies';
import {RequestError, type Reply} from '@/core/gateway/request';

/** Whole megabytes or minutes; -1 is no limit. */
export type GroupMemberLimit = {type: 'VOICE' | 'DATA'; uom: 'Minutes' | 'MB'; value: number};

export type GroupMemberRequest = {
  primaryMsisdn: string;
  secondaryMsisdn: string;
  name: string;
  limits: GroupMemberLimit[];
};

/** `IsPrimary` is true when the owner removes the member, and false when the member leaves or declines. */
type GroupMemberRemoveRequest = {secondaryMsisdn: string; PrimaryMsisdn: string; IsPrimary: boolean};

const {profile} = gateway;

/** Only 200 and 201 say that a change was made. */
async function carriedOut(call: Promise<Reply>) {
  const reply = await call;
  if (reply.status !== 200 && reply.status !== 201) throw new RequestError('The change was not made', reply);
  return bodyOf(call);
}

export const addMemberAndSetLimit = (body: GroupMemberRequest & {secondaryMsisdnLinked: 'pending'}, msisdn: string) =>
  carriedOut(profile.post('addMember', body, forNumber(msisdn)));

export function removeSharwellGroup(PrimaryMsisdn: string, secondaryMsisdn: string, IsPrimary: boolean) {
  const body: GroupMemberRemoveRequest = {secondaryMsisdn, PrimaryMsisdn, IsPrimary};
  return carriedOut(profile.post('multiShare/removeMember', body));
}

export const leaveSharwellGroup = removeSharwellGroup;

export const editVoiceDataLimit = (body: GroupMemberRequest) => carriedOut(profile.put('multiShare/editMember', body));

export const editSecondaryUserName = editVoiceDataLimit;
