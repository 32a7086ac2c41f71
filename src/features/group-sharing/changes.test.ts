import {row, testChanges} from '@test/changes';
import {
  acceptInvitation,
  declineInvitation,
  inviteMember,
  leaveGroup,
  removeMember,
  renameMember,
  setMemberLimit,
} from './groupPlan/changes';
import {
  limitMinutes,
  shareMinutes,
  stopReceivingMinutes,
  stopSharingMinutes,
  switchVoiceShare,
} from './voiceShare/changes';

const OWNER = '27830000031';
const gogo = {primaryMsisdn: OWNER, secondaryMsisdn: '27830000034'};
const kabelo = {primaryMsisdn: OWNER, secondaryMsisdn: '27830000032'};
const ayanda = {primaryMsisdn: '27830000091', secondaryMsisdn: '27830000085'};
const neo = {primaryMsisdn: OWNER, secondaryMsisdn: '27830000092', name: 'Neo'};
const noLimit = {type: 'VOICE', uom: 'Minutes', value: -1} as const;

testChanges({
  'an invitation': row(inviteMember, {...neo, limits: [noLimit]}, 'addMember', 'family'),
  'a new name': row(renameMember, {...gogo, name: 'Granny', limits: []}, 'editMember', 'family'),
  'a new limit': row(setMemberLimit, {...gogo, name: 'Gogo', limit: noLimit}, 'editMember', 'family'),
  'a removal': row(removeMember, gogo, 'removeMember', 'family'),
  'leaving the group': row(leaveGroup, ayanda, 'removeMember', 'relative'),
  'an accepted invitation': row(acceptInvitation, kabelo, 'memberStatus', 'member'),
  'a declined invitation': row(declineInvitation, kabelo, 'removeMember', 'member'),
});

const host = {msisdn: OWNER, beneficiaryMsisdn: '27830000032'};
const newContact = {msisdn: '27830000090', beneficiaryMsisdn: '27830000092', limitValue: '-1'};

testChanges({
  'VoiceShare switched on': row(switchVoiceShare, {msisdn: '27830000090', isOn: true}, 'activate', 'staff'),
  'VoiceShare switched off': row(switchVoiceShare, {msisdn: OWNER, isOn: false}, 'deactivate', 'family'),
  'a new contact': row(shareMinutes, newContact, 'beneficiary/add', 'staff'),
  'a minute limit': row(limitMinutes, {...host, limitValue: '30'}, 'beneficiary/update', 'family'),
  'a contact that goes': row(stopSharingMinutes, host, 'beneficiary/remove', 'family'),
  'no more minutes received': row(stopReceivingMinutes, host, 'beneficiary/remove', 'member'),
});
