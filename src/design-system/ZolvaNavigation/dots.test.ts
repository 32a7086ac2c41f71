/*
 * Pins the dot widths for several row lengths, down to dots that shrink to nothing.
 */
import {dotLook} from './dots';

test.each([
  [0, [12, 6, 5, 4, 3]],
  [4, [3, 4, 5, 6, 12]],
  [1, [6, 12, 6]],
  [0, [12, 6, 5, 4, 3, 2, 1, 0, 0, 0]],
])('with dot %i active the widths are %j', (active, widths) =>
  expect(widths.map((_, index) => dotLook(index, active, widths.length).width)).toEqual(widths),
);
