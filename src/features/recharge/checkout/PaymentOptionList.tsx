import {StyleSheet, View} from 'react-native';
import {useIsDarkMode} from '@/design-system/theme';
import {PEARL} from '@/design-system/theme/colors';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {hexCharcoalBlue, hexSteelBlue} from '@/design-tokens/palette';
import type {PaymentOption} from './paymentOptions';

type PaymentOptionListProps = {options: PaymentOption[]; onChoose: (method: string) => void};

const TILE = 56;

export function PaymentOptionList({options, onChoose}: PaymentOptionListProps) {
  const items = options.map(option => ({
    value: option.value,
    title: option.title,
    boldTitle: true,
    subTitle: option.subTitle,
    subTitleContent: option.isBankCard && <CardMarks />,
    customIconContent: <Tile {...option} />,
    disablePressable: option.isTooLow,
  }));

  return (
    <ZolvaListView
      testID="payment-options"
      items={items}
      hasItemsDivider
      clearHitState
      onPress={({selectedItem}) => onChoose(selectedItem.value)}
    />
  );
}

function Tile({icon, isTooLow}: PaymentOption) {
  const isDarkMode = useIsDarkMode();
  return (
    <View style={[styles.tile, isTooLow && styles.dimmed]}>
      <ZolvaCard
        pressable={false}
        width={TILE}
        padding={false}
        shadow={false}
        customBorderRadius={16}
        customBgColor={isDarkMode ? hexCharcoalBlue : PEARL}>
        <View style={styles.icon}>
          <ZolvaIcon icon={icon} customSize={28} customColor={isDarkMode ? hexSteelBlue : hexCharcoalBlue} />
        </View>
      </ZolvaCard>
    </View>
  );
}

function CardMarks() {
  return (
    <View style={styles.marks}>
      <ZolvaIcon icon={useIsDarkMode() ? 'VisaDark' : 'VisaLight'} customSize={37} />
      <ZolvaIcon icon="MastercardIcon" customSize={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {marginRight: 16},
  dimmed: {opacity: 0.45},
  icon: {height: TILE - 2, alignItems: 'center', justifyContent: 'center'},
  marks: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 28},
});
