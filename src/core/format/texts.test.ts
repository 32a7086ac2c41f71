import * as identity from './identity';
import {getGreeting, sentenceCaseStyle, toSentenceCase} from './text';

test.each([
  ['validateEmail', "o'neil+app@mail.example.org", true],
  ['validateEmail', 'o’neil@example.org', true],
  ['validateEmail', 'neil@example', false],
  ['validateEmail', 'ne il@example.org', false],
  ['getCustomUsername', 'neil@example.org', 'neil_orvaneid_example.org'],
  ['getFirstNameFromEmail', 'thandi.m@example.org', 'Thandi'],
  ['getFirstNameFromEmail', '1thandi@example.org', ''],
  ['isSequentialNumbers', '23456', false],
  ['isSequentialNumbers', '54321', false],
  ['isSequentialNumbers', '78901', true],
  ['checkPinDuplicates', '12224', true],
  ['checkPinDuplicates', '11221', false],
] as const)('%s of %p is %p', (name, value, expected) => expect({...identity}[name](value)).toBe(expected));

test.each([
  ['900231 5009 087', ''],
  ['900101500908', 'Invalid South African ID number format'],
  ['9013015009087', 'Invalid date in South African ID number'],
  ['9001005009087', 'Invalid date in South African ID number'],
])('the identity number %s gives %p', (id, errorMessage) => {
  expect(identity.validateSouthAfricanId(id)).toEqual({errorMessage, isError: errorMessage !== ''});
});

test('case is changed in texts only', () => {
  expect(sentenceCaseStyle(' BUY Data')).toBe('Buy data');
  expect(sentenceCaseStyle(['BUY'])).toEqual(['BUY']);
  expect(toSentenceCase('BUY  night-DATA')).toBe('Buy  Night-data');
});

test.each([
  ['02:59', 'evening'],
  ['03:00', 'morning'],
  ['12:00', 'afternoon'],
  ['18:00', 'evening'],
])('at %s it is %s', (time, word) => {
  jest.useFakeTimers({now: new Date(`2025-01-01T${time}`)});
  expect(getGreeting({newLine: true})).toBe(`Good \n${word}.`);
  jest.useRealTimers();
});
