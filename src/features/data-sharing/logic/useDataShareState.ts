import {useState} from 'react';
import {useChange} from '@/core/changes/useChange';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useFollowed} from '@/core/interaction/useFollowed';
import {switchDataShare} from '../changes';
import type {GroupQueries} from '../queries';
import {findBeneficiary, type DataShareBeneficiary, type DataShareBeneficiaryList} from '../records';
import type {Failure} from '../refusals';
import {parseSubscriberBalance} from '../rules/format';

/** What the manage screen's one sheet shows. */
export type SheetPanel =
  | {kind: 'info' | 'stopSharing'}
  | {kind: 'stopReceiving'; from: string}
  | {kind: 'editor' | 'removal'; beneficiary: DataShareBeneficiary}
  | {kind: 'error'; failure: Failure};

/** The editor follows the list, which may bring a newer limit than its slot showed when it was pressed. */
function upToDate(panel: SheetPanel | undefined, list?: DataShareBeneficiaryList) {
  if (panel?.kind !== 'editor') return panel;
  const beneficiary = findBeneficiary(panel.beneficiary.beneficiaryMsisdn, list?.beneficiaryListDetails ?? []);
  return beneficiary.isNew ? panel : {...panel, beneficiary};
}

export type SubscriberState = ReturnType<typeof useDataShareState>;

/** What a manage screen shows of one number, with the setters that its handlers need. */
export function useDataShareState(msisdn: string, queries: GroupQueries) {
  const linked = useDataContext().linkedNumbersData;
  const isMaster = Boolean(queries.subscriberDetails?.isDataShareMasterUser);
  const [panel, setPanel] = useState<SheetPanel>();
  const [showContactList, setShowContactList] = useState(false);
  const [hitState, setHitState] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const sharing = useChange(switchDataShare, {ownEnding: true, ownSuccess: true});
  // The service may confirm a change before its details show it.
  const [isSharing, setHasOptedIn] = useFollowed(isMaster);
  // The list of numbers under which an opt-in was refused for good: a newer one may tell otherwise.
  const [refusedUnder, setRefusedUnder] = useState<typeof linked.data>();
  const isProcessingError = refusedUnder !== undefined && refusedUnder === linked.data;

  const sending = sharing.sending?.msisdn === msisdn ? sharing.sending.isOn : undefined;
  const linkedNumber = linked.data?.find(
    number => formatSouthAfricanPhoneNumber(number.msisdn) === formatSouthAfricanPhoneNumber(msisdn),
  );

  return {
    msisdn,
    queries,
    linkedNumbers: linked.data,
    /** Unknown when the detailed list of numbers failed: the quick one does not tell what a number can share. */
    shareableBundle: linked.isLoadingError ? undefined : linkedNumber ? parseSubscriberBalance(linkedNumber) : '',
    isBalanceLoading: linked.isLoading,
    hasFailed: queries.subscriberDetailsError || queries.beneficiariesError || linked.isError,
    hasOptedIn: sending ?? (isSharing && !isProcessingError),
    isProcessingError,
    /** A change to some group is under way, or what it altered is being read. */
    isLoading: sharing.isBusy,
    isRefreshing,
    hitState,
    panel: upToDate(panel, queries.beneficiaries),
    showContactList,
    setPanel,
    setShowContactList,
    setHitState,
    setIsRefreshing,
    holdSwitchOff: () => setRefusedUnder(linked.data),
    setHasOptedIn,
    switchDataShare: sharing.run,
    async refetchBalance() {
      if (linked.isError) await linked.refetch();
    },
  };
}
