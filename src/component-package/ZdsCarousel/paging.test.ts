import {dotsOf, pageCount, pageOfRow} from './paging';

const balances = {count: 5, itemsPerPage: 2, pitch: 172, width: 400};

test.each([
  [0, 7, '0:12 1:6 2:6 3:5 4:4'],
  [1, 7, '0:6 1:12 2:6 3:5 4:4'],
  [3, 7, '1:5 2:6 3:12 4:6 5:5'],
  [6, 7, '2:4 3:5 4:6 5:6 6:12'],
  [0, 4, '0:12 1:6 2:5 3:4'],
  [0, 1, ''],
  [0, -1, ''],
])('page %i of %i shows the dots %s', (active, pages, expected) => {
  const dots = dotsOf(active, pages).map(({page, width}) => `${page}:${width}`);
  expect(dots.join(' ')).toBe(expected);
});

test.each([
  ['one page for each step', balances, 4],
  ['a wide list has no pages that cannot be scrolled to', {...balances, width: 968}, 1],
  ['fewer items than a page holds', {...balances, count: 3, itemsPerPage: 5}, -1],
])('%s', (_case, row, pages) => expect(pageCount(row)).toBe(pages));

test.each([
  [1, balances, 0],
  [171, balances, 1],
  [344, balances, 2],
  [376, {...balances, width: 500}, 3],
])('an offset of %i in %j is page %i', (offset, row, page) => expect(pageOfRow(offset, row)).toBe(page));
