/*
 * Checks text sizes, text colours and formatted runs against tables of cases. Size and colour rows
 * hold two answers for the same props, one per device size or colour mode.
 */
import {runStyleOf} from '../FormatText/typographyType';
import {PEARL, RAVEN} from '../theme/colors';
import {fontSizeOf, textColorOf} from './typography';

// Body text of 40 would drop by 22 to 18, below the 33 that a size of 35 gives, so it is held at
// 33. At 64 the result, 42, is already above that floor.
test.each([
  ['text', {}, 14, 14],
  ['text', {size: 'large'}, 20, 20],
  ['text', {size: 'huge' as never}, 14, 14],
  ['text', {customSize: 16}, 16, 16],
  ['text', {customSize: 35}, 35, 33],
  ['text', {customSize: 40}, 40, 33],
  ['text', {customSize: 64}, 64, 42],
  ['heading', {customSize: 0}, 28, 28],
  ['heading', {customSize: 18}, 18, 18],
  ['heading', {customSize: 20}, 20, 18],
  ['heading', {customSize: 30}, 30, 25],
  ['heading', {customSize: 40}, 40, 30],
] as const)('%s with %j is %d, and %d on a small device', (kind, props, usual, small) => {
  expect([fontSizeOf(kind, props, false), fontSizeOf(kind, props, true)]).toEqual([usual, small]);
});

// The last two rows fix the precedence: a dark context beats `colorFixed`, which beats the error
// colour.
test.each([
  [{}, RAVEN, PEARL],
  [{hitState: true}, PEARL, RAVEN],
  [{theme: '#123456'}, '#123456', '#123456'],
  [{isError: true}, '#db0316', '#FD4B5B'],
  [{isError: true, colorFixed: 'teal'}, 'teal', 'teal'],
  [{isOnDarkContext: true, colorFixed: 'teal'}, PEARL, PEARL],
])('a text with %j is %s, and %s in the dark', (props, light, dark) => {
  expect([textColorOf(props, false), textColorOf(props, true)]).toEqual([light, dark]);
});

// Only the run with `fontSize` carries a size, 40 reduced to 35.
test.each([
  [['light', 'bold'], {fontFamily: 'OrvaneSans-Light'}],
  [['strikeThrough', 'underline'], {fontFamily: 'OrvaneSans-Regular', textDecorationLine: 'line-through'}],
  [['fontSize', 'bold'], {fontFamily: 'OrvaneSans-ExtraBold', fontSize: 35}],
] as const)('a run of size 40 with the styles %j on a small device', (styles, expected) => {
  expect(runStyleOf(styles, 40, true)).toEqual(expected);
});
