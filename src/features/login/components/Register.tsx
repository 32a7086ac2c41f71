import {StyleSheet, View} from 'react-native';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {registerTypes, type RegisterType} from '../formFlow';
import {Step} from './FormFrame';
import {LegalLinks} from './LegalLinks';

type RegisterProps = {
  onRegisterType: (way: RegisterType) => void;
  onShowTandC: () => void;
  openPrivacyPolicy: () => void;
};

const ways = [
  {
    itemIcon: 'Phone',
    title: 'Have an Orvane number?',
    body: 'Use your number and get started quickly. You will need to receive an SMS.',
    value: registerTypes.default,
  },
  {
    itemIcon: 'Email',
    title: 'Can’t receive an SMS right now?',
    body: 'No worries, you can use your eMail address instead.',
    value: registerTypes.email,
  },
  {
    itemIcon: 'Wifi',
    title: 'Home internet subscriber?',
    body: 'Please use your eMail address to create your Orvane ID.',
    value: registerTypes.router,
  },
].map(way => ({...way, titleNumberOfLines: 2, bodyNumberOfLines: 3}));

export function Register({onRegisterType, onShowTandC, openPrivacyPolicy}: RegisterProps) {
  return (
    <Step>
      <ZolvaHeading paddingBottom={false}>Create your Orvane ID.</ZolvaHeading>
      <ZolvaListView
        items={ways}
        parentStyleCard
        clearHitState
        onPress={({selectedItem}) => onRegisterType(selectedItem.value)}
      />
      <View style={styles.smallPrint}>
        <ZolvaText align="center">By continuing you agree to the</ZolvaText>
        <LegalLinks termsLabel="T&Cs" onTerms={onShowTandC} onPrivacyPolicy={openPrivacyPolicy} />
        <ZolvaText align="center" size="small">
          Backend data will be collected for troubleshooting, reporting, and monitoring purposes.
        </ZolvaText>
      </View>
    </Step>
  );
}

const styles = StyleSheet.create({
  smallPrint: {marginTop: 'auto', paddingTop: 16},
});
