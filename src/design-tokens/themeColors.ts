import {isColor, randomColors} from './colorMath';
import {Color, colorArray, isOneOf} from './enumerations';
import {getGradients} from './gradients';
import {lookUp} from './lookUp';
import {ofMode} from './modes';
import * as palette from './palette';
import {type ColorThemeSet, raisedSurfaces, surfaces, textOnSurfaces} from './themeTables';
import {zolvaTokens} from './tokens';

export type {ColorThemeSet};

/** A theme's name or a colour of the caller's own. A text that is neither counts as `primary`. */
export type ThemeOrColor = Color | (string & {});

export type ThemeBgColors = {
  bg: string;
  bgGradient: string[];
  bgGradientInset: string[];
  borderColor: string | undefined;
  hitState: string;
};

type SurfaceChoice = {
  theme?: ThemeOrColor;
  type?: string;
  isDarkMode?: boolean;
  hitState?: boolean;
  hitStateColor?: string;
};

type TextChoice = SurfaceChoice & {offsetColor?: boolean; microHeading?: boolean};

const {
  zolvaBaseOptionsColourSunshine: sunshine,
  zolvaBaseOptionsColourRaven: raven,
  zolvaBaseOptionsColourRaven64: raven64,
} = zolvaTokens;

const noGradient = () => ['transparent', 'transparent'];
const isOwnColor = (theme: unknown): theme is string => !isOneOf(colorArray, theme) && isColor(theme);
const themeOrPrimary = (theme: unknown) => (isOneOf(colorArray, theme) ? theme : Color.primary);

function borderOf(theme: Color, {type, isDarkMode, hitState}: SurfaceChoice) {
  if (type === 'shadowColor') return isDarkMode ? raven : undefined;
  if (type === 'cardBorderColor' && theme !== Color.lightDark) return isDarkMode ? raven64 : 'transparent';
  const {borderColor, sunken} = surfaces[theme];
  return ofMode(hitState && sunken ? sunken.borderColor : borderColor, isDarkMode);
}

/** The colours of a surface in a theme, at rest or pressed. */
export function getThemeBgColor(choice: SurfaceChoice = {}): ThemeBgColors {
  const {theme, isDarkMode, hitState, hitStateColor} = choice;
  if (isOwnColor(theme)) {
    return {
      bg: theme,
      bgGradient: noGradient(),
      bgGradientInset: noGradient(),
      borderColor: 'transparent',
      hitState: sunshine,
    };
  }
  const name = themeOrPrimary(theme);
  const {bg, sunken, hitState: pressedBg = sunshine} = surfaces[name];
  return {
    bg: hitState ? hitStateColor || pressedBg : ofMode(bg, isDarkMode),
    bgGradient: sunken ? getGradients({gradient: name, isDarkMode}) : noGradient(),
    bgGradientInset: sunken && hitState ? [...ofMode(sunken.bgGradientInset, isDarkMode)] : noGradient(),
    borderColor: borderOf(name, choice),
    hitState: pressedBg,
  };
}

/** Text in a theme's own colour or, with `offsetColor`, the colour that reads on that theme's surface, if it has one. */
export function getThemeTextColor(choice: TextChoice = {}): string | undefined {
  const {theme, offsetColor, microHeading, type, isDarkMode, hitState, hitStateColor} = choice;
  if (isOwnColor(theme)) return theme;
  const name = themeOrPrimary(theme);
  if (!offsetColor) return ofMode(surfaces[name].bg, isDarkMode);
  if (hitState || hitStateColor) return hitStateColor || raven;
  const text = textOnSurfaces[name];
  const colors = (microHeading && text?.microHeading) || (type === 'card' && text?.card) || text;
  return colors && ofMode(colors, isDarkMode);
}

export const ColorThemes = {
  base: 'base',
  card: 'card',
  blackWhite: 'blackWhite',
  none: 'none',
  button: 'button',
} as const;
export type ColorThemes = keyof typeof ColorThemes;
export const colorThemesArray = Object.values(ColorThemes);

/** The resting and pressed colours of a raised surface; only `base` and `card` have any. */
export const getColorThemes = ({colorTheme}: {colorTheme?: ColorThemes}) => lookUp(raisedSurfaces, colorTheme);

const chartPalette = (isDarkMode?: boolean) => [
  palette.hexSunshineNew,
  palette.hexTeal,
  palette.hexTart,
  palette.hexMidnightGreen,
  isDarkMode ? palette.hexBlue : palette.hexCharcoalBlue,
  palette.hexAutumnOrange,
  palette.hexLilacPurple,
  palette.hexPlum,
  palette.hexStealBlue,
  palette.hexSemanticGreen,
  palette.hexSalmonPink,
  palette.hexStateGray,
  palette.hexVoilet,
  palette.hexOlive,
  palette.hexBlush,
  palette.hexRoseTaupe,
  palette.hexSigmaOrange,
  palette.hexBerryRed,
  palette.hexPurpleGray,
  palette.hexButter,
];

type ChartChoice = {
  /** The number of slices or bars. */
  itemsTotal?: number;
  semiCircle?: boolean;
  noData?: boolean;
  isDarkMode?: boolean;
  customColors?: readonly string[];
};

/** A colour for every slice. Beyond twenty they are random at each call, so keep the result while the chart shows. */
export function chartColors({
  itemsTotal = 0,
  semiCircle,
  noData,
  isDarkMode,
  customColors,
}: ChartChoice = {}): string[] {
  if (customColors?.length) return [...customColors];
  if (semiCircle && itemsTotal < 2) return ['transparent', palette.hexSunshineNew];
  if (itemsTotal === 2) return [palette.hexSunshineNew, palette.hexMidnightGreen];
  if (noData && !semiCircle) return ['transparent'];
  const colors = chartPalette(isDarkMode);
  return [...colors, ...Array.from({length: itemsTotal - colors.length}, randomColors)];
}

type ShadowChoice = {appDimensions?: {platformOs?: string}; shadowColor?: string};

/** The soft shadow under a floating surface, in the phone's own shadow properties. */
export const boxShadow = ({appDimensions, shadowColor}: ShadowChoice = {}) => ({
  shadowColor: shadowColor ?? (appDimensions?.platformOs === 'android' ? '#000000b3' : '#000000d0'),
  shadowOffset: {width: 0, height: 10},
  shadowOpacity: 0.1,
  shadowRadius: 6,
  elevation: 15,
});
