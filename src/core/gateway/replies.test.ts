import {answerOf, bodyOf, filledListOf, filledRecordOf, isRefusal, listOf, recordOrNone, refusalOf} from './replies';
import {RequestError} from './request';

type Bill = {amount?: {value?: number}; dueDate?: string};

const readers = {
  body: bodyOf,
  answer: answerOf<Bill>,
  record: call => recordOrNone<Bill>(call, 'amount', 'dueDate'),
  filledRecord: call => filledRecordOf<Bill>(call, 'amount', 'dueDate'),
  list: call => listOf<Bill>(call, 'amount'),
  filledList: call => filledListOf<Bill>(call, 'amount'),
} satisfies Record<string, (call: Parameters<typeof bodyOf>[0]) => Promise<unknown>>;

const FAILS = Symbol('fails');
const bill = {amount: {value: 0}};

const read = (reader: keyof typeof readers, data: unknown) =>
  readers[reader](Promise.resolve({data, status: 200, config: {url: '', method: 'get'}}));

/** What each reader makes of a body, in the order of `readers`. */
test.each<[string, unknown, unknown[]]>([
  ['a bill of nothing', bill, [bill, bill, bill, bill, FAILS, FAILS]],
  [
    'a record without any member that is needed',
    {amount: null, dueDate: '', statusCode: 500},
    [expect.anything(), expect.anything(), FAILS, FAILS, FAILS, FAILS],
  ],
  ['a refusal', {...bill, statusMessage: 'Error'}, [FAILS, expect.anything(), FAILS, FAILS, FAILS, FAILS]],
  ['a refusal in capitals', {statusMessage: 'FAILED'}, [FAILS, expect.anything(), FAILS, FAILS, FAILS, FAILS]],
  ['no body', '', [null, null, null, FAILS, [], FAILS]],
  ['an empty list', [], [[], FAILS, FAILS, FAILS, [], []]],
  ['a list with a hole', [null, bill], [expect.anything(), FAILS, FAILS, FAILS, [bill], [bill]]],
  ['a list of nothing readable', [null, {}], [expect.anything(), FAILS, FAILS, FAILS, FAILS, FAILS]],
  ["a hot-spot's login page", ' <html></html>', [FAILS, FAILS, FAILS, FAILS, FAILS, FAILS]],
])('%s', async (_case, data, expected) => {
  const names = Object.keys(readers) as (keyof typeof readers)[];
  const answers = await Promise.all(names.map(reader => read(reader, data).catch(() => FAILS)));
  expect(answers).toEqual(expected);
});

test('a refusal in a good status can be told from an answer that could not be read, and keeps its words', async () => {
  const refusal = {statusMessage: 'Failed', title: 'Your account is closed.'};
  const error = await read('record', refusal).catch((failure: unknown) => failure);
  expect(error).toBeInstanceOf(RequestError);
  expect(isRefusal(refusalOf(error))).toBe(true);
  expect(refusalOf(error)).toEqual(refusal);
  expect(isRefusal(refusalOf(await read('record', {}).catch((failure: unknown) => failure)))).toBe(false);
});
