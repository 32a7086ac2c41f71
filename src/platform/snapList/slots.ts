import type {SnapOptions} from './types';

type Slots = Pick<SnapOptions, 'interval' | 'offsets'>;

/** Of a list that is not empty, the number nearest to `value`; of two as near, the earlier. */
export const getClosestItemInArray = (value: number, list: readonly number[]) =>
  list.reduce((best, item) => (Math.abs(item - value) < Math.abs(best - value) ? item : best));

export function nearestSlot(offset: number, {interval, offsets}: Slots): number {
  if (!offsets?.length) return interval ? Math.max(Math.round(offset / interval), 0) : 0;
  return offsets.indexOf(getClosestItemInArray(offset, offsets));
}

/** The page shown at `offset`. A list usually ends short of its last page's own offset, so its end counts as that page. */
export function pageAt(offset: number, end: number, {pageCount, interval}: {pageCount: number; interval: number}) {
  const last = Math.max(pageCount - 1, 0);
  if (offset > 0 && offset >= end - 1) return last;
  return Math.min(nearestSlot(offset, {interval}), last);
}

/** Where a list that stopped at `offset` glides to. Both ends are resting places, so that every item can be reached. */
export function restingOffset(offset: number, end: number, slots: Slots): number {
  const index = nearestSlot(offset, slots);
  const slot = slots.offsets?.[index] ?? (slots.interval ? index * slots.interval : offset);
  return getClosestItemInArray(offset, [Math.min(Math.max(slot, 0), end), 0, end]);
}

/** Where a list comes to rest that was let go at `offset` with `speed` (points for each millisecond). */
export function flungOffset(
  offset: number,
  speed: number,
  end: number,
  options: Slots & {isOnePerFling?: boolean},
): number {
  const {interval, offsets, isOnePerFling} = options;
  const thrown = offset + speed * 250;
  if (!isOnePerFling || Math.abs(speed) < 0.2) return restingOffset(thrown, end, options);

  if (offsets?.length) {
    const ahead = speed > 0 ? offsets.find(slot => slot > offset) : offsets.findLast(slot => slot < offset);
    return restingOffset(ahead ?? (speed > 0 ? end : 0), end, options);
  }
  const next = interval ? (speed > 0 ? Math.ceil : Math.floor)(offset / interval) * interval : thrown;
  return restingOffset(next, end, options);
}
