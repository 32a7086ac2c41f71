import {StyleSheet, View} from 'react-native';
import {textOf, type LooseValue} from '@/core/format/values';
import {ZolvaText} from '@/design-system/ZolvaText';

type Fact = [label: LooseValue, value: LooseValue];

/** The rows of a confirmation or a summary: each label over its value. A row without a value is left out. */
export function Facts({facts}: {facts: Fact[]}) {
  const rows = facts.map(fact => fact.map(textOf)).filter(([, value]) => value);
  return (
    <View style={styles.facts}>
      {rows.map(([label, value], index) => (
        <View key={index} style={styles.fact}>
          <ZolvaText>{label}</ZolvaText>
          <ZolvaText bold customSize={18}>
            {value}
          </ZolvaText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({facts: {gap: 16, paddingBottom: 40}, fact: {gap: 2}});
