import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsDrawer} from '@/component-package/ZdsDrawer';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {removeVoiceShareBeneficiary, useOwnBeneficiaryDetails} from '@/core/api/account';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {showLoading} from '@/core/stores/overlay';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaLoadingIndicator} from '@/design-system/ZolvaLoadingIndicator';
import {ZolvaText} from '@/design-system/ZolvaText';
import {tokens} from '@/design-tokens/tokens';
import {Panel, Section, SectionTitle} from './parts';
import {refreshRecords} from './queries';
import {formatVoiceShareMin, reasonOf} from './received';
import {ReceivedCard} from './ReceivedCard';

/** The minutes that another number shares with this one, and the way to stop that. */
export function VoiceHistory({msisdn, onOpenTerms}: {msisdn: string; onOpenTerms: () => void}) {
  const {data: details, isLoading, isError, isFetching, refetch} = useOwnBeneficiaryDetails(msisdn);
  const [isAsking, setIsAsking] = useState(false);
  const [failure, setFailure] = useState<string>();
  const isFocused = useIsFocused();
  const master = textOf(details?.masterMsisdn);
  const sharer = formatSANWithPrefixZero(master);

  const stop = useGuardedAction(async () => {
    setIsAsking(false);
    const release = showLoading();
    await removeVoiceShareBeneficiary({msisdn: master, beneficiaryMsisdn: msisdn}).catch(error =>
      setFailure(reasonOf(error)),
    );
    await refreshRecords(msisdn).finally(release);
  });

  if (!isFocused) return null;
  const used = formatVoiceShareMin(details?.beneficiaryUsage);
  const limit =
    details?.beneficiaryLimit === 'Unlimited' ? 'Unlimited' : formatVoiceShareMin(details?.beneficiaryLimit);

  return (
    <Section>
      <SectionTitle size={16}>Voice being shared with you.</SectionTitle>
      {master && !isError ? (
        <ReceivedCard sharer={sharer} onStop={() => setIsAsking(true)} onOpenTerms={onOpenTerms}>
          <ZolvaText bold>{`Used ${used} MIN of ${limit} MIN`}</ZolvaText>
        </ReceivedCard>
      ) : (
        <Panel>{isLoading ? <Waiting /> : <NotLoaded isFetching={isFetching} onRetry={() => void refetch()} />}</Panel>
      )}
      <StopDrawer sharer={sharer} open={isAsking} onYes={stop} onClose={() => setIsAsking(false)} />
      <ZdsDrawer open={failure !== undefined} size="small" showCloseSection onClose={() => setFailure(undefined)}>
        <View role="alert" style={styles.message}>
          <ZdsIcon name="Info" size={52} colour={tokens.zolvaBaseOptionsColourNavy} />
          <ZdsText size="HeadingS">Error stopping voice share</ZdsText>
          <ZdsText>{failure}</ZdsText>
        </View>
      </ZdsDrawer>
    </Section>
  );
}

function Waiting() {
  return (
    <View style={styles.waiting}>
      <ZolvaLoadingIndicator />
    </View>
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

type StopDrawerProps = {sharer: string; open: boolean; onYes: () => void; onClose: () => void};

function StopDrawer({sharer, open, onYes, onClose}: StopDrawerProps) {
  const ink = inkOf(useIsDarkMode());
  // The drawer brings 48 of its own.
  const paddingBottom = Math.max(useSafeInsets().bottom - 48, 0) + 24;
  return (
    <ZdsDrawer open={open} onClose={onClose}>
      <View style={[styles.message, styles.rest]}>
        <ZdsIcon name="Question" size={52} colour={ink} />
        <ZdsText size="HeadingS">{`Would you like to stop receiving voice minutes from ${sharer}?`}</ZdsText>
      </View>
      <View style={[styles.buttons, {paddingBottom}]}>
        <ZdsButton variant="primary" size="default" onPress={onYes}>
          Yes
        </ZdsButton>
        <ZdsButton variant="secondary" size="default" onPress={onClose}>
          No
        </ZdsButton>
      </View>
    </ZdsDrawer>
  );
}

const styles = StyleSheet.create({
  waiting: {alignItems: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  rest: {flex: 1},
  message: {gap: 16, paddingTop: 16},
  buttons: {alignItems: 'center', gap: 16},
});
