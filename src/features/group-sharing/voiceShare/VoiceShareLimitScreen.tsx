import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsText} from '@/component-package/ZdsText';
import {useVoiceShareStatus} from '@/core/api/account';
import {useChange} from '@/core/changes/useChange';
import {formatNumberWithSpaces} from '@/core/format/numbers';
import {formatSANWithPrefixZero, parseRecipient} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown, useGoBack} from '@/core/navigation/useGoBack';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {hexPearl} from '@/design-tokens/palette';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {shareMinutes} from './changes';
import {ErrorDrawer} from './drawers';
import {NOT_SHARED, SAME_NUMBER} from './failures';
import {highestLimitOf} from './format';
import {limitValueOf, MinuteLimit} from './MinuteLimit';
import {layout, OnDark, useFrameOverBackdrop, VOICE_SHARE_BAR, VoiceShareBackdrop} from './VoiceShareBackdrop';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    VoiceShareLimitScreen: {selectedContact?: ContactSelection};
  }
}

export function VoiceShareLimitScreen({route}: ScreenProps<'VoiceShareLimitScreen'>) {
  const contact = route.params?.selectedContact;
  const beneficiaryMsisdn = parseRecipient(contact?.phoneNumber);
  const msisdn = useDefaultMsisdn();
  const {data: status} = useVoiceShareStatus(msisdn);
  const bound = status ? highestLimitOf(status.voiceShareBalance) : 0;
  const {run: share, isBusy, ending, close} = useChange(shareMinutes, {ownEnding: true, ownSuccess: true});
  const [draft, setDraft] = useState({isLimitEnabled: false, text: ''});
  const [isOwnNumber, setIsOwnNumber] = useState(false);
  const limitValue = limitValueOf(draft, bound);
  const goBack = useGoBack();
  const closeWhenShown = useCloseWhenShown();
  const overBackdrop = useFrameOverBackdrop();
  const problem = isOwnNumber
    ? {title: NOT_SHARED, description: SAME_NUMBER}
    : ending && ending.kind !== 'done' && ending.words;

  async function handleAddBeneficiary() {
    if (!beneficiaryMsisdn || !limitValue) return;
    if (beneficiaryMsisdn === msisdn) return setIsOwnNumber(true);
    const how = await share({msisdn, beneficiaryMsisdn, limitValue});
    if (how?.kind === 'done' || (how?.kind === 'unconfirmed' && how.isTold)) closeWhenShown();
  }

  function closeProblem() {
    setIsOwnNumber(false);
    close();
    // The page behind tells whether an unconfirmed contact has been added.
    if (ending?.kind === 'unconfirmed') goBack();
  }

  if (!isRecord(contact)) return <DeadEndPage title={VOICE_SHARE_BAR.pageTitle} />;

  return (
    <ZolvaSafeAreaView
      {...VOICE_SHARE_BAR}
      {...overBackdrop}
      scrollEnabled={false}
      navStackCloseButton
      navStackCloseButtonPressed={goBack}>
      <VoiceShareBackdrop>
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
              disabled={!limitValue || !beneficiaryMsisdn || isBusy}
              onPress={() => void handleAddBeneficiary()}>
              Done
            </ZdsButton>
          </View>
        </OnDark>
      </VoiceShareBackdrop>
      {problem && (
        <ErrorDrawer
          title={problem.title}
          message={problem.description}
          button={
            problem.title === NOT_SHARED
              ? {text: 'Add someone else', onPress: goBack}
              : {text: 'Done', onPress: closeProblem}
          }
          onClose={closeProblem}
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
