import {processColor} from 'react-native';

const HEX = /^#([\da-f]{3}|[\da-f]{6})$/i;
const RGB = /^rgba?\((\d+),(\d+),(\d+)(?:,([\d.]+))?/i;

const matchRgb = (color: string) => RGB.exec(color.replaceAll(' ', ''));
const twoHexDigits = (value: number | string) => Number(value).toString(16).padStart(2, '0');

/** Red, green and blue of a hex or rgb text; black for anything else, so that a server's text cannot break a screen. */
function channelsOf(color: string): number[] {
  const text = String(color);
  const digits = HEX.exec(text)?.[1];
  if (!digits) return matchRgb(text)?.slice(1, 4).map(Number) ?? [0, 0, 0];
  const six = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return [0, 2, 4].map(at => parseInt(six.slice(at, at + 2), 16));
}

/** Whether the platform can paint this value. */
export const isColor = (value: unknown): value is string => typeof value === 'string' && processColor(value) != null;

/** A colour from the server, or the default when it sent none or something that is no colour. */
export const colorOr = <Default>(value: unknown, fallback: Default) => (isColor(value) ? value : fallback);

/** The colour as an rgba text. With `isFraction` the alpha is the digits after the point: 64 gives 0.64, 3 gives 0.3. */
export const hexToRGB = (color: string, alpha = 5, isFraction = false) =>
  `rgba(${channelsOf(color).join(',')}, ${isFraction ? '0.' : ''}${alpha})`;

export const rgbToHex = (red: number | string, green: number | string, blue: number | string) =>
  `#${[red, green, blue].map(twoHexDigits).join('')}`;

/** Eight hex digits without a hash sign; a text that is not rgb or rgba comes back with "ff" appended. */
export function rgbaToHex(color: string) {
  const match = matchRgb(color);
  if (!match) return `${color}ff`;
  return [...match.slice(1, 4), Math.trunc(Number(match[4] ?? 1) * 255)].map(twoHexDigits).join('');
}

export const rgbaWhiteTransparent = (alpha = 0) => `rgba(255, 255, 255, ${alpha})`;
export const rgbaBlackTransparent = (alpha = 0) => `rgba(0, 0, 0, ${alpha})`;

/** The digits of each part of an rgba text. Only the first three are of use: the alpha loses its point. */
export const rgbaToArray = (color: string) => color.replace(/[^\d,]/g, '').split(',');

/** Two hex digits of alpha as a whole percentage. */
export const hexToAlpha = (digits: string) => Math.round((parseInt(digits, 16) / 255) * 100);

/** The colours in a CSS gradient text, in order. */
export const extractRGBAColors = (text: string): string[] => text.match(/rgba?\([^)]*\)/g) ?? [];

export const randomColors = () =>
  `#${Math.floor(Math.random() * 0x1000000)
    .toString(16)
    .padStart(6, '0')
    .toUpperCase()}`;
