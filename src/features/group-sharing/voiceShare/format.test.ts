/*
 * Pins how shared minutes read and what a limit entry sends: decimal minutes with a comma,
 * "Unknown" for missing values, and nothing sent for entries outside 1 to 1234.
 */
import {formatMinutes, formatMinutesUsed, highestLimitOf} from './format';
import {limitValueOf} from './MinuteLimit';

// 12:30 is 12 + 30 / 60 = 12,5, while "a:b" and a limit of "60" without seconds both read as 0.
test.each([
  ['12:30', 'Unlimited', '12,5 MIN of Unlimited MIN'],
  ['7:20', '60:00', '7,333 MIN of 60 MIN'],
  ['a:b', '60', '0 MIN of 0 MIN'],
  [undefined, null, 'Unknown of Unknown'],
])('%s of %s reads "%s"', (used, limit, text) => expect(formatMinutesUsed(used, limit)).toBe(text));

test.each([
  [false, '50', '-1'],
  [true, '1 234', '1234'],
  [true, '1 235', undefined],
  [true, '0', undefined],
  [true, '', undefined],
])('of 1234 minutes, the switch at %s with "%s" sends %s', (isLimitEnabled, text, sent) => {
  expect(limitValueOf({isLimitEnabled, text}, 1234)).toBe(sent);
});

test('an unknown balance is not 0, and bounds no limit', () => {
  expect([formatMinutes(null), highestLimitOf(null)]).toEqual(['Unknown', undefined]);
  expect([formatMinutes(1234), highestLimitOf('59.9')]).toEqual(['1\u00A0234 MIN', 59]);
});
