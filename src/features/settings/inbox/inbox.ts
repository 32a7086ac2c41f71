import {formatDistanceStrict} from 'date-fns/formatDistanceStrict';
import type {Locale} from 'date-fns/locale';
import {startOfDay} from 'date-fns/startOfDay';
import {subDays} from 'date-fns/subDays';
import type {InboxMessage} from '@/core/api/records/notification';
import {textOf} from '@/core/format/values';

export type InboxItem = ReturnType<typeof inboxItemOf>;

/** A group's heading, or one of its messages. */
export type InboxRow = string | {message: InboxMessage; timestamp: number};

const UNITS: Record<string, [one: string, many: string]> = {
  xMinutes: ['a minute', 'minutes'],
  xHours: ['an hour', 'hours'],
  xDays: ['1 day', 'days'],
  xMonths: ['a month', 'months'],
  xYears: ['a year', 'years'],
};

const locale: Pick<Locale, 'formatDistance'> = {
  formatDistance(unit, count) {
    const [one, many] = UNITS[unit] ?? [];
    if (!one) return count < 10 ? 'a few seconds' : `${count} seconds`;
    return count === 1 ? one : `${count} ${many}`;
  },
};

/**
 * How long ago, in whole units and without "ago". Nothing for what is no time. What seems to come from the future has
 * just come, to a phone whose clock is behind.
 */
export const formatAge = (timestamp: number, now: number) =>
  Number.isFinite(timestamp)
    ? formatDistanceStrict(Math.min(timestamp, now), now, {locale, roundingMethod: 'floor'})
    : '';

const timestampOf = ({created}: InboxMessage) => Date.parse(textOf(created));

export function inboxItemOf(message: InboxMessage, now: number) {
  const {status, content} = message;
  const [banner, price] = [textOf(content?.BANNERURL), textOf(content?.PRICE)];
  const timestamp = timestampOf(message);
  return {
    selectedData: message,
    status: textOf(status?.name),
    title: textOf(content?.SHORTMESSAGE),
    subtitle: textOf(content?.MESSAGE),
    subtitleV1: textOf(content?.MESSAGEV1),
    date: formatAge(timestamp, now),
    image: banner ? {uri: banner} : null,
    timestamp,
    read: false,
    promotion: content?.OFFERTYPE === 'Deal',
    icon: textOf(status?.icon),
    action: price ? `Buy for ${price}` : textOf(message.action),
  };
}

/**
 * The messages under the headings of their age groups, the newest first; read ones older than thirty days are left
 * out. An inbox can hold thousands, so all that is worked out for each here is its time.
 */
export function inboxRowsOf(messages: InboxMessage[], now: number): InboxRow[] {
  const [today, yesterday] = [+startOfDay(now), +startOfDay(subDays(now, 1))];
  const [weekAgo, monthAgo] = [+subDays(now, 7), +subDays(now, 30)];

  function groupOf(message: InboxMessage, timestamp: number) {
    if (message.status?.name === 'NEW') return 'New';
    if (timestamp >= yesterday) return timestamp >= today ? 'Today' : 'Yesterday';
    if (timestamp > weekAgo) return 'Last 7 Days';
    return timestamp > monthAgo ? 'Last 30 Days' : undefined;
  }

  const entries = messages
    .map(message => {
      const timestamp = timestampOf(message) || 0;
      return {message, timestamp, group: groupOf(message, timestamp)};
    })
    .sort((one, other) => other.timestamp - one.timestamp);

  return ['New', 'Today', 'Yesterday', 'Last 7 Days', 'Last 30 Days'].flatMap(name => {
    const items = entries.filter(entry => entry.group === name);
    return items.length > 0 ? [name, ...items] : [];
  });
}
