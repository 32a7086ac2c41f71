import {readFileSync} from 'node:fs';
import {loadSync} from 'opentype.js';
import type {Drawing} from '../../../../src/design-tokens/icons/drawing';
import {logoMark} from '../../../../src/design-tokens/icons/logo';
import {svgOfDrawing} from '../../svg';
import {ink, sheer, white} from './colors';
import {at, disc, shape} from './shapes';

// Filled, these turn into blots or boxes.
const LINE_SYMBOLS = ['arrow-right', 'arrows-down-up', 'ear', 'magnifying-glass', 'power', 'wifi-high'];

/** A symbol of the app's icon family, centred on the origin. */
export function symbol(name: string, size: number, color: string) {
  const weight = LINE_SYMBOLS.includes(name) ? 'bold' : 'fill';
  const file = readFileSync(`node_modules/@phosphor-icons/core/assets/${weight}/${name}-${weight}.svg`, 'utf8');
  const outlines = [...file.matchAll(/ d="([^"]+)"/g)].map(([, d = '']) => shape(d, color));
  return at(-size / 2, -size / 2, outlines, size / 256);
}

export const mark = (drawing: Drawing, size: number, color: string) =>
  svgOfDrawing(drawing, {x: -size / 2, y: -size / 2, width: size, height: size}, {color});

export const logo = (size: number, color = ink) => mark(logoMark, size, color);

/** A symbol on a floating disc. */
export const token = (name: string, radius: number, fill = white, color = ink) => [
  disc(0, radius * 0.12, radius, sheer(ink, 0.14)),
  disc(0, 0, radius, fill),
  symbol(name, radius * 1.15, color),
];

type Setting = {face?: 'Medium' | 'Bold' | 'ExtraBold' | 'BoldItalic'; align?: 'left' | 'centre'};

/** Words as outlines, so that the result does not depend on the fonts of the machine. */
export function words(text: string, x: number, y: number, size: number, color: string, setting: Setting = {}) {
  const {face = 'ExtraBold', align = 'centre'} = setting;
  const font = loadSync(`assets/fonts/OrvaneSans-${face}.ttf`);
  const left = align === 'left' ? x : x - font.getAdvanceWidth(text, size) / 2;
  return shape(font.getPath(text, left, y, size).toPathData(2), color);
}
