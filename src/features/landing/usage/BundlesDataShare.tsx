import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  beneficiaryLimit,
  carriedOut,
  findBeneficiary,
  formatDecimalNumberDataShare,
  groupQueriesOf,
  useDatashareApi,
  type DataShareBeneficiary,
} from '@/features/data-sharing';
import {Section, SectionTitle} from './parts';
import {ReceivedCard} from './ReceivedCard';

type Sheet = 'info' | 'confirm' | 'removing' | 'failed';

function useReceivedData(msisdn: string) {
  const api = useDatashareApi();
  const queries = groupQueriesOf(msisdn, api);
  const list = useQuery({...ALWAYS_ANEW, ...queries.list});
  const details = useQuery({...ALWAYS_ANEW, ...queries.details});
  const sharer = list.data?.masterMsisdn;
  const entry = findBeneficiary(msisdn, (!list.isError && list.data?.beneficiaryListDetails) || []);
  const beneficiary = entry.beneficiaryMsisdn ? entry : undefined;

  return {
    isReceiving: !details.isError && details.data?.isDataShareBenefeciary,
    sharer,
    beneficiary,
    refetch: () => void Promise.all([list.refetch(), details.refetch()]),
    async stop() {
      if (!sharer || !beneficiary) throw new Error('The number is not in the list');
      await carriedOut(api.removeBeneficiary(sharer, beneficiary.beneficiaryMsisdn));
    },
  };
}

function formatUsage(beneficiary: DataShareBeneficiary) {
  const {beneficiaryUsage = '0', beneficiaryUsageUom = 'MB'} = beneficiary;
  return `Used ${formatDecimalNumberDataShare(beneficiaryUsage)} ${beneficiaryUsageUom} of ${beneficiaryLimit(beneficiary)}`;
}

/** The data that another number shares with this one, and the way to stop that. */
export function BundlesDataShare({selectedMsisdn, onOpenTerms}: {selectedMsisdn: string; onOpenTerms: () => void}) {
  const {isReceiving, sharer, beneficiary, refetch, stop} = useReceivedData(selectedMsisdn);
  const [sheet, setSheet] = useState<Sheet>();

  function showStopSheet(isOpen: boolean) {
    setSheet(isOpen ? 'confirm' : undefined);
    refetch();
  }

  const handleRemoveBeneficiary = useGuardedAction(async () => {
    setSheet('removing');
    try {
      await stop();
      showStopSheet(false);
    } catch {
      setSheet('failed');
    }
  });

  return (
    <>
      {isReceiving && (
        <>
          <Section>
            <SectionTitle size={16}>Data being shared with you.</SectionTitle>
            <ReceivedCard
              sharer={formatPhoneNumberWithSpacing(sharer)}
              onStop={() => showStopSheet(true)}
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
                  onPress={() => setSheet('info')}
                />
              )}
            </ReceivedCard>
          </Section>
          <ZolvaDivider />
        </>
      )}
      {sheet === 'info' && <InfoSheet onClose={() => setSheet(undefined)} />}
      {sheet && sheet !== 'info' && (
        <StopSheet state={sheet} onYes={handleRemoveBeneficiary} onClose={() => showStopSheet(false)} />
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

function StopSheet({state, onYes, onClose}: {state: Sheet; onYes: () => void; onClose: () => void}) {
  const isRemoving = state === 'removing';
  return (
    <ZolvaBottomSheet
      open
      dismissible={!isRemoving}
      showCloseButton={false}
      contentIcon="question"
      title="Would you like to stop receiving the shared data?"
      onDismiss={onClose}
      bottomCustomContent={
        <View style={styles.stack}>
          <ZolvaButton text="Yes" align="center" showLoader={isRemoving} onPress={onYes} />
          <ZolvaButton text="No" align="center" theme="tertiary" disabled={isRemoving} onPress={onClose} />
        </View>
      }>
      {state === 'failed' && (
        <ZolvaAlert
          icon="Fault"
          boldTitle
          title="We couldn't stop the shared data."
          description="Please try again later."
        />
      )}
    </ZolvaBottomSheet>
  );
}

const styles = StyleSheet.create({stack: {gap: 16, marginTop: 16}});
