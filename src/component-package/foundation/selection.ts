import {useState, type ReactNode} from 'react';
import type {Labelled} from './Touchable';
import type {Themed} from './useMode';

export type ItemId = string | number;

/** The chosen ids after a press on `id`. */
export function toggled(ids: readonly ItemId[], id: ItemId, multiple: boolean): ItemId[] {
  if (!multiple) return ids.includes(id) ? [] : [id];
  return ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id];
}

/** What the rows of the selector and of the contact list have in common. */
export type ChoiceItem = {
  id: ItemId;
  disabled?: boolean;
  /** Replaces whatever else would stand at the right. */
  rightSlot?: ReactNode;
  rightIconName?: string;
  hideRightIcon?: boolean;
};

export type ChoiceListProps<Item> = Themed &
  Labelled & {
    items: readonly Item[];
    mode?: 'single' | 'multiple';
    /** With it, the owner decides what is selected. */
    selectedIds?: readonly ItemId[];
    /** Forces single selection. */
    showRadio?: boolean;
    /** Forces multiple selection, unless there are radios. */
    showCheckbox?: boolean;
    /** Gets the selected items in the order of `items`. */
    onValueChange?: (items: Item[]) => void;
  };

/** Gives each item of a list the properties of its row. A press toggles from the selection that is shown. */
export function useSelection<Item extends ChoiceItem>(props: ChoiceListProps<Item>) {
  const {items, mode, showRadio, showCheckbox} = props;
  const [ownIds, setOwnIds] = useState<readonly ItemId[]>([]);
  const ids = props.selectedIds ?? ownIds;

  function toggle({id}: Item) {
    const next = toggled(ids, id, !showRadio && (showCheckbox || mode === 'multiple'));
    setOwnIds(next);
    props.onValueChange?.(items.filter(item => next.includes(item.id)));
  }

  return (item: Item) => ({
    item,
    selected: ids.includes(item.id),
    showRadioButton: showRadio,
    showCheckbox,
    onPress: () => toggle(item),
  });
}
