import {flungOffset, pageAt, restingOffset} from './slots';

const END = 430;

test.each([
  ['the nearest multiple', 140, {interval: 100}, 100],
  ['the end, when that is nearer than the last slot', 425, {interval: 100}, END],
  ['never past the end', 420, {interval: 250}, END],
  ['the nearest given offset', 200, {offsets: [50, 180, 400]}, 180],
  ['where it stopped, without slots', 77, {}, 77],
])('a list rests at %s', (_case, offset, slots, expected) => expect(restingOffset(offset, END, slots)).toBe(expected));

test.each([
  ['carries over several slots', 1, {interval: 100}, 400],
  ['turns one page however hard', 5, {interval: 100, isOnePerFling: true}, 200],
  ['turns one page back', -5, {offsets: [0, 100, 200], isOnePerFling: true}, 100],
  ['that is too weak turns none', 0.05, {interval: 100, isOnePerFling: true}, 100],
])('a fling %s', (_case, speed, slots, expected) => expect(flungOffset(120, speed, END, slots)).toBe(expected));

test.each([
  ['one pixel is still the first page', 1, 0],
  ['a later page does not drift', 600, 2],
  ['the end is the last page, however short', 720, 3],
])('%s', (_case, offset, page) => expect(pageAt(offset, 720, {pageCount: 4, interval: 300})).toBe(page));
