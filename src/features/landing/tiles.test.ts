import type {LandingApplet} from '@/core/api/records/applets';
import {tilesOf, withCounter, withLimitsTab} from './tiles';

const loaded = {gifts: 2, campaignEntries: 0, hasCampaignFailed: false};
const failed = {hasCampaignFailed: true};

test.each([
  ['my-gifts', loaded, 2],
  ['spotlo-gift', loaded, 2],
  ['my-gifts', failed, undefined],
  ['kilomark', loaded, 0],
  ['kilomark', failed, 9],
  ['Gifts', loaded, 9],
])('the badge of "%s", sent as 9, with %j', (id, counts, counter) => {
  expect(withCounter({id, counter: 9}, counts).counter).toBe(counter);
});

const holder = {msisdn: '27830000002', isAccountHolder: true};

test.each([
  ['the default number holds the account', [{...holder, isDefault: true}], 2],
  ['another number holds it', [holder, {msisdn: '27830000003', isDefault: true}], 1],
  ['the numbers have not arrived', undefined, 1],
])('the limits tab when %s', (_case, numbers, index) => {
  expect(withLimitsTab({id: 'manage-limits', nav_params: {tab: 'x'}}, numbers).nav_params).toEqual({index});
});

test('whatever the service sends can be drawn', () => {
  expect(tilesOf('none' as unknown as LandingApplet[])).toEqual([]);
  expect(tilesOf([null, {id: 7, title: 'Shop', icon: null}] as unknown as LandingApplet[])).toEqual([
    {id: '7', title: 'Shop', subtitle: '', icon: 'Offer'},
  ]);
});
