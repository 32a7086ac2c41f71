import {arrangeRow, gapAfter, pagesOf} from './layout';

test.each([
  ['three cells are three pages', {colMinWidth: 105}, 3, 3, 121],
  ['six cells are three pages of two', {colMinWidth: 150}, 6, 3, 332],
  ['an odd cell gets a page of its own', {colMinWidth: 150}, 7, 4, 332],
  ['narrow gaps make narrow pages', {colMinWidth: 83, microCol: true}, 5, 3, 182],
  ['full-screen cells are a page each', {colMinWidth: 295, fullscreen: true}, 4, 4, 295],
  ['their own spacing counts', {colMinWidth: 295, fullscreen: true, colCustomSpacing: 8}, 5, 5, 303],
  ['cells without a width have no pages', {}, 4, 0, 0],
])('%s', (_case, rules, count, pageCount, interval) => expect(pagesOf(rules, count)).toEqual({pageCount, interval}));

test.each([
  ['four cells that fit are centred', {centerAlignContent: true, scrollEnabled: true}, 4, true, false],
  ['a fifth makes them scroll', {centerAlignContent: true, scrollEnabled: true}, 5, false, true],
  ['cells that fit stay on one line unasked', {}, 3, false, true],
  ['cells that do not fit wrap', {}, 5, false, false],
])('%s', (_case, rules, count, isCentred, isScrolling) =>
  expect(arrangeRow({colMinWidth: 100, ...rules}, count, 400)).toEqual({isCentred, isScrolling}),
);

test.each([
  ['a spacing of 0 holds for the last cell too', {colCustomSpacing: 0}, {isLast: true, isScrolling: true}, 0],
  ['a scroller ends with a margin', {microCol: true}, {isLast: true, isScrolling: true}, 24],
  ['a fixed row ends without', {microCol: true}, {isLast: true}, 0],
  ['the narrowest gap wins', {microCol: true, microColXs: true}, {}, 4],
])('%s', (_case, rules, place, gap) => expect(gapAfter(rules, place)).toBe(gap));
