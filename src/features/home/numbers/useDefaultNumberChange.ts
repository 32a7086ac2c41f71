import {useState} from 'react';
import {updateDefaultNumber} from '@/core/api/profile';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {log} from '@/core/log';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {defaultRequestOf} from './rules';

export type DefaultNumberChange = {number: LinkedNumberSummary; step: 'asking' | 'sending' | 'changed' | 'failed'};

/** The way from a tap on a number to the service's answer. `change` is absent while nothing is under way. */
export function useDefaultNumberChange() {
  const profile = useCustomerProfileType(state => state.customerProfileType);
  const [change, setChange] = useState<DefaultNumberChange>();

  const confirm = useGuardedAction(async (number: LinkedNumberSummary) => {
    setChange({number, step: 'sending'});
    const answer = await updateDefaultNumber(defaultRequestOf(number), profile).catch(error =>
      log.warn('updateDefaultNumber error:', error),
    );
    setChange({number, step: answer ? 'changed' : 'failed'});
  });

  return {
    change,
    ask: (number: LinkedNumberSummary) => setChange({number, step: 'asking'}),
    confirm,
    // Buttons report late, so a "Cancel" can arrive when the request has already left.
    close: () => setChange(current => (current?.step === 'sending' ? current : undefined)),
  };
}
