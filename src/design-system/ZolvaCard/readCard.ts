/*
 * Turns loosely typed properties, such as a served record, into a `Card` that the rest of the code
 * can use without checking again. Each property is looked up in a table of checks; a failing value
 * is dropped and the default, if there is one, takes its place. No error is raised for a dropped
 * value.
 */
import {isValidElement} from 'react';
import {isColor} from '@/design-tokens/colorMath';
import {lookUp} from '@/design-tokens/lookUp';
import {hexSunshine} from '@/design-tokens/palette';
import type {ZolvaCardProps} from './types';

/**
 * `satisfies` keeps the exact keys, from which `Card` learns which properties are always present.
 * A default added here becomes required there by itself.
 */
const defaults = {
  iconSize: 24,
  iconActionSize: 14,
  minHeight: 0,
  maxWidth: true,
  padding: true,
  hitStateBg: true,
  opacity: 1,
  imgBgGap: 0,
  blurBgRadius: 50,
  border: true,
  borderRadius: true,
  borderRadiusLarge: true,
  borderRadiusTop: true,
  borderRadiusBottom: true,
  shadow: true,
  shadowBottom: true,
  shadowBottomOffset: 4,
  neumorphicBorder: true,
  cardBorderLgHeight: 10,
  cardBorderLgColor: hexSunshine,
  pressable: true,
  ErrorText1: 'Error, please try again.',
  ErrorButtonText: 'Refresh',
  ErrorButtonIcon: 'Refresh',
} satisfies ZolvaCardProps;

/** The card's properties, each of the kind that its type promises, and with their defaults. */
export type Card = ZolvaCardProps & Required<Pick<ZolvaCardProps, keyof typeof defaults>>;

type Check = (value: unknown) => boolean;

const isText: Check = value => typeof value === 'string';
/**
 * `Number.isFinite` does not convert, so the text "24" fails, as do NaN and Infinity.
 */
const isSize: Check = value => Number.isFinite(value) && (value as number) >= 0;
const isObject: Check = value => typeof value === 'object';
const isNumberList: Check = value => Array.isArray(value) && value.every(Number.isFinite);
/**
 * React throws when it is given a plain object to draw, so only elements pass among objects, and
 * lists are searched to any depth.
 */
const isDrawable: Check = value =>
  Array.isArray(value) ? value.every(isDrawable) : value === null || !isObject(value) || isValidElement(value);

const all = (check: Check, names: (keyof ZolvaCardProps)[]) => names.map(name => [name, check] as const);

/**
 * A property that is missing here, such as a switch, passes unchecked. `shadowBottomOffset` has
 * its own line because it may be negative.
 */
const checks = Object.fromEntries([
  ...all(isDrawable, ['title', 'title1', 'subTitle', 'body', 'children', 'iconDynamicConent']),
  ...all(isText, ['theme', 'gradientBg', 'imgBg', 'icon', 'titleIcon', 'iconAddRemove', 'testID', 'aria-label']),
  ...all(isText, ['ErrorText1', 'ErrorText2', 'ErrorButtonText', 'ErrorButtonIcon', 'ErrorButtonText1']),
  ...all(isColor, ['customBgColor', 'customFontColor', 'customIconColor', 'hitStateColor', 'overlayColor']),
  ...all(isColor, ['borderColor', 'shadowColor', 'cardBorderLgColor']),
  ...all(isColor, ['contentLoadingBgColor', 'contentLoadingHeaderPanelBgColor']),
  ...all(isSize, ['width', 'minHeight', 'titleFontSize', 'iconSize', 'iconActionSize', 'customBorderRadius']),
  ...all(isSize, ['customPadding', 'paddingVerticalCustom', 'paddingHorizontalCustom', 'cardBorderLgHeight']),
  ...all(isSize, ['opacity', 'imgBgGap', 'blurBgRadius', 'innerShadowGlowDistance']),
  ...all(Number.isFinite, ['shadowBottomOffset']),
  ...all(isNumberList, ['gradientBgLocations']),
  ...all(isObject, ['style', 'gradientBgStart', 'gradientBgEnd']),
  ...all(value => typeof value === 'function', ['onPress']),
]);

/** A served record is spread into the card as it came, so a value of the wrong kind counts as absent. */
export function readCard(props: ZolvaCardProps): Card {
  // Null and undefined have to go, or the spread below would overwrite a default with them. False
  // and 0 stay: `{padding: false, iconSize: '24'}` keeps the false and falls back to the default
  // size of 24.
  const usable = Object.entries(props).filter(
    ([name, value]) => value != null && (lookUp(checks, name)?.(value) ?? true),
  );
  return {...defaults, ...Object.fromEntries(usable)};
}
