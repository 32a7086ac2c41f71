import {underlinePlace} from './useUnderline';

const tabs = [16, 100, 200, 100, 100];

test.each([
  ['an early tab leaves the strip at its start', 1, {width: 75, centre: 90.5, scroll: 0}],
  ['a middle tab is centred', 2, {width: 175, centre: 248.5, scroll: 98.5}],
  ['the last tab scrolls no further than the end', 4, {width: 75, centre: 514.5, scroll: 280}],
])('%s', (_case, active, place) => expect(underlinePlace(tabs, active, 300)).toEqual(place));
