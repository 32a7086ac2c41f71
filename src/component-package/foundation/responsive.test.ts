/*
 * Pins the breakpoints, the fallbacks between them and the token lookup. Widths are tested on both
 * sides of 480 and 1024, since each bound belongs to the larger class.
 */
import {getResponsiveValue, type ResponsiveValue} from './responsive';
import {resolveTokenValue} from './tokens';

const all = {mobile: 1, tablet: 2, desktop: 3};

test.each<[ResponsiveValue<number>, number, number | undefined]>([
  [all, 479, 1],
  [all, 480, 2],
  [all, 1023, 2],
  [all, 1024, 3],
  [{tablet: 2, desktop: 3}, 300, 2],
  [{mobile: 1, desktop: 3}, 800, 3],
  [{mobile: 1, tablet: 2}, 1200, 2],
  [{mobile: 0, tablet: 2}, 300, 0],
  [{mobile: undefined}, 300, undefined],
  [0, 300, 0],
])('%j at a width of %i is %p', (value, width, expected) => expect(getResponsiveValue(value, width)).toBe(expected));

// A failed lookup with a key gives 0, but an unknown name without one gives undefined.
test.each([
  ['sizing', '03', 16],
  ['sizing', '3', 0],
  ['sizing', undefined, 0],
  ['background-blur-01', undefined, 16],
  ['unknown', '03', 0],
  ['unknown', undefined, undefined],
])('the token %s.%s is %p', (category, key, expected) => expect(resolveTokenValue(category, key)).toBe(expected));
