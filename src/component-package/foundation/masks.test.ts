/*
 * Checks that masking loses no digits a field should keep, and that rawValue cuts typed or pasted
 * text down to what its mask can show.
 */
import {maskValue, rawValue, stripMask, stripNumber, type MaskType} from './masks';

test.each<[MaskType, string, string]>([
  ['cellphone', '0831234567', '083 123 4567'],
  ['id', '8001015009087', '800101 5009 087'],
  ['branch code', '250655', '250 655'],
  ['card number', '4111111111111111', '4111 1111 1111 1111'],
  ['vat', '4123456789', '4123 456789'],
  ['company registration', '201912345607', '201912 3456 07'],
  ['tax', '0123456789', '0123 4567 89'],
  ['imei', '356938035643809', '356938 035643 809'],
  ['number', '1234567', '1 234 567'],
  ['currency', '12345.50', '12 345.50'],
  ['percentage', '100', '100'],
  ['month and year', '0729', '07 / 29'],
])('the %s mask can be undone after every key', (mask, raw, shown) => {
  // Amounts need stripNumber because stripMask would drop the point and turn '12 345.50' into
  // 1234550.
  const strip = mask === 'number' || mask === 'currency' ? stripNumber : stripMask;
  expect(maskValue(mask, raw)).toBe(shown);
  // Trying each prefix catches a separator shown too early: stripping would hide it, and deleting
  // it would bring it straight back.
  for (let length = 0; length <= raw.length; length++) {
    expect(strip(maskValue(mask, raw.slice(0, length)))).toBe(raw.slice(0, length));
  }
});

test.each<[string, MaskType | undefined, string, string]>([
  ['digits beyond the mask are not kept unseen', 'cellphone', '083 123 45678', '0831234567'],
  ['a pasted country code costs no digit', 'cellphone', '+27 83 123 4567', '0831234567'],
  ['a fraction does not multiply a whole number', 'number', '12.5', '12.5'],
  ['cents stop at two', 'currency', 'R 1 234.567', '1234.56'],
  ['a text without a mask keeps its blanks and signs', undefined, '5 GB a@b.c', '5 GB a@b.c'],
])('%s', (_case, mask, typed, raw) => expect(rawValue(mask, typed)).toBe(raw));
