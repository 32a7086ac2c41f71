import {useCallback, useEffect} from 'react';
import type {Ending} from '@/core/changes/change';
import {useChange} from '@/core/changes/useChange';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useWhileShown} from '@/core/navigation/useGoBack';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {permissions} from '@/platform/permissions';
import {setHappyJourney} from '@/shell/rating/appRating';
import {leaveDataShare} from '../changes';
import {DEFAULT_BENEFICIARY, type DataShareBeneficiary} from '../records';
import {ERROR_MESSAGES, explainEnding, type Failure} from '../refusals';
import type {SubscriberState} from './useDataShareState';

/** Where a manage screen leads. */
export type Exits = {
  openEditor: (params: {msisdn: string; selectedBeneficiary: DataShareBeneficiary; shareableBundle?: string}) => void;
  returnToLanding: () => void;
};

/** What each set of screens does in its own way. */
type Ways = Exits & {
  /** `isLasting`: trying again would not help, so the switch stays off. */
  explainOptIn: (error: unknown) => Failure & {isLasting?: boolean};
  explain: (error: unknown) => Failure;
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
  const removal = useChange(leaveDataShare, {ownLoader: true, ownEnding: true, ownSuccess: true});
  const returnToLanding = useWhileShown(ways.returnToLanding);
  const openEditor = useWhileShown(ways.openEditor);

  /** Puts what went wrong in the place of the question or editor that led to the change, and tells whether it was done. */
  function conclude(ending: Ending & {isTold: boolean}, explain = ways.explain) {
    const isDone = ending.kind === 'done';
    setPanel(isDone || ending.isTold ? undefined : {kind: 'error', failure: explainEnding(ending, explain)});
    return isDone;
  }

  async function handleOptInDataShare() {
    const ending = await state.switchDataShare({msisdn, isOn: true});
    if (!ending) return;
    if (conclude(ending, ways.explainOptIn)) {
      state.setHasOptedIn(true);
      setHappyJourney(true);
    } else if (ending.kind === 'refused' && ways.explainOptIn(ending.error).isLasting) state.holdSwitchOff();
  }

  async function handleDataShareStatus() {
    const members = queries.beneficiaries?.beneficiaryListDetails?.map(entry => entry.beneficiaryMsisdn);
    const ending = await state.switchDataShare({msisdn, isOn: false, members});
    if (ending && conclude(ending)) state.setHasOptedIn(false);
  }

  async function handleRemoveBeneficiary(ownerMsisdn: string, beneficiaryMsisdn: string) {
    const ending = await removal.run({ownerMsisdn, beneficiaryMsisdn});
    if (!ending || !conclude(ending)) return;
    setHappyJourney(true);
    if (beneficiaryMsisdn === msisdn) setTimeout(returnToLanding, SHEET_DELAY);
  }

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
    const beneficiaryMsisdn = formatSouthAfricanPhoneNumber(phoneNumber);
    setShowContactList(false);
    // One sheet must have closed before the next opens.
    if (beneficiaryMsisdn === formatSouthAfricanPhoneNumber(msisdn))
      setTimeout(() => setPanel({kind: 'error', failure: ERROR_MESSAGES.SAME_NUMBER}));
    else openEditor({msisdn, selectedBeneficiary: {...DEFAULT_BENEFICIARY, name, beneficiaryMsisdn}, shareableBundle});
  }

  async function handleRefresh() {
    state.setIsRefreshing(true);
    await Promise.all([ways.refetchAll(), state.refetchBalance()]);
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
