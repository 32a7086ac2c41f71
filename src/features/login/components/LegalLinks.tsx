import {StyleSheet, View} from 'react-native';
import {ZolvaText} from '@/design-system/ZolvaText';
import {TextLink} from './TextLink';

type LegalLinksProps = {
  termsLabel: string;
  customSize?: number;
  colorFixed?: string;
  onTerms: () => void;
  onPrivacyPolicy: () => void;
};

export function LegalLinks({termsLabel, onTerms, onPrivacyPolicy, ...look}: LegalLinksProps) {
  return (
    <View style={styles.row}>
      <TextLink {...look} bold underline onPress={onTerms}>
        {termsLabel}
      </TextLink>
      <ZolvaText {...look}>{' and '}</ZolvaText>
      <TextLink {...look} bold underline onPress={onPrivacyPolicy}>
        Privacy Policy
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  // The links' touch targets reach into the lines above and below.
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: -10, zIndex: 1},
});
