import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsCheckbox} from '../ZdsCheckbox';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsRadio} from '../ZdsRadio';
import type {ChoiceItem} from './selection';
import type {Labelled, PressHandler} from './Touchable';
import type {Mode, Themed} from './useMode';

export type ChoiceRowProps<Item = ChoiceItem> = Themed &
  Labelled & {
    item: Item;
    selected?: boolean;
    showRadioButton?: boolean;
    showCheckbox?: boolean;
    onPress?: PressHandler;
  };

/** A row is hit while it is selected or pressed, unless a radio or a check box shows the selection for it. */
export function useChoiceRow({item, selected = false, showRadioButton, showCheckbox, ...props}: ChoiceRowProps) {
  const [pressed, setPressed] = useState(false);
  return {
    pressed,
    isHit: (selected || pressed) && !showRadioButton && !showCheckbox,
    touch: {
      role: 'menuitem' as const,
      'aria-label': props.accessibilityLabel,
      'aria-selected': selected,
      disabled: item.disabled,
      testId: props.testId,
      onPress: props.onPress,
      onPressIn: () => setPressed(true),
      onPressOut: () => setPressed(false),
    },
  };
}

/** What stands at the right of a row. The row takes the touches and speaks for its radio or check box. */
export function ChoiceMark({item, mode, colour, ...row}: ChoiceRowProps & {mode: Mode; colour: string}) {
  if (item.rightSlot) return item.rightSlot;
  if (row.showRadioButton || row.showCheckbox) {
    const Control = row.showRadioButton ? ZdsRadio : ZdsCheckbox;
    return (
      <View aria-hidden style={styles.untouchable}>
        <Control value={row.selected} disabled={item.disabled} themeOverride={mode} pointerEvents="none" />
      </View>
    );
  }
  return item.hideRightIcon ? null : <ZdsIcon name={item.rightIconName ?? 'ChevronRight'} colour={colour} />;
}

const styles = StyleSheet.create({untouchable: {pointerEvents: 'none'}});
