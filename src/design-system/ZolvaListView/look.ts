/*
 * Derives the look of a row from the list's options, the item and the row's state, in pure
 * functions without hooks. `isInverted` is the common switch: the text, band, card and icon
 * colours consult it, so the ground and the ink on it change together. Layout and end icon do not
 * depend on the theme.
 */
import type {ViewStyle} from 'react-native';
import {getGradients} from '@/design-tokens/gradients';
import {zolvaTokens} from '@/design-tokens/tokens';
import {inkOf, PEARL, PEARL_64, RAVEN, SUNSHINE, TRANSPARENT} from '../theme/colors';
import {TOUCH_TARGET} from '../theme/touchTarget';
import type {ListLook, ListViewItem} from './props';

export type ListRow = {
  list: ListLook;
  item: ListViewItem;
  isSelected: boolean;
  /** Whether any row of the list is being pressed. */
  isListPressed: boolean;
  isDarkMode: boolean;
};

/**
 * An unset `parentItemStyle` counts as `card`, so a list has to name another style to lose the
 * padding and the contrasting band.
 */
export const hasCardLook = ({parentItemStyle = 'card'}: ListLook) => parentItemStyle === 'card';
export const isRadio = (item: ListViewItem) => item.itemStyle === 'radio';
/**
 * `parentStyleCard` suppresses dividers even when `hasItemsDivider` is set.
 */
export const hasDividers = (list: ListLook) => !!list.hasItemsDivider && !list.parentStyleCard;

/** Whether the row stands on the ground of the opposite theme. */
export const isInverted = ({list, item, isSelected}: ListRow) => isSelected && hasCardLook(list) && !isRadio(item);

/**
 * The two flags cancel out: an inverted row in dark mode gives `true !== true`, so it gets the
 * same ink as a plain row in light mode.
 */
export const textColor = (row: ListRow) => inkOf(row.isDarkMode !== isInverted(row));

export function bandColors(row: ListRow) {
  if (!isInverted(row)) return undefined;
  if (row.list.parentStyleSwitch && row.isListPressed) return getGradients({gradient: 'darkModeGradientSunrise'});
  return getGradients({gradient: row.isDarkMode ? 'darkModeGradientContrast' : 'lightModeGradientContrastDark'});
}

/** The same room above and below, so that the words stand in the middle of their band and clear of a divider. */
export function bandLayout({list, item}: ListRow): ViewStyle {
  // Turning `hitState` off or setting `customItemHeight` gives up the minimum touch height. An
  // undefined `hitState` counts as on.
  const fitsFinger = list.hitState !== false && list.customItemHeight === undefined;
  const band = {justifyContent: 'center', minHeight: fitsFinger ? TOUCH_TARGET : 0} as const;
  if (!hasCardLook(list)) return {...band, paddingVertical: hasDividers(list) ? 8 : 0};
  return {
    ...band,
    paddingVertical: list.customItemHeight ?? (hasDividers(list) ? 16 : 12),
    paddingHorizontal: isRadio(item) ? 0 : 16,
  };
}

const FAINT = 'rgba(255, 255, 255, 0.08)';

const cardGrounds = {
  onCard: {light: '#EFF1F2', dark: '#43484B', idleLightBorder: PEARL_64},
  onBody: {light: 'rgba(255, 255, 255, 0.4)', dark: FAINT, idleLightBorder: zolvaTokens.zolvaBaseOptionsColourPearl32},
};

export function cardColors(row: ListRow) {
  const {
    list: {parentStyleCardBody, overrideBorderColor, hitState = true},
    isDarkMode,
  } = row;
  const grounds = cardGrounds[parentStyleCardBody ? 'onBody' : 'onCard'];
  // Only a light list with `hitState` off gets the idle border.
  const border = isDarkMode || hitState ? FAINT : grounds.idleLightBorder;
  // An inverted card takes the theme's usual ink as its ground, and `textColor` gives its words
  // the opposite ink.
  return {
    ground: isInverted(row) ? inkOf(isDarkMode) : grounds[isDarkMode ? 'dark' : 'light'],
    border: overrideBorderColor ? undefined : border,
  };
}

/** None leaves the icon its own colour. */
export function iconColor(row: ListRow, hasGround: boolean) {
  const {list, item, isSelected, isListPressed, isDarkMode} = row;
  // The order of these checks is the precedence: switch states beat given colours, the list's
  // colour beats the item's, and a given colour beats those that follow from the ground.
  if (list.parentStyleSwitch && isListPressed) return TRANSPARENT;
  if (list.parentStyleSwitch && isSelected) return isDarkMode && isInverted(row) ? RAVEN : SUNSHINE;
  const given = list.itemsIconColor || item.itemIconColor;
  if (given) return given;
  if (hasGround) return PEARL;
  if (isInverted(row)) return textColor(row);
  return isSelected && isListPressed ? SUNSHINE : undefined;
}

export function trailingIcon({list, item, isSelected}: ListRow) {
  if (isRadio(item) || item.customContent) return undefined;
  // In a switch list `actionIcons` has no effect: unselected rows show their own `actionIcon`,
  // which may be null.
  if (list.parentStyleSwitch) return isSelected ? 'Tick' : item.actionIcon;
  return list.actionIcons ? 'ChevronRightThin' : item.actionIcon;
}
