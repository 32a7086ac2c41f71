import {format} from 'date-fns/format';
import {isValid} from 'date-fns/isValid';
import {parseISO} from 'date-fns/parseISO';
import {textOf, type LooseValue} from './values';

type DateValue = Date | string | number | null | undefined;

/** The value's day in the local calendar, as midnight UTC of that day. Nothing for an empty value. */
export function formatDate(value: DateValue): Date | undefined {
  if (!value) return undefined;
  const date = new Date(value);
  return new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));
}

export const formatDateString = (value: DateValue) => formatDate(value)?.toString();

/** "05 March 2026" or "05 Mar 2026". A text that is no ISO date comes back as it came. */
export function formatDay(text: LooseValue, month: 'MMM' | 'MMMM') {
  const date = parseISO(textOf(text));
  return isValid(date) ? format(date, `dd ${month} yyyy`) : textOf(text);
}
