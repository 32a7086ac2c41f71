/*
 * Pins the subtitle and the too-low verdict of each kind of purse at its edges: one cent short, an
 * exact match, a balance that is unknown or unreadable, and a price that is no number.
 */
import {paymentOptionOf, type Purses} from './paymentOptions';

test.each<[string, Purses, number | string, string, boolean]>([
  ['kuvo', {wallet: 'R1 200'}, 1200.01, 'R1 200 left', true],
  ['KUVO', {wallet: 'R1 200,10'}, '1200.1', 'R1 200,10 left', false],
  ['kuvo', {wallet: 'unknown'}, 5, 'unknown left', true],
  ['kuvo', {wallet: ''}, 5, 'R0 left', true],
  ['kuvo', {wallet: ''}, 'free', 'R0 left', false],
  ['kuvo', {}, 5, '', true],
  ['loyalty', {points: 1990}, 19.9, 'HB 1990 (R19,90) left', false],
  ['loyalty', {points: 5}, 0.06, 'HB 5 (R0,05) left', true],
  ['loyalty', {points: 0}, 5, 'HB 0 (R0) left', true],
  ['loyalty', {}, 5, '', true],
  ['airtime', {}, 5, 'left', false],
])('%s with %j for the price %s', (value, purses, price, subTitle, isTooLow) => {
  // Only the named fields are compared; icon and title are left open.
  expect(paymentOptionOf({value, description: 'left'}, price, purses)).toMatchObject({value, subTitle, isTooLow});
});
