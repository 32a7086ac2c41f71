import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {removeVoiceShareBeneficiary, useOwnBeneficiaryDetails} from '@/core/api/account';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {showLoading} from '@/core/stores/overlay';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  formatMinutesUsed,
  stopFailureOf,
  VoiceShareStopSharingBeneficiaryDrawer,
  type Failure,
} from '@/features/group-sharing';
import {Panel, Section, SectionTitle, Waiting} from './parts';
import {ReceivedCard} from './ReceivedCard';

type VoiceHistoryProps = {msisdn: string; onOpenTerms: () => void; onFailure: (failure: Failure) => void};

/** The minutes that another number shares with this one, and the way to stop that. */
export function VoiceHistory({msisdn, onOpenTerms, onFailure}: VoiceHistoryProps) {
  const {data: details, isLoading, isError, isFetching, refetch} = useOwnBeneficiaryDetails(msisdn);
  const [isAsking, setIsAsking] = useState(false);
  const isFocused = useIsFocused();
  const master = textOf(details?.masterMsisdn);
  const sharer = formatSANWithPrefixZero(master);

  const stop = useGuardedAction(async () => {
    setIsAsking(false);
    const release = showLoading();
    await removeVoiceShareBeneficiary({msisdn: master, beneficiaryMsisdn: msisdn}).catch(error =>
      onFailure(stopFailureOf(error)),
    );
    await queryClient.invalidateQueries({queryKey: keys.voiceShareStatus(msisdn)}).finally(release);
  });

  if (!isFocused) return null;

  return (
    <Section>
      <SectionTitle size={16}>Voice being shared with you.</SectionTitle>
      {master && !isError ? (
        <ReceivedCard sharer={sharer} onStop={() => setIsAsking(true)} onOpenTerms={onOpenTerms}>
          <ZolvaText
            bold>{`Used ${formatMinutesUsed(details?.beneficiaryUsage, details?.beneficiaryLimit)}`}</ZolvaText>
        </ReceivedCard>
      ) : (
        <Panel>{isLoading ? <Waiting /> : <NotLoaded isFetching={isFetching} onRetry={() => void refetch()} />}</Panel>
      )}
      <VoiceShareStopSharingBeneficiaryDrawer
        open={isAsking}
        contactName={sharer}
        onConfirm={stop}
        onCancel={() => setIsAsking(false)}
      />
    </Section>
  );
}

function NotLoaded({isFetching, onRetry}: {isFetching: boolean; onRetry: () => void}) {
  return (
    <View style={styles.row}>
      <View style={styles.rest}>
        <ZolvaText>Could not load voice share</ZolvaText>
      </View>
      <ZolvaButton
        text="Refresh"
        theme="secondary"
        compact
        maxWidth={false}
        showLoader={isFetching}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  rest: {flex: 1},
});
