import {arrayOf, recordsOf} from './json';

const bundle = {name: 'Daily', message: 'New'};

test.each<[string, unknown, unknown[], unknown[]]>([
  ['a list', ['a', bundle], ['a', bundle], [bundle]],
  ['a list of one, sent as that one', bundle, [bundle], [bundle]],
  ['a record without members', {}, [], []],
  ['a message in place of a list', {message: 'No records found', statusCode: 404}, [], []],
  ['a marker in place of a list', {'@nil': 'true'}, [], []],
  ['a list with an empty record', [{}, bundle], [{}, bundle], [bundle]],
  ['an empty text', '', [], []],
  ['nothing', null, [], []],
  ['something else', 'Daily', [], []],
])('%s', (_case, sent, list, records) => {
  expect([arrayOf(sent as never), recordsOf(sent as never)]).toEqual([list, records]);
});
