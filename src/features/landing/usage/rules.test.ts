import {sortBalances, tabIndexOf, typeKeyAt} from './balanceTypes';
import {formatBundleName} from './bundles';
import {chartBundlesOf, convertValueToRatio, fairUsageParts} from './chart';
import {titleOf} from './topUsageApps';

test.each([
  ['the Voice card without an airtime balance', ['SMS', 'Voice', 'Data'], 2, 'Voice'],
  ['a type that the number lacks', ['SMS', 'Data'], 1, 'Data'],
  ['a link’s text', ['SMS', 'Airtime', 'Data'], '3', 'SMS'],
  ['the card of a type outside the four', ['Data', 'CUGVoice'], 4, 'CUGVoice'],
])('%s opens its tab', (_case, types, currentIndex, opened) => {
  const tabs = sortBalances(types.map(balanceType => ({balanceType})));
  expect(tabs[tabIndexOf(tabs, typeKeyAt(currentIndex))]?.balanceType).toBe(opened);
});

test('the legend lists what the ring draws, largest first', () => {
  const sizes = ['900 MB', '9000 KB', '1,5 GB', '0.00 GB', '1 TB', '1200 MB', '9 GB Expired'];
  const bundles = sizes.map(name => {
    const [value, uom, status = 'ACTIVE'] = name.split(' ');
    return {name, size: {value, uom}, status: {name: status}};
  });
  expect(chartBundlesOf(bundles).map(({name}) => name)).toEqual(['1 TB', '1,5 GB', '1200 MB', '900 MB', '9000 KB']);
});

test.each([
  ['100', '40', [60, 40]],
  ['100', '0.00', [100, 0]],
  ['100', '120', [0, 100]],
  [undefined, '40', [0]],
])('a fair-usage allowance of %s with %s left is drawn as %j', (allowance, left, shares) => {
  const parts = fairUsageParts({threshold: {value: allowance}, totalRemaining: {value: left}});
  expect(convertValueToRatio(parts)).toEqual(shares);
});

test('a bundle’s name is made readable', () => {
  expect(formatBundleName('1GBMonthlyBonus(30Days)')).toBe('1 GBMonthly Bonus (30 Days)');
});

test.each([
  ['27830000034', '083 000 0034'],
  ['0116543210', '011 654 3210'],
  ['100', '100'],
  ['442079460958', '442079460958'],
  ['WhatsApp', 'WhatsApp'],
])('who was called or used most is named as people know it: %s', (sent, shown) => expect(titleOf(sent)).toBe(shown));
