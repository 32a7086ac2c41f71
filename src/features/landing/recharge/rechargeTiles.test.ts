import type {DashboardRecord} from '@/core/api/records/balance';
import {APP_CONFIG} from '@/core/config/holders';
import {advanceOf, bearerTilesOf, offerTilesOf, type RechargeTile} from './rechargeTiles';

const msisdn = '27830000021';
const NEWER_SHOP = {FEATURE_NEW_DESIGN_BUY: 'true'};

afterEach(() => (APP_CONFIG.value = undefined));

test.each([
  [NEWER_SHOP, 'Plenti', 'BuyDynamicScreen'],
  [{...NEWER_SHOP, FEATURE_NEW_DESIGN_BUY_DATA: 'true'}, 'Data', 'BuyDataScreen'],
  [NEWER_SHOP, 'Data', 'RechargeScreen'],
  [{FEATURE_NEW_DESIGN_BUY_DATA: 'true'}, 'Data', 'RechargeScreen'],
  [{}, 'Plenti', 'RechargeScreen'],
  [{FEATURE_NEW_DESIGN_BUY_AIRTIME: 'true'}, 'Airtime', 'BuyAirtimeScreen'],
])('with %j the tile "%s" opens %s for the number', (flags, bundleType, screen) => {
  APP_CONFIG.value = flags;
  const target = bearerTilesOf([{bundleType}], msisdn).find(({title}) => title === bundleType)?.target;
  expect(target).toMatchObject({screen, params: {msisdn}});
});

test('bearers of either catalogue are named and ordered, and airtime is always there', () => {
  const groups = [{bearerType: 'Lifestyle'}, {bundleType: 'sms'}, {bundleType: 'Data'}, {bearerType: 'Plenti'}, {}];
  const titles = bearerTilesOf(groups, '27830000001').map(({title}) => title);
  expect(titles).toEqual(['Plenti', 'Data', 'Airtime', 'SMS', 'Social']);
});

test('a tile whose icon the app does not have takes the icon of its name, or else the one of the offers', () => {
  const groups = [
    {bundleType: 'Lifestyle', bearerIcon: 'Megaphone'},
    {bundleType: 'Plenti', bearerIcon: 'Data'},
    {bundleType: 'Satellite', bearerIcon: 'Dish'},
  ];
  const iconsOf = (tiles: RechargeTile[]) => tiles.map(({icon}) => icon);
  expect(iconsOf(bearerTilesOf(groups, msisdn))).toEqual(['Data', 'Offer', 'AirtimeColor', 'Social']);
  APP_CONFIG.value = NEWER_SHOP;
  expect(iconsOf(offerTilesOf([{bearerType: 'Gladdays', bearerIcon: 'Dish'}], [{title: 'Talk'}], msisdn))).toEqual([
    'Offer',
    'Offer',
  ]);
});

test('offers are ordered by name, and the older shop leaves out the promotions that it cannot show', () => {
  const groups = [{bearerType: 'Gladdays'}, {bundleType: 'TRIBEO'}, {bearerType: 'App Exclusives'}];
  const promotions = [{id: 'talk', title: 'Talk more', nav_screen: 'constructor'}];
  expect(offerTilesOf(groups, promotions, msisdn).map(({target}) => target.screen)).toEqual(
    groups.map(() => 'RechargeScreen'),
  );

  APP_CONFIG.value = NEWER_SHOP;
  const tiles = offerTilesOf(groups, promotions, msisdn);
  expect(tiles.map(({title}) => title)).toEqual(['Talk more', 'App Exclusives', 'TRIBEO', 'Gladdays']);
  expect(tiles.slice(0, 2).map(({target}) => target)).toEqual([
    {stack: 'BuyStack', screen: 'BuyDynamicScreen', params: {bundleType: 'Talk more', promo: 'talk', msisdn}},
    {stack: 'BuyStack', screen: 'BuyOfferScreen', params: {bundleType: 'App Exclusives', promo: '', msisdn}},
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
  [{value: ''}, false],
])('the advance card with %j: %s', (facts, isShown) => expect(Boolean(advanceOf(dashboard(facts)))).toBe(isShown));
