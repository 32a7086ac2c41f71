/*
 * Holds small pieces for building a bottom sheet, an icon for the top and a label with its value
 * beneath, drawn from props alone.
 */
import {StyleSheet, View} from 'react-native';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';

/** Stands over a sheet's title. */
export function SheetIcon({size = 64, ...icon}: {icon: string; size?: number; customColor?: string}) {
  // The size is taken out before the spread because ZolvaIcon takes it as customSize.
  return <ZolvaIcon {...icon} customSize={size} style={styles.icon} />;
}

/** One line of a receipt. */
export function ReceiptLine({label, value}: {label: string; value?: string}) {
  return (
    <View style={styles.fact}>
      <ZolvaText customSize={14}>{label}</ZolvaText>
      <ZolvaText bold customSize={18}>
        {value}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: {alignSelf: 'flex-start', marginLeft: 8},
  fact: {gap: 2, marginBottom: 12},
});
