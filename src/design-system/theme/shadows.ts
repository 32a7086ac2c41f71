import {processColor, type BoxShadowValue} from 'react-native';

export type Offset = readonly [x: number, y: number];

export function alphaOf(color: string) {
  const argb = processColor(color);
  return typeof argb === 'number' ? (argb >>> 24) / 255 : 0;
}

/** A colour in any notation with another alpha. A text that is no colour gives "transparent". */
export function withAlpha(color: string, alpha: number) {
  const argb = processColor(color);
  if (typeof argb !== 'number') return 'transparent';
  const [red, green, blue] = [16, 8, 0].map(shift => (argb >>> shift) & 0xff);
  return `rgba(${red}, ${green}, ${blue}, ${Number(alpha.toFixed(3))})`;
}

/** A shadow that starts in `color` at the edge of its view and has faded away `distance` further out. */
export function softShadow(color: string, distance: number, [offsetX, offsetY]: Offset = [0, 0]): BoxShadowValue {
  return {color, offsetX, offsetY, blurRadius: distance * 0.75, spreadDistance: distance / 3};
}
