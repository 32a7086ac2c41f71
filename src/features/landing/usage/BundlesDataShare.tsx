import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {UNKNOWN} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  beneficiaryLimit,
  findBeneficiary,
  formatDecimalNumberDataShare,
  groupQueriesOf,
  leaveDataShare,
  type DataShareBeneficiary,
} from '@/features/data-sharing';
import {FallOut} from '@/shell/FallOut';
import {useWasInSight} from './queries';
import {ReceivedCard} from './ReceivedCard';
import {ReceivedSection} from './ReceivedSection';

const LOAD_FAILED = "Your DataShare couldn't load.";

function useReceivedData(msisdn: string) {
  const queries = groupQueriesOf(msisdn);
  const list = useQuery({...ALWAYS_ANEW, ...queries.list});
  const details = useQuery({...ALWAYS_ANEW, ...queries.details});
  const beneficiary = findBeneficiary(msisdn, list.data?.beneficiaryListDetails ?? []);

  return {
    details: {...details, refetch: () => void Promise.all([list.refetch(), details.refetch()])},
    isReceiving: details.data?.isDataShareBenefeciary === true && !list.isPending,
    isFetching: list.isFetching,
    sharer: list.data?.masterMsisdn,
    beneficiary: beneficiary.isNew ? undefined : beneficiary,
  };
}

function formatUsage(beneficiary: DataShareBeneficiary) {
  const {beneficiaryUsage, beneficiaryUsageUom = 'MB'} = beneficiary;
  const used = beneficiaryUsage ? `${formatDecimalNumberDataShare(beneficiaryUsage)} ${beneficiaryUsageUom}` : UNKNOWN;
  return `Used ${used} of ${beneficiaryLimit(beneficiary)}`;
}

/** The data that another number shares with this one, and the way to stop that. */
export function BundlesDataShare({selectedMsisdn, onOpenTerms}: {selectedMsisdn: string; onOpenTerms: () => void}) {
  const {details, isReceiving, isFetching, sharer, beneficiary} = useReceivedData(selectedMsisdn);
  const wasInSight = useWasInSight(isReceiving);
  const [showsInfo, setShowsInfo] = useState(false);
  // Whoever shared when the question was asked: a newer list may name nobody, or this number itself.
  const [asksToLeave, setAsksToLeave] = useState<string>();
  const {run: leave, isBusy} = useChange(leaveDataShare, {ownLoader: true, ownSuccess: true});

  function showStopSheet(ownerMsisdn?: string) {
    setAsksToLeave(ownerMsisdn);
    details.refetch();
  }

  async function handleRemoveBeneficiary(ownerMsisdn: string) {
    if (await leave({ownerMsisdn, beneficiaryMsisdn: selectedMsisdn})) setAsksToLeave(undefined);
  }

  return (
    <>
      {wasInSight && (
        <ReceivedSection
          title="Data being shared with you."
          status={details}
          failed={{title: LOAD_FAILED}}
          isReceiving={isReceiving}>
          {sharer ? (
            <ReceivedCard
              sharer={formatPhoneNumberWithSpacing(sharer)}
              onStop={() => showStopSheet(sharer)}
              onOpenTerms={onOpenTerms}>
              {beneficiary && (
                <ZolvaButton
                  type="hyperLink"
                  bold
                  align="left"
                  padding={false}
                  icon="Info"
                  iconAlignment="right"
                  text={formatUsage(beneficiary)}
                  onPress={() => setShowsInfo(true)}
                />
              )}
            </ReceivedCard>
          ) : (
            <FallOut customHeading={LOAD_FAILED} isFetching={isFetching} refetch={details.refetch} />
          )}
        </ReceivedSection>
      )}
      {showsInfo && <InfoSheet onClose={() => setShowsInfo(false)} />}
      {asksToLeave && (
        <StopSheet isBusy={isBusy} onYes={() => handleRemoveBeneficiary(asksToLeave)} onClose={() => showStopSheet()} />
      )}
    </>
  );
}

function InfoSheet({onClose}: {onClose: () => void}) {
  return (
    <ZolvaBottomSheet
      open
      showCloseButton
      title="Data is being shared with you."
      subTitle="This data being shared with you will be used first before your own data."
      onDismiss={onClose}>
      <View style={styles.stack}>
        <ZolvaText>
          DataShare allows you to easily share your contract or monthly data with up to 5 Orvane numbers.
        </ZolvaText>
        <ZolvaText>
          The main account holder can activate DataShare and manage beneficiaries on the Orvane app.
        </ZolvaText>
      </View>
    </ZolvaBottomSheet>
  );
}

function StopSheet({isBusy, onYes, onClose}: {isBusy: boolean; onYes: () => void; onClose: () => void}) {
  return (
    <ZolvaBottomSheet
      open
      showCloseButton={false}
      contentIcon="question"
      title="Would you like to stop receiving the shared data?"
      onDismiss={onClose}
      bottomCustomContent={
        <View style={styles.stack}>
          <ZolvaButton text="Yes" align="center" showLoader={isBusy} disabled={isBusy} onPress={onYes} />
          <ZolvaButton text="No" align="center" theme="tertiary" disabled={isBusy} onPress={onClose} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({stack: {gap: 16, marginTop: 16}});
