/*
 * Checks the validation messages and the pattern formatting. Each row gives a date, the rules that
 * differ from a submitted form, and the exact message or none.
 */
import {formatByPattern, validateDate, type DateRules} from './dates';

/**
 * Months count from 0, so this is 2 March 2026 at midnight.
 */
const day = new Date(2026, 2, 2);

// An empty label drops the subject from the message, while a null label uses the name.
test.each<[string, Date | undefined, DateRules, string | undefined]>([
  ['a later hour of the same day is no later day', day, {minDate: new Date(2026, 2, 2, 15)}, undefined],
  ['the last day counts whole', new Date(2026, 2, 2, 15), {maxDate: '2026-03-02'}, undefined],
  ['too early', day, {minDate: '2026-03-03'}, 'Date is must be after 2026-03-03'],
  ['too late, without a label', day, {maxDate: '2026-03-01', label: ''}, 'Date must be before 2026-03-01'],
  ['limits wait for a submission', day, {minDate: '2026-03-03', formSubmitted: false}, undefined],
  ['missing', undefined, {label: null, name: 'Start'}, 'Start is required'],
  ['missing but optional', undefined, {required: false}, undefined],
])('%s', (_case, date, rules, message) => {
  expect(validateDate(date, {formSubmitted: true, ...rules})).toBe(message);
});

test('a day is written by its pattern', () => expect(formatByPattern(day, 'DD MMM YYYY')).toBe('02 Mar 2026'));
