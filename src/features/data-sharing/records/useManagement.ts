import {useCallback, useEffect, useState} from 'react';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useWhileShown} from '@/core/navigation/useGoBack';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {permissions} from '@/platform/permissions';
import {setHappyJourney} from '@/shell/rating/appRating';
import {runChange, useOutcomes, useRunningChange, type Failure} from './changes';
import {parseSubscriberBalance} from './format';
import {renewGroupsOf, type GroupQueries} from './queries';
import {
  DEFAULT_BENEFICIARY,
  findBeneficiary,
  type DataShareBeneficiary,
  type DataShareBeneficiaryList,
} from './records';

/** What the manage screen's one sheet shows. */
export type Panel =
  | {kind: 'info' | 'stopSharing' | 'stopReceiving'}
  | {kind: 'editor' | 'removal'; beneficiary: DataShareBeneficiary}
  | {kind: 'error'; failure: Failure};

/** What each set of screens does in its own way. */
type Ways = {
  optIn: () => Promise<unknown>;
  optOut: () => Promise<unknown>;
  remove: (owner: string, beneficiary: string) => Promise<unknown>;
  /** `isLasting`: trying again would not help, so the switch stays off. */
  explainOptIn: (error: unknown) => Failure & {isLasting?: boolean};
  explain: (error: unknown) => Failure;
  sameNumber: Failure;
  refetchAll: () => Promise<unknown>;
  openEditor: (params: {selectedBeneficiary: DataShareBeneficiary; shareableBundle: string}) => void;
  returnToLanding: () => void;
};

export const SHEET_DELAY = 100;
const PRESSED_LOOK = 300;

/** Asks early, so that the phone book opens without a question later. */
export function useContactsPermission() {
  useEffect(() => {
    const message = 'This app would like to view your contacts.';
    permissions.ask('contacts', {title: 'Contacts', message, buttonPositive: 'Ok'}).catch(() => {});
  }, []);
}

/** A value that is forgotten when one of the facts changes, counted from the drawing that gave its setter. */
function useHeldWhile<Value>(...facts: unknown[]) {
  const [held, setHeld] = useState<{value: Value; facts: unknown[]}>();
  const holds = held?.facts.every((fact, place) => fact === facts[place]);
  if (held && !holds) setHeld(undefined);
  return [holds ? held?.value : undefined, (value: Value) => setHeld({value, facts})] as const;
}

/** The editor follows the list, which may bring a newer limit than its slot showed when it was pressed. */
function upToDate(panel: Panel | undefined, list?: DataShareBeneficiaryList) {
  if (panel?.kind !== 'editor') return panel;
  const beneficiary = findBeneficiary(panel.beneficiary.beneficiaryMsisdn, list?.beneficiaryListDetails ?? []);
  return beneficiary.isNew ? panel : {...panel, beneficiary};
}

export type Management = ReturnType<typeof useManagement>;

/** The state of a manage screen and the actions behind its controls. */
export function useManagement(msisdn: string, queries: GroupQueries, ways: Ways) {
  const linkedNumbers = useDataContext().linkedNumbersData.data;
  const isMaster = Boolean(queries.subscriberDetails?.isDataShareMasterUser);
  const [panel, setPanel] = useState<Panel>();
  const [showContactList, setShowContactList] = useState(false);
  const [hitState, setHitState] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const running = useRunningChange();
  const [isProcessingError = false, setIsProcessingError] = useHeldWhile<boolean>(msisdn, linkedNumbers);
  // The service may confirm a change before its details show it.
  const [confirmed, setConfirmed] = useHeldWhile<boolean>(msisdn, isMaster);

  const {showFailure} = useOutcomes(failure => setPanel({kind: 'error', failure}));
  const showError = (error: unknown) => showFailure(ways.explain(error));
  const returnToLanding = useWhileShown(ways.returnToLanding);
  const openEditor = useWhileShown(ways.openEditor);
  useContactsPermission();

  const wireForm = formatSouthAfricanPhoneNumber(msisdn);
  const linkedNumber = linkedNumbers?.find(number => formatSouthAfricanPhoneNumber(number.msisdn) === wireForm);
  const shareableBundle = linkedNumber ? parseSubscriberBalance(linkedNumber) : '';

  const handleOptInDataShare = useGuardedAction(() =>
    runChange(
      {kind: 'optIn', numbers: [msisdn]},
      async () => {
        await ways.optIn();
        await queries.refetchGroup();
        setConfirmed(true);
        setHappyJourney(true);
      },
      error => {
        const failure = ways.explainOptIn(error);
        if (failure.isLasting) setIsProcessingError(true);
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
        setConfirmed(false);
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

  const handleBeneficiarySelected = useCallback((beneficiary: DataShareBeneficiary) => {
    setHitState(true);
    setTimeout(() => setHitState(false), PRESSED_LOOK);
    setTimeout(() => setPanel({kind: 'editor', beneficiary}), SHEET_DELAY);
  }, []);

  const openContactList = useCallback(() => setShowContactList(true), []);

  function handleContactSelected({name = '', phoneNumber}: ContactSelection) {
    const beneficiaryMsisdn = formatSouthAfricanPhoneNumber(phoneNumber);
    setShowContactList(false);
    // One sheet must have closed before the next opens.
    if (beneficiaryMsisdn === wireForm) setTimeout(() => showFailure(ways.sameNumber));
    else openEditor({selectedBeneficiary: {...DEFAULT_BENEFICIARY, name, beneficiaryMsisdn}, shareableBundle});
  }

  async function handleRefresh() {
    setIsRefreshing(true);
    await ways.refetchAll();
    setIsRefreshing(false);
  }

  return {
    msisdn,
    queries,
    linkedNumbers,
    shareableBundle,
    hasOptedIn: !isProcessingError && (confirmed ?? isMaster),
    isProcessingError,
    isOptingIn: running?.kind === 'optIn' && running.numbers.includes(msisdn),
    isLoading: running !== null,
    isRefreshing,
    hitState,
    panel: upToDate(panel, queries.beneficiaries),
    showContactList,
    setPanel,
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
