import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import {startOfDay} from 'date-fns/startOfDay';

export type DateValue = Date | string | number;

export const ZolvaDateFormat = {full: 'full', dayMonth: 'dayMonth', dayMonthYear: 'dayMonthYear'} as const;
export type ZolvaDateFormat = keyof typeof ZolvaDateFormat;

export const datePatterns = {full: 'YYYY-MM-DD', dayMonth: 'DD MMM', dayMonthYear: 'DD MMM YYYY'};

/** The start of the value's calendar day; none for what is no date. */
export function dayOf(value?: DateValue) {
  if (!value) return undefined;
  const day = startOfDay(typeof value === 'string' ? parseISO(value) : value);
  return Number.isNaN(day.getTime()) ? undefined : day;
}

export const formatByPattern = (day: Date, pattern = datePatterns.full) =>
  pattern.replace(/Y{2,4}|M{1,4}|D{1,2}/g, part => format(day, part.startsWith('M') ? part : part.toLowerCase()));

export type DateRules = {
  /** With `null` the messages use `name`. */
  label?: string | null;
  name?: string;
  required?: boolean;
  minDate?: DateValue;
  maxDate?: DateValue;
  /** The limits count only once this is on. */
  formSubmitted?: boolean;
};

/** The message for a date that breaks the rules, or none. */
export function validateDate(date: DateValue | undefined, rules: DateRules) {
  const {label = 'Date', name, required = true, formSubmitted} = rules;
  const subject = label ?? name;
  const [day, min, max] = [date, rules.minDate, rules.maxDate].map(dayOf);
  const mustBe = subject ? `${subject} is must be` : 'Date must be';

  if (!day && required) return subject ? `${subject} is required` : 'Required';
  if (!day || !formSubmitted) return undefined;
  if (min && day < min) return `${mustBe} after ${formatByPattern(min)}`;
  if (max && day > max) return `${mustBe} before ${formatByPattern(max)}`;
  return undefined;
}
