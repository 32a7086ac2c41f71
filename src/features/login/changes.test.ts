import {row, testChanges} from '@test/changes';
import {changePin} from './changes';

testChanges({
  'changing the PIN': row(changePin, {pin: '97531'}, 'changePassword', 'prepaid', {statusMessage: 'PIN rejected'}),
});
