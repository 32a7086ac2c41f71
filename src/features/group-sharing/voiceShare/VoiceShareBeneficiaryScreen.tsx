import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsText} from '@/component-package/ZdsText';
import type {VoiceShareBeneficiaryDetails} from '@/core/api/records/sharing';
import {useChange} from '@/core/changes/useChange';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {navigate} from '@/core/navigation/navigationRef';
import {settings, urlOnHost} from '@/core/settings';
import {useIsDarkMode} from '@/design-system/theme';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {GradientView} from '@/platform/gradient';
import {stopReceivingMinutes} from './changes';
import {VoiceShareStopSharingBeneficiaryDrawer} from './drawers';
import {formatMinutesUsed} from './format';
import {layout, OnDark} from './VoiceShareBackdrop';

type BeneficiaryProps = {msisdn: string; details: VoiceShareBeneficiaryDetails};

const EDGE = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.235)', 'rgba(255, 255, 255, 0)'];

const openTermsCondition = () =>
  navigate('WebviewScreen', {url: urlOnHost(settings.WEB_SITE_URL, '/terms-and-conditions')});

export function VoiceShareBeneficiaryScreen({msisdn, details}: BeneficiaryProps) {
  const [isAsking, setIsAsking] = useState(false);
  const {run: stop, isBusy} = useChange(stopReceivingMinutes, {ownSuccess: true});
  const host = formatSANWithPrefixZero(details.masterMsisdn);

  async function stopVoiceShare() {
    if (await stop({msisdn: textOf(details.masterMsisdn), beneficiaryMsisdn: msisdn})) setIsAsking(false);
  }

  return (
    <>
      <OnDark>
        <View role="heading">
          <ZdsText size="HeadingS" style={[layout.centredText, styles.heading]}>
            {`${host} is sharing minutes with you.`}
          </ZdsText>
        </View>
        <VoiceShareUsageCard minUsed={details.beneficiaryUsage} limit={details.beneficiaryLimit} />
        <ZdsText size="Card" style={layout.centredText}>
          To share your minutes with somebody else, you’ll need to leave this VoiceShare group.
        </ZdsText>
        <View style={layout.room} />
        <View style={layout.centred}>
          <ZdsButton variant="primary" size="default" onPress={() => setIsAsking(true)}>
            Stop receiving voice
          </ZdsButton>
        </View>
        <View style={layout.rule} />
        <View style={layout.centred}>
          <ZdsText size="MicroRegular">By using this service you agree to our</ZdsText>
          <DimmingPressable role="link" hitSlop={12} onPress={openTermsCondition}>
            <ZdsText size="MicroBold" style={layout.link}>
              Terms and Conditions
            </ZdsText>
          </DimmingPressable>
        </View>
      </OnDark>
      <VoiceShareStopSharingBeneficiaryDrawer
        open={isAsking}
        contactName={host}
        isBusy={isBusy}
        onConfirm={stopVoiceShare}
        onCancel={() => setIsAsking(false)}
      />
    </>
  );
}

function VoiceShareUsageCard({minUsed, limit}: {minUsed?: string; limit?: string}) {
  const backgroundColor = useIsDarkMode() ? 'rgba(0, 0, 0, 0.48)' : 'rgba(255, 255, 255, 0.08)';
  return (
    <View style={[styles.card, {backgroundColor}]}>
      <GradientView colors={EDGE} angle={90} style={[styles.edge, styles.top]} />
      <ZdsText size="BodyBold" style={layout.centredText}>{`You've used ${formatMinutesUsed(minUsed, limit)}`}</ZdsText>
      <GradientView colors={EDGE} angle={90} style={[styles.edge, styles.bottom]} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {fontSize: 24},
  card: {minHeight: 80, justifyContent: 'center', padding: 16, borderRadius: 24, overflow: 'hidden'},
  edge: {position: 'absolute', left: 0, right: 0, height: 1},
  top: {top: 0},
  bottom: {bottom: 0},
});
