import {sendableTilesOf} from './recipient';

test.each<[Record<string, string[]>, string[]]>([
  [{}, ['Airtime']],
  [{Lifestyle: ['KRIX', 'Static'], Sms: ['Static'], Voice: ['KRIX']}, ['Voice', 'Airtime', 'SMS', 'Social']],
  [{Lifestyle: ['KRIX'], 'App-Only': ['Static'], Data: []}, ['Airtime']],
  [{Data: ['Static'], airtime: ['Static'], Tsomo: ['Static']}, ['airtime', 'Tsomo', 'Data']],
])('bundles of the origins %j give the tiles %j', (origins, labels) => {
  const groups = Object.entries(origins).map(([bundleType, list]) => ({
    bundleType,
    bundles: list.map(bundleOrigin => ({bundleOrigin})),
  }));
  expect(sendableTilesOf(groups).map(({label}) => label)).toEqual(labels);
});

test('a tile has the icon that the service names, or else that of its kind', () => {
  const bundles = [{bundleOrigin: 'Static'}];
  const groups = [
    {bundleType: 'Data', bearerIcon: 'Recharge', bundles},
    {bundleType: 'Combo', bearerIcon: 'Offers', bundles},
  ];
  expect(sendableTilesOf(groups).map(({icon}) => icon)).toEqual(['Recharge', 'Phone', 'Combo']);
});
