import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {useOwnBeneficiaryDetails} from '@/core/api/account';
import {useChange} from '@/core/changes/useChange';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  formatMinutesUsed,
  stopReceivingMinutes,
  VoiceShareStopSharingBeneficiaryDrawer,
} from '@/features/group-sharing';
import {QueryView} from '@/shell/QueryView';
import {Section, SectionTitle} from './parts';
import {ReceivedCard} from './ReceivedCard';

/** The minutes that another number shares with this one, and the way to stop that. */
export function VoiceHistory({msisdn, onOpenTerms}: {msisdn: string; onOpenTerms: () => void}) {
  const received = useOwnBeneficiaryDetails(msisdn);
  const [isAsking, setIsAsking] = useState(false);
  const {run: stop, isBusy} = useChange(stopReceivingMinutes);
  const isFocused = useIsFocused();
  const master = textOf(received.data?.masterMsisdn);
  const sharer = formatSANWithPrefixZero(master);

  async function stopReceiving() {
    if (await stop({msisdn: master, beneficiaryMsisdn: msisdn})) setIsAsking(false);
  }

  if (!isFocused) return null;

  return (
    <Section>
      <SectionTitle size={16}>Voice being shared with you.</SectionTitle>
      <QueryView query={received} failed={{title: 'Could not load voice share', button: 'Refresh'}}>
        {({beneficiaryUsage, beneficiaryLimit}) => (
          <ReceivedCard sharer={sharer} onStop={() => setIsAsking(true)} onOpenTerms={onOpenTerms}>
            <ZolvaText bold>{`Used ${formatMinutesUsed(beneficiaryUsage, beneficiaryLimit)}`}</ZolvaText>
          </ReceivedCard>
        )}
      </QueryView>
      <VoiceShareStopSharingBeneficiaryDrawer
        open={isAsking}
        contactName={sharer}
        isBusy={isBusy}
        onConfirm={stopReceiving}
        onCancel={() => setIsAsking(false)}
      />
    </Section>
  );
}
