/*
 * Computes the look of a soft surface from its props, the pressed flag and the theme, without
 * hooks or state. `surfaceLookOf` works out whether the surface is sunk, then hands over to
 * `buttonLookOf` or lets `shadowsOf` settle colours and measures. Those become outer shadows on
 * the box of a raised surface, or separate inner shadows for a sunk one, so the two kinds never
 * appear together. Gradients are returned beside the box, for the caller to draw as layers.
 */
import type {BoxShadowValue, ViewStyle} from 'react-native';
import type {Color, NeumorpicTheme} from '@/design-tokens/enumerations';
import {getGradients} from '@/design-tokens/gradients';
import {ofMode, type ByMode} from '@/design-tokens/modes';
import {getColorThemes, getThemeBgColor, type ColorThemes} from '@/design-tokens/themeColors';
import {hasInsetShadows} from '@/platform/shadows';
import {TRANSPARENT} from '../theme/colors';
import {alphaOf, softShadow, withAlpha, type Offset} from '../theme/shadows';

/** A surface has two shadows: a soft one towards the light, and a drop shadow away from it. */
type Shadows = {
  /**
   * On a raised surface this colours the shadow towards the light; on a sunk one, the inner shadow
   * along the top and left edges.
   */
  shadowColor: string;
  shadowOffset: Offset;
  shadowDistance: number;
  shadowColorBottom: string;
  shadowOffsetBottom: {width: number; height: number};
  shadowRadius: number;
  /** How high the surface stands: the drop shadow grows softer and darker with it. */
  shadowElevation: number;
  /**
   * Scales the alpha of the drop shadow only.
   */
  shadowOpacity: number;
  borderColor: string;
  borderWidth: number;
};

export type SurfaceLookProps = Partial<Shadows> & {
  colorTheme?: ColorThemes;
  /** With the colour theme `button`: the theme whose gradients and frame the surface takes. */
  baseTheme?: Color;
  /** A preset that replaces the caller's shadows and border. */
  theme?: NeumorpicTheme;
  bottomsheetContext?: boolean;
  switchContext?: boolean;
  inset?: boolean;
  /**
   * On by default. Off makes the ground transparent, even when `customBg` is given.
   */
  bgColor?: boolean;
  customBg?: string;
  gradientBg?: readonly string[];
  /**
   * A list with entries also keeps a raised dark card from getting its built-in gradient.
   */
  gradientInsetColors?: readonly string[];
  shadowDisabled?: boolean;
  borderRadius?: number;
  customWidth?: number;
  customHeight?: number;
};

type SurfaceLook = {
  box: ViewStyle;
  /**
   * The outer radius less the border width, so that the layers inside follow the inner edge of the
   * border.
   */
  innerRadius: number;
  gradient?: readonly string[];
  topGradient?: readonly string[];
  /** Drawn on a layer of their own, for the gradients would cover them. */
  innerShadows?: BoxShadowValue[];
};

type Colors = Pick<Shadows, 'shadowColor' | 'shadowColorBottom' | 'borderColor'>;

const colors = (shadowColor: string, shadowColorBottom: string, borderColor: string): Colors => ({
  shadowColor,
  shadowColorBottom,
  borderColor,
});

/**
 * The arguments of each set are the shadow towards the light, the shadow away from it, and the
 * border.
 */
const colorSets = {
  raised: {light: colors('#ffffffcb', '#000000', '#E3E5E7'), dark: colors('#25323B', '#000000', '#3B4045')},
  raisedCard: {light: colors('#ffffffcb', '#000000', TRANSPARENT), dark: colors('#818d98bb', '#000000', '#3B4045')},
  sunk: {light: colors('#0000001a', '#fff', TRANSPARENT), dark: colors('#000', '#2E3F4B', '#3b404569')},
  sunkSwitch: {light: colors('#0000001a', '#fff', TRANSPARENT), dark: colors('#00000012', TRANSPARENT, '#3b404569')},
  cardStyle: {
    light: colors('rgba(233, 235, 236, .70)', 'rgba(194, 196, 199, 1)', 'rgba(0, 0, 0, .10)'),
    dark: colors('rgba(54,63,68, .5)', 'rgba(11,9,9, 1)', '#4b4b4b76'),
  },
  sheetCardStyle: {
    light: colors('rgba(255, 255, 255, .48)', '#aaacae', 'rgba(0, 0, 0, .10)'),
    dark: colors('rgba(119, 130, 141, .28)', '#1f2224', '#4b4b4b76'),
  },
  btnStyle: {
    light: colors('rgba(233, 235, 236, .70)', 'rgba(0,0,0,.6)', TRANSPARENT),
    dark: colors('rgba(54, 63, 68, 0.514)', '#000', TRANSPARENT),
  },
} satisfies Record<string, ByMode<Colors>>;

/**
 * The presets share these measures; they differ only in their colours and in the offset of the
 * soft shadow.
 */
const preset = (set: ByMode<Colors>, shadowOffset: Offset, isDarkMode: boolean): Shadows => ({
  ...ofMode(set, isDarkMode),
  shadowOffset,
  shadowDistance: 8,
  shadowOffsetBottom: {width: 0, height: 8},
  shadowRadius: 7,
  shadowElevation: 15,
  shadowOpacity: 0.3,
  borderWidth: 0.8,
});

function shadowsOf(props: SurfaceLookProps, isInset: boolean, isDarkMode: boolean): Shadows {
  // Presets return before `isInset` is looked at, so their colours are the same for raised and
  // sunk surfaces. Any other `theme` value falls through to the usual colours.
  if (props.theme === 'btnStyle') return preset(colorSets.btnStyle, [-3, -1], isDarkMode);
  if (props.theme === 'cardStyle') {
    return props.bottomsheetContext
      ? preset(colorSets.sheetCardStyle, [0, -8], isDarkMode)
      : preset(colorSets.cardStyle, [0, -5], isDarkMode);
  }
  const isCard = props.colorTheme === 'card';
  const raised = isCard ? colorSets.raisedCard : colorSets.raised;
  const sunk = isCard && props.switchContext ? colorSets.sunkSwitch : colorSets.sunk;
  const usual = ofMode(isInset ? sunk : raised, isDarkMode);
  // These defaults replace only `undefined`, so a caller's 0 is kept, as in `shadowOpacity: 0`.
  const {
    shadowColor = usual.shadowColor,
    shadowColorBottom = usual.shadowColorBottom,
    borderColor = usual.borderColor,
    shadowOffset = [-1, -1],
    shadowDistance = 1,
    shadowOffsetBottom = {width: 1, height: 1},
    shadowRadius = 10,
    shadowElevation = isDarkMode ? 4 : 2,
    shadowOpacity = 1,
    borderWidth = 1,
  } = props;
  return {
    ...colors(shadowColor, shadowColorBottom, borderColor),
    shadowOffset,
    shadowDistance,
    shadowOffsetBottom,
    shadowRadius,
    shadowElevation,
    shadowOpacity,
    borderWidth,
  };
}

function outerShadows(shadows: Shadows): BoxShadowValue[] {
  const {shadowOffsetBottom, shadowElevation, shadowOpacity} = shadows;
  // Elevation adds strength up to 10 and no further. The usual light values, elevation 2 and
  // opacity 1, give 0.2; the presets' 15 and 0.3 give 0.3.
  const strength = shadowOpacity * Math.min(1, shadowElevation / 10);
  // The drop shadow's blur is the smaller of the radius and twice the elevation: the usual light
  // values 10 and 2 give 4, the presets' 7 and 15 give 7.
  return [
    softShadow(shadows.shadowColor, shadows.shadowDistance, shadows.shadowOffset),
    {
      color: withAlpha(shadows.shadowColorBottom, alphaOf(shadows.shadowColorBottom) * strength),
      offsetX: shadowOffsetBottom.width,
      offsetY: shadowOffsetBottom.height,
      blurRadius: Math.min(shadows.shadowRadius, 2 * shadowElevation),
    },
  ];
}

// A hollow is dark along the edges that face away from the light and lit along the others.
const innerShadows = ({shadowColor, shadowColorBottom}: Shadows): BoxShadowValue[] => [
  {inset: true, color: shadowColor, offsetX: 2, offsetY: 2, blurRadius: 3},
  {inset: true, color: shadowColorBottom, offsetX: -1, offsetY: -1, blurRadius: 2},
];

export function surfaceLookOf(props: SurfaceLookProps, hitState: boolean, isDarkMode: boolean): SurfaceLook {
  const {colorTheme = 'base', borderRadius = 24, bgColor = true, shadowDisabled} = props;
  // Pressing flips the state: a raised surface sinks and an inset one rises. The `!!` matters,
  // because an undefined `inset` compared directly with `false` would count as sunk.
  const isInset = !!props.inset !== hitState;
  // Both conditions are needed: `button` without a `baseTheme` carries on below like an ordinary
  // colour theme.
  if (props.baseTheme && colorTheme === 'button') return buttonLookOf(props, hitState, isDarkMode);

  const shadows = shadowsOf(props, isInset, isDarkMode);
  const grounds = getColorThemes({colorTheme})?.[isDarkMode ? 'dark' : 'light'];
  const borderWidth = shadowDisabled ? 0 : shadows.borderWidth;
  // An empty `gradientInsetColors` counts as none given, so the dark card gradient still applies.
  const needsDarkCard = colorTheme === 'card' && isDarkMode && !isInset && !props.gradientInsetColors?.length;
  // When `hasInsetShadows` is false, a sunk surface takes its border colour from the shadow, so
  // that its edge still marks the hollow.
  return {
    box: {
      borderRadius,
      borderWidth,
      borderColor: isInset && !hasInsetShadows ? shadows.shadowColor : shadows.borderColor,
      width: props.customWidth,
      height: props.customHeight,
      backgroundColor: bgColor ? (props.customBg ?? grounds?.[isInset ? 'hit' : 'default']) : TRANSPARENT,
      boxShadow: shadowDisabled || isInset ? undefined : outerShadows(shadows),
    },
    innerRadius: Math.max(0, borderRadius - borderWidth),
    gradient: props.gradientBg,
    topGradient: needsDarkCard ? getGradients({gradient: 'darkmodecard100'}) : props.gradientInsetColors,
    innerShadows: isInset && !shadowDisabled ? innerShadows(shadows) : undefined,
  };
}

/**
 * The pressed state reaches the gradients through `getThemeBgColor`. The caller's own gradients,
 * ground and shadow measures are not used here.
 */
function buttonLookOf(props: SurfaceLookProps, hitState: boolean, isDarkMode: boolean): SurfaceLook {
  const {borderRadius = 24} = props;
  const theme = getThemeBgColor({theme: props.baseTheme, isDarkMode, hitState});
  // Any one of the three flattens the button; inset and pressed do not cancel each other here as
  // they do in `surfaceLookOf`.
  const isFlat = hitState || props.inset || props.shadowDisabled;
  // The box is rounded by one more than asked for, so that the layers inside its border of 1 keep
  // exactly `borderRadius`: 24 gives 25 outside and 24 inside.
  return {
    box: {
      borderRadius: borderRadius + 1,
      borderWidth: 1,
      borderColor: (props.switchContext ? props.borderColor : theme.borderColor) || '#F1F3F3',
      boxShadow: isFlat ? undefined : [softShadow(`rgba(0, 0, 0, ${isDarkMode ? 0.16 : 0.04})`, 6, [0, 3])],
    },
    innerRadius: borderRadius,
    gradient: theme.bgGradient,
    topGradient: theme.bgGradientInset,
  };
}
