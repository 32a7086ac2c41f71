/*
 * Holds the colour tables behind the functions of `themeColors.ts`, with a light and a dark value
 * for nearly everything. `getThemeBgColor` reads a theme's row in `surfaces` and resolves it by
 * mode; `getThemeTextColor` reads `textOnSurfaces` when the text lies on the theme, and otherwise
 * uses the surface's own `bg` as the text colour. `getColorThemes` hands out a row of
 * `raisedSurfaces` with both modes still in it. The tables contain no logic, but which optional
 * fields a row has decides which branch those functions take.
 */
import type {Color} from './enumerations';
import type {ByMode} from './modes';
import {zolvaTokens} from './tokens';

/**
 * Read once when the module loads, so the tables keep these values even if the tokens object were
 * changed later.
 */
const {
  zolvaBaseOptionsColourSunshine: sunshine,
  zolvaBaseOptionsColourPearl: pearl,
  zolvaBaseOptionsColourPearl24: pearl24,
  zolvaBaseOptionsColourPearl64: pearl64,
  zolvaBaseOptionsColourRaven: raven,
  zolvaBaseOptionsColourRaven24: raven24,
  zolvaBaseOptionsColourRaven32: raven32,
  zolvaBaseOptionsColourRaven64: raven64,
  zolvaBaseOptionsColourSteam: steam,
  zolvaBaseOptionsColourSalt: salt,
} = zolvaTokens;

/**
 * Optional fields act as switches: a row with `sunken` is treated as a gradient surface, one
 * without it gets transparent gradients.
 */
type Surface = {
  bg: ByMode;
  /**
   * Used at rest, and also while pressed if the row has no `sunken`.
   */
  borderColor: ByMode;
  /**
   * One value for both modes. Left out, the pressed colour is sunshine; `primary` sets pearl
   * because it already rests on sunshine and a press would not show.
   */
  hitState?: string;
  /** How a gradient surface looks while it is pressed. */
  sunken?: {bgGradientInset: ByMode<string[]>; borderColor: ByMode};
};

/**
 * The `Record` type makes the compiler demand a row for every `Color`. A row with `sunken` also
 * needs an entry of the same name in `gradients.ts`, or its gradient comes back empty. For
 * example, `gradientStyleBody` in dark mode rests with the border `#454B4E` and the stops
 * `#43484B` and `#30373D`; pressed, it adds the two inset stops and its border becomes white at 8
 * percent.
 */
export const surfaces: Record<Color, Surface> = {
  primary: {bg: {light: sunshine, dark: sunshine}, borderColor: {light: sunshine, dark: sunshine}, hitState: pearl},
  secondary: {bg: {light: raven, dark: pearl}, borderColor: {light: raven64, dark: raven64}},
  light: {bg: {light: pearl, dark: '#313838'}, borderColor: {light: raven24, dark: raven64}},
  'light-dark': {bg: {light: pearl, dark: raven}, borderColor: {light: pearl, dark: raven24}},
  'dark-light': {bg: {light: raven, dark: pearl}, borderColor: {light: pearl, dark: pearl24}},
  'light-dark-medium': {bg: {light: pearl, dark: '#525252'}, borderColor: {light: raven32, dark: raven24}},
  tertiary: {bg: {light: 'transparent', dark: 'transparent'}, borderColor: {light: raven24, dark: raven}},
  'tertiary-light': {
    bg: {light: steam, dark: '#3b3c40'},
    borderColor: {light: 'rgba(0, 0, 0, 0.04)', dark: 'rgba(0, 0, 0, 0.08)'},
  },
  'tertiary-dark': {bg: {light: '#c7c7c7', dark: '#222325'}, borderColor: {light: raven24, dark: raven64}},
  'tertiary-light-dark': {bg: {light: '#e5e6e6', dark: raven}, borderColor: {light: raven24, dark: raven64}},
  error: {bg: {light: '#db0316', dark: '#FD4B5B'}, borderColor: {light: raven24, dark: raven64}},
  opaque: {bg: {light: 'transparent', dark: 'transparent'}, borderColor: {light: raven24, dark: raven64}},
  blue: {bg: {light: '#082838', dark: '#B0B8B8'}, borderColor: {light: raven24, dark: raven64}},
  gradientStyleBody: {
    bg: {light: 'transparent', dark: 'transparent'},
    borderColor: {light: '#F1F3F3', dark: '#454B4E'},
    sunken: {
      bgGradientInset: {light: ['#D9DBDC', '#E7EAEA', '#F4F5F6'], dark: ['#1A1F23', '#1F2428']},
      borderColor: {light: 'rgba(255,255,255, .32)', dark: 'rgba(255,255,255, .08)'},
    },
  },
  gradientStylePrimaryCard: {
    bg: {light: 'transparent', dark: 'transparent'},
    borderColor: {light: '#F0F0F0', dark: '#4E5459'},
    sunken: {
      bgGradientInset: {light: ['#D1D6D8', '#DEE3E5'], dark: ['#1A1F23', '#1F2428']},
      borderColor: {light: 'rgba(255,255,255, .32)', dark: 'rgba(255,255,255, .08)'},
    },
  },
  gradientStyleSecondaryCard: {
    bg: {light: 'transparent', dark: 'transparent'},
    borderColor: {light: '#EBEDED', dark: '#404C51'},
    sunken: {
      bgGradientInset: {light: ['#D9DBDC', '#E7EAEA', '#F4F5F6'], dark: ['#1A1F23', '#1F2428']},
      borderColor: {light: '#EBEDED', dark: 'rgba(255,255,255, .08)'},
    },
  },
  gradientStyleDisabled: {
    bg: {light: 'transparent', dark: 'transparent'},
    borderColor: {light: '#EBEDED', dark: '#404C51'},
    sunken: {
      bgGradientInset: {light: ['#D9DCDD', '#E0E3E4', '#E5E8E9'], dark: ['#1E2327', '#1F2529']},
      borderColor: {light: '#EBEDED', dark: 'rgba(255,255,255, .08)'},
    },
  },
};

/**
 * The optional pairs replace the whole basic pair, and `microHeading` is tried before `card`. A
 * row without the requested one falls back to its basic pair.
 */
type TextOnSurface = ByMode & {microHeading?: ByMode; card?: ByMode};

/** The colour that reads on each surface. Gradient surfaces have none. */
export const textOnSurfaces: Partial<Record<Color, TextOnSurface>> = {
  primary: {light: raven, dark: raven},
  secondary: {light: '#ebeef0', dark: raven},
  light: {light: raven, dark: '#ebeef0', microHeading: {light: raven64, dark: pearl64}},
  'light-dark': {light: raven, dark: pearl, card: {light: raven64, dark: pearl64}},
  'dark-light': {light: pearl, dark: raven},
  'light-dark-medium': {light: raven, dark: pearl},
  tertiary: {light: raven, dark: '#ebeef0'},
  'tertiary-light': {light: raven64, dark: '#ebeef0'},
  'tertiary-dark': {light: raven64, dark: '#ebeef0'},
  'tertiary-light-dark': {light: raven, dark: '#ebeef0'},
  error: {light: pearl, dark: pearl},
  opaque: {light: raven, dark: '#ebeef0'},
  blue: {light: '#082838', dark: '#B0B8B8'},
};

export type ColorThemeSet = ByMode<{default: string; hit: string}>;

/**
 * In light mode a pressed card takes salt, the resting colour of `base`; in dark mode the two stay
 * different.
 */
export const raisedSurfaces: Record<'base' | 'card', ColorThemeSet> = {
  base: {light: {default: salt, hit: '#CDD0D3'}, dark: {default: '#1F2427', hit: '#1A2125'}},
  card: {light: {default: '#F0F1F2', hit: salt}, dark: {default: '#41464B', hit: '#3B4045'}},
};
