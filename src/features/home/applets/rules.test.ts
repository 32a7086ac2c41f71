/*
 * Checks the applet rules as plain functions, without rendering: eligibility, pairing, rows, list
 * geometry and balance tiles. Layouts are written as strings, and `appletsOf` fills in just a few
 * fields, hence its cast.
 */
import type {MainBalance} from '@/core/api/records/balance';
import type {Applet} from '@/core/defaults/applets';
import {isAppletEligible} from './eligibility';
import {exchange, getOrder, HEIGHT, scrollStepOf} from './order/listGeometry';
import {rowsOf} from './order/rows';
import {pairSiblings} from './pairSiblings';
import {balanceTilesOf} from './widgets/balanceTiles';

/** Capitals are full-width applets, small letters half-width ones. */
const appletsOf = (letters: string) =>
  letters
    .split('')
    .map((id, order) => ({id, order, fullWidth: /[A-Z]/.test(id), show: true, selected: true}) as Applet);

// With type and plan both undefined, one applet passes and another does not, so missing facts
// alone do not settle the answer.
test.each([
  ['AppletWidgetBillSoFar', 'prepaid', 'Connect', false],
  ['AppletWidgetBillSoFar', 'CONVERGED', 'Flexi', true],
  ['AppletWidgetKreda', 'converged', 'Flexi', false],
  ['AppletWidgetGifts', 'prepaid', 'My plexano 10GB', false],
  ['AppletWidgetGifts', undefined, undefined, true],
  ['AppletWidgetSummerCampaign', undefined, undefined, false],
])('%s for %s on %s: %s', (id, type, plan, expected) => expect(isAppletEligible(id, type, plan)).toBe(expected));

// In hFk, h takes k's rank 2 and k moves to 3. Three matches behave differently from one: a, c and
// e all take g's rank 6, and g stays.
test.each([
  ['hFk', 'h2 F1 k3', ['h-k']],
  ['hkF', 'h0 k1 F2', []],
  ['aBcDe', 'a2 B1 c3 D3 e4', ['a-c']],
  ['aBcDeFg', 'a6 B1 c6 D3 e6 F5 g6', ['a-c', 'c-e', 'e-g']],
])('pairing %s gives the orders %s', (letters, orders, pairs) => {
  const {items, pairSiblingsData} = pairSiblings(appletsOf(letters));
  expect(items.map(({id, order}) => id + order).join(' ')).toBe(orders);
  expect(pairSiblingsData.map(({from, to}) => `${from}-${to}`)).toEqual(pairs);
});

// A hidden c still counts in the pairing, so a stays alone and does not pair with d. For a removed
// applet the key counts, not its value `false`.
test.each([
  ['halves pair up across a full one', {}, {}, '', 'ac B d'],
  ['a hidden partner leaves a half alone', {}, {}, 'c', 'a B d'],
  ['a removed applet has no row', {}, {a: false}, '', 'B cd'],
  ['the stored order holds', {B: 0, d: 1, a: 2, c: 3}, {}, '', 'B da c'],
])('rows to reorder: %s', (_case, appletsOrder, appletsRemoved, hidden, expected) => {
  const applets = appletsOf('aBcd').map(applet => ({...applet, show: applet.id !== hidden}));
  const rows = rowsOf(applets, {appletsOrder, appletsRemoved});
  expect(rows.map(row => row.map(applet => applet?.id).join('')).join(' ')).toBe(expected);
});

// -400 is clamped to position 0 and 9 rows to position 3, while 1.4 rounds to the row's own
// position 1 and changes nothing.
test.each([
  [-400, {a: 1, b: 0, c: 2, d: 3}],
  [1.4 * HEIGHT, {a: 0, b: 1, c: 2, d: 3}],
  [9 * HEIGHT, {a: 0, b: 3, c: 2, d: 1}],
])('the second row dragged to %d changes places with one row at most', (top, expected) =>
  expect(exchange({a: 0, b: 1, c: 2, d: 3}, 'b', getOrder(top, 3))).toEqual(expected),
);

// The view spans 200 to 800. The step of 26 is 640 + 186 - 800, so it depends on a `HEIGHT` of
// 186. At 5000 the row's bottom is capped at 1000, which leaves 200.
test.each([
  [300, 0],
  [170, -30],
  [-50, -200],
  [640, 26],
  [5000, 200],
])('a row dragged to %d scrolls the list by %d', (top, step) =>
  expect(scrollStepOf(top, {offset: 200, height: 600, contentHeight: 1000})).toBe(step),
);

// The expected index belongs to the type: it follows neither the input order nor the tile's place
// in the result.
test('a balance tile names its type to the usage screen, wherever it stands', () => {
  const balances = ['SMS', 'Data', 'CUGVoice', 'Voice'].map(balanceType => ({balanceType}));
  expect(balanceTilesOf(balances).map(tile => `${tile.type} ${tile.currentIndex}`)).toEqual([
    'CUGVoice 4',
    'Data 0',
    'Voice 2',
    'SMS 3',
  ]);
});

const fairUsage = {subscriber: {pricePlan: {accountCategory: 'fup'}}};

// `facts` is spread last, so its `balanceType` replaces "Data". The same price plan reads
// differently with an unlimited name, a threshold or a voice balance.
test.each<[string, MainBalance, string]>([
  ['UNLIMITED data', fairUsage, 'Unlimited'],
  ['2.00 GB', {}, '2 GB'],
  ['2.00 GB', {...fairUsage, threshold: {value: '50'}}, 'Uncapped'],
  ['2.00 GB', fairUsage, '2 GB FUP'],
  ['2.00 Min', {...fairUsage, balanceType: 'Voice'}, '2 Min'],
])('the balance %s of %j reads %s', (displayName, facts, expected) =>
  expect(balanceTilesOf([{balanceType: 'Data', totalRemaining: {displayName}, ...facts}])[0]?.value).toBe(expected),
);
