import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {navigate, returnTo} from '@/core/navigation/navigationRef';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {CommonPanel, FailurePanel} from '../components/panels';
import {SubscriberScreenContent} from '../components/SubscriberScreenContent';
import {SHEET_DELAY, useContactsPermission, type SubscriberLogic} from '../logic/useDataShareHandlers';
import type {SheetPanel} from '../logic/useDataShareState';
import {buttonTextOf} from '../refusals';
import {gigabytesIn} from '../rules/limit';
import {LimitEditor} from './LimitEditor';
import {useSubscriberLogic} from './useSubscriberLogic';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NewDataShareManageScreen: {msisdn?: string};
  }
}

const TEXTS = {
  limitReached: "You've reached your limit for this month.",
  cannotShareUntil: "You can't share data with your contacts until ",
};

const SHEET_HEIGHTS: Partial<Record<SheetPanel['kind'], number>> = {editor: 95, info: 60};

/** The newer screens’ view of one number; the older have one of the same name. */
export function DataShareSubscriberScreen() {
  const [msisdn] = useManagedMsisdn();
  useContactsPermission();
  // Whoever turns to another number has left this one, and is told of its changes by name.
  return <ManagedNumber key={msisdn} />;
}

function ManagedNumber() {
  const logic = useSubscriberLogic({
    openEditor: params => navigate('DataShareStack', {screen: 'UpdateLimitScreen', params}),
    returnToLanding: () => returnTo('DataShareStack', 'NewDataShareScreen'),
  });

  return (
    <SubscriberScreenContent
      logic={logic}
      texts={TEXTS}
      onNumberChosen={logic.switchNumber}
      sheet={
        <ZolvaBottomSheet
          aria-label="DataShare"
          open={Boolean(logic.panel)}
          minHeightPercent={logic.panel && SHEET_HEIGHTS[logic.panel.kind]}
          onDismiss={logic.handleBottomSheetDismiss}>
          <SheetContent logic={logic} onDismiss={logic.handleBottomSheetDismiss} />
        </ZolvaBottomSheet>
      }
    />
  );
}

function SheetContent({logic, onDismiss}: {logic: SubscriberLogic; onDismiss: () => void}) {
  const {panel, msisdn} = logic;

  if (panel?.kind === 'editor') {
    return (
      <LimitEditor
        owner={msisdn}
        selectedBeneficiary={panel.beneficiary}
        shareableBalance={gigabytesIn(logic.shareableBundle ?? '')}
        onClose={logic.closePanel}
        onFinish={logic.closePanel}
        onRemove={() => logic.handleRemoveBeneficiary(msisdn, panel.beneficiary.beneficiaryMsisdn)}
        onAddContact={logic.openContactList}
      />
    );
  }
  if (panel?.kind !== 'error') return <CommonPanel logic={logic} />;

  // Even "Retry" only closes: the user repeats the action.
  const onPress = () => {
    onDismiss();
    if (panel.failure.buttonAction === 'add_contact') setTimeout(logic.openContactList, SHEET_DELAY);
  };
  return (
    <FailurePanel
      failure={panel.failure}
      button={{text: buttonTextOf(panel.failure), testID: 'error-button', onPress}}
    />
  );
}
