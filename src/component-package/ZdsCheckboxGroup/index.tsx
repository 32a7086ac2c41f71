/*
 * Draws one titled checkbox per item and holds the checked states itself. The items passed in only
 * seed the state. A tick goes through `change`, which builds a new list, stores it and hands that
 * same list to the caller.
 */
import {useState} from 'react';
import {partId} from '@/core/helpers/testId';
import type {SizingKey} from '../foundation/tokens';
import {ZdsCheckbox, type ZdsCheckboxProps} from '../ZdsCheckbox';
import {ZdsFlexBox} from '../ZdsFlexBox';

export type ZdsCheckboxGroupItem = {id: string | number; label: string; checked: boolean; disabled?: boolean};

export type ZdsCheckboxGroupChange = {
  items: ZdsCheckboxGroupItem[];
  changedItem: ZdsCheckboxGroupItem;
  changedIndex: number;
};

type ZdsCheckboxGroupProps = Pick<ZdsCheckboxProps, 'disabled' | 'error' | 'size' | 'themeOverride' | 'testId'> & {
  /** The list at first show; from then on the group keeps its own. */
  items?: readonly ZdsCheckboxGroupItem[];
  spacing?: SizingKey;
  direction?: 'column' | 'row';
  onValueChange?: (change: ZdsCheckboxGroupChange) => void;
};

export function ZdsCheckboxGroup({
  items: firstItems = [],
  spacing = '02',
  direction,
  disabled,
  testId,
  onValueChange,
  ...box
}: ZdsCheckboxGroupProps) {
  const [entries, setEntries] = useState(firstItems);

  function change(changedItem: ZdsCheckboxGroupItem, changedIndex: number) {
    // Matches by position, not by id. With three entries, a tick at index 1 replaces the second
    // and keeps the other two objects as they are.
    const items = entries.map((entry, index) => (index === changedIndex ? changedItem : entry));
    setEntries(items);
    // The new list is passed on directly, because `entries` still holds the old one until the next
    // render.
    onValueChange?.({items, changedItem, changedIndex});
  }

  return (
    <ZdsFlexBox direction={direction} spacing={spacing}>
      {entries.map((entry, index) => (
        <ZdsCheckbox
          key={entry.id}
          {...box}
          title={entry.label}
          value={entry.checked}
          disabled={disabled || entry.disabled}
          testId={partId(testId, `item-${entry.id}`)}
          onValueChange={checked => change({...entry, checked}, index)}
        />
      ))}
    </ZdsFlexBox>
  );
}
