import {zdsTokens} from '@/design-tokens/zdsTokens';

export const {options, semantic} = zdsTokens;
export const {colour} = options;

export type SizingKey = keyof typeof options.sizing;
export type Stops = readonly string[];

/** Each weight is a face of its own: Android drops to the system typeface when a `fontWeight` is laid over one. */
export const face = {
  light: 'OrvaneSans-Light',
  regular: 'OrvaneSans-Regular',
  medium: 'OrvaneSans-Medium',
  extraBold: 'OrvaneSans-ExtraBold',
} as const;

/** The gradients that several components share, first stop first. */
export const stops = {
  gold: ['rgba(255,204,0,1)', 'rgba(236,167,0,1)'],
  black: ['#292929', colour.raven],
  lightGrey: ['#ECECEC', '#E0E0E0'],
  deepBlue: ['#15313D', '#060E12'],
  lightTile: ['#F1F3F3', '#DEE3E6'],
  darkTile: ['#43484B', '#30373D'],
  lightKnob: ['#F3F6F7', '#DFE4E7'],
  darkKnob: ['#4B5257', '#24282B'],
} satisfies Record<string, Stops>;

const primitives: Record<string, number | Record<string, number | string>> = options;

/** The primitive `options.<category>.<key>`; 0 for a key that is absent or unknown. */
export function resolveTokenValue(category: 'sizing', key?: string): number;
export function resolveTokenValue(category: string, key?: string): number | string | undefined;
export function resolveTokenValue(category: string, key?: string) {
  const entry = primitives[category];
  if (typeof entry === 'object') return (key === undefined ? undefined : entry[key]) ?? 0;
  return key === undefined ? entry : 0;
}
