import {StyleSheet, View} from 'react-native';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';

type SheetHeadProps = {icon: string; iconSize?: number; iconColor?: string; title?: string};

export function SheetHead({icon, iconSize = 64, iconColor, title}: SheetHeadProps) {
  return (
    <View style={styles.head}>
      <ZolvaIcon icon={icon} customSize={iconSize} customColor={iconColor} />
      <ZolvaHeading customSize={24}>{title}</ZolvaHeading>
    </View>
  );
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
  head: {alignItems: 'flex-start', gap: 16, marginBottom: 8},
  fact: {gap: 2, marginBottom: 12},
});
