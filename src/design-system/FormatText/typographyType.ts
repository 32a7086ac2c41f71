import type {TextStyle} from 'react-native';

/** In the order in which they are applied: of two faces or two lines the later one wins. */
const effects = {
  bold: {fontFamily: 'OrvaneSans-ExtraBold'},
  extraBold: {fontFamily: 'OrvaneSans-ExtraBold'},
  boldItalic: {fontFamily: 'OrvaneSans-BoldItalic'},
  // The typeface has no extra-light face and only one italic: these take the nearest.
  extraLight: {fontFamily: 'OrvaneSans-Light'},
  extraLightItalic: {fontFamily: 'OrvaneSans-Light'},
  light: {fontFamily: 'OrvaneSans-Light'},
  lightItalic: {fontFamily: 'OrvaneSans-Light'},
  medium: {fontFamily: 'OrvaneSans-Medium'},
  mediumItalic: {fontFamily: 'OrvaneSans-Medium'},
  regular: {},
  underline: {textDecorationLine: 'underline'},
  fontSize: {},
  strikeThrough: {textDecorationLine: 'line-through'},
  upperCase: {textTransform: 'uppercase'},
  color: {},
} satisfies Record<string, TextStyle>;

export type TypographyType = keyof typeof effects;
export const TypographyTypeArray = Object.keys(effects) as TypographyType[];
export const TypographyType = Object.fromEntries(TypographyTypeArray.map(type => [type, type])) as {
  readonly [Type in TypographyType]: Type;
};

const LARGEST_ON_SMALL_DEVICE = 35;

export function runStyleOf(styles: readonly TypographyType[], fontSize: number | undefined, isSmallDevice: boolean) {
  const style: TextStyle = {fontFamily: 'OrvaneSans-Regular'};
  for (const type of TypographyTypeArray) {
    if (styles.includes(type)) Object.assign(style, effects[type]);
  }
  if (fontSize && styles.includes('fontSize')) {
    style.fontSize = isSmallDevice ? Math.min(fontSize, LARGEST_ON_SMALL_DEVICE) : fontSize;
  }
  return style;
}
