import {formatCount, invitationOf, itemOf} from './rules';

const active = {msisdn: '27830000011', networkStatus: 'ACTIVE'};
const disabled = {msisdn: '27830000006', networkStatus: 'Disabled'};

test.each([
  ['no number at all', false, undefined, 'Link your number to get started.', false],
  ['no default among several', false, [active, disabled], 'Link your number to get started.', true],
  ['only the disabled default', true, [disabled], 'Link a new number.', false],
  ['a usable number beside the disabled default', true, [disabled, active], 'Set a new number as your default.', true],
  ['several numbers, none of them usable', true, [disabled, disabled], 'Link a new number.', false],
  [
    'a default that the network still serves, beside one that it does not',
    true,
    [{...active, isDefault: true}, disabled],
    'Link a new number.',
    false,
  ],
])('the link card for %s', (_case, hasDisabledDefault, numbers, heading, canSelect) => {
  expect(invitationOf(hasDisabledDefault, numbers)).toMatchObject({heading, canSelect});
});

test.each([
  ['an active number, in any letter case', active, true],
  ['the default number', {...active, isDefault: true}, false],
  ['a disabled number', disabled, false],
  ['a number without a status', {msisdn: '27830000011'}, false],
])('whether one can choose %s', (_case, number, canBeChosen) => {
  expect(itemOf(number).disablePressable).toBe(!canBeChosen);
});

test('one number is counted in the singular', () => {
  expect([1, 19].map(formatCount)).toEqual(['1 LINKED NUMBER.', '19 LINKED NUMBERS.']);
});
