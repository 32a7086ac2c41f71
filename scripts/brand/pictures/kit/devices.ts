/*
 * Draws phones, a router and cards as art around an origin, for other pictures to place and scale.
 * Fills come in as parameters where a device appears in several colours, and screens accept any
 * art. Surfaces that must cut off their content serve twice, once as a painted shape and once as
 * the clip outline.
 */
import {bronze, butter, gold, ink, mist, sheer, slate, steel, sun, teal, white} from './colors';
import {type Art, at, bothSides, box, disc, downward, inside, line, shape, slanting, times} from './shapes';
import {logo} from './signs';

/** A phone of 100 by 200 around the origin. */
export function phone(content: Art = logo(50), screen = slanting(butter, sun, gold)): Art {
  // Painted as the screen and reused as the clip, so content that is too large ends at the rounded
  // corners of the glass.
  const glass = box(-45, -95, 90, 190, screen, 13);
  return [
    box(48, -52, 4.5, 26, slate, 2),
    box(-51, -101, 102, 202, '#566067', 19),
    box(-49.5, -99.5, 99, 199, ink, 17.5),
    glass,
    inside(glass, [content, shape('M-45-95H30L-45 20Z', sheer(white, 0.12))]),
    disc(0, -86, 3.2, ink),
  ];
}

/**
 * Nearly the same size as `phone`, so that front and back can stand side by side at similar
 * scales.
 */
export const phoneBack = (color: string): Art => [
  box(-50, -100, 100, 200, color, 18),
  shape('M-50 40L50-60V82a18 18 0 0 1-18 18H-32a18 18 0 0 1-18-18Z', sheer(ink, 0.1)),
  box(-40, -90, 26, 54, sheer(ink, 0.3), 13),
  [-76, -50].map(y => [disc(-27, y, 9, ink), disc(-29, y - 2, 2.5, steel)]),
];

/** What the app's home looks like from afar: a balance ring over two rows. */
export const dashboard: Art = [
  box(-45, -95, 90, 190, mist),
  box(-45, -110, 90, 116, sun, 16),
  line('M-24-22a28 28 0 1 1 48 0', sheer(ink, 0.14), 8),
  line('M-24-22a28 28 0 0 1 40-37', ink, 8),
  at(0, -36, logo(22)),
  times(3, row =>
    at(0, 14 + row * 25, [
      box(-37, 0, 74, 20, white, 7),
      disc(-26, 10, 5.5, row === 1 ? teal : sun),
      line(`M-14 10h${40 - row * 8}`, steel, 4),
    ]),
  ),
];

/** A router 180 wide that stands on y = 0. */
export const router: Art = [
  bothSides([line('M58-50L72-140', slate, 10), line('M69-121L72-140', sun, 10), box(48, -6, 24, 8, ink, 3)]),
  box(-90, -58, 180, 54, downward(white, '#DDE2E5'), 18),
  shape('M-90-24H90V-22a18 18 0 0 1-18 18H-72a18 18 0 0 1-18-18Z', slate),
  at(-62, -41, logo(20)),
  times(4, index => disc(22 + index * 15, -41, 3.6, index ? teal : gold)),
  line('M-30-14H30', ink, 3, '6 6'),
];

/**
 * Centred on the origin, so that both cards can move it and the SIM card can enlarge it by 1.35.
 * The contacts are one path in a single colour.
 */
const chip = (fill: string, lines: string) => [
  box(-14, -11, 28, 22, fill, 5),
  line('M-14-3.5H-5V3.5H-14M14-3.5H5V3.5H14M-5-11V11M5-11V11', lines, 1.2),
];

/** A bank card of 160 by 102 around the origin. */
export function bankCard(fill: string, print: string): Art {
  // The pale discs reach past the lower right corner and need the clip. The number is made of four
  // dashed lines that start at x -62, -29, 4 and 37. Dashes of length 0 with round caps show as
  // dots every 7, so a line of 22 holds four of them.
  const card = box(-80, -51, 160, 102, fill, 12);
  return [
    card,
    inside(card, [disc(70, 50, 74, sheer(white, 0.1)), disc(70, 50, 44, sheer(white, 0.1))]),
    at(-50, -14, chip(butter, bronze)),
    line('M52-33a12 12 0 0 1 0 14M59-37a19 19 0 0 1 0 22', print, 3),
    times(4, group => line(`M${-62 + group * 33} 16h22`, print, 4.5, '0 7')),
    line('M-62 35h44', sheer(print, 0.6), 4),
  ];
}

/** A SIM card of 54 by 80 around the origin. */
export const simCard = (fill: string, print: string): Art => [
  shape('M-19-40H9L27-22V32a8 8 0 0 1-8 8H-19a8 8 0 0 1-8-8V-32a8 8 0 0 1 8-8Z', fill),
  at(-9, -21, logo(20, print)),
  at(0, 14, chip(print, fill), 1.35),
];
