/*
 * Draws a scrolling row of filter chips, and turns a chosen chip into the text, state and handler
 * that such a button needs. The row knows nothing of filters, so chips built elsewhere fit in as
 * well.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import type {ChosenChip} from './filters';

/**
 * `text` also serves as the React key, so it must be unique within a row.
 */
type ChipButton = {text: string; testID?: string; icon?: string; isOn: boolean; onPress: () => void};

function faceOf(chip: ChosenChip) {
  if (chip === 'all') return {text: 'All', testID: 'recharge-item-filter-all'};
  if (chip !== 'special') return {text: chip.social};
  return {text: 'Special offers', testID: 'recharge-item-filter-special-offers', icon: 'UpgradeSuccess'};
}

/**
 * Chips are compared by their text, since a social chip is an object that `narrow` builds anew.
 * Two separate `{social: 'WhatsApp'}` objects still count as the same chip.
 */
export const chipButtonOf = (
  chip: ChosenChip,
  current: ChosenChip,
  onChoose: (chip: ChosenChip) => void,
): ChipButton => ({
  ...faceOf(chip),
  isOn: faceOf(chip).text === faceOf(current).text,
  onPress: () => onChoose(chip),
});

export function ChipRow({chips}: {chips: ChipButton[]}) {
  if (chips.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}>
      {chips.map(({isOn, ...chip}) => (
        <ZolvaButton
          {...chip}
          key={chip.text}
          aria-label={isOn ? `${chip.text}, selected` : chip.text}
          theme={isOn ? 'secondary' : 'tertiary'}
          neumorphic={!isOn}
          compact
          maxWidth={false}
          iconSize={16}
          iconAlignment="left"
        />
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default; without `flexGrow: 0` the row would take up spare height.
 */
const styles = StyleSheet.create({
  row: {flexGrow: 0},
  chips: {alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12},
});
