import {useEffect, useRef, useState} from 'react';
import {updateDefaultNumber} from '@/core/api/profile';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {isRecord} from '@/core/helpers/json';
import {log} from '@/core/log';
import {authNativeValidateSession} from '@/core/session/session';
import {showLoading} from '@/core/stores/overlay';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useRefreshHomeScreen} from '../useRefreshHomeScreen';
import {defaultRequestOf} from './rules';

export type DefaultNumberChange = {number: LinkedNumberSummary; step: 'asking' | 'sending' | 'changed' | 'failed'};

/** The default number travels in the identity token, so only a renewed session knows of a change. */
export async function renewSession() {
  const release = showLoading();
  await authNativeValidateSession().finally(release);
  useRefreshHomeScreen.getState().setRefresh(true);
}

/** The way from a tap on a number to the service's answer. `change` is absent while nothing is under way. */
export function useDefaultNumberChange() {
  const profile = useCustomerProfileType(state => state.customerProfileType);
  const [change, setChange] = useState<DefaultNumberChange>();
  const visit = useRef({hasEnded: false, hasChanged: false});

  function takeOnChange() {
    if (visit.current.hasChanged) void renewSession();
    visit.current.hasChanged = false;
  }

  // A link or the browser's back button leaves without "Done", even before the answer.
  useEffect(() => {
    const {current} = visit;
    current.hasEnded = false;
    return () => {
      current.hasEnded = true;
      takeOnChange();
    };
  }, []);

  const confirm = useGuardedAction(async (number: LinkedNumberSummary) => {
    setChange({number, step: 'sending'});
    const answer = await updateDefaultNumber(defaultRequestOf(number), profile).catch(error =>
      log.warn('updateDefaultNumber error:', error),
    );
    const isRefused = isRecord(answer) && answer.statusMessage === 'Error';
    visit.current.hasChanged = Boolean(answer) && !isRefused;
    setChange({number, step: visit.current.hasChanged ? 'changed' : 'failed'});
    if (visit.current.hasEnded) takeOnChange();
  });

  return {
    change,
    ask: (number: LinkedNumberSummary) => setChange({number, step: 'asking'}),
    confirm,
    finish() {
      setChange(undefined);
      takeOnChange();
    },
    // Buttons report late, so a "Cancel" can arrive when the request has already left.
    close: () => setChange(current => (current?.step === 'sending' ? current : undefined)),
  };
}
