import {pageAt} from '@/platform/snapList/slots';

type Row = {count: number; itemsPerPage: number; pitch: number; width: number};

/** How many items show at once. A wide list shows more than was asked for, and has that many pages fewer. */
export function visibleCount({count, itemsPerPage, pitch, width}: Row) {
  const fitting = pitch > 0 ? Math.floor(width / pitch) : 0;
  return Math.max(itemsPerPage, Math.min(fitting, count));
}

export const pageCount = (row: Row) => Math.max(1, row.count) - (visibleCount(row) - 1);

export const pageOfRow = (offset: number, row: Row) =>
  row.pitch > 0
    ? pageAt(offset, row.count * row.pitch - row.width, {pageCount: pageCount(row), interval: row.pitch})
    : 0;

export const LEAST_SPACING = 4;

/** The margin of an item once the layout has been changed: the one given, or a share of the room that is left. */
export function respaced(spacing: number | undefined, itemsPerPage: number, itemWidth: number, width: number) {
  if (spacing !== undefined) return Math.max(LEAST_SPACING, spacing);
  const room = Math.round(width - itemWidth * itemsPerPage);
  return Math.max(LEAST_SPACING, Math.round(room / (2 * itemsPerPage))) / 2;
}

/** The diameters of the dots one, two, three and four places from the active one. */
function neighbourSizes(active: number, pages: number) {
  const fromEnd = Math.min(active, pages - 1 - active);
  if (fromEnd === 0 && pages > 4) return [6, 6, 5, 4];
  return fromEnd <= 1 ? [6, 5, 4] : [6, 5];
}

/** The window of at most five dots around the active page. */
export function dotsOf(active: number, pages: number) {
  if (pages < 2) return [];
  const sizes = [6, ...neighbourSizes(active, pages)];
  return Array.from({length: pages}, (_, page) => page).flatMap(page => {
    const size = sizes[Math.abs(page - active)];
    return size ? [{page, width: page === active ? 12 : size, height: size}] : [];
  });
}
