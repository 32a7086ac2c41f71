import {StyleSheet, View} from 'react-native';
import {ZdsText} from '@/component-package/ZdsText';
import {writtenRand} from '@/core/format/money';
import {useDataContext} from '@/core/homeData/useDataContext';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {namedAmount, POLICY_BASIS, POLICY_PURPOSE, PolicyActions, PolicyPage, TermsLink} from './PolicyPage';
import {hidePolicy} from './useKredaStore';

const CRITERIA = [
  "How long you've be on the Orvane network.",
  "The price plan you're currently on.",
  'When and how often you recharge.',
];

export function KredaPolicy() {
  const {dashboardData} = useDataContext();
  const amount = namedAmount(writtenRand(dashboardData.data?.unifiedBalances?.loanBalance?.loanableAmount));

  return (
    <PolicyPage>
      <View style={styles.texts}>
        <ZolvaIcon icon="Kreda" customSize={40} align="left" />
        <ZdsText size="HeadingS">{`You qualify for an advance of ${amount}`}</ZdsText>
        <ZdsText size="MicroLight" style={styles.text}>
          {POLICY_PURPOSE}
        </ZdsText>
        <ZdsText size="BodyBold">{POLICY_BASIS}</ZdsText>
        <View style={styles.criteria}>
          {CRITERIA.map(criterion => (
            <View key={criterion} style={styles.criterion}>
              <View aria-hidden style={styles.bullet}>
                <ZdsText size="HeadingS">.</ZdsText>
              </View>
              <ZdsText size="MicroLight" style={styles.text}>
                {criterion}
              </ZdsText>
            </View>
          ))}
        </View>
      </View>
      <PolicyActions>
        <ZolvaButton text="Buy with Kreda" align="center" testID="buy-with-kreda-button" onPress={hidePolicy} />
        <TermsLink />
      </PolicyActions>
    </PolicyPage>
  );
}

const styles = StyleSheet.create({
  texts: {gap: 16},
  text: {flexShrink: 1, fontSize: 16, lineHeight: 22},
  criteria: {gap: 8, paddingLeft: 8},
  criterion: {flexDirection: 'row', gap: 8},
  // A full stop stands on the base line; this lifts it to the middle of the first line.
  bullet: {marginTop: -10},
});
