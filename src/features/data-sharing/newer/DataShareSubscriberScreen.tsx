import {useEffect, useEffectEvent} from 'react';
import {textOf} from '@/core/format/values';
import {useBorrowedMsisdn} from '@/core/homeData/selectedNumber';
import {log} from '@/core/log';
import {navigate, returnTo} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ManagePage} from '../components/ManagePage';
import {CommonPanel, FailurePanel} from '../components/panels';
import {gigabytesIn} from '../records/limit';
import {SHEET_DELAY, useManagement, type Management, type Panel} from '../records/useManagement';
import {buttonTextOf, ERROR_MESSAGES, getDataShareErrorMessage} from './errorMessages';
import type {DataShareError} from './errors';
import {LimitEditor} from './LimitEditor';
import {isValidMsisdn, validateAndNormalizeMsisdn} from './msisdn';
import {useSubscriberQueries, useVisitRefetch} from './queries';
import {useDataShareApi} from './useDataShareApi';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NewDataShareManageScreen: {msisdn?: string};
  }
}

const TEXTS = {
  limitReached: "You've reached your limit for this month.",
  cannotShareUntil: "You can't share data with your contacts until ",
};

const SHEET_HEIGHTS: Partial<Record<Panel['kind'], number>> = {editor: 95, info: 60};

/** Closing this one leads back to the landing. */
const INVALID_NUMBER: Panel = {kind: 'error', failure: ERROR_MESSAGES.INVALID_MSISDN};

const codeOf = (error: unknown) => (error as DataShareError).code;
const explain = (error: unknown) => getDataShareErrorMessage(codeOf(error));
const returnToLanding = () => returnTo('DataShareStack', 'NewDataShareScreen');

export function DataShareSubscriberScreen({route}: ScreenProps<'NewDataShareManageScreen'>) {
  const [msisdn, select] = useBorrowedMsisdn();
  const api = useDataShareApi();
  const queries = useSubscriberQueries(msisdn);
  const manage = useManagement(msisdn, queries, {
    optIn: () => api.optInDataShare(msisdn),
    optOut: () => api.optOutDataShare(msisdn),
    remove: api.removeBeneficiary,
    explainOptIn: error => ({...explain(error), isLasting: codeOf(error) === 207 || codeOf(error) === 201}),
    explain,
    sameNumber: ERROR_MESSAGES.SAME_NUMBER,
    async refetchAll() {
      if (isValidMsisdn(msisdn)) await Promise.all([queries.refetchGroup(), queries.refetchAccount()]);
      else log.info('⏭️ [DataShare] Skipping manual refresh due to invalid msisdn:', msisdn);
    },
    openEditor: params => navigate('DataShareStack', {screen: 'UpdateLimitScreen', params}),
    returnToLanding,
  });
  const leave = useWhileShown(returnToLanding);
  useVisitRefetch(msisdn, queries);

  // The service does not check whose number it is told, so a link may name only one of the user's own.
  const routeMsisdn = textOf(route.params?.msisdn);
  const startsFromRoute = !msisdn && manage.linkedNumbers?.some(number => textOf(number.msisdn) === routeMsisdn);
  useEffect(() => {
    if (startsFromRoute) select(routeMsisdn);
  }, [startsFromRoute, routeMsisdn, select]);

  function refuseNumber(number: string) {
    log.warn('⚠️ [DataShare] Invalid MSISDN detected, returning to landing:', number);
    manage.setPanel(INVALID_NUMBER);
  }

  const refuseSelected = useEffectEvent(refuseNumber);
  useEffect(() => {
    if (msisdn && !isValidMsisdn(msisdn)) refuseSelected(msisdn);
  }, [msisdn]);

  function switchNumber(chosen: string) {
    const result = validateAndNormalizeMsisdn(chosen);
    if (result.ok) select(result.normalized);
    else refuseNumber(chosen);
  }

  function dismissSheet() {
    manage.closePanel();
    if (manage.panel === INVALID_NUMBER) leave();
  }

  return (
    <ManagePage
      manage={manage}
      texts={TEXTS}
      onNumberChosen={switchNumber}
      sheet={
        <ZolvaBottomSheet
          open={Boolean(manage.panel)}
          minHeightPercent={manage.panel && SHEET_HEIGHTS[manage.panel.kind]}
          onDismiss={dismissSheet}>
          <SheetContent manage={manage} onDismiss={dismissSheet} />
        </ZolvaBottomSheet>
      }
    />
  );
}

function SheetContent({manage, onDismiss}: {manage: Management; onDismiss: () => void}) {
  const {panel, msisdn} = manage;

  if (panel?.kind === 'editor') {
    return (
      <LimitEditor
        owner={msisdn}
        selectedBeneficiary={panel.beneficiary}
        shareableBalance={gigabytesIn(manage.shareableBundle)}
        onClose={manage.closePanel}
        onSuccess={manage.closePanel}
        onRemove={() => manage.handleRemoveBeneficiary(msisdn, panel.beneficiary.beneficiaryMsisdn)}
        onAddContact={manage.openContactList}
      />
    );
  }
  if (panel?.kind !== 'error') return <CommonPanel manage={manage} />;

  // Even "Retry" only closes: the user repeats the action.
  const onPress = () => {
    onDismiss();
    if (panel.failure.buttonAction === 'add_contact') setTimeout(manage.openContactList, SHEET_DELAY);
  };
  return (
    <FailurePanel
      failure={panel.failure}
      button={{text: buttonTextOf(panel.failure), testID: 'error-button', onPress}}
    />
  );
}
