/*
 * Draws single objects for other pictures to place. Those that take colours are functions, while
 * the fixed ones are built once at load and reused. Depth comes from painting order and from
 * shades derived from the main colour. Icons are read from `node_modules` by a relative path, so
 * the program has to start in the project's root.
 */
import {helvoBucks} from '../../../../src/design-tokens/icons/ownMarks';
import {azure, bronze, butter, cream, darker, gold, ink, lighter, mist, navy, ocean} from './colors';
import {sheer, sky, slate, sun, teal, white} from './colors';
import {type Art, at, bothSides, box, disc, inside, line, shape, slanting, times} from './shapes';
import {mark, symbol} from './signs';

// Each thing is drawn around the origin, about 100 across unless it says otherwise.

export const coin = (face: Art = mark(helvoBucks, 92, '#8A5600')): Art => [
  disc(0, 2, 48, bronze),
  disc(0, -2, 48, slanting(cream, sun, gold)),
  at(0, -2, face),
];

/**
 * The flat disc of radius 36 leaves a rim 12 wide of the coin's own gradient.
 */
export const starCoin = coin([disc(0, 0, 36, gold), symbol('star', 46, cream)]);

/**
 * The stroke in the fill's colour rounds the sharp corners and makes the bolt 2.5 larger all
 * round.
 */
export const bolt = (color: string) => {
  const outline = 'M12-48L5-10H30L-12 48L-5 10H-30Z';
  return [shape(outline, color), line(outline, color, 5)];
};

/**
 * Bow, box, lid and knot follow each other so that the lid hides the lower ends of the loops and
 * the knot their meeting point. The dark band starts under the lid, and the 6 that stick out look
 * like its shadow. Both colours must be hex, since shades are derived from them.
 */
export const present = (paper = '#23292D', ribbon = sun): Art => [
  bothSides([
    shape('M0-30C8-62 42-66 40-45C38-32 18-29 0-30Z', ribbon),
    shape('M5-32C14-48 30-52 29-44C28-38 16-34 5-32Z', darker(ribbon, 0.3)),
  ]),
  box(-43, -14, 86, 66, slanting(lighter(paper, 0.12), lighter(paper, 0.04)), 6),
  box(-9, -14, 18, 66, ribbon),
  box(-43, -10, 86, 8, sheer(ink, 0.3)),
  box(-50, -31, 100, 23, lighter(paper, 0.16), 5),
  box(-10.5, -31, 21, 23, lighter(ribbon, 0.2)),
  box(-8, -40, 16, 13, darker(ribbon, 0.1), 5),
];

/**
 * `metal` is only used as a fill, so it may be a gradient. The handles come first, and the cup
 * covers their ends.
 */
export const trophy = (metal = slanting(butter, sun, gold)): Art => [
  bothSides(line('M30-40H47C49-18 40-8 24-5', gold, 7)),
  shape('M-6 8H6C6 22 10 28 18 32H-18C-10 28-6 22-6 8Z', gold),
  shape('M-34-50H34C36-14 22 12 0 12S-36-14-34-50Z', metal),
  box(-38, -55, 76, 8, butter, 4),
  line('M-24-38C-24-24-21-14-16-7', sheer(white, 0.6), 3.5),
  at(0, -23, symbol('star', 26, bronze)),
  box(-27, 31, 54, 21, slate, 4),
  box(-13, 38, 26, 7, sun, 2),
];

/**
 * The second path repeats the right half in a darker shade to suggest a fold, so `fill` has to be
 * a hex colour. The tick goes over both halves.
 */
export const shield = (fill = sun, print = ink): Art => [
  shape('M0-50C14-40 28-37 42-37V0C42 26 22 42 0 52C-22 42-42 26-42 0V-37C-28-37-14-40 0-50Z', fill),
  shape('M0-50C14-40 28-37 42-37V0C42 26 22 42 0 52Z', darker(fill, 0.1)),
  line('M-17 1L-5 13L18-13', print, 9),
];

/**
 * The shackle ends at -6, below the top of the body at -10, so the body hides its ends.
 */
export const padlock: Art = [
  line('M-22-6V-24a22 22 0 0 1 44 0V-6', mist, 11),
  box(-38, -10, 76, 60, slanting(butter, sun, gold), 12),
  disc(0, 14, 8, ink),
  line('M0 16V31', ink, 7),
];

export function globe(sea = azure, land = teal): Art {
  const ball = disc(0, 0, 50, sea);
  // Some of the land runs past the ball's radius of 50 and relies on the clip for a clean coast at
  // the rim.
  const lands = [
    'M-12-20C-4-26 4-20 12-20C16-12 19-5 28-5C27 3 20 7 20 15C19 24 14 33 7 34C2 28 1 18 0 11C-1 5-3 3-9 4C-20 4-21-12-12-20Z',
    'M-8-30C-6-38 4-38 6-46L50-44V-8C44-4 42-14 37-15C33-8 25-8 21-21C14-29 2-24-8-30Z',
    'M-52-4C-42-6-32 2-31 10C-33 18-38 22-37 36L-54 24ZM-48-34L-26-48C-20-40-28-36-31-30C-35-22-44-22-50-14Z',
    'M27 17C31 15 30 25 26 27C23 26 24 20 27 17Z',
  ];
  // The arc bulges to the lower right, and the rest of the outline lies outside the ball. After
  // clipping, a crescent remains on that side.
  const shadow = shape('M28-50A58 58 0 0 1-44 36V60H60V-50Z', sheer(navy, 0.22));
  return [ball, inside(ball, [lands.map(d => shape(d, land)), shadow])];
}

/** Seen from the side, flying to the right. */
export const aeroplane = (livery = sun): Art => [
  shape('M8-4L-10-22H-17L-8-4Z', darker(livery)),
  shape('M-32-5L-44-25H-52L-47-2Z', livery),
  shape('M-49-7H28C40-7 50-1 51 3C51 7 42 9 32 9H-20C-34 9-46 0-49-7Z', white),
  shape('M-39 4H51C50 7 42 9 32 9H-20C-27 9-34 7-39 4Z', sky),
  shape('M35-4C39-4 43-2 45 0H35Z', navy),
  times(8, index => disc(-22 + index * 7, -2, 1.5, ocean)),
  shape('M14 4L-14 30H-23L-6 4Z', livery),
];

/** A speech bubble with its tail at the lower left. */
export const bubble = (fill: string, content: Art = line('M-20 0H21', ink, 10, '0 20')): Art => [
  box(-46, -30, 92, 60, fill, 24),
  shape('M-30 22L-36 44L-6 28Z', fill),
  content,
];
