import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing, parseRecipient} from '@/core/format/phone';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaContactList} from '@/design-system/ZolvaContactList';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {showNotice} from '@/design-system/ZolvaToast';
import {useContactExistingMsisdn} from '@/features/buy';

type RecipientProps = {
  msisdn: string;
  /** The service has no catalogue for the number. */
  isRefused: boolean;
  onChoose: (msisdn: string) => void;
};

const REFUSED = "This number can't be recharged.";
const ERROR_DELAY = 300;
const PICKER_DELAY = 500;

/** Who is being bought for, with the picker and the sheet that ask for another number. */
export function Recipient({msisdn, isRefused, onChoose}: RecipientProps) {
  const ownNumber = useDefaultMsisdn();
  const {recents, linked} = useContactExistingMsisdn();
  // A picker that was closed without a choice still counts as open, which keeps the error sheet away.
  const [overlay, setOverlay] = useState<'none' | 'picker' | 'error'>('none');
  const [picker, setPicker] = useState({opening: 0, isDue: true});
  const isFocused = useIsFocused();
  const mustChooseAgain = isRefused && msisdn !== ownNumber && isFocused;

  useEffect(() => {
    if (!mustChooseAgain || overlay !== 'none') return;
    const timer = setTimeout(() => setOverlay('error'), ERROR_DELAY);
    return () => clearTimeout(timer);
  }, [mustChooseAgain, overlay]);

  useEffect(() => {
    if (picker.isDue) return;
    const timer = setTimeout(() => setPicker({...picker, isDue: true}), PICKER_DELAY);
    return () => clearTimeout(timer);
  }, [picker]);

  function openPicker(isDue: boolean) {
    setPicker(({opening}) => ({opening: opening + 1, isDue}));
    setOverlay('picker');
  }

  function choose(phoneNumber: string) {
    const recipient = parseRecipient(phoneNumber);
    if (!recipient) return showNotice({title: REFUSED});
    setOverlay('none');
    onChoose(recipient);
  }

  return (
    <>
      <BuyForOthersScreen selectedMsisdn={msisdn} onBuyForAnotherClick={() => openPicker(true)} />
      <ZolvaContactList
        key={picker.opening}
        showList={overlay === 'picker' && picker.isDue}
        recentContacts={recents}
        linkedContacts={linked}
        defaultcontactComponent={() =>
          msisdn !== ownNumber && <Myself msisdn={ownNumber} onPress={() => choose(ownNumber)} />
        }
        onContactSelected={({phoneNumber}) => choose(phoneNumber)}
      />
      {overlay === 'error' && mustChooseAgain && <RefusedSheet onChooseContact={() => openPicker(false)} />}
    </>
  );
}

type BuyForOthersProps = {selectedMsisdn: string; onBuyForAnotherClick: () => void};

function BuyForOthersScreen({selectedMsisdn, onBuyForAnotherClick}: BuyForOthersProps) {
  const isOwn = selectedMsisdn === useDefaultMsisdn();
  const {pressed, press} = usePressDelay();
  // Pressed texts are inverted, and would vanish on the card's own ground.
  const pressedGround = {backgroundColor: inkOf(useIsDarkMode()), borderRadius: 24};
  return (
    <View style={styles.card}>
      <ZolvaCard pressable={false} maxWidth={false} minHeight={72} padding={false}>
        <View style={[styles.columns, pressed && pressedGround]}>
          <View style={styles.captions}>
            <ZolvaText upperCase customSize={12} hitState={pressed}>
              {isOwn ? 'Buying for myself' : 'Buying for'}
            </ZolvaText>
            <ZolvaText bold upperCase customSize={12} hitState={pressed}>
              {formatPhoneNumberWithSpacing(selectedMsisdn)}
            </ZolvaText>
          </View>
          <ZolvaButton
            compact
            maxWidth={false}
            theme="tertiary"
            text={isOwn ? 'Buy for another' : 'Change number'}
            onHit={press}
            onPress={onBuyForAnotherClick}
          />
        </View>
      </ZolvaCard>
    </View>
  );
}

function Myself({msisdn, onPress}: {msisdn: string; onPress: () => void}) {
  const number = formatPhoneNumberWithSpacing(msisdn);
  return (
    <DimmingPressable role="button" aria-label={`Myself, ${number}`} onPress={onPress} style={styles.myself}>
      <ZolvaHeading customSize={20} paddingBottom={false}>
        Myself.
      </ZolvaHeading>
      <View style={styles.portrait}>
        <ZolvaAvatar source="defaultAvatar" size={32} pressable={false} />
        <ZolvaText customSize={12}>{number}</ZolvaText>
      </View>
    </DimmingPressable>
  );
}

function RefusedSheet({onChooseContact}: {onChooseContact: () => void}) {
  return (
    <ZolvaBottomSheet
      open
      aria-label={REFUSED}
      dismissible={false}
      showCloseButton={false}
      renderButtons={false}
      bottomCustomContent={
        <ZolvaButton stickyBottomPos align="center" text="Choose contact" onPress={onChooseContact} />
      }>
      <View role="alert" style={styles.refusal}>
        <ZolvaIcon icon="Info" customSize={64} />
        <ZolvaText bold customSize={26}>
          {REFUSED}
        </ZolvaText>
        <ZolvaText customSize={18}>Please choose another contact number.</ZolvaText>
      </View>
    </ZolvaBottomSheet>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: 16, marginBottom: 8},
  columns: {width: '100%', minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16},
  captions: {flex: 1, gap: 4},
  myself: {gap: 4, paddingHorizontal: 24, paddingTop: 16},
  portrait: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingLeft: 8},
  refusal: {alignItems: 'flex-start', gap: 16, paddingTop: 48},
});
