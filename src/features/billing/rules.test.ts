import {paymentSectionsOf} from './details/paymentLayouts';
import {daysOf} from './itemised/period';
import {ceilingOf, judgeLimit, withDefaultFirst} from './limits/rules';

test.each([
  ['2024-02', ['2024-02-01', '2024-02-29']],
  ['2025-02', ['2025-02-01', '2025-02-28']],
  ['2024-04', ['2024-04-01', '2024-04-30']],
  ['2024-12', ['2024-12-01', '2024-12-31']],
  ['2024-13', undefined],
  ['May', undefined],
])('the days of %s', (month, days) => expect(daysOf(month)).toEqual(days));

test.each([
  ['the ceiling itself', 500, 500, false, true],
  ['a cent above it', 500.01, 500, true, false],
  ['an empty field', undefined, 500, false, false],
  ['a lone point', NaN, 500, false, false],
  ['nothing, under a ceiling of nothing', 0, 0, false, true],
  ['anything else under it', 1, 0, true, false],
  ['1000 without a ceiling', 1000, undefined, false, true],
  ['more without a ceiling', 1001, undefined, false, false],
])('a limit of %s', (_case, amount, ceiling, isExceeded, isValid) =>
  expect(judgeLimit(amount, ceiling)).toEqual({isExceeded, isValid}),
);

test.each([
  ['the free credit and what the number has', {value: 1500}, {displayName: 'R2 000,50'}, 3500.5],
  ['the free credit alone where the rest is unknown', {value: 1500}, {}, 1500],
  ['unknown with the free credit', {}, {value: 2000}, undefined],
])('the ceiling of a bill limit is %s', (_case, free, present, ceiling) =>
  expect(ceilingOf(free, present)?.value).toBe(ceiling),
);

test('the default number leads the allocated limits, and the others keep their order', () => {
  const rows = ['3', '1', '2'].map(beneficiaryId => ({beneficiaryId}));
  expect(withDefaultFirst(rows, '2').map(row => row.beneficiaryId)).toEqual(['2', '3', '1']);
});

test.each([
  [{paymentMethod: 'Debit order', bankName: 'Bank'}, [['Bank details', 'Debit order', 'Bank']]],
  [{paymentMethod: 'debit order', bankName: 'Bank', paymentType: 'Salary'}, [[undefined, 'debit order', 'Salary']]],
  [{paymentMethod: 'Credit card', paymentDay: '03/04/2026'}, [['Credit card', 'Credit card', '04 MAR 2026']]],
  [{paymentMethod: 'Credit card', paymentDay: '02/30/2026'}, [['Credit card', 'Credit card']]],
  [{}, []],
])('the payment details of %j', (info, sections) =>
  expect(paymentSectionsOf(info).map(({heading, items}) => [heading, ...items.map(({value}) => value)])).toEqual(
    sections,
  ),
);
