import {parseBundleExpiryDate, parseIsPrepaid, parseTotalUsed, parseTotalUsedPercentage} from './balances';
import * as money from './money';
import {ConvertValueToHundredRange, formatNumberWithSpaces, parseNumber} from './numbers';

test.each([
  ['R1 234,56', 123456],
  ['R 1,234.56', 123456],
  ['1.234,5', 123450],
  ['R1\u00A0234\u00A0567', 123456700],
  ['1,234,567', 123456700],
  ['-R5', -500],
  ['R-0,5', -50],
  ['12.', 1200],
  [1.005, 101],
  [0, 0],
  ['', undefined],
  ['R', undefined],
  ['10 GB', undefined],
  [NaN, undefined],
])('%p is %p cents', (amount, cents) => expect(money.parseCents(amount)).toBe(cents));

test('cents are written as rand', () => {
  expect(money.formatCents(100_030)).toBe('R1 000,30');
  expect(money.formatCents(-1500)).toBe('-R15');
});

test.each([
  ['formatRandAmountWithSpaces', 0, 'R0'],
  ['formatRandAmountWithSpaces', 1234567.5, 'R1 234 567,5'],
  ['formatRandAmountWithSpaces', 'R1,234.56', 'R1 234,56'],
  ['formatRandAmountWithSpaces', 'P 1.234,00', 'P1 234,00'],
  ['formatRandAmountWithSpaces', '-123', 'R-123'],
  ['formatCurrencyWithSpacing', 'R 12345.6789', 'R 12 345.679'],
  ['formatCurrencyWithSpacing', 'R12345', 'R12345'],
  ['formatDisplayName', 'R12345,99', 'R12 345'],
  ['formatDisplayName', 'R12345,9', 'R12345,9'],
] as const)('%s of %p is %p', (name, amount, expected) => expect({...money}[name](amount)).toBe(expected));

test.each([
  ['a text and a value', {value: 1249.5, displayName: 'R1249,50'}, 124950, 'R1 249,50', 'R1249,50'],
  ['a value alone', {value: '124,50'}, 12450, 'R124,50', 'Unknown'],
  ['a value with its unit', {value: 15, uom: 'R', displayName: ''}, 1500, 'R15', 'R15'],
  ['a text alone', {value: null, displayName: 'R0,00'}, 0, 'R0,00', 'R0,00'],
  ['a unit alone', {value: null, uom: 'R'}, undefined, 'Unknown', 'Unknown'],
  ['nothing', null, undefined, 'Unknown', 'Unknown'],
])('%s: in cents, as rand, and in its own unit', (_case, amount, ...expected) => {
  expect([money.centsOf(amount), money.writtenRand(amount), money.writtenAmount(amount)]).toEqual(expected);
});

test('data without a text is written with its unit, and an unlimited amount, which has none, is unknown', () => {
  expect(money.writtenAmount({value: 500, uom: 'MB'})).toBe('500 MB');
  expect(money.writtenAmount({value: 0, uom: ''})).toBe('Unknown');
});

test.each([
  ['1 234,56', 1234.56, '1\u00A0234,56'],
  ['1,234.5 MB', 1234.5, '1\u00A0234,5'],
  ['12:30', 12, '12'],
  ['-0,12345', -0.12345, '-0,123'],
  ['Unlimited', 0, ''],
  [undefined, 0, ''],
])('%p reads as %p and is written %p', (value, number, written) => {
  expect(parseNumber(value)).toBe(number);
  expect(formatNumberWithSpaces(value)).toBe(written);
});

test.each([
  ['a used-up bundle', 0, 500, 500, 100],
  ['written values', '250,5', '1 000', 749.5, 75],
  ['no remainder given', undefined, 500, 0, 100],
  ['no threshold', 20, undefined, 0, 100],
])('usage of %s', (_case, remaining, threshold, used, percentage) => {
  const balance = {totalRemaining: {value: remaining}, threshold: {value: threshold}};
  expect([parseTotalUsed(balance), parseTotalUsedPercentage(balance)]).toEqual([used, percentage]);
});

test('records are read with care', () => {
  expect(parseIsPrepaid({subscriptionType: 'Prepaid'})).toBe(true);
  expect(parseIsPrepaid(undefined)).toBe(false);
  expect(parseBundleExpiryDate({expiryDate: {timestamp: 0}, activationDate: {timestamp: 5}})).toEqual({timestamp: 5});
  expect(ConvertValueToHundredRange(['1', 3])).toEqual([25, 75]);
  expect(ConvertValueToHundredRange([0, 0])).toEqual([0, 0]);
});
