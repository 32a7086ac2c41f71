export const insideList = (index: number, count: number) => Math.max(Math.min(index, count - 1), 0);

/** The index under the centre at this scroll offset. */
export const slotAt = (offset: number, itemSize: number, count: number) =>
  insideList(Math.round(offset / itemSize), count);

/** The offsets at which a slot is the given number of places from the centre, for interpolating its look. */
export const offsetsAround = (index: number, itemSize: number, places: number[]) =>
  places.map(place => (index + place) * itemSize);
