/*
 * Draws a list of labelled checkboxes that remember presses themselves and still follow the
 * caller's `checked` values. `flags` holds what is shown and `seen` the values last received from
 * the caller. During a render the two are reconciled, then `shown` merges the flags into the
 * items, and `flip` works from that merged list to update the state and report the press.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import type {Align, Color} from '@/design-tokens/enumerations';
import {getThemeBgColor} from '@/design-tokens/themeColors';
import {useIsDarkMode} from '../theme';
import {DimmingPressable} from '../theme/DimmingPressable';
import {inkOf} from '../theme/colors';
import {TOUCH_TARGET} from '../theme/touchTarget';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {ZolvaText} from '../ZolvaText';

export type CheckboxItem = {label?: string; checked?: boolean; disabled?: boolean};

/** The whole list after a press, and the one item that was pressed. */
export type CheckboxPressResult = {items: CheckboxItem[]; selectedItems: CheckboxItem};

type ZolvaCheckboxProps = {
  testID?: string;
  /** The key under which a `ZolvaForm` files the value. */
  name?: string;
  items?: readonly CheckboxItem[];
  disabled?: boolean;
  theme?: Color;
  align?: Align;
  onPress?: (result: CheckboxPressResult) => void;
};

export function ZolvaCheckbox({testID, items = [], disabled, theme = 'secondary', align, onPress}: ZolvaCheckboxProps) {
  const isDarkMode = useIsDarkMode();
  // A new array at every render, so it is compared below by its joined text and not by identity.
  const given = items.map(item => !!item.checked);
  const [flags, setFlags] = useState(given);
  const [seen, setSeen] = useState(given);
  // Only items whose own prop has changed take the new value; the others keep what the user
  // pressed. If the first of two unchecked items was pressed and the caller then sends [false,
  // true], the result is [true, true]. Setting `seen` here makes the comparison hold at the next
  // pass, without which the render would repeat without end.
  if (seen.join() !== given.join()) {
    setSeen(given);
    setFlags(given.map((isChecked, index) => (isChecked === seen[index] ? !!flags[index] : isChecked)));
  }
  const shown = items.map((item, index) => ({...item, checked: !!flags[index]}));

  // `item` comes from `shown`, so its `checked` is the current state and not the caller's prop.
  // The caller's items are copied and never changed, and `selectedItems` is the same object as the
  // flipped entry in `items`.
  function flip(item: CheckboxItem, index: number) {
    const flipped = {...item, checked: !item.checked};
    const after = shown.map((other, place) => (place === index ? flipped : other));
    setFlags(after.map(({checked}) => checked));
    onPress?.({items: after, selectedItems: flipped});
  }

  const color = getThemeBgColor({theme, isDarkMode}).bg;

  return (
    <ZolvaFlexView align={align}>
      <View style={styles.shrinking}>
        {shown.map((item, index) => (
          <DimmingPressable
            key={index}
            testID={partId(testID, 'checkbox')}
            role="checkbox"
            aria-label={item.label}
            aria-checked={item.checked}
            disabled={disabled || item.disabled}
            hitSlop={{left: 12, right: 12}}
            onPress={() => flip(item, index)}>
            <View style={[styles.row, (disabled || item.disabled) && styles.dimmed]}>
              <View style={[styles.box, {borderColor: color}, item.checked && {backgroundColor: color}]}>
                {item.checked && (
                  <View
                    testID={partId(testID, 'checkbox-checked')}
                    style={[styles.ring, {borderColor: inkOf(!isDarkMode)}]}
                  />
                )}
              </View>
              <View style={styles.shrinking}>
                <ZolvaText testID={partId(testID, 'text')} customSize={16} theme={theme}>
                  {item.label}
                </ZolvaText>
              </View>
            </View>
          </DimmingPressable>
        ))}
      </View>
    </ZolvaFlexView>
  );
}

ZolvaCheckbox.displayName = 'ZolvaCheckbox';

/**
 * The ring exactly fills the inside of the box: 24 less two borders of 2 is 20.
 */
const styles = StyleSheet.create({
  shrinking: {flexShrink: 1},
  // A row cannot reach beyond itself without taking its neighbour's taps.
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: TOUCH_TARGET},
  dimmed: {opacity: 0.3},
  box: {width: 24, height: 24, borderWidth: 2, borderRadius: 5},
  ring: {width: 20, height: 20, borderWidth: 2, borderRadius: 5},
});
