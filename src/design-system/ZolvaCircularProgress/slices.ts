import {chartColors} from '@/design-tokens/themeColors';

type Slice = {value: number; color: string};

type Colors = {customColors?: readonly string[]; isDarkMode?: boolean};

export const shareOf = (value: number) => (Number.isFinite(value) ? Math.max(value, 0) : 0);

/** The slices of the ring, clockwise from the top. A colour always stands for the same thing, whatever its size. */
export function slicesOf(data: readonly number[], {customColors, isDarkMode}: Colors): Slice[] {
  const values = data.map(shareOf);
  const hasOwnColors = !!customColors?.length;
  const paint = (shares: number[], colors: string[]) =>
    shares.map((value, index) => ({value, color: colors[index % colors.length] ?? 'transparent'}));

  if (!values.some(Boolean)) return paint([100], chartColors({itemsTotal: 1, noData: true, customColors}));

  const colors = chartColors({itemsTotal: Math.max(values.length, 2), customColors, isDarkMode});
  const [only = 0] = values;
  // A single value's own colours come as [track, fill].
  if (values.length === 1)
    return paint([only, shareOf(100 - only)], hasOwnColors ? colors.slice(0, 2).reverse() : colors);
  return paint(values.length === 2 && hasOwnColors ? values : values.sort((a, b) => b - a), colors);
}
