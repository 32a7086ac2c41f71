/*
 * Checks the date texts, the week split and the figures with fixed dates and small tables, where
 * each row pairs an input with its exact result.
 */
import {formatCost, getDateText, getTime, getWeeksOfMonth, periodOf, summarise} from './usage';

const january = (day: number) => new Date(2024, 0, day);

// January 2024 starts on a Monday, so its first week is short. June 2024 starts on a Saturday and
// ends on a Sunday, which gives a single day at both ends.
test.each([
  [january(9), '1-6 7-13 14-20 21-27 28-31'],
  [new Date(2024, 5, 9), '1 2-8 9-15 16-22 23-29 30'],
])('the weeks of the month of %s', (date, weeks) => expect(getWeeksOfMonth(date).join(' ')).toBe(weeks));

// Day 34 of January rolls over to 3 February, which gives a range across two months.
test.each([
  [undefined, 24, 24, 'Today', '12 am'],
  [january(5), 24, 13, '5 Jan', '1 pm'],
  [january(5), 5, 2, 'Jan 2024', '7-13 Jan'],
  [{start: january(1), end: january(7)}, 7, 1, '1 - 7 Jan', 'Monday 01/01/24'],
  [{start: january(28), end: january(34)}, 7, 7, '28 Jan - 3 Feb', 'Saturday 03/02/24'],
])('%j with %i points', (date, count, x, heading, time) => {
  const period = periodOf(date, count);
  expect([getDateText(period), getTime(period, x)]).toEqual([heading, time]);
});

// A negative length makes all points actual, while 0 makes none actual yet still totals them.
test.each([
  [2, {actualCount: 2, total: 40, average: 20, most: {x: 2}, least: {x: 1}}],
  [-1, {actualCount: 3, total: 70, most: {x: 2}}],
  [0, {actualCount: 0, total: 70}],
])('with %i actual points', (length, figures) =>
  expect(
    summarise(
      [10, 30, 30].map((y, index) => ({x: index + 1, y})),
      length,
    ),
  ).toMatchObject(figures),
);

test('a cost has commas between its thousands', () => expect(formatCost(1234.5)).toBe('| R1,234.50'));
