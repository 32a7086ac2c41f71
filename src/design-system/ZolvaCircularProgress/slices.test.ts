/*
 * Checks, one row for each case, which values `slicesOf` returns, in what order and in which
 * colours.
 */
import {chartColors} from '@/design-tokens/themeColors';
import {slicesOf} from './slices';

/**
 * For a single value these are [track, fill], so the value is gold and its rest grey.
 */
const own = ['grey', 'gold'];
/**
 * Expected colours come from the palette function itself, so a change of palette doesn't break the
 * rows about order.
 */
const two = chartColors({itemsTotal: 2});
const three = chartColors({itemsTotal: 3});

test.each([
  ['a small value takes the fill', [30], own, [30, 70], ['gold', 'grey']],
  ['so does a large one', [70], own, [70, 30], ['gold', 'grey']],
  ['more than everything is a full ring', [120], own, [120, 0], ['gold', 'grey']],
  ['without own colours the value takes the first', [30], undefined, [30, 70], two],
  ['two values with own colours keep their order', [20, 80], own, [20, 80], own],
  ['two values without go largest first, coloured as their legend', [20, 80], [], [80, 20], two],
  ['more values go largest first', [10, 60, 30], undefined, [60, 30, 10], three],
  ['nothing used shows the track', [0], own, [100], ['grey']],
  ['no number is an empty ring', [NaN], undefined, [100], ['transparent']],
  ['no data is an empty ring', [], undefined, [100], ['transparent']],
])('%s', (_case, data, customColors, values, colors) => {
  const slices = slicesOf(data, {customColors});
  expect(slices.map(slice => slice.value)).toEqual(values);
  // Only as many colours are compared as there are expected values.
  expect(slices.map(slice => slice.color)).toEqual(colors.slice(0, values.length));
});
