import {useEffect, useState} from 'react';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {useChange} from '@/core/changes/useChange';
import {authNativeValidateSession} from '@/core/session/session';
import {showLoading} from '@/core/stores/overlay';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {setDefaultNumber} from '../changes';
import {useRefreshHomeScreen} from '../useRefreshHomeScreen';

/** The default number travels in the identity token, so only a renewed session knows of a change. */
export async function renewSession() {
  await authNativeValidateSession().finally(showLoading());
  useRefreshHomeScreen.getState().setRefresh(true);
}

/** The way from a tap on a number, which is then `asked`, to how the change ended. */
export function useDefaultNumberChange() {
  const segment = useCustomerProfileType(state => state.customerProfileType);
  const [asked, ask] = useState<LinkedNumberSummary>();
  const {run, isBusy, ending, close} = useChange(setDefaultNumber, {ownLoader: true, ownEnding: true});
  const mayHaveChanged = ending !== undefined && ending.kind !== 'refused';

  // Once the outcome has gone: by "Done", by a link or by the browser's back button.
  useEffect(() => (mayHaveChanged ? () => void renewSession() : undefined), [mayHaveChanged]);

  async function confirm(number: LinkedNumberSummary) {
    const how = await run({number, segment});
    if (!how) return;
    ask(undefined);
    if (how.isTold && how.kind !== 'refused') void renewSession();
  }

  return {asked, ask, isBusy, ending, confirm, close};
}
