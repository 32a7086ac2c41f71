import {useCallback, useEffect, useState} from 'react';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useWhileShown} from '@/core/navigation/useGoBack';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {permissions} from '@/platform/permissions';
import {setHappyJourney} from '@/shell/rating/appRating';
import {useFailureReport, type Failure} from './failures';
import {parseSubscriberBalance} from './format';
import {renewGroupsOf, type GroupQueries} from './queries';
import {DEFAULT_BENEFICIARY, type DataShareBeneficiary} from './records';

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

export type Management = ReturnType<typeof useManagement>;

/** The state of a manage screen and the actions behind its controls. */
export function useManagement(msisdn: string, queries: GroupQueries, ways: Ways) {
  const linkedNumbers = useDataContext().linkedNumbersData.data;
  const isMaster = Boolean(queries.subscriberDetails?.isDataShareMasterUser);
  const [panel, setPanel] = useState<Panel>();
  const [showContactList, setShowContactList] = useState(false);
  const [hitState, setHitState] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [running, setRunning] = useState<{msisdn: string; change: 'optIn' | 'optOut' | 'remove'}>();
  const [isProcessingError = false, setIsProcessingError] = useHeldWhile<boolean>(msisdn, linkedNumbers);
  // The service may confirm a change before its details show it.
  const [confirmed, setConfirmed] = useHeldWhile<boolean>(msisdn, isMaster);

  const showError = useFailureReport(failure => setPanel({kind: 'error', failure}));
  const returnToLanding = useWhileShown(ways.returnToLanding);
  const openEditor = useWhileShown(ways.openEditor);
  useContactsPermission();

  const wireForm = formatSouthAfricanPhoneNumber(msisdn);
  const linkedNumber = linkedNumbers?.find(number => formatSouthAfricanPhoneNumber(number.msisdn) === wireForm);
  const shareableBundle = linkedNumber ? parseSubscriberBalance(linkedNumber) : '';

  async function run(
    change: 'optIn' | 'optOut' | 'remove',
    steps: () => Promise<void>,
    onFailure?: (error: unknown) => void,
  ) {
    setRunning({msisdn, change});
    try {
      await steps();
    } catch (error) {
      if (onFailure) onFailure(error);
      else showError(ways.explain(error));
      // A change whose answer was lost may have gone through.
      renewGroupsOf(msisdn);
    } finally {
      setRunning(undefined);
    }
  }

  const handleOptInDataShare = useGuardedAction(() =>
    run(
      'optIn',
      async () => {
        await ways.optIn();
        await queries.refetchGroup();
        setConfirmed(true);
        setHappyJourney(true);
      },
      error => {
        const failure = ways.explainOptIn(error);
        if (failure.isLasting) setIsProcessingError(true);
        showError(failure);
      },
    ),
  );

  const handleDataShareStatus = useGuardedAction(() =>
    run('optOut', async () => {
      await ways.optOut();
      await queries.refetchGroup();
      setConfirmed(false);
      setPanel(undefined);
    }),
  );

  const handleRemoveBeneficiary = useGuardedAction((owner: string, beneficiary: string) =>
    run('remove', async () => {
      await ways.remove(owner, beneficiary);
      renewGroupsOf(owner, beneficiary);
      setPanel(undefined);
      setHappyJourney(true);
      if (beneficiary === msisdn) setTimeout(returnToLanding, SHEET_DELAY);
    }),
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
    if (beneficiaryMsisdn === wireForm) setTimeout(() => showError(ways.sameNumber));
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
    isOptingIn: running?.change === 'optIn' && running.msisdn === msisdn,
    isLoading: running !== undefined,
    isRefreshing,
    hitState,
    panel,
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
