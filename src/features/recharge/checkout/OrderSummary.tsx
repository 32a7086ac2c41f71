import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PurchaseRequest} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf, type LooseValue} from '@/core/format/values';
import {Caption} from '@/design-system/Caption';
import {ZolvaAccordion} from '@/design-system/ZolvaAccordion';
import {ZolvaText} from '@/design-system/ZolvaText';
import {orderNameOf, renewalOf} from '@/features/buy';

export function OrderSummary({order}: {order: PurchaseRequest}) {
  const [active, setActive] = useState(true);
  const [renewal, frequency] = renewalOf(order);
  const lines = (
    <View style={styles.lines}>
      <Line label="Buying" value={orderNameOf(order)} />
      <Line label="Validity" value={order.validity?.filter} />
      <Line label={renewal} value={frequency} />
      <Line label="Purchasing for" value={formatPhoneNumberWithSpacing(order.beneficiaryId)} />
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
            {textOf(order.bundlePrice.displayName)}
          </ZolvaText>
        </View>
      </View>
      {!active && (
        <View style={styles.hint}>
          <Caption onPress={() => setActive(true)}>
            <ZolvaText>Tap to see order summary.</ZolvaText>
          </Caption>
        </View>
      )}
    </View>
  );
}

function Line({label, value}: {label: string; value: LooseValue}) {
  if (!value) return null;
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
