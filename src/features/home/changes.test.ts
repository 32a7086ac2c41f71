import {row, testChanges} from '@test/changes';
import {setDefaultNumber} from './changes';

const number = {msisdn: '27830000011', networkStatus: 'ACTIVE'};

testChanges({
  'changing the default number': row(setDefaultNumber, {number, segment: 'CBU'}, 'UpdateDefaultNumber', 'prepaid'),
});
