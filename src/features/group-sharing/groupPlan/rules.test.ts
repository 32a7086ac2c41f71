import {choiceOf, chosenLimit, currentLimits, limitTypeOf, planHeadingOf, usageTilesOf} from './rules';

const amount = (bundleType: string, text: string) => {
  const [value, uom] = text.split(' ');
  return {bundleType, value, uom, displayName: text};
};

test.each([
  ['2.5 GB', 2560, 2 * 1024 + 500, 20],
  ['2548 MB', 2548, 2548, 20],
  ['500 MB', 500, 500, 102],
  ['1.99 GB', 2038, 2048, 25],
  ['150 GB', 153_600, 99 * 1024 + 900, 0],
  ['20 MB', 20, 100, 2560],
  ['0 MB', 0, 0, 0],
  ['-1 MB', -1, -1, 0],
])(
  'a data limit of %s: a rename repeats %d, the sheet opens at %d, 512 MB are %d %%',
  (total, repeated, opened, used) => {
    const tiles = usageTilesOf({
      total: [amount('SMS', '50 SMS'), amount('DATA', total)],
      usage: [amount('DATA', '512 MB')],
    });
    expect(currentLimits(tiles)).toEqual([{type: 'DATA', uom: 'MB', value: repeated}]);
    expect(chosenLimit('DATA', choiceOf(tiles[0]!)).value).toBe(opened);
    expect(Math.round(tiles[0]!.usagePercentage)).toBe(used);
  },
);

test.each([
  ['its text', {uom: 'GB', displayName: '2.50 GB'}, 2560],
  ['a unit in small letters', {value: '2,5', uom: 'gb'}, 2560],
  ['a text without an end', {value: 0, uom: '', displayName: 'Unlimited'}, -1],
  ['nothing', {value: null as never, uom: 'GB'}, undefined],
])('a data limit told by %s: a rename repeats it only when it is known', (_case, data, repeated) => {
  const tiles = usageTilesOf({total: [amount('VOICE', '200 Minutes'), {bundleType: 'DATA', ...data}]});
  expect(currentLimits(tiles)).toEqual([
    ...(repeated === undefined ? [] : [{type: 'DATA', uom: 'MB', value: repeated}]),
    {type: 'VOICE', uom: 'Minutes', value: 200},
  ]);
  expect(tiles.map(({usagePercentage}) => usagePercentage)).toEqual([0, 0]);
  expect(Boolean(limitTypeOf(tiles[0]!))).toBe(repeated !== undefined);
});

test.each([
  ['Orvane SHARWELL Max 60GB', 'Sharwell', 'Max 60GB'],
  ['My sharWell', 'Shar Well', ''],
  ['Orvane Sky 20GB Plus', 'Sky', '20GB'],
  [undefined, '', ''],
])('the plan %s is headed "%s" and "%s"', (name, pricePlanSecondPart, pricePlanLastPart) => {
  expect(planHeadingOf(name)).toEqual({pricePlanSecondPart, pricePlanLastPart});
});
