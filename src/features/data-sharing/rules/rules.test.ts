import {allowActivity, remainingActivityCount, showsSlots} from './allowance';
import {
  beneficiaryLimit,
  formatDecimalNumberDataShare,
  getFirstDayNextMonth,
  getUsageText,
  parseSubscriberBalance,
} from './format';
import {gigabytesIn, limitOf, storedChoiceOf, usedPercentageOf} from './limit';
import {validateAndNormalizeMsisdn} from './msisdn';
import {beneficiaryListOf, DEFAULT_BENEFICIARY, subscriberDetailsOf} from '../records';

const limited = (limit: string, unit: string) => ({
  beneficiaryMsisdn: '27830000066',
  beneficiaryLimit: limit,
  beneficiaryLimitUom: unit,
  beneficiaryUsage: '512.00',
  beneficiaryUsageUom: 'MB',
});

test.each([
  ['2.00', 'GB', '2 GB'],
  ['1.50', 'GB', '1.50 GB'],
  ['0.45', 'MB', '0.45 MB'],
  [0, 'GB', '0 GB'],
  ['1.5GB', undefined, '1.5 GB'],
  ['3 gb', undefined, '3 gb'],
  ['0.00', undefined, '0'],
  ['plenty', undefined, 'plenty'],
])('the amount %p with the unit %p reads %p', (value, unit, text) => {
  expect(formatDecimalNumberDataShare(value, unit)).toBe(text);
});

test.each([
  [DEFAULT_BENEFICIARY, 'Used 0 MB of Unlimited data', 'Unlimited data', 0],
  [limited('2.00', 'GB'), 'Used 512 MB of 2 GB', '2 GB', 25],
  [limited('0', 'MB'), 'Used 512 MB of 0 MB', '0 MB', 0],
  [limited('300', 'MB'), 'Used 512 MB of 300 MB', '300 MB', 100],
  [limited('', 'GB'), 'Not set', 'Unknown', 0],
])('usage and limit of beneficiary %#', (beneficiary, ...expected) => {
  expect([getUsageText(beneficiary), beneficiaryLimit(beneficiary), usedPercentageOf(beneficiary)]).toEqual(expected);
});

test.each([
  ['12.00GB', 12, '12 GB', 12],
  ['1.5GB', 1.5, '1.5 GB', 1.5],
  ['512MB', 512, '512 MB', 0.5],
  ['0.00GB', 0, '0 MB', 0],
  ['12.00GB', undefined, '12 GB', 12],
  ['', undefined, 'Unknown', 0],
])('the balance %s reads as a text and in gigabytes', (displayName, value, text, gigabytes) => {
  expect(parseSubscriberBalance({shareableBundle: {totalRemaining: {displayName, value}}})).toBe(text);
  expect(gigabytesIn(text)).toBe(gigabytes);
});

test.each([
  ['1.50', 'GB', ['1.5', 'GB']],
  ['3.9', 'GB', ['3.9', 'GB']],
  ['0.5', 'GB', ['500', 'MB']],
  ['2.05', 'GB', ['2', 'GB']],
  ['1500', 'MB', ['1.5', 'GB']],
  ['250', 'MB', ['200', 'MB']],
  ['960', 'MB', ['1', 'GB']],
  ['20', 'MB', ['100', 'MB']],
  ['0', 'MB', ['0', 'MB']],
  ['-1', 'GB', ['-1', 'MB']],
])('a stored limit of %s %s comes off the wheels as %p', (limit, unit, sent) => {
  expect(limitOf(storedChoiceOf(limited(limit, unit)))).toEqual(sent);
});

test.each([
  ['3', '4', true, 1, true],
  ['4', '4', false, 0, false],
  ['6', '4', false, 0, false],
  ['0', '0', false, 0, false],
  ['0', '-1', true, 0, true],
  ['9', 'Unlimited', true, 'Unlimited', true],
  ['9', undefined, false, 'Unlimited', true],
])('%s edits of %s', (activityCount, allowableActivityCount, mayEdit, left, hasSlotsWhileOff) => {
  const list = {beneficiaryListDetails: [], dataShareDetails: {activityCount, allowableActivityCount}};
  expect(allowActivity(list.dataShareDetails)).toBe(mayEdit);
  expect(remainingActivityCount(list.dataShareDetails)).toBe(left);
  expect([showsSlots(list, false), showsSlots(list, true)]).toEqual([hasSlotsWhileOff, true]);
});

test.each([
  [new Date(2025, 0, 31), '1 February 2025'],
  [new Date(2025, 11, 31), '1 January 2026'],
])('after %p the next month begins on %s', (today, text) => expect(getFirstDayNextMonth(today)).toBe(text));

test.each([
  ['083 000 0062', {normalized: '27830000062'}],
  ['+27 (83) 000-0062', {normalized: '27830000062'}],
  ['0271234567', {normalized: '27271234567'}],
  ['830000062', {reason: 'UNSUPPORTED_FORMAT'}],
  ['08300000621', {reason: 'UNSUPPORTED_FORMAT'}],
  ['2783000006', {reason: 'INVALID_LENGTH'}],
  ['none', {reason: 'EMPTY'}],
  [0, {reason: 'EMPTY'}],
])('the number %p gives %j', (value, result) => expect(validateAndNormalizeMsisdn(value)).toMatchObject(result));

test('an answer that is no record, or a refusal, is never read as "not sharing" or as an empty group', () => {
  for (const body of ['', '<html>', [], {}, null, {statusCode: 0}, {statusCode: 207, isDataShareMasterUser: false}])
    expect(() => subscriberDetailsOf(body)).toThrow();
  for (const body of ['', '<html>', {}, {statusCode: '207', beneficiaryListDetails: []}])
    expect(() => beneficiaryListOf(body)).toThrow();
  expect(subscriberDetailsOf({isDataShareMasterUser: 'yes'}).isDataShareMasterUser).toBe(false);
  expect(
    beneficiaryListOf({beneficiaryListDetails: [null, {beneficiaryMsisdn: 27830000066, name: true}]}),
  ).toMatchObject({
    beneficiaryListDetails: [{beneficiaryMsisdn: '27830000066', name: undefined}],
  });
});
