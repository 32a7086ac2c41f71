import {useCallback, useEffect} from 'react';
import {formatSouthAfricanPhoneNumber as wireForm} from '@/core/format/phone';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useWhileShown} from '@/core/navigation/useGoBack';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {permissions} from '@/platform/permissions';
import {setHappyJourney} from '@/shell/rating/appRating';
import {runChange, useOutcomes, type Failure} from './changes';
import {renewGroupsOf} from './queries';
import {DEFAULT_BENEFICIARY, type DataShareBeneficiary} from './records';
import type {SubscriberState} from './useDataShareState';

/** Where a manage screen leads. */
export type Exits = {
  openEditor: (params: {msisdn: string; selectedBeneficiary: DataShareBeneficiary; shareableBundle: string}) => void;
  returnToLanding: () => void;
};

/** What each set of screens does in its own way. */
type Ways = Exits & {
  optIn: () => Promise<unknown>;
  optOut: () => Promise<unknown>;
  remove: (owner: string, beneficiary: string) => Promise<unknown>;
  /** `isLasting`: trying again would not help, so the switch stays off. */
  explainOptIn: (error: unknown) => Failure & {isLasting?: boolean};
  explain: (error: unknown) => Failure;
  sameNumber: Failure;
  refetchAll: () => Promise<unknown>;
};

export const SHEET_DELAY = 100;
const PRESSED_LOOK = 300;

function getContactsFromPhone() {
  const message = 'This app would like to view your contacts.';
  permissions.ask('contacts', {title: 'Contacts', message, buttonPositive: 'Ok'}).catch(() => {});
}

/** Asks early, so that the phone book opens without a question later. */
export const useContactsPermission = () => useEffect(getContactsFromPhone, []);

/** All that the parts of a manage screen read and call. */
export type SubscriberLogic = SubscriberState & ReturnType<typeof useDataShareHandlers>;

/** The actions behind a manage screen's controls. */
export function useDataShareHandlers(state: SubscriberState, ways: Ways) {
  const {msisdn, queries, shareableBundle, setPanel, setShowContactList, setHitState} = state;
  const {showFailure} = useOutcomes(failure => setPanel({kind: 'error', failure}));
  const showError = (error: unknown) => showFailure(ways.explain(error));
  const returnToLanding = useWhileShown(ways.returnToLanding);
  const openEditor = useWhileShown(ways.openEditor);
  useContactsPermission();

  const handleOptInDataShare = useGuardedAction(() =>
    runChange(
      {kind: 'optIn', numbers: [msisdn]},
      async () => {
        await ways.optIn();
        await queries.refetchGroup();
        state.setHasOptedIn(true);
        setHappyJourney(true);
      },
      error => {
        const failure = ways.explainOptIn(error);
        if (failure.isLasting) state.setIsProcessingError(true);
        showFailure(failure);
      },
    ),
  );

  const handleDataShareStatus = useGuardedAction(() => {
    const members = queries.beneficiaries?.beneficiaryListDetails?.map(entry => entry.beneficiaryMsisdn) ?? [];
    return runChange(
      {kind: 'optOut', numbers: [msisdn, ...members]},
      async () => {
        await ways.optOut();
        renewGroupsOf(...members);
        await queries.refetchGroup();
        state.setHasOptedIn(false);
        setPanel(undefined);
      },
      showError,
    );
  });

  const handleRemoveBeneficiary = useGuardedAction((owner: string, beneficiary: string) =>
    runChange(
      {kind: 'remove', numbers: [owner, beneficiary]},
      async () => {
        await ways.remove(owner, beneficiary);
        renewGroupsOf(owner, beneficiary);
        setPanel(undefined);
        setHappyJourney(true);
        if (beneficiary === msisdn) setTimeout(returnToLanding, SHEET_DELAY);
      },
      showError,
    ),
  );

  const handleBeneficiarySelected = useCallback(
    (beneficiary: DataShareBeneficiary) => {
      setHitState(true);
      setTimeout(() => setHitState(false), PRESSED_LOOK);
      setTimeout(() => setPanel({kind: 'editor', beneficiary}), SHEET_DELAY);
    },
    [setHitState, setPanel],
  );

  const openContactList = useCallback(() => setShowContactList(true), [setShowContactList]);

  function handleContactSelected({name = '', phoneNumber}: ContactSelection) {
    const beneficiaryMsisdn = wireForm(phoneNumber);
    setShowContactList(false);
    // One sheet must have closed before the next opens.
    if (beneficiaryMsisdn === wireForm(msisdn)) setTimeout(() => showFailure(ways.sameNumber));
    else openEditor({msisdn, selectedBeneficiary: {...DEFAULT_BENEFICIARY, name, beneficiaryMsisdn}, shareableBundle});
  }

  async function handleRefresh() {
    state.setIsRefreshing(true);
    await ways.refetchAll();
    state.setIsRefreshing(false);
  }

  return {
    closePanel: () => setPanel(undefined),
    openContactList,
    handleContactListDismissed: () => setShowContactList(false),
    handleContactSelected,
    handleBeneficiarySelected,
    handleOptInDataShare,
    handleDataShareStatus,
    handleRemoveBeneficiary,
    handleRefresh,
  };
}
