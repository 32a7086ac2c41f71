import type {PhoneContact} from '@/platform/contacts';
import {contactRowsOf, matching, numberRowsOf, typedNumberOf} from './phoneBook';

const contact = (givenName: string, numbers: string[], rest: Partial<PhoneContact> = {}): PhoneContact => ({
  recordID: '',
  displayName: givenName,
  givenName,
  familyName: '',
  company: '',
  phoneNumbers: numbers.map(number => ({label: '', number})),
  ...rest,
});

test.each([
  ['a landline is left out', ['011 123 4567', '082 123 4567'], ['082 123 4567']],
  ['blanks make no second number', ['082 123 4567', '0821234567'], ['082 123 4567']],
  ['the international spelling is an entry of its own', ['0821234567', '+27821234567'], ['0821234567', '+27821234567']],
  ['a contact without a mobile number is no row', ['011 123 4567', '+44 7700 900123'], undefined],
])('%s', (_case, numbers, kept) =>
  expect(contactRowsOf([contact('Anna', numbers)])[0]?.phoneNumbers?.map(entry => entry.number)).toEqual(kept),
);

test('letters sort before signs, without case and accents, and namesakes by number', () => {
  const rows = contactRowsOf([
    contact('', ['0820000001']),
    contact('#Taxi', ['0820000002']),
    contact('zola', ['0830000003']),
    contact('Zola', ['0820000004'], {company: 'Bakery'}),
    contact('Émile', ['0820000005']),
    contact('', ['0820000006'], {familyName: 'Botha', displayName: 'Mr Botha'}),
  ]);
  expect(rows.map(row => row.name)).toEqual(['Mr Botha', 'Émile', 'Zola (Bakery)', 'zola', '#Taxi', '']);
});

test('the flat list has a row for every number, and an absent name is empty', () => {
  const rows = numberRowsOf([contact('Anna', ['011 123 4567', '082 123 4567']), contact('', ['10111'])]);
  expect(rows.map(row => row.name)).toEqual(['Anna', 'Anna', '']);
});

test.each([
  ['082 12', ['Anna']],
  ['+27 73', ['Ben']],
  ['4567', ['Anna']],
  ['aN', ['Anna']],
  ['zz9', ['Ben']],
  ['082', ['Anna']],
  ['zz', []],
  ['071 2', ['Cleo', 'Otto']],
  ['27712', ['Cleo', 'Otto']],
  ['+27 (0)71 200 0001', ['Cleo']],
])('searching "%s" finds %j', (text, names) => {
  const rows = contactRowsOf([
    contact('Anna', ['+27 82 123 4567']),
    contact('Ben', ['073-982-0000']),
    contact('Cleo', ['0027 71 200 0001']),
    contact('Otto', ['+27 (0)71 200 0002']),
  ]);
  expect(matching(rows, text).map(row => row.name)).toEqual(names);
});

test.each([
  ['082 123 4567', {number: '0821234567', isValid: true}],
  ['+27 82-123-4567', {number: '+27821234567', isValid: true}],
  ['447700900123', {number: '447700900123', isValid: false}],
  ['08212345678', {number: '08212345678', isValid: false}],
  ['082 123 456', undefined],
  ['a0821234567', undefined],
])('the typed text "%s" gives %j', (text, typed) => expect(typedNumberOf(text)).toEqual(typed));
