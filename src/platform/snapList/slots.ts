import type {SnapOptions} from './types';

type Slots = Pick<SnapOptions, 'interval' | 'offsets'>;

export function nearestSlot(offset: number, {interval, offsets}: Slots): number {
  if (!offsets?.length) return interval ? Math.max(Math.round(offset / interval), 0) : 0;
  const distances = offsets.map(slot => Math.abs(slot - offset));
  return distances.indexOf(Math.min(...distances));
}

/** Where a list that stopped at `offset` glides to. Both ends are resting places, so that every item can be reached. */
export function restingOffset(offset: number, end: number, slots: Slots): number {
  const index = nearestSlot(offset, slots);
  const slot = slots.offsets?.[index] ?? (slots.interval ? index * slots.interval : offset);
  const places = [Math.min(Math.max(slot, 0), end), 0, end];
  return places.reduce((best, place) => (Math.abs(place - offset) < Math.abs(best - offset) ? place : best));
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
