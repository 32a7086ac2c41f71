import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import {parseNumber} from '@/core/format/numbers';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {navigate, returnTo} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {SubscriberScreenContent} from '../components/SubscriberScreenContent';
import {CommonPanel, FailurePanel, QuestionPanel, removalQuestion} from '../components/panels';
import {useContactsPermission, useDataShareHandlers, type SubscriberLogic} from '../logic/useDataShareHandlers';
import {useDataShareState} from '../logic/useDataShareState';
import {useDataShareQueries} from './queries';
import {explainChange, explainOptIn} from './refusals';
import {SelectedBeneficiary} from './SelectedBeneficiary';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** The phone book opens whenever `contactReopen` changes to more than 0. */
    DataShareSubscriberScreen: {msisdn?: string; shareableBundle?: string; contactReopen?: number};
  }
}

const REOPEN_DELAY = 200;

const TEXTS = {
  limitReached: 'You’ve reached your limit for this month.',
  cannotShareUntil: 'You can’t share data with your contacts until ',
};

/** The older screens’ view of one number; the newer have one of the same name. */
export function DataShareSubscriberScreen(props: ScreenProps<'DataShareSubscriberScreen'>) {
  const [msisdn] = useManagedMsisdn();
  useContactsPermission();
  // Whoever turns to another number has left this one, and is told of its changes by name.
  return <ManagedNumber key={msisdn} {...props} />;
}

function ManagedNumber({route, navigation}: ScreenProps<'DataShareSubscriberScreen'>) {
  const contactReopen = parseNumber(route.params?.contactReopen);
  const [msisdn, select] = useManagedMsisdn();
  const queries = useDataShareQueries(msisdn);
  const state = useDataShareState(msisdn, queries);
  const handlers = useDataShareHandlers(state, {
    explainOptIn,
    explain: explainChange,
    refetchAll: queries.refetchGroup,
    openEditor: params => navigate('SettingsStack', {screen: 'UpdateLimitScreen', params: {...params, contactReopen}}),
    returnToLanding: () => returnTo('SettingsStack', 'DataShareScreen'),
  });
  const logic = {...state, ...handlers};
  const {openContactList, showContactList} = logic;

  const isFocused = useIsFocused();
  const refetch = useEffectEvent(queries.refetchShown);
  useEffect(() => {
    if (isFocused && msisdn) void refetch();
  }, [isFocused, msisdn]);

  useEffect(() => {
    if (contactReopen <= 0) return undefined;
    const timer = setTimeout(openContactList, REOPEN_DELAY);
    return () => clearTimeout(timer);
  }, [contactReopen, openContactList]);

  useEffect(() => trackScreenView(ScreenName.DATA_SHARE_SUBSCRIBER_SCREEN), [showContactList]);

  const leaveEditor = useWhileShown((wantsContact: boolean) => {
    logic.closePanel();
    navigation.setParams({contactReopen: wantsContact ? contactReopen + 1 : 0});
  });

  return (
    <SubscriberScreenContent
      logic={logic}
      texts={TEXTS}
      onNumberChosen={chosen => {
        navigation.setParams({contactReopen: 0});
        select(formatSouthAfricanPhoneNumber(chosen));
      }}
      sheet={
        <ZolvaBottomSheet
          aria-label="DataShare"
          open={Boolean(logic.panel)}
          minHeightPercent={logic.panel?.kind === 'editor' ? 95 : undefined}
          onDismiss={logic.closePanel}>
          <SheetContent logic={logic} onLeaveEditor={leaveEditor} />
        </ZolvaBottomSheet>
      }
    />
  );
}

function SheetContent({
  logic,
  onLeaveEditor,
}: {
  logic: SubscriberLogic;
  onLeaveEditor: (wantsContact: boolean) => void;
}) {
  const {panel, msisdn, setPanel} = logic;

  switch (panel?.kind) {
    case 'editor':
      return (
        <SelectedBeneficiary
          owner={msisdn}
          selectedBeneficiary={panel.beneficiary}
          onLeave={onLeaveEditor}
          onFinish={logic.closePanel}
          onRemove={() => setPanel({...panel, kind: 'removal'})}
        />
      );
    case 'removal': {
      const {beneficiaryMsisdn} = panel.beneficiary;
      return (
        <QuestionPanel
          question={removalQuestion('Do you want to stop sharing data with ', beneficiaryMsisdn)}
          yes={{isBusy: logic.isLoading, onPress: () => logic.handleRemoveBeneficiary(msisdn, beneficiaryMsisdn)}}
          no={{disabled: logic.isLoading, onPress: () => setPanel({...panel, kind: 'editor'})}}
        />
      );
    }
    case 'error':
      return <FailurePanel failure={panel.failure} textSize={12} />;
    default:
      return <CommonPanel logic={logic} />;
  }
}
