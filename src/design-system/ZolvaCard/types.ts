import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {Align, AlignFlex, BlurType, JustifyContentFlex} from '@/design-tokens/enumerations';
import type {Gradient} from '@/design-tokens/gradients';
import type {ThemeOrColor} from '@/design-tokens/themeColors';
import type {IconName} from '../ZolvaIcon';

/** "hitState" comes at once and the pressed part 250 ms later. In the error state only the part comes, at once. */
export type CardPressEvent =
  'hitState' | 'card' | 'iconActionBottom' | 'iconAddRemove' | 'onLongPress' | 'onPressOut' | 'error' | 'error1';

type Point = {x: number; y: number};

type Content = {
  title?: ReactNode;
  /** A second run on the title line. */
  title1?: ReactNode;
  title1Bold?: boolean;
  titleUppercase?: boolean;
  titleLight?: boolean;
  titleBold?: boolean;
  titleFontSize?: number;
  titleIcon?: IconName;
  subTitle?: ReactNode;
  body?: ReactNode;
  children?: ReactNode;
  largeContent?: boolean;
  microCard?: boolean;
  /** The header as a row with a divider under it. */
  headerPanel?: boolean;
};

type Icons = {
  icon?: IconName;
  iconSize?: number;
  /** Stands beside the header icon. */
  iconDynamicConent?: ReactNode;
  /** The icon in a frosted circle in the middle, not in the header. */
  blurCenterIcon?: boolean;
  /** A chevron at the end of the header panel. */
  iconAction?: boolean;
  iconActionSize?: number;
  iconActionBottom?: boolean;
  iconReadMore?: boolean;
  /** The corner badge: a plus for "add", none for "edit", a cross for any other text. */
  iconAddRemove?: string;
  showTag?: boolean;
  customIconColor?: string;
};

type Layout = {
  width?: number;
  minHeight?: number;
  /** On by default: at most one column wide, or as wide as the body with `bodyWidth`. */
  maxWidth?: boolean;
  bodyWidth?: boolean;
  align?: Align;
  alignJustifyContent?: JustifyContentFlex;
  alignItems?: AlignFlex;
  style?: StyleProp<ViewStyle>;
  padding?: boolean;
  customPadding?: number;
  paddingBadgeStyle?: boolean;
  paddingVerticalLarge?: boolean;
  paddingHorizontalLarge?: boolean;
  paddingLarge?: boolean;
  paddingVerticalCustom?: number;
  paddingHorizontalCustom?: number;
};

type Surface = {
  /** Without it the card takes the card gradient. */
  theme?: ThemeOrColor;
  gradientBg?: Gradient | (string & {});
  /** The two points count only together with `gradientBgLocations`. */
  gradientBgStart?: Point;
  gradientBgEnd?: Point;
  gradientBgLocations?: readonly number[];
  customBgColor?: string;
  customFontColor?: string;
  hitStateColor?: string;
  /** Off: no pressed look. */
  hitStateBg?: boolean;
  /** 1 is opaque; any other number gives the digits after the point: 5 is 0.5, 64 is 0.64. */
  opacity?: number;
  /** A web address or the key of a built-in picture. */
  imgBg?: string;
  imgBgGap?: number;
  blurBg?: boolean;
  blurBgRadius?: number;
  /** "dark" makes the error layer dark in both themes. */
  blurBgType?: BlurType;
  /** 20 more padding. */
  blurContent?: boolean;
  cardHeroSmall?: boolean;
  overlay?: boolean;
  overlayColor?: string;
  innerShadowGlow?: boolean;
  innerShadowGlowDistance?: number;
};

type Edges = {
  border?: boolean;
  borderColor?: string;
  borderRadius?: boolean;
  borderRadiusLarge?: boolean;
  customBorderRadius?: number;
  borderRadiusTop?: boolean;
  borderRadiusBottom?: boolean;
  shadow?: boolean;
  shadowLarge?: boolean;
  shadowGridContext?: boolean;
  shadowBottom?: boolean;
  shadowBottomOffset?: number;
  shadowBottomSpacer?: boolean;
  shadowColor?: string;
  /** A lit edge along the top and the left. */
  neumorphic?: boolean;
  neumorphicBorder?: boolean;
  neumorphicDarkLight?: boolean;
  cardStyle1?: boolean;
  cardStyle2?: boolean;
  cardStyle3?: boolean;
  bottomsheetContext?: boolean;
  cardStyleStory?: boolean;
  /** A coloured bar along the bottom. */
  cardBorderLg?: boolean;
  cardBorderLgHeight?: number;
  cardBorderLgColor?: string;
  /** A torn-paper edge along the top. */
  jaggeredEdge?: boolean;
};

type Behaviour = {
  testID?: string;
  pressable?: boolean;
  longPressEnbaled?: boolean;
  /** Without it the card takes no taps, unless it stands in a `ZolvaAnimatedToScreen`. */
  onPress?: (event: CardPressEvent) => void;
  /** A card whose children hold buttons must be a link: a browser allows no button inside another. */
  role?: 'button' | 'link' | 'radio' | 'tab';
  /** What a screen reader says in place of the card's own words. */
  'aria-label'?: string;
  'aria-checked'?: boolean;
  'aria-selected'?: boolean;
  contentLoading?: boolean;
  contentLoadingChildrenList?: boolean;
  contentLoadingBgColor?: string;
  contentLoadingHeaderPanelBgColor?: string;
  showError?: boolean;
  ErrorText1?: string;
  ErrorText2?: string;
  ErrorButtonText?: string;
  ErrorButtonIcon?: IconName;
  ErrorButtonText1?: string;
};

/** Served applets carry these names, so they never change, misspellings included. */
export type ZolvaCardProps = Content & Icons & Layout & Surface & Edges & Behaviour;
