import {InputState} from '../inputModel';
import {firstState, shownError, step, type FieldEvent} from './fieldState';
import type {InputContent} from './props';

/** An event, and what the caller changes in answer to it. */
type Move = [FieldEvent, InputContent?];

const focus: Move = [{type: 'focus'}];
const blur: Move = [{type: 'blur'}];
const type = (value: string, answer?: InputContent): Move => [
  {type: 'edit', value},
  {value, ...answer},
];
const submit: Move = [{type: 'submittedChanged'}, {formSubmitted: true}];
const verdict = (message?: string): Move => [{type: 'verdict', message}];
const say = (customErrorMessage: string): Move => [{type: 'customMessageChanged'}, {customErrorMessage}];
const refused = [focus, type('ab'), blur, submit, verdict('Min 3 characters')];

test.each<[string, Move[], keyof typeof InputState, string]>([
  ['the first character leaves the line neutral', [focus, type('a')], 'Active', ''],
  ['the second turns it yellow, and leaving keeps that', [focus, type('a'), type('ab'), blur], 'CompletedActive', ''],
  ['a submission alone shows nothing yet', [focus, type('ab'), blur, submit], 'Active', ''],
  ['its verdict shows the message', refused, 'Error', 'Min 3 characters'],
  ['the focus hides the message but keeps the line', [...refused, focus], 'Error', ''],
  ['no message shows while the field has the focus', [focus, submit, verdict('Required')], 'Error', ''],
  [
    'an edit that is still wrong brings its own message',
    [...refused, focus, type(''), blur],
    'CompletedActive',
    'Required',
  ],
  ['a correction ends the error', [...refused, focus, type('abc'), blur], 'CompletedActive', ''],
  ["the caller's message shows at once", [focus, say('Taken')], 'Default', 'Taken'],
  ['and colours the line with an edit', [focus, type('a', {customErrorMessage: 'Taken'})], 'CustomError', 'Taken'],
  ['its colour leaves with it', [focus, say('Taken'), type('a'), say('')], 'CompletedActive', ''],
])('%s', (_case, moves, underline, message) => {
  let content: InputContent = {value: '', required: true, minLength: 3};
  let state = firstState(content);
  for (const [event, answer] of moves) {
    content = {...content, ...answer};
    state = step(state, event, content);
  }
  expect([state.underline, shownError(state, content)]).toEqual([InputState[underline], message]);
});
