/*
 * Holds the colour stops of the named gradients and hands out copies of them. A caller passes a
 * name to `getGradients`, which checks it against the table's keys, picks the light or dark list
 * where an entry has both, and turns the copy round if asked. `ThemeToGradient` goes through the
 * same path, while `getAppGradientBg` has colours of its own and does not read the table. The
 * types, the list of names and the `Gradient` object are derived from the table, so a new gradient
 * needs just a new entry there.
 */
import {Color, isOneOf} from './enumerations';
import {type ByMode, ofMode} from './modes';

/**
 * A plain list serves both modes; a `light` and `dark` pair is resolved by mode. An empty list is
 * a valid entry and yields no stops, as `primary` does. `satisfies` checks the values yet keeps
 * the literal keys, from which `Gradient` is built.
 */
const stops = {
  lightModeGradientContrast: ['rgba(255,204,0,1)', 'rgba(228, 156, 21, 1)'],
  lightModeGradientContrastDark: ['#292929', '#000'],
  lightModeStrokeCard: ['#FFFFFF', '#D3D3D3'],
  darkModeGradientContrastDark: ['#FAFAFA', '#ABABAB'],
  darkModeGradientContrast: ['#ECECEC', '#E0E0E0'],
  darkModeGradientSunrise: ['#FFCB06', '#E49C15'],
  darkModeStrokeCard: ['rgba(152, 166, 181, 0.48)', 'rgba(83, 91, 99, 0)', 'rgba(30, 33, 36, 0.48)'],
  primary: [],
  blueOverlay: ['rgba(0,79,113, 0.1)', 'rgba(255, 255, 255, 1)'],
  blueGradient: ['rgba(25,50,63, 1)', 'rgba(0, 0, 0, 1)'],
  blueGradientLight16: ['rgba(53, 69, 78, 0.99)', 'rgba(6, 7, 8, 0.99)'],
  lightModeGradientBlue: ['#024466', '#03669A'],
  darkModeGradientBlue: ['#4085A8', '#03669A'],
  sunrise: ['#f8bf02', '#ffcc01'],
  sunrise1: ['#ffcc01', '#EDA901'],
  dark: ['#2d353a', '#15191b'],
  light: ['#f9f9f9', '#f5f5f8'],
  cardHeaderLight: ['#B8B8B8', '#DBDBDB', '#EBEBEB'],
  cardHeaderDark: ['#141414', '#232323', '#464646'],
  sunriseDark: ['#ECA700', '#FFCC00'],
  lightmodecard100: ['#E6EAEB', '#E1E5E7'],
  darkmodecard100: ['#363C3F', '#303538'],
  tiberLight: ['#060E12', '#15313D'],
  tiberDark: ['#193947', '#0C1C24'],
  tiberLightReversed: ['#15313D', '#060E12'],
  blueGradient1: ['#004F71', '#00344B'],
  secondary: [],
  tertiary: [],
  lightModeGradientSunrise: ['#FC0', '#ECA700'],
  productManageCardColor: ['#03669A', '#024466'],
  switchGradientLight: ['#FFF', '#DCDCDC'],
  lightModeGradientBurntHornet: ['#f05000', '#cf4500'],
  lightModeGradientSunriseLight: ['#FCE068', '#FFCB05'],
  appletBg: ['#dce1e5', '#D4D9DB'],
  appletBgDark: ['#363e41', '#282e30'],
  appletBgDark1: ['#002231', '#000'],
  darkModeCard88: ['#3B4044', '#2E353A'],
  bgDarkLight: {light: ['rgba(0,0,0,1)', 'rgba(0,0,0,0.01)'], dark: ['#0F0F0F', '#191D1F']},
  bgSunshine: {light: ['#F6BA01', '#D4D9DB'], dark: ['#F6BA01', '#191D1F']},
  bgDarkLightCard: {light: ['#626262', '#E3E5E8'], dark: ['#626262', '#636567']},
  bgCardInactive: {light: ['rgba(0,0,0,0.16)', 'rgba(0,0,0,0.16)'], dark: ['#626262', '#636567']},
  bgSunshineCard: ['rgba(255,255,255,0.32)', 'rgba(255,255,255,0.32)'],
  cardStyle1: {light: ['#C3CACD', '#B7C0C4'], dark: ['#39484F', '#273238']},
  cardStyle2: {light: ['#E1E5E7', '#D8DEDF'], dark: ['#464D52', '#2F393F']},
  cardStyle3: {light: ['#F1F3F3', '#DEE3E6'], dark: ['#43484B', '#30373D']},
  cardStyle4: {light: ['#D8DDDE', '#D3D8DA'], dark: ['#252A2D', '#1F2427']},
  cardStyle5: {light: ['#E6EAEB', '#E1E5E7'], dark: ['#42484D', '#33383B']},
  cardStyle6: {light: ['#8D959A', '#627076'], dark: ['#888888', '#3F4346']},
  gradientStyleBody: {light: ['#F1F3F3', '#DEE3E6'], dark: ['#43484B', '#30373D']},
  gradientStylePrimaryCard: {light: ['#EEEEEE', '#EAEAEA'], dark: ['#495058', '#383D42']},
  gradientStyleSecondaryCard: {light: ['#C3CACD', '#B6BFC3'], dark: ['#39484F', '#273238']},
  gradientStyleDisabled: {light: ['#EEEEEE', '#EAEAEA'], dark: ['#495058', '#383D42']},
  bgSunshineBody: ['#FFCC00', '#DEA000'],
  bgPearlLight: ['rgba(255,255,255, .40)', 'rgba(255,255,255, .13)'],
  bgDarkLinearGradient: ['rgba(36, 32, 33, 1)', 'rgba(0, 0, 0, 1)'],
} satisfies Record<string, string[] | ByMode<string[]>>;

export type Gradient = keyof typeof stops;
/**
 * The cast is needed because `Object.keys` is typed as plain strings. `getGradients` tests names
 * against this same array, so changing it at run time changes which names resolve.
 */
export const GradientsArr = Object.keys(stops) as Gradient[];
/**
 * Maps a name to itself, so `Gradient.sunrise` is `'sunrise'`; the cast restores the literal types
 * that `Object.fromEntries` loses.
 */
export const Gradient = Object.fromEntries(GradientsArr.map(name => [name, name])) as {
  readonly [Name in Gradient]: Name;
};

/**
 * `string & {}` admits any text while editors still suggest the known names.
 */
type GradientChoice = {gradient?: Gradient | (string & {}); reverse?: boolean; isDarkMode?: boolean};

/** A new list of the gradient's stops, first stop first; empty for a name without stops. */
export function getGradients({gradient, reverse, isDarkMode}: GradientChoice): string[] {
  // Must come before the lookup, since the type lets through names that are not keys.
  if (!isOneOf(GradientsArr, gradient)) return [];
  const entry = stops[gradient];
  // The spread makes a copy, because `reverse()` below works in place and would otherwise turn the
  // shared table entry round for later callers. Without `isDarkMode`, a pair gives its light list.
  const list = [...(Array.isArray(entry) ? entry : ofMode(entry, isDarkMode))];
  // `cardHeaderLight` reversed gives `#EBEBEB`, `#DBDBDB`, `#B8B8B8`.
  return reverse ? list.reverse() : list;
}

/** The stops of a badge in the given theme. */
export const ThemeToGradient = (theme?: string) =>
  getGradients({gradient: theme === Color.primary ? 'sunriseDark' : 'lightModeGradientBurntHornet'});

/**
 * A location belongs to the colour at the same index: 0 is the start, 1 the end.
 */
export type AppGradientBg = {bg: [string, string]; locations: [number, number]};
type BackgroundChoice = {isDarkMode?: boolean; bgTransparent?: boolean; lightDarkBg?: boolean};

/** The background of the screen frame. */
export function getAppGradientBg({isDarkMode, bgTransparent, lightDarkBg}: BackgroundChoice): AppGradientBg {
  // Either flag wins over the mode. Two transparent stops keep the result a pair, so callers need
  // no special case.
  if (bgTransparent || lightDarkBg) return {bg: ['transparent', 'transparent'], locations: [0, 1]};
  return {bg: isDarkMode ? ['#020202', '#1F2427'] : ['#FDFDFD', '#D4D9DB'], locations: [0, 1]};
}
