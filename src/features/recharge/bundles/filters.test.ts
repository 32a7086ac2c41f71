/*
 * Checks the path from a raw catalogue group to the bundles and chips on display. Each case goes
 * through `UpdateDataResponse` first, so sorting and clean-up are tested along with the filters.
 */
import type {CatalogueBundle, OlderBearerGroup} from '@/core/api/records/catalogue';
import {UpdateDataResponse} from './bearerItems';
import {firstChoicesOf, narrow, withValidity, type ChosenChip} from './filters';

/**
 * `more` is spread last, so it can replace a default such as the "Static" origin.
 */
const bundle = (price: number, filter: string, frequencies: string[], more?: CatalogueBundle): CatalogueBundle => ({
  cost: {value: price},
  validity: {filter},
  bundleOrigin: 'Static',
  reProvisionFrequencyV2: frequencies.map(name => ({name})),
  ...more,
});

const group = (name: string, ...titles: string[]) => ({name, filter: titles.map((title, id) => ({id, title}))});

/**
 * Prices are out of order and letter case varies on purpose of the cases below. The bundle at 20
 * offers no frequency, and no bundle belongs to TikTok.
 */
const social: OlderBearerGroup = {
  bundleType: 'Lifestyle',
  bundles: [
    bundle(100, 'DAILY', ['onceoff'], {subBearer: {version: 'whatsapp'}}),
    bundle(9, 'Daily', ['Onceoff'], {subBearer: {version: 'YouTube'}, bundleOrigin: 'KRIX'}),
    bundle(20, 'Daily', []),
    bundle(50, 'Monthly', ['autorenew', 'recurring']),
    bundle(60, 'Monthly', ['recurring']),
  ],
  filtersV2: [
    group('Validity.', 'Daily', 'Monthly'),
    group('Renewal.', 'Onceoff', 'Autorenew', 'Recurring'),
    group('Social.', 'WhatsApp', 'TikTok', 'YouTube'),
  ],
};

const itemOf = (sent: OlderBearerGroup, isForContact = false) =>
  UpdateDataResponse([sent], {isBundlesOnly: true, isForContact})[0]!;
const pricesOf = ({bundles}: ReturnType<typeof narrow>) => bundles.map(({value1}) => value1);

// Listed bearers come first and the others share the last rank, where a stable sort keeps their
// order: Combo, Lifestyle, then the added Voucher. The second row shows that a bearer sent in
// another case is not added twice.
test.each<[string[], boolean, string[]]>([
  [['Combo', 'Data', 'Lifestyle'], false, ['Data', 'Airtime', 'Combo', 'Lifestyle', 'Voucher']],
  [['voucher', 'AIRTIME'], false, ['AIRTIME', 'voucher']],
  [['Voice', 'Data'], true, ['Data', 'Voice']],
])('the bearers %j, bundles only: %s', (types, isBundlesOnly, expected) => {
  const items = UpdateDataResponse(
    types.map(bundleType => ({bundleType})),
    {isBundlesOnly},
  );
  expect(items.map(({bundleType}) => bundleType)).toEqual(expected);
});

// The first choices are Daily and Onceoff, which drops the bundle at 20. The chips are the same in
// all three rows because they are worked out before the chip narrows the list; TikTok has no
// bundle and so no chip.
test.each<[ChosenChip, number[]]>([
  ['all', [9, 100]],
  ['special', [9]],
  [{social: 'WhatsApp'}, [100]],
])('the chip %j leaves the daily once-off bundles %j, cheapest first', (chip, prices) => {
  const item = itemOf(social);
  const shown = narrow(item, {...firstChoicesOf(item), chip}, 'lifestyle');
  expect(pricesOf(shown)).toEqual(prices);
  expect(shown.chips).toEqual(['all', 'special', {social: 'WhatsApp'}, {social: 'YouTube'}]);
});

// No monthly bundle is once-off, so that renewal disappears. The bundle at 50 offers both
// remaining kinds and the one at 60 only "recurring", hence one bundle and then two.
test('another validity brings its own kinds of renewal, and no chips where there is nothing to tell apart', () => {
  const item = itemOf(social);
  const choices = withValidity(firstChoicesOf(item), item, 'monthly');
  expect(choices).toMatchObject({renewals: ['Auto-renew', 'Recurring'], renewal: 'Auto-renew', chip: 'all'});
  expect(pricesOf(narrow(item, choices, 'lifestyle'))).toEqual([50]);
  expect(narrow(item, {...choices, renewal: 'Recurring'}, 'lifestyle')).toMatchObject({
    bundles: {length: 2},
    chips: [],
  });
});

// For a contact only Onceoff survives the clean-up, and no monthly bundle offers it. Without
// filter groups both validity and renewal are undefined, so nothing is filtered out.
test('a contact is offered no renewal, and a bearer without filters shows everything', () => {
  const forContact = itemOf(social, true);
  expect(withValidity(firstChoicesOf(forContact), forContact, 'Monthly').renewals).toEqual([]);
  const bare = itemOf({...social, filtersV2: []});
  expect(pricesOf(narrow(bare, firstChoicesOf(bare), 'data'))).toEqual([9, 20, 50, 60, 100]);
});
