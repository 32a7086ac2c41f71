import {row, testChanges} from '@test/changes';
import {cancelRecurringBundle} from './changes';

const bundle = {msisdn: '27830000001', serviceOrderId: 'D1', description: 'Monthly 3 GB', provisionSequenceId: '1'};

testChanges({
  'cancelling a recurring bundle': row(cancelRecurringBundle, bundle, 'cancelRecurringBundle', 'prepaid'),
});
