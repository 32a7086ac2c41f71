/*
 * Checks the drawer's geometry with two tables: how high the sheet is, and where it comes to rest
 * when let go.
 */
import {restingSnap, sheetHeight, snapsOf, type DrawerSize} from './geometry';

// At width 400 a small sheet gets 0.8 × 800 − 12 = 628. The large one gets 800 − 24 = 776, as no
// status bar is given. `tall%` holds no number and falls back to the size's default.
test.each<[number | string | undefined, DrawerSize, number, number]>([
  [undefined, 'small', 400, 628],
  [undefined, 'small', 800, 548],
  [undefined, 'small', 1200, 508],
  [undefined, 'large', 400, 776],
  [300, 'small', 400, 288],
  [900, 'small', 400, 788],
  ['50%', 'small', 400, 388],
  ['150%', 'small', 400, 788],
  ['tall%', 'small', 400, 628],
])('height %p, %s, in a window %i by 800 gives %i', (height, size, width, expected) =>
  expect(sheetHeight(height, size, {width, height: 800})).toBeCloseTo(expected),
);

// After the name come the minimum and maximum heights, the offset and speed at release, and the
// expected snap, for a sheet 600 high. A minimum of 200 rests at 600 − 200 = 400.
test.each([
  ['the very middle stays open', 0, 0, 300, 0, 'open', 0],
  ['below the middle shuts', 0, 0, 301, 0, 'closed', 600],
  ['a speed of 0.8 is no fling', 0, 0, 20, 0.8, 'open', 0],
  ['a fling down shuts from anywhere', 0, 0, 20, 0.9, 'closed', 600],
  ['a minimum cannot be flung shut', 200, 0, 20, 2, 'min', 400],
  ['a tie goes to the more open snap', 150, 450, 300, 0, 'max', 150],
  ['a fling goes one snap only', 150, 450, 20, 2, 'max', 150],
  ['a fling up opens', 150, 450, 100, -2, 'open', 0],
  ['a fling down from under the minimum comes back', 150, 450, 460, 2, 'min', 450],
  ['a minimum above the sheet leaves one snap', 700, 0, 500, 2, 'min', 0],
])('%s', (_case, minHeight, maxHeight, released, speed, state, offset) =>
  expect(restingSnap(snapsOf(600, minHeight, maxHeight), released, speed)).toEqual({state, offset}),
);
