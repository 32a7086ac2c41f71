import type {ReactNode} from 'react';
import type {TextStyle} from 'react-native';
import {sentenceCaseStyle} from '@/core/format/text';
import {OrvaneSans, type Align, type Size} from '@/design-tokens/enumerations';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import {getThemeTextColor} from '@/design-tokens/themeColors';
import {PEARL} from '../theme/colors';

/** What body text and headings have in common. */
export type TypographyProps = {
  testID?: string;
  size?: Size;
  /** In pixels; replaces `size`, and shrinks on small devices. */
  customSize?: number;
  align?: Align;
  /** A `Color` name or any colour. */
  theme?: string;
  fontFamily?: string;
  colorFixed?: string;
  isOnDarkContext?: boolean;
  offsetColor?: boolean;
  /** The surface under the text shows its pressed look. */
  hitState?: boolean;
  upperCase?: boolean;
  lowerCase?: boolean;
  capitalize?: boolean;
  sentenceCase?: boolean;
  italic?: boolean;
  allowFontScaling?: boolean;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  /** An accent bar at the left. */
  listItemStyle?: boolean;
  children?: ReactNode;
};

type Scale = {sizes: Record<Size, number>; onSmallDevice: [above: number, less: number][]};

const scales = {
  text: {
    sizes: {extraSmall: 8, small: 12, medium: 14, large: 20, extraLarge: 24},
    onSmallDevice: [
      [35, 22],
      [16, 2],
    ],
  },
  heading: {
    sizes: {extraSmall: 20, small: 24, medium: 28, large: 32, extraLarge: 36},
    onSmallDevice: [
      [35, 25],
      [18, 5],
    ],
  },
} satisfies Record<string, Scale>;

type Kind = keyof typeof scales;

export function fontSizeOf(kind: Kind, {size = 'medium', customSize}: TypographyProps, isSmallDevice: boolean) {
  const {sizes, onSmallDevice}: Scale = scales[kind];
  if (!customSize) return sizes[size] ?? sizes.medium;
  return isSmallDevice ? shrink(customSize, onSmallDevice) : customSize;
}

/** A larger text never ends smaller than a smaller one, whatever its own step would take off. */
function shrink(size: number, steps: Scale['onSmallDevice']): number {
  const step = steps.find(([above]) => size > above);
  return step ? Math.max(size - step[1], shrink(step[0], steps)) : size;
}

export function textColorOf(props: TypographyProps & {isError?: boolean}, isDarkMode: boolean) {
  const {theme = 'dark-light', offsetColor, hitState} = props;
  if (props.isOnDarkContext) return PEARL;
  if (props.colorFixed) return props.colorFixed;
  if (props.isError) return isDarkMode ? hexCrimsonDark : hexCrimson;
  return getThemeTextColor({theme, isDarkMode, offsetColor: offsetColor || hitState});
}

export function transformOf({upperCase, lowerCase, capitalize}: TypographyProps): TextStyle['textTransform'] {
  if (upperCase) return 'uppercase';
  if (lowerCase) return 'lowercase';
  return capitalize ? 'capitalize' : 'none';
}

const heavyFaces: string[] = [OrvaneSans.bold, OrvaneSans.extraBold, OrvaneSans.boldItalic];

/** Asked to slant a face, Android takes the system's thin italic instead, so heavy text uses the slanted face. */
export function faceStyleOf(fontFamily: string, italic?: boolean): TextStyle {
  if (italic && heavyFaces.includes(fontFamily)) return {fontFamily: OrvaneSans.boldItalic};
  return italic ? {fontFamily, fontStyle: 'italic'} : {fontFamily};
}

export function baseStyleOf(
  kind: Kind,
  props: TypographyProps,
  isDarkMode: boolean,
  isSmallDevice: boolean,
): TextStyle {
  return {
    fontSize: fontSizeOf(kind, props, isSmallDevice),
    textAlign: props.align === 'center' || props.align === 'right' ? props.align : 'left',
    color: textColorOf(props, isDarkMode),
  };
}

export function textPropsOf(props: TypographyProps) {
  const {testID, allowFontScaling, adjustsFontSizeToFit, numberOfLines, sentenceCase, children} = props;
  return {
    testID,
    allowFontScaling,
    adjustsFontSizeToFit,
    numberOfLines: adjustsFontSizeToFit ? 1 : numberOfLines,
    children: sentenceCase && typeof children === 'string' ? sentenceCaseStyle(children) : children,
  };
}
