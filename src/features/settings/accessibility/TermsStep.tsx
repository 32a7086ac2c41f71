import {StyleSheet, View} from 'react-native';
import {privacyPolicyUrl} from '@/core/config/legalPages';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {openOutside} from '../openOutside';

const BULLET = {customSize: 16, listItemStyleBullet: true};

export function TermsStep({isLoading, onAccept}: {isLoading: boolean; onAccept: () => void}) {
  return (
    <FormStep button={{text: 'I agree', showLoader: isLoading, onPress: onAccept}}>
      <ZolvaHeading>Terms and conditions.</ZolvaHeading>
      <ZolvaText {...BULLET}>I declare that the information provided is true and correct.</ZolvaText>
      <ZolvaText {...BULLET}>
        I permit Orvane to process my personal information for access to the National Relay Service and/or provide
        priority device-repair services.
      </ZolvaText>
      <View style={styles.line}>
        <ZolvaText {...BULLET}>I agree to the</ZolvaText>
        <ZolvaButton
          text="Privacy Policy"
          type="hyperLink"
          underLine
          padding={false}
          maxWidth={false}
          upperCase={false}
          customFontSize={16}
          onPress={() => openOutside(privacyPolicyUrl())}
        />
      </View>
    </FormStep>
  );
}

const styles = StyleSheet.create({line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4}});
