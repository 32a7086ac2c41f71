import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {ZolvaAccordion} from '@/design-system/ZolvaAccordion';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {FormattedBundle} from '@/features/buy';

export function OrderSummary({bundle, recipient}: {bundle: FormattedBundle; recipient: string}) {
  const [active, setActive] = useState(true);
  const lines = (
    <View style={styles.lines}>
      <Line label="Buying" value={bundle.text} />
      <Line label="Validity" value={bundle.filter} />
      <Line label="Purchasing for" value={formatPhoneNumberWithSpacing(recipient)} />
    </View>
  );

  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <View style={styles.total}>
          <ZolvaAccordion
            align="left"
            items={[{title: 'Total', active, children: lines, onPress: () => setActive(!active)}]}
          />
        </View>
        <View style={styles.price}>
          <ZolvaText bold customSize={20}>
            {textOf(bundle.displayName1)}
          </ZolvaText>
        </View>
      </View>
      {!active && (
        <View style={styles.hint}>
          <ZolvaText>Tap to see order summary.</ZolvaText>
        </View>
      )}
    </View>
  );
}

function Line({label, value}: {label: string; value?: string}) {
  return (
    <View>
      <ZolvaText>{label}</ZolvaText>
      <ZolvaText bold>{textOf(value)}</ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {paddingHorizontal: 8, paddingBottom: 16},
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  total: {flex: 1},
  price: {paddingTop: 14, paddingRight: 8},
  lines: {gap: 16},
  hint: {paddingHorizontal: 8},
});
