import {canUnsubscribe} from './rules';
import {extractSubscription, extractSubscriptionTotal} from './statusGroups';

test('the default number’s subscriptions are grouped in the order of their first members', () => {
  const subscriptions = ['Active', 'cancelled', 'pending', 'GRACE', 'ACTIVE', 'constructor'].map(status => ({status}));
  const list = extractSubscription([
    {linkedNumber: {isDefault: false}, subscriptions},
    {linkedNumber: {isDefault: true}, subscriptions: []},
    {linkedNumber: {isDefault: true}, subscriptions},
  ]);
  expect(list.map(groups => Object.keys(groups))).toEqual([['ACTIVE', 'CANCELLED', 'EXPIRED']]);
  expect(extractSubscriptionTotal(list)).toBe(2);
});

test.each([
  [undefined, true, true],
  ['R49.00', true, true],
  [' r 15', true, true],
  ['R0.99', true, true],
  ['R0.00', true, false],
  ['Free', true, false],
  ['R49.00', false, false],
])('at "%s" with canCancel %s, unsubscribing is offered: %s', (value, canCancel, isOffered) => {
  expect(canUnsubscribe({canCancel, billingRate: {value}})).toBe(isOffered);
  expect(canUnsubscribe({canCancel, billingRate: {displayName: value}})).toBe(isOffered);
});
