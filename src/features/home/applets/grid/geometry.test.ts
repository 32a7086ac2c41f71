/*
 * Checks how a drag changes the order, by running layout, aim and drop in the order in which the
 * grid uses them, without rendering anything. Strings of letters stand for the lists, so each case
 * reads as before and after.
 */
import {afterDrop, aimOf, layOut} from './geometry';

// Capitals are full-width items, small letters half-width ones, and a dash is a hidden one. A row is 204 high.
const itemsOf = (letters: string) =>
  letters
    .split('')
    .map(id => ({id, fullWidth: /[A-Z]/.test(id), height: 188, show: id !== '-', selected: true, showOnInit: true}));

// Each row gives the case, the letters, the dragged one, its way in x and y, and the letters
// afterwards; undefined means that the drop changes nothing.
test.each([
  ['over its own place nothing moves', 'abC', 'a', 20, 20, undefined],
  ['neighbours swap', 'abC', 'a', 170, 0, 'baC'],
  ['of two equally near the earlier wins', 'Abc', 'A', 0, 204, 'bAc'],
  ['a hidden item takes no room and keeps its position', 'a-bC', 'a', 170, 0, 'b-aC'],
  ['a lone half swaps with a full one', 'Ab', 'b', 0, -180, 'bA'],
  ['the left of a pair takes its sibling up', 'Abc', 'b', 0, -180, 'bcA'],
  ['the right of a pair takes its sibling up', 'Abc', 'c', 0, -180, 'bcA'],
  ['the left of a pair takes its sibling down', 'abC', 'a', 0, 180, 'Cab'],
  ['the right of a pair takes its sibling down', 'abC', 'b', 0, 180, 'Cab'],
  ['a long way into a gap swaps with the full item after it', 'aBcd', 'd', 0, -408, 'adcB'],
  ['a gap further down changes nothing', 'abCd', 'b', 0, 408, undefined],
  ['a short way into nothing changes nothing', 'Ab', 'b', 190, 0, undefined],
])('%s', (_case, letters, dragged, x, y, expected) => {
  const items = itemsOf(letters);
  const from = letters.indexOf(dragged);
  const moved = afterDrop(items, from, aimOf(layOut(items, 400).layouts, from, {x, y}));
  expect(moved?.map(item => item.id).join('')).toBe(expected);
});

test('a half that reaches a low full item within half a row swaps alone', () => {
  // A height of 70 makes a row 86, just as 188 makes 204. Going up by 86 brings `b` level with
  // `A`, yet `c` stays behind, unlike in the table's pairs.
  const items = itemsOf('Abc').map(item => ({...item, height: 70}));
  const moved = afterDrop(items, 1, aimOf(layOut(items, 400).layouts, 1, {x: 60, y: -86}));
  expect(moved?.map(item => item.id)).toEqual(['b', 'A', 'c']);
});
