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

test('the limits tile opens the limits, among whichever tabs the subscriber has', () => {
  expect(withLimitsTab({id: 'manage-limits', nav_params: {tab: 'x'}}).nav_params).toEqual({index: 'Limits'});
});

test('whatever the service sends can be drawn', () => {
  expect(tilesOf('none' as unknown as LandingApplet[])).toEqual([]);
  expect(tilesOf([null, {id: 7, title: 'Shop', icon: null}] as unknown as LandingApplet[])).toEqual([
    {id: '7', title: 'Shop', subtitle: '', icon: 'Offer'},
  ]);
});
