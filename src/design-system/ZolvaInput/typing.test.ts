import {cellsAfterEdit, placeholderTail, textAfterEdit} from './typing';

const phone = {inputType: 'cellphone', maxLength: 12} as const;
const voucher = {inputType: 'voucherNumber', maxLength: 19} as const;
const amount = {inputType: 'currency', largeInput: true, maxLength: 5} as const;

test.each([
  ['a blank of the mask can be deleted', phone, '082 ', '082', 'Backspace', '082'],
  ['a paste after an idle Backspace is masked', voucher, '', '12345678', 'Backspace', '1234 5678'],
  [
    'signs in a paste do not count against the limit',
    voucher,
    '',
    ' 1234-5678-9012-3456 ',
    undefined,
    '1234 5678 9012 3456',
  ],
  ['an autofilled number takes the national form', phone, '', '+27 82 123 4567', undefined, '082 123 4567'],
  ['an amount that does not fit is refused, not cut', amount, '', '123456', undefined, undefined],
])('%s', (_case, format, before, typed, lastKey, expected) => {
  expect(textAfterEdit(before, typed, format, lastKey)).toBe(expected);
});

test.each([
  ['an amount is grouped again after a deletion', amount, '1500<', '150'],
  ['cents take no room from the rands', amount, '12345,678', '12 345,67'],
  ['a comma before three digits separates thousands', amount, '1,500', '1 500'],
  ['and before two it begins the cents', amount, '1,50', '1,50'],
  ['a digit too many is refused', amount, '123456', '12 345'],
  ['a country code becomes the zero that it stands for', phone, '+27821234567', '082 123 4567'],
  ['also with both, and after a mistake', phone, '0027084<<21234567', '082 123 4567'],
])('typed key by key, %s', (_case, format, keys, expected) => {
  const press = (text: string, key: string) =>
    key === '<' ? textAfterEdit(text, text.slice(0, -1), format, 'Backspace') : textAfterEdit(text, text + key, format);
  expect([...keys].reduce((text, key) => press(text, key) ?? text, '')).toBe(expected);
});

test.each([
  ['082 1', '000 000 0000', 'cellphone', '00 0000'],
  ['Bo', 'Member name', 'text', ''],
  ['R 50', 'R 0.00', 'currency', ''],
] as const)('behind "%s", of "%s" in a %s field there shows "%s"', (text, placeholder, inputType, tail) => {
  expect(placeholderTail(text, placeholder, inputType)).toBe(tail);
});

test.each([
  ['a digit moves on', '1___', 1, '2', '12__', 2],
  ['a digit replaces the one in its cell', '12__', 0, '19', '92__', 1],
  ['a letter changes nothing', '12__', 1, '2x', '12__', 1],
  ['a deletion stays', '12__', 1, '', '1___', 1],
  ['a paste spreads', '____', 0, '12 34', '1234', 3],
])('in the cells, %s', (_case, before, index, typed, after, next) => {
  const cellsOf = (text: string) => text.split('').map(cell => cell.replace('_', ''));
  expect(cellsAfterEdit(cellsOf(before), index, typed)).toEqual({cells: cellsOf(after), next});
});
