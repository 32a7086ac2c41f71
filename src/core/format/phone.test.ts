import * as phone from './phone';

test.each(['0831234567', '27831234567', '+27831234567', '831234567'])('%s is one and the same number', number => {
  expect(phone.formatSouthAfricanPhoneNumber(number)).toBe('27831234567');
  expect(phone.validatePhone(number)).toEqual([true, '+27831234567']);
  expect(phone.formatPhoneNumberWithSpacing(number)).toBe('083 123 4567');
});

test.each([
  ['083 123-4567', '27831234567'],
  ['+27 72 123 4567', '27721234567'],
  ['+27 (0)83 123 4567', '27831234567'],
  ['0027 83 123 4567', '27831234567'],
  ['083.123.4567', '27831234567'],
  ['083/123-4567', '27831234567'],
  ['0083 123 4567', undefined],
  ['\u202a(083) 123\u20114567\u202c', '27831234567'],
  ['831234567', undefined],
  ['08312345678', undefined],
  ['+44 7831 234567', undefined],
  ['0111234567', undefined],
  ['083123456x7', undefined],
  [null, undefined],
])('the recipient %p is %p, never cut to fit', (typed, expected) => expect(phone.parseRecipient(typed)).toBe(expected));

test.each([
  ['formatSouthAfricanPhoneNumber', 'none', ''],
  ['validatePhone', '0931234567', [false, undefined]],
  ['formatPhoneNumberWithSpacing', '', undefined],
  ['formatPhoneNumberWithSpacing', '083 1234567', '083 1234567'],
  ['formatPhoneNumberWithSpacing', 27831234567, '083 123 4567'],
  ['formatPhoneNumberWithSpacing', '0027831234567', '083 123 4567'],
  ['formatPhoneNumberWithSpacing', '831234567', '083 123 4567'],
  ['formatSANWithPrefixZero', '+27 831234567', '083 123 4567'],
  ['formatSANWithPrefixZero', '831234567', '831234567'],
  ['parsePhoneNumber', '0831234567', '0831234567'],
  ['formatLinkedNumber', '27831234567', '831 234 567'],
  ['formatSouthAfricanNumberContactList', '+27 (83) 123-4567', '083 123 4567'],
  ['formatSouthAfricanNumberContactList', '+27 (0)83 123-4567', '083 123 4567'],
  ['formatSouthAfricanNumberContactList', '+44 7831 234567', ''],
  ['isValidSouthAfricanNumber', '+27831234567', false],
  ['isValidSouthAfricanNumberContactList', '+27 83 123 4567', true],
  ['isValidSouthAfricanNumberContactList', '0027831234567', true],
] as const)('%s of %p is %p', (name, value, expected) => expect({...phone}[name](value)).toEqual(expected));
