import {arrayOf, recordsOf} from './json';

const bundle = {name: 'Daily'};

test.each<[string, unknown, unknown[], unknown[]]>([
  ['a list', ['a', bundle], ['a', bundle], [bundle]],
  ['a list of one, sent as that one', bundle, [bundle], [bundle]],
  ['a record without members', {}, [], []],
  ['an empty text', '', [], []],
  ['nothing', null, [], []],
  ['something else', 'Daily', [], []],
])('%s', (_case, sent, list, records) => {
  expect([arrayOf(sent as never), recordsOf(sent as never)]).toEqual([list, records]);
});
