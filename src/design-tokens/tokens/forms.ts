export type DimensionToken = {original: string; number: number; decimal: number; scale: number};
export type EffectToken = {type: string} & ({backgroundBlur: string} | {boxShadow: string});
export type DesignToken = string | DimensionToken | EffectToken;

export const px = (number: number): DimensionToken => ({
  original: `${number}px`,
  number,
  decimal: number / 100,
  scale: number * 16,
});

/** A drop shadow carries its whole CSS text in `original` and has no size. */
export const shadow = (original: string): DimensionToken => ({original, number: 0, decimal: 0, scale: 0});
