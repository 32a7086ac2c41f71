/*
 * Draws a list of rows, as a plain column or, with `scrollEnabled`, as a virtualised `FlatList`,
 * and reports presses and selection changes to its holder. Each entry passes through `drawEntry`,
 * which adds the gap or divider, and `drawRow`, which chooses between a plain view and a pressable
 * around `RowBody`. The selected index and the pressed state come from `useSelection` and are
 * shared by the whole list, so a press on one row can change the look of another.
 */
import {Fragment} from 'react';
import {FlatList, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {asOfThisPress} from '@/core/interaction/movement';
import {dragHidesKeyboard} from '@/platform/keyboard/dragHidesKeyboard';
import {Pressable} from '@/platform/pressable';
import {useIsDarkMode} from '../theme';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaSpacer} from '../ZolvaSpacer';
import {hasCardLook, hasDividers, isRadio} from './look';
import type {ListViewItem, ZolvaListViewProps} from './props';
import {RowBody} from './RowBody';
import {useSelection} from './useSelection';

export type {ListViewItem, ListViewPressEvent, ZolvaListViewProps} from './props';

/**
 * Milliseconds a tap waits before `onPress` is called, which leaves time for the new selection to
 * be drawn first.
 */
const PRESS_DELAY = 150;

export function ZolvaListView<Item extends ListViewItem>(list: ZolvaListViewProps<Item>) {
  const {items = [], selectedIndex = -1, hitState = true, cardContextDivider = true} = list;
  const isDarkMode = useIsDarkMode();
  const selection = useSelection(selectedIndex, list.clearHitState);

  // The index is compared with the list's own selection, not with the `selectedIndex` prop.
  // Pressing the selected row again skips `onSelectedIndexChanged` but still calls `onPress`.
  function tap(selectedItem: Item, selectedItemIndex: number) {
    if (selectedItemIndex !== selection.selectedIndex) list.onSelectedIndexChanged?.(selectedItemIndex);
    selection.select(selectedItemIndex);
    setTimeout(
      asOfThisPress(() => list.onPress?.({items, selectedItem, selectedItemIndex})),
      PRESS_DELAY,
    );
  }

  function drawRow(item: Item, index: number) {
    const isSelected = index === selection.selectedIndex;
    const isLast = index === items.length - 1;
    const testID = partId(list.testID, `listViewItem-${index}`);
    const body = (
      <RowBody
        list={list}
        item={item}
        index={index}
        isLast={isLast}
        isSelected={isSelected}
        isListPressed={selection.isPressed && (isSelected || !!list.parentStyleSwitch)}
        isDarkMode={isDarkMode}
      />
    );

    // A row that is only there to be read is no button, and the controls inside it stay within reach.
    const isDisabled = item.disablePressable ?? !hitState;
    // A row with `disablePressable: true`, no custom content and `hitState` on passes this line:
    // it becomes a disabled `Pressable` that keeps its role and label.
    if (isDisabled && (!hitState || item.customContent)) return <View testID={testID}>{body}</View>;

    // Choices tell their state through `aria-checked`, other rows through `aria-selected`, which
    // is left out when the selection clears itself after a press.
    const isChoice = isRadio(item) || !!list.parentStyleSwitch;
    const words = [item.title, item.subTitle, item.body, item.customContentText];
    return (
      <Pressable
        testID={testID}
        role={isChoice ? 'radio' : 'button'}
        aria-label={words.filter(Boolean).join(', ') || undefined}
        aria-checked={isChoice ? isSelected : undefined}
        aria-selected={(!isChoice && !list.clearHitState && isSelected) || undefined}
        disabled={isDisabled}
        onPressIn={selection.pressIn}
        onPressOut={selection.release}
        onPress={() => tap(item, index)}>
        {body}
      </Pressable>
    );
  }

  // An item's `children` also do without the gap and divider. Keys are indexes, so state inside a
  // row stays with the position, not the item, when items are reordered.
  function drawEntry(item: Item, index: number) {
    if (item.children) return <Fragment key={index}>{item.children}</Fragment>;
    const isLast = index === items.length - 1;
    return (
      <Fragment key={index}>
        {drawRow(item, index)}
        {list.parentStyleCard && hasCardLook(list) && !isLast && (
          <ZolvaSpacer marginBottom={list.customListItemsGap || 16} />
        )}
        {hasDividers(list) && items.length > 1 && (!isLast || list.dividerLastChild) && (
          <ZolvaDivider cardContext={cardContextDivider} />
        )}
      </Fragment>
    );
  }

  if (!list.scrollEnabled) return <View>{items.map(drawEntry)}</View>;
  // The inline `renderItem` is new on each render, which makes `FlatList` redraw its rows when the
  // selection changes while `items` stays the same. One memoised without the selection would need
  // `extraData`.
  return (
    <FlatList
      data={items}
      keyExtractor={(_item, index) => String(index)}
      renderItem={({item, index}) => drawEntry(item, index)}
      initialNumToRender={16}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dragHidesKeyboard}
    />
  );
}
