import {deleteRecurringBundles} from '@/core/api/account';
import type {RecurringBundle} from '@/core/api/records/purchase';
import {change} from '@/core/changes/change';
import {textOf} from '@/core/format/values';
import {keys} from '@/core/query/keys';

export const nameOf = ({description, name}: RecurringBundle) => textOf(description) || textOf(name);

export const cancelRecurringBundle = change({
  lock: 'recurring bundle',
  about: nameOf,
  send(bundle: RecurringBundle) {
    const {msisdn, serviceOrderId, provisionSequenceId = ''} = bundle;
    return deleteRecurringBundles(textOf(msisdn), textOf(serviceOrderId), nameOf(bundle), provisionSequenceId);
  },
  alters: () => [keys.recurringBundles()],
  words: {
    done: (reply, bundle) => ({
      title: textOf(reply?.message) || `${nameOf(bundle)} has been cancelled.`,
      description: 'This cancellation may take some time to reflect on your recurring bundle list.',
    }),
    unconfirmed: () => ({
      title: "We couldn't confirm your cancellation.",
      description: 'Check your recurring bundles before you try again.',
    }),
  },
});
