import {useState} from 'react';
import {formatSouthAfricanPhoneNumber as wireForm} from '@/core/format/phone';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useRunningChange, type Failure} from './changes';
import {parseSubscriberBalance} from './format';
import type {GroupQueries} from './queries';
import {findBeneficiary, type DataShareBeneficiary, type DataShareBeneficiaryList} from './records';

/** What the manage screen's one sheet shows. */
export type Panel =
  | {kind: 'info' | 'stopSharing' | 'stopReceiving'}
  | {kind: 'editor' | 'removal'; beneficiary: DataShareBeneficiary}
  | {kind: 'error'; failure: Failure};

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

export type SubscriberState = ReturnType<typeof useDataShareState>;

/** What a manage screen shows of one number, with the setters that its handlers need. */
export function useDataShareState(msisdn: string, queries: GroupQueries) {
  const linkedNumbers = useDataContext().linkedNumbersData.data;
  const isMaster = Boolean(queries.subscriberDetails?.isDataShareMasterUser);
  const [panel, setPanel] = useState<Panel>();
  const [showContactList, setShowContactList] = useState(false);
  const [hitState, setHitState] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const running = useRunningChange();
  const [isProcessingError = false, setIsProcessingError] = useHeldWhile<boolean>(msisdn, linkedNumbers);
  // The service may confirm a change before its details show it.
  const [confirmed, setHasOptedIn] = useHeldWhile<boolean>(msisdn, isMaster);

  const linkedNumber = linkedNumbers?.find(number => wireForm(number.msisdn) === wireForm(msisdn));

  return {
    msisdn,
    queries,
    linkedNumbers,
    shareableBundle: linkedNumber ? parseSubscriberBalance(linkedNumber) : '',
    hasOptedIn: !isProcessingError && (confirmed ?? isMaster),
    isProcessingError,
    isOptingIn: running?.kind === 'optIn' && running.numbers.includes(msisdn),
    isLoading: running !== null,
    isRefreshing,
    hitState,
    panel: upToDate(panel, queries.beneficiaries),
    showContactList,
    setPanel,
    setShowContactList,
    setHitState,
    setIsRefreshing,
    setIsProcessingError,
    setHasOptedIn,
  };
}
