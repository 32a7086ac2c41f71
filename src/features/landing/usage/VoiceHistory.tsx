import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {useOwnBeneficiaryDetails} from '@/core/api/account';
import type {VoiceShareStatus} from '@/core/api/records/sharing';
import {useChange} from '@/core/changes/useChange';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  formatMinutesUsed,
  stopReceivingMinutes,
  VoiceShareStopSharingBeneficiaryDrawer,
} from '@/features/group-sharing';
import {QueryView, type Query} from '@/shell/QueryView';
import {useWasInSight} from './queries';
import {ReceivedCard} from './ReceivedCard';
import {ReceivedSection} from './ReceivedSection';

type VoiceHistoryProps = {msisdn: string; status: Query<VoiceShareStatus>; onOpenTerms: () => void};

const FAILED = {title: 'Could not load voice share', button: 'Refresh'};

/** The minutes that another number shares with this one, and the way to stop that. */
export function VoiceHistory({msisdn, status, onOpenTerms}: VoiceHistoryProps) {
  const isReceiving = status.data?.isBeneficiary === true;
  const wasInSight = useWasInSight(isReceiving);
  const received = useOwnBeneficiaryDetails(msisdn, isReceiving);
  const [isAsking, setIsAsking] = useState(false);
  const {run: stop, isBusy} = useChange(stopReceivingMinutes, {ownSuccess: true});
  const isFocused = useIsFocused();
  const master = textOf(received.data?.masterMsisdn);
  const sharer = formatSANWithPrefixZero(master);

  async function stopReceiving() {
    if (await stop({msisdn: master, beneficiaryMsisdn: msisdn})) setIsAsking(false);
  }

  if (!isFocused || !wasInSight) return null;

  return (
    <>
      <ReceivedSection title="Voice being shared with you." status={status} failed={FAILED} isReceiving={isReceiving}>
        <QueryView query={received} failed={FAILED}>
          {({beneficiaryUsage, beneficiaryLimit}) => (
            <ReceivedCard sharer={sharer} onStop={() => setIsAsking(true)} onOpenTerms={onOpenTerms}>
              <ZolvaText bold>{`Used ${formatMinutesUsed(beneficiaryUsage, beneficiaryLimit)}`}</ZolvaText>
            </ReceivedCard>
          )}
        </QueryView>
      </ReceivedSection>
      <VoiceShareStopSharingBeneficiaryDrawer
        open={isAsking}
        contactName={sharer}
        isBusy={isBusy}
        onConfirm={stopReceiving}
        onCancel={() => setIsAsking(false)}
      />
    </>
  );
}
