/*
 * Shows a group of radio options and keeps the choice in its own state, by position in the list. A
 * tap runs through `choose`, which starts the hit effect, moves the selection and then tells the
 * caller. One hit flag serves the whole group, and the selected option alone displays it.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import type {Align, Color} from '@/design-tokens/enumerations';
import {RadioCircle} from '../RadioCircle';
import {useIsDarkMode} from '../theme';
import {DimmingPressable} from '../theme/DimmingPressable';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {ZolvaText} from '../ZolvaText';

const HIT_DURATION = 350;

/**
 * `id` serves as the React key, so it has to be unique within one group. It plays no part in the
 * selection.
 */
export type RadioButtonItem = {
  id: string | number;
  label?: string;
  description?: string;
  disabled?: boolean;
  isError?: boolean;
};

type ZolvaRadioButtonProps<Item extends RadioButtonItem = RadioButtonItem> = {
  testID?: string;
  /** The key under which a `ZolvaForm` files the value. */
  name?: string;
  items?: readonly Item[];
  /** Read once, when the group first shows. */
  selectedIndex?: number;
  orientation?: 'horizontal' | 'vertical';
  disabled?: boolean;
  boldSelectedItem?: boolean;
  theme?: Color;
  /**
   * Passed on to the outer flex view; the direction of the options follows `orientation` instead.
   */
  align?: Align;
  onSelectedIndexChanged?: (index: number) => void;
  onPress?: (item: Item) => void;
};

export function ZolvaRadioButton<Item extends RadioButtonItem>(props: ZolvaRadioButtonProps<Item>) {
  const {testID, items = [], orientation = 'horizontal', boldSelectedItem = true, theme = 'secondary'} = props;
  const isDarkMode = useIsDarkMode();
  // A position, not an id: if `items` is reordered, the mark stays at the same place and so moves
  // to another item. Undefined, or an index outside the list, leaves every option unchecked.
  const [selectedIndex, setSelectedIndex] = useState(props.selectedIndex);
  const hit = usePressDelay(undefined, HIT_DURATION);

  // A tap during a running hit does not start it again, but the selection still moves. The index
  // callback runs before `onPress`, and both also run when the option was already selected.
  function choose(item: Item, index: number) {
    if (!hit.pressed) hit.press();
    setSelectedIndex(index);
    props.onSelectedIndexChanged?.(index);
    props.onPress?.(item);
  }

  return (
    <ZolvaFlexView align={props.align}>
      <View role="radiogroup" style={orientation === 'horizontal' ? styles.row : styles.column}>
        {items.map((item, index) => {
          // Either switch is enough to disable an option: the group's or the item's own.
          const isEnabled = !props.disabled && !item.disabled;
          const isSelected = index === selectedIndex;
          // The description is drawn only below a label, yet it is always part of the spoken name;
          // `filter` drops a missing part so that no stray comma is read. The options share their
          // test ids, so a test has to look them up as a list.
          return (
            <DimmingPressable
              key={item.id}
              testID={partId(testID, 'option')}
              role="radio"
              aria-label={[item.label, item.description].filter(Boolean).join(', ')}
              aria-checked={isSelected}
              disabled={!isEnabled}
              hitSlop={12}
              onPress={() => choose(item, index)}
              style={styles.option}>
              <RadioCircle
                testID={testID}
                isSelected={isSelected}
                isDarkMode={isDarkMode}
                isEnabled={isEnabled}
                isError={item.isError}
                isHit={isSelected && hit.pressed}
              />
              {!!item.label && (
                <View style={styles.texts}>
                  <ZolvaText
                    testID={partId(testID, 'text')}
                    customSize={18}
                    theme={theme}
                    bold={boldSelectedItem && isSelected}>
                    {item.label}
                  </ZolvaText>
                  {!!item.description && (
                    <ZolvaText testID={partId(testID, 'description')} customSize={12} theme={theme}>
                      {item.description}
                    </ZolvaText>
                  )}
                </View>
              )}
            </DimmingPressable>
          );
        })}
      </View>
    </ZolvaFlexView>
  );
}

ZolvaRadioButton.displayName = 'ZolvaRadioButton';

/**
 * `flexShrink` on the texts lets a long label wrap beside the circle instead of pushing past the
 * option's `maxWidth`.
 */
const styles = StyleSheet.create({
  row: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 24},
  column: {flexShrink: 1, gap: 24},
  option: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  texts: {flexShrink: 1, marginLeft: 8, marginRight: 16},
});
