import {getFriendlyUsername, pinProblemOf, usernameProblemOf} from './credentials';

test.each([
  ['0830000001', '083 000 0001'],
  ['+27 83 000 0001', '083 000 0001'],
  ['27830000001', '083 000 0001'],
  ['830000001', '083 000 0001'],
  [' Zola @Example.COM ', 'zola@example.com'],
])('"%s" is accepted and shown as "%s"', (typed, shown) => {
  expect([usernameProblemOf(typed), getFriendlyUsername(typed)]).toEqual([undefined, shown]);
});

test.each([
  ['0530000001', undefined, 'Enter a valid Orvane number.'],
  ['zola@example', undefined, 'Enter a valid eMail address.'],
  ['Zola@ORVANE-Staff.example', undefined, "Internal Orvane eMail addresses can't be used."],
  // The repeat's field is hidden while the username is invalid, so a message there would never be read.
  ['08300', '', 'Enter a valid Orvane number.'],
  ['083 000 0001', '083 000 0002', "Those numbers don't match. Try entering them again."],
  ['083 000 0001', '0830000001', undefined],
  ['Zola@example.com', 'zola@example.com', undefined],
])('"%s" repeated as %j: %s', (username, repeat, message) => {
  expect(Object.values(usernameProblemOf(username, repeat) ?? {})[0]).toBe(message);
});

test.each([
  ['01234', 'No basic sequences e.g. 12345 or 54321'],
  ['98765', 'No basic sequences e.g. 12345 or 54321'],
  ['12000', "Can't have the same number 3 times in a row."],
  ['78901', undefined],
  ['11211', undefined],
  ['123', undefined],
])('the new PIN %s: %s', (pin, message) => expect(pinProblemOf(pin)).toBe(message));
