/*
 * Checks four look helpers side by side: each case changes a base row that is selected, unpressed
 * and in light mode.
 */
import {PEARL, RAVEN, SUNSHINE} from '../theme/colors';
import {bandColors, iconColor, textColor, trailingIcon, type ListRow} from './look';

/**
 * Both options are on, so the ticked cases also prove that `parentStyleSwitch` wins over
 * `actionIcons`: the end icon is a tick, not a chevron.
 */
const ticks = {parentStyleSwitch: true, actionIcons: true};

test.each<[string, Partial<ListRow>, (string | undefined)[]]>([
  ['at rest', {isSelected: false, list: {actionIcons: true}}, [undefined, RAVEN, undefined, 'ChevronRightThin']],
  ['selected', {}, ['#292929', PEARL, PEARL, undefined]],
  ['selected in the dark', {isDarkMode: true}, ['#ECECEC', RAVEN, RAVEN, undefined]],
  ['selected in the plain look', {list: {parentItemStyle: 'default'}}, [undefined, RAVEN, undefined, undefined]],
  ['with a radio circle', {item: {itemStyle: 'radio', actionIcon: 'Edit'}}, [undefined, RAVEN, undefined, undefined]],
  ['ticked', {list: ticks}, ['#292929', PEARL, SUNSHINE, 'Tick']],
  ['ticked while a row is pressed', {list: ticks, isListPressed: true}, ['#FFCB06', PEARL, 'transparent', 'Tick']],
])('band, text, icon colour and end icon of a row %s', (_case, differences, expected) => {
  // The spread is shallow and comes last, so a case that gives `list` or `item` replaces the empty
  // default outright.
  const row: ListRow = {list: {}, item: {}, isSelected: true, isListPressed: false, isDarkMode: false, ...differences};
  expect([bandColors(row)?.[0], textColor(row), iconColor(row, false), trailingIcon(row)]).toEqual(expected);
});
