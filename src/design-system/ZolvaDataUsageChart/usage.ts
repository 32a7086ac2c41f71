/*
 * Holds the chart's calculations, free of any rendering. The number of points decides how a single
 * date is read: 24 points are hours of that day and 4 to 6 are weeks of its month. The resulting
 * period then drives the heading, the time of a point and the axis labels. Points are numbered
 * from 1 throughout, so list lookups and day offsets use x - 1.
 */
import {addDays} from 'date-fns/addDays';
import {eachWeekOfInterval} from 'date-fns/eachWeekOfInterval';
import {endOfMonth} from 'date-fns/endOfMonth';
import {format} from 'date-fns/format';
import {isSameMonth} from 'date-fns/isSameMonth';
import {isThisYear} from 'date-fns/isThisYear';
import {startOfMonth} from 'date-fns/startOfMonth';

/** `x` counts the points from 1; `y` is the amount used. */
export type UsagePoint = {x: number; y: number};
export type ChartMode = 'hourly' | 'daily' | 'monthly' | 'custom';
export type ChartDate = Date | {start: Date; end: Date};

/** What the points span. */
export type Period =
  {kind: 'today'} | {kind: 'date' | 'weekOfMonth'; date: Date} | {kind: 'dateRange'; start: Date; end: Date};

/**
 * A month touches between 4 and 6 Sunday-to-Saturday weeks; 4 needs a 28-day February that starts
 * on a Sunday.
 */
const areWeeks = (count: number) => count >= 4 && count <= 6;

export function modeOfCount(count: number): ChartMode {
  if (count === 24) return 'hourly';
  if (count === 7) return 'daily';
  return areWeeks(count) ? 'monthly' : 'custom';
}

/**
 * A range is taken as it is, whatever the count. A single date with a count that is neither 24 nor
 * 4 to 6 falls back to today.
 */
export function periodOf(date: ChartDate | undefined, count: number): Period {
  if (!date) return {kind: 'today'};
  if (!(date instanceof Date)) return {kind: 'dateRange', ...date};
  if (count === 24) return {kind: 'date', date};
  return areWeeks(count) ? {kind: 'weekOfMonth', date} : {kind: 'today'};
}

export function getDateText(period: Period) {
  switch (period.kind) {
    case 'today':
      return 'Today';
    case 'date':
      return format(period.date, 'd MMM');
    case 'weekOfMonth':
      // The year is written only when it is not the current one.
      return format(period.date, isThisYear(period.date) ? 'MMMM' : 'MMM yyyy');
    case 'dateRange':
      // The first month is left out when both ends share it: '1 - 7 Jan', but '28 Jan - 3 Feb'.
      return `${format(period.start, isSameMonth(period.start, period.end) ? 'd' : 'd MMM')} - ${format(period.end, 'd MMM')}`;
  }
}

/** The days of each Sunday-to-Saturday week within the month: "1-6", or "30" for a single day. */
export function getWeeksOfMonth(date: Date) {
  const end = endOfMonth(date);
  // The first Sunday may belong to the previous month, so the first entry becomes 1. January 2024
  // gives 1, 7, 14, 21, 28.
  const firstDays = eachWeekOfInterval({start: startOfMonth(date), end}).map((sunday, index) =>
    index ? sunday.getDate() : 1,
  );
  return firstDays.map((first, index) => {
    // A week ends the day before the next one starts; the last week ends with the month.
    const last = (firstDays[index + 1] ?? end.getDate() + 1) - 1;
    return first === last ? String(first) : `${first}-${last}`;
  });
}

/**
 * Hours run to 24: 12 becomes '12 pm', 13 '1 pm' and 24 '12 am'.
 */
const hourText = (hour: number) => `${hour % 12 || 12} ${hour % 24 < 12 ? 'am' : 'pm'}`;

export function getTime(period: Period, x: number) {
  if (period.kind === 'dateRange') return format(addDays(period.start, x - 1), 'EEEE dd/MM/yy');
  if (period.kind === 'weekOfMonth')
    return `${getWeeksOfMonth(period.date)[x - 1] ?? ''} ${format(period.date, 'MMM')}`;
  return hourText(x);
}

export function tickLabel(mode: ChartMode, period: Period, x: number, labels: readonly string[] = []) {
  if (mode === 'custom') return labels[x - 1] ?? '';
  // Labels only 6, 12, 18 and 24, the hours that also get a longer tick in the bars.
  if (mode === 'hourly') return x % 6 === 0 && x <= 24 ? hourText(x) : '';
  if (mode === 'monthly') return (period.kind === 'weekOfMonth' && getWeeksOfMonth(period.date)[x - 1]) || '';
  if (period.kind !== 'dateRange') return '';
  const day = addDays(period.start, x - 1);
  // Days past the end of the range stay blank. `addDays` keeps the start's time of day, which
  // counts in this comparison.
  return day <= period.end ? format(day, 'EEE') : '';
}

/** The figures of the leading points that have really been used; the others are projected. */
export function summarise(points: readonly UsagePoint[], actualDataLength = points.length) {
  // Negative means all points are actual; a length beyond the data is cut to it.
  const actualCount = actualDataLength < 0 ? points.length : Math.min(actualDataLength, points.length);
  // With no actual points the figures describe the projection instead, so callers must check
  // `actualCount` before calling them real use.
  const counted = actualCount > 0 ? points.slice(0, actualCount) : points;
  const amounts = counted.map(point => point.y);
  const sum = amounts.reduce((total, amount) => total + amount, 0);
  // For 10, 30, 30 with two actual points: total 40, average 20, most x = 2, least x = 1. Without
  // points the divisor 1 avoids NaN, and `most` and `least` are undefined.
  return {
    actualCount,
    total: Math.round(sum),
    average: Math.round(sum / (counted.length || 1)),
    most: counted[amounts.indexOf(Math.max(...amounts))],
    least: counted[amounts.indexOf(Math.min(...amounts))],
  };
}

/**
 * The lookahead needs groups of three digits up to the decimal point, so decimals get no comma,
 * and `\B` prevents one before the first digit.
 */
export const formatCost = (rand: number) => `| R${rand.toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',')}`;
