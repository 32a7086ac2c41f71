import {row, testChanges} from '@test/changes';
import {deleteProfile, linkNumber} from './changes';

testChanges({
  'deleting the profile': row(deleteProfile, {msisdn: '27830000001'}, 'deleteUser', 'prepaid'),
  'linking a number': row(linkNumber, 'false', 'linkAccount', 'unlinked'),
});
