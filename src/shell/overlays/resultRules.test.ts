/*
 * Checks the button label and the action together for one result record, since the two are looked
 * up separately and may come from different fields.
 */
import type {ErrorData} from '@/core/stores/useErrors';
import {actionOf, buttonLabelOf} from './resultRules';

// In the fourth row the label follows errorTriggerEvent, while the action follows
// successTriggerEvent, whose entry stands earlier in the list.
test.each<[ErrorData, string, string | undefined]>([
  [{errorTriggerEvent: 'Done'}, 'Done', undefined],
  [{errorTriggerEvent: 'Done', successTriggerEvent: 'autoLinking'}, 'Done', 'autoLinking'],
  [{errorTriggerEvent: 'dashboard', successTriggerEvent: 'autoLinking'}, 'Back to dashboard', 'dashboard'],
  [
    {errorTriggerEvent: 'LinkNumber', successTriggerEvent: 'successUpdateUsageLimit'},
    'Link number',
    'successUpdateUsageLimit',
  ],
  [{errorTriggerEvent: 'Wait'}, '', undefined],
  [{errorTriggerEvent: 'Ok', defaultButton: true}, '', undefined],
  [{errorTriggerEvent: 'toString'}, 'Back to dashboard', undefined],
])('%j has the button "%s" and the action %s', (result, label, action) => {
  expect([buttonLabelOf(result, true), actionOf(result)]).toEqual([label, action]);
});

test('signed out, the plain way back leads to the login', () => expect(buttonLabelOf({}, false)).toBe('Back to login'));
