import {useState} from 'react';
import {deRegisterDisability} from '@/core/api/profile';
import type {DisabilityDeregistration} from '@/core/api/records/user';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {queryClient} from '@/core/query/queryClient';
import {showNotice, wasTaken} from '../notices';
import {disabilityKey} from './useDisability';

export const DONE = 'You have deregistered your disability.';
export const FAILED = 'You could not be deregistered at this time.';

/** Ends the default number's registration. `view` tells the outcome; whoever has left by then gets a toast. */
export function useDeregisterDisability() {
  const msisdn = useDefaultMsisdn();
  const [view, setView] = useState<'status' | 'sending' | 'deregisterSuccess' | 'deregisterFail'>('status');
  const isStillShown = useIsStillShown();

  const deregister = useGuardedAction(async (request: DisabilityDeregistration) => {
    if (view !== 'status') return;
    setView('sending');
    const isDone = msisdn !== '' && (await wasTaken(deRegisterDisability(msisdn, request)));
    // Also after a failure: only the answer may have been lost.
    void queryClient.invalidateQueries({queryKey: disabilityKey(msisdn), refetchType: 'none'});
    if (isStillShown()) return setView(isDone ? 'deregisterSuccess' : 'deregisterFail');
    setView('status');
    showNotice(isDone ? DONE : FAILED);
  });

  return {msisdn, view, deregister, dismissFailure: () => setView('status')};
}
