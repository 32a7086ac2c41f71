import {StyleSheet, View} from 'react-native';
import type {DisabilityStatus} from '@/core/api/records/user';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {digitsOf} from '@/core/format/values';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {settings, urlOnHost} from '@/core/settings';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {MenuCard} from '../components/MenuCard';
import {openOutside} from '../openOutside';
import {detailsOf, type DisabilityDetails} from './contactMethod';
import {DeregisterForm} from './DeregisterForm';
import {INVITATION} from './LandingScreen';
import {RegisterScreen, type RegisterScreenProps} from './RegisterScreen';

type RegisteredProps = RegisterScreenProps & {disability: DisabilityStatus; isRegistered: boolean};

const TALL_WINDOW = 820;

const RELAY_ROWS = [
  {title: 'WhatsApp', itemIcon: 'WhatsappSquare', link: settings.RELAY_CHAT_URL},
  {title: 'Chatbot', itemIcon: 'Chat', link: urlOnHost(settings.WEB_SITE_URL, '/home/accessibility')},
  {title: 'Call', itemIcon: 'CallUs', link: `tel:${settings.ACCESSIBILITY_PHONE}`},
  {title: 'SMS', itemIcon: 'Sms', link: `sms:${digitsOf(settings.ACCESSIBILITY_SMS)}`},
];

/** The body of the accessibility screen: the status, unless a form has the page. */
export function Registered({disability, isRegistered, ...form}: RegisteredProps) {
  const {screen, setScreen} = form;
  const isShort = useAppDimensions(state => state.appDimensions.height < TALL_WINDOW);
  const details = detailsOf(disability);

  if (screen === 'Deregister')
    return <DeregisterForm disabilityDetails={details} onStatus={() => setScreen('Registered')} />;
  if (screen !== 'Registered') return <RegisterScreen {...form} />;
  return (
    <FormStep
      isButtonInline={isShort}
      button={{
        text: isRegistered ? 'Deregister' : 'Register',
        onPress: () => setScreen(isRegistered ? 'Deregister' : 'Landing'),
      }}>
      <ZolvaHeading customSize={34} paddingBottom={false}>
        Communicate your way.
      </ZolvaHeading>
      <ZolvaText customSize={16}>
        Have real-time conversations with friends, family or companies. Use the National Relay Service to communicate
        using text, speech or sign language – whichever works best for you.
      </ZolvaText>
      <MenuCard items={RELAY_ROWS} onPress={({selectedItem}) => openOutside(selectedItem.link)} />
      <ZolvaHeading customSize={34} paddingBottom={false} style={styles.second}>
        Priority support.
      </ZolvaHeading>
      {isRegistered ? <Details {...details} /> : <ZolvaText customSize={16}>{INVITATION}</ZolvaText>}
    </FormStep>
  );
}

function Details({cellphone, email, preferredContact}: DisabilityDetails) {
  const facts = [
    ['Registered', 'Yes'],
    ['Cellphone number', formatPhoneNumberWithSpacing(cellphone)],
    ['eMail address ', email],
    ['Preferred contact method', preferredContact.join(',')],
  ];
  return facts
    .filter(([, value]) => value)
    .map(([label, value]) => (
      <View key={label}>
        <ZolvaText>{label}</ZolvaText>
        <ZolvaText bold customSize={16}>
          {value}
        </ZolvaText>
      </View>
    ));
}

const styles = StyleSheet.create({second: {marginTop: 16}});
