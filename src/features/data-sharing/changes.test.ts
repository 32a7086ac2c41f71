import {row, testChanges} from '@test/changes';
import {leaveDataShare, saveBeneficiary, switchDataShare} from './changes';

const busy = {statusCode: 207, statusMessage: 'The previous request is still being processed'};
const limit = {limitValue: '1', limitValueUom: 'GB'};
const pair = {ownerMsisdn: '27830000060', beneficiaryMsisdn: '27830000066'};
const added = {ownerMsisdn: '27830000060', beneficiaryMsisdn: '27830000064'};

testChanges({
  'opting in': row(switchDataShare, {msisdn: '27830000062', isOn: true}, 'opt-in', 'sharer', busy),
  'opting out': row(switchDataShare, {msisdn: '27830000060', isOn: false}, 'opt-out', 'sharer', busy),
  'adding a number': row(saveBeneficiary, {...added, limit, isNew: true}, 'v2/beneficiary', 'sharer', busy),
  'changing a limit': row(saveBeneficiary, {...pair, limit, isNew: false}, 'v2/beneficiary', 'sharer', busy),
  'leaving a group': row(leaveDataShare, pair, 'delink-beneficiary', 'receiver', busy),
});
