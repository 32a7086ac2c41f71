import {useEffect, useEffectEvent} from 'react';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {log} from '@/core/log';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {useDataShareHandlers, type Exits} from '../logic/useDataShareHandlers';
import {useDataShareState, type SheetPanel, type SubscriberState} from '../logic/useDataShareState';
import {codeOf, ERROR_MESSAGES, getDataShareErrorMessage as explain} from '../refusals';
import {isValidMsisdn, validateAndNormalizeMsisdn} from '../rules/msisdn';
import {useSubscriberQueries, useVisitRefetch} from './queries';

/** Closing this one leads back to the landing. */
const INVALID_NUMBER: SheetPanel = {kind: 'error', failure: ERROR_MESSAGES.INVALID_MSISDN};

function useSubscriberHandlers(state: SubscriberState, exits: Exits) {
  const {msisdn, queries} = state;

  return useDataShareHandlers(state, {
    ...exits,
    explainOptIn(error) {
      const failure = explain(error);
      return {
        ...failure,
        // A number that does not share can add nobody.
        buttonAction: failure.buttonAction === 'retry' ? 'retry' : 'done',
        isLasting: codeOf(error) === 207 || codeOf(error) === 201,
      };
    },
    explain,
    async refetchAll() {
      if (isValidMsisdn(msisdn)) await Promise.all([queries.refetchGroup(), queries.refetchAccount()]);
      else log.info('⏭️ [DataShare] Skipping manual refresh due to invalid msisdn:', msisdn);
    },
  });
}

/** The newer manage screen's state and actions. */
export function useSubscriberLogic(exits: Exits) {
  const [msisdn, select] = useManagedMsisdn();
  const queries = useSubscriberQueries(msisdn);
  const state = useDataShareState(msisdn, queries);
  const handlers = useSubscriberHandlers(state, exits);
  const leave = useWhileShown(exits.returnToLanding);
  useVisitRefetch(msisdn, queries);

  function triggerInvalidMsisdnAndReturnToLanding(number: string) {
    log.warn('⚠️ [DataShare] Invalid MSISDN detected, returning to landing:', number);
    state.setPanel(INVALID_NUMBER);
  }

  const refuseSelected = useEffectEvent(triggerInvalidMsisdnAndReturnToLanding);
  useEffect(() => {
    if (msisdn && !isValidMsisdn(msisdn)) refuseSelected(msisdn);
  }, [msisdn]);

  function switchNumber(chosen: string) {
    const result = validateAndNormalizeMsisdn(chosen);
    if (result.ok) select(result.normalized);
    else triggerInvalidMsisdnAndReturnToLanding(chosen);
  }

  function handleBottomSheetDismiss() {
    handlers.closePanel();
    if (state.panel === INVALID_NUMBER) leave();
  }

  return {...state, ...handlers, switchNumber, handleBottomSheetDismiss};
}
