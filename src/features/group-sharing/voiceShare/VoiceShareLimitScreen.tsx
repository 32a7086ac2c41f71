import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsText} from '@/component-package/ZdsText';
import {useVoiceShareStatus} from '@/core/api/account';
import {formatNumberWithSpaces, parseNumber} from '@/core/format/numbers';
import {formatSANWithPrefixZero, parseRecipient} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack, useIsStillShown} from '@/core/navigation/useGoBack';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {hexPearl} from '@/design-tokens/palette';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Backdrop, layout, OnDark, useFrameOverBackdrop, VOICE_SHARE_BAR} from './Backdrop';
import {ErrorDrawer} from './drawers';
import {mapVoiceShareError, SAME_NUMBER, showFailure, statusCodeOf} from './failures';
import {limitValueOf, MinuteLimit} from './MinuteLimit';
import {useAddVoiceBeneficiary} from './queries';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    VoiceShareLimitScreen: {selectedContact?: ContactSelection};
  }
}

const NOT_SHARED = "Voice minutes can't be shared with this number.";

export function VoiceShareLimitScreen({route}: ScreenProps<'VoiceShareLimitScreen'>) {
  const contact = route.params?.selectedContact;
  const beneficiaryMsisdn = parseRecipient(contact?.phoneNumber);
  const msisdn = useDefaultMsisdn();
  const bound = parseNumber(useVoiceShareStatus(msisdn).data?.voiceShareBalance);
  const addition = useAddVoiceBeneficiary();
  const [draft, setDraft] = useState({isLimitEnabled: false, text: ''});
  const [message, setMessage] = useState<string>();
  const limitValue = limitValueOf(draft, bound);
  const goBack = useGoBack();
  const isStillShown = useIsStillShown();
  const overBackdrop = useFrameOverBackdrop();
  useLoadingOverlay(addition.isPending);

  function onRefused(error: unknown) {
    const reason = mapVoiceShareError(statusCodeOf(error));
    if (isStillShown()) setMessage(reason);
    else showFailure({title: NOT_SHARED, message: reason});
  }

  const handleAddBeneficiary = useGuardedAction(async () => {
    if (!beneficiaryMsisdn || !limitValue) return;
    if (beneficiaryMsisdn === msisdn) return setMessage(SAME_NUMBER);
    await addition.mutateAsync({msisdn, beneficiaryMsisdn, limitValue}).then(goBack, onRefused);
  });

  if (!isRecord(contact)) return <DeadEndPage title={VOICE_SHARE_BAR.pageTitle} />;

  return (
    <ZolvaSafeAreaView
      {...VOICE_SHARE_BAR}
      {...overBackdrop}
      scrollEnabled={false}
      navStackCloseButton
      navStackCloseButtonPressed={goBack}>
      <Backdrop>
        <OnDark>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.form}>
            <View role="heading">
              <ZdsText size="HeadingS" style={styles.heading}>
                {'Set a voice limit for this \nnumber.'}
              </ZdsText>
            </View>
            <View style={styles.contact}>
              <ZolvaAvatar source="defaultAvatar" size={32} pressable={false} />
              <View style={styles.rest}>
                <ZdsText size="BodyBold" numberOfLines={1}>
                  {textOf(contact.name) || 'Unnamed Contact'}
                </ZdsText>
                <ZdsText size="Card">{formatSANWithPrefixZero(beneficiaryMsisdn)}</ZdsText>
              </View>
              <ZolvaIcon
                icon="Edit"
                size="large"
                customColor={hexPearl}
                aria-label="Choose another contact"
                onPress={goBack}
              />
            </View>
            <View style={layout.rule} />
            <MinuteLimit
              draft={draft}
              boundText={formatNumberWithSpaces(bound)}
              hint="If no limits are set, beneficiaries can access all your shareable voice."
              onChange={setDraft}
            />
          </ScrollView>
          <View style={layout.centred}>
            <ZdsButton
              variant="primary"
              size="default"
              disabled={!limitValue || !beneficiaryMsisdn}
              onPress={() => void handleAddBeneficiary()}>
              Done
            </ZdsButton>
          </View>
        </OnDark>
      </Backdrop>
      {message && (
        <ErrorDrawer
          open
          title={NOT_SHARED}
          message={message}
          button={{text: 'Add someone else', onPress: goBack}}
          onClose={() => setMessage(undefined)}
        />
      )}
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({
  form: {gap: 12},
  heading: {fontSize: 24},
  contact: {flexDirection: 'row', alignItems: 'center', gap: 12},
  rest: {flex: 1},
});
