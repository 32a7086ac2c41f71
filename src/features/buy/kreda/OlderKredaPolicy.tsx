import {StyleSheet, View} from 'react-native';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {zolvaTokens} from '@/design-tokens/tokens';
import {namedAmount, POLICY_BASIS, POLICY_PURPOSE, PolicyActions, PolicyPage, TermsLink} from './PolicyPage';

type OlderKredaPolicyProps = {kredaValue?: string; handleShowKredaPolicy?: () => void};

const CRITERIA = [
  "How long you've be on the Orvanenetwork.",
  'The price plan you currently on.',
  'When and how often you recharge.',
];

/** The advance policy as the older recharge screen shows it: a whole page, frame included. */
export function OlderKredaPolicy({kredaValue, handleShowKredaPolicy}: OlderKredaPolicyProps) {
  return (
    <PolicyPage>
      <View style={styles.texts}>
        <ZolvaIcon icon="Kreda" customSize={65} align="left" />
        <ZolvaText bold size="extraLarge">
          {'You qualify for an\nadvance of'}
        </ZolvaText>
        <FormatText styles={['extraBold', 'fontSize']} fontSize={50}>
          {namedAmount(kredaValue)}
        </FormatText>
        <ZolvaText size="medium">{POLICY_PURPOSE}</ZolvaText>
        <ZolvaText bold size="medium">
          {POLICY_BASIS}
        </ZolvaText>
        {CRITERIA.map(criterion => (
          <View key={criterion} style={styles.criterion}>
            <ZolvaText bold colorFixed={zolvaTokens.zolvaBaseOptionsColourSunshine}>
              |
            </ZolvaText>
            <ZolvaText style={styles.shrink}>{criterion}</ZolvaText>
          </View>
        ))}
      </View>
      <PolicyActions>
        <TermsLink />
        <ZolvaButton text="Buy with Kreda" align="center" testID="buy-with-kreda" onPress={handleShowKredaPolicy} />
      </PolicyActions>
    </PolicyPage>
  );
}

const styles = StyleSheet.create({
  texts: {gap: 16},
  criterion: {flexDirection: 'row', gap: 8},
  shrink: {flexShrink: 1},
});
