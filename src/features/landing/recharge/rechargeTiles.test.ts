import type {DashboardRecord} from '@/core/api/records/balance';
import {advanceOf, bearerTilesOf, offerTilesOf} from './rechargeTiles';

test('bearers of either catalogue are named and ordered, and airtime is always there', () => {
  const groups = [{bearerType: 'Lifestyle'}, {bundleType: 'sms'}, {bundleType: 'Data'}, {bearerType: 'Plenti'}, {}];
  const titles = bearerTilesOf(groups, '27830000001').map(({title}) => title);
  expect(titles).toEqual(['Plenti', 'Data', 'Airtime', 'SMS', 'Social']);
});

test('a bearer whose icon the tiles do not have takes the icon of its name', () => {
  const groups = [
    {bundleType: 'Lifestyle', bearerIcon: 'Megaphone'},
    {bundleType: 'Plenti', bearerIcon: 'Data'},
  ];
  expect(bearerTilesOf(groups, '27830000001').map(({icon}) => icon)).toEqual(['Data', 'AirtimeColor', 'Social']);
});

test('offers are ordered by name, and a promotion with an unknown target opens its bundles', () => {
  const groups = [{bearerType: 'Gladdays'}, {bundleType: 'TRIBEO'}, {bearerType: 'App Exclusives'}];
  const tiles = offerTilesOf(groups, [{id: 'talk', title: 'Talk more', nav_screen: 'constructor'}]);
  expect(tiles.map(({title}) => title)).toEqual(['Talk more', 'App Exclusives', 'TRIBEO', 'Gladdays']);
  expect(tiles.slice(0, 2).map(({target}) => target)).toEqual([
    {stack: 'BuyStack', screen: 'BuyDynamicScreen', params: {bundleType: 'Talk more', promo: 'talk'}},
    {stack: 'BuyStack', screen: 'BuyOfferScreen', params: {bundleType: 'App Exclusives', promo: ''}},
  ]);
});

const dashboard = ({
  status = 'ELIGIBLE',
  subscriberType = 'Prepaid',
  name = 'Connect',
  value = '50',
}): DashboardRecord => ({
  subscriber: {subscriberType, pricePlan: {name}},
  unifiedBalances: {loanBalance: {creditScore: {status}, loanableAmount: {value}}},
});

test.each([
  [{}, true],
  [{status: 'NE_LOAN'}, false],
  [{subscriberType: 'POSTPAID'}, false],
  [{name: 'My PLEXANO 10GB'}, false],
  [{value: '0,00'}, false],
])('the advance card with %j: %s', (facts, isShown) => expect(Boolean(advanceOf(dashboard(facts)))).toBe(isShown));
