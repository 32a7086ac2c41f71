/*
 * Answers with what a line has bought and used. Purchases come from the line's bundles, joined to
 * a few used-up ones, or from its recharges, while usage is calculated from fixed daily habits and
 * is the same for every line. Lists run in order of addition and are reversed on the way out; map
 * has made a new array by then, so the stored one keeps its order.
 */
import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {day, quantity, rand} from '../format';
import {complain, ownLine, service, type Call} from '../http';
import {bearers, type Bearer, type Bundle, type Line} from '../state/lines';
import {slice} from '../state/slice';

const daysAgo = (days: number) => subDays(Date.now(), days).getTime();

type History = {recharges: {cents: number; at: number}[]; boughtFor: string[]};

export const historyOf = slice<Line, History>(({kind}) => ({
  recharges:
    kind === 'postpaid'
      ? []
      : [
          {cents: 5_000, at: daysAgo(26)},
          {cents: 10_000, at: daysAgo(5)},
        ],
  boughtFor: [],
}));

/**
 * Makes a bundle of seven days with nothing left: an age of 20 puts the purchase 20 days back and
 * the expiry 13 days back. An age below 7 would put the expiry in the future.
 */
function usedUp(name: string, bearer: Bearer, size: number, age: number): Bundle {
  return {name, bearer, size, left: 0, boughtAt: daysAgo(age), expiresAt: daysAgo(age - 7)};
}

const formerBundles = () => [
  usedUp('Weekly 1GB', 'Data', 1024, 45),
  usedUp('Weekly 2GB', 'Data', 2048, 20),
  usedUp('Weekly 60 Min', 'Voice', 60, 24),
  usedUp('Weekly 50 SMS', 'SMS', 50, 40),
];

/**
 * The timestamp is in UTC, while the hour follows the time zone of the process, so the two can
 * differ.
 */
export const expiryOf = (time: number, label: string) => ({
  timestamp: new Date(time).toISOString(),
  label,
  displayName: day(time),
  separator: 'at',
  hour: format(time, 'HH:mm'),
});

export function purchasedBundle({name, bearer, size, boughtAt, expiresAt}: Bundle) {
  const isActive = expiresAt > Date.now();
  return {
    name,
    size: quantity(bearer, size),
    status: {name: isActive ? 'Active' : 'Expired'},
    activationDate: {timestamp: new Date(boughtAt).toISOString()},
    expiryDate: expiryOf(expiresAt, isActive ? 'Expires' : 'Expired'),
    isPromotional: name.startsWith('Free'),
    isShareable: bearer === 'Data' && /^(Free|Plan)/.test(name),
  };
}

const purchasedAirtime = ({cents, at}: History['recharges'][number]) => ({
  name: 'Airtime',
  size: rand(cents),
  status: {name: 'Active'},
  activationDate: {timestamp: new Date(at).toISOString()},
  expiryDate: expiryOf(at, 'Recharged'),
});

type Kind = Bearer | 'Airtime';

const contacts = {'27830000021': 55, '27830000022': 30, '27830000023': 15};

/** What is used on an average day, and each app's or number's percentage of it. */
const habits: Record<Kind, {daily: number; shares: Record<string, number>}> = {
  Data: {daily: 110, shares: {'YouTube Video': 38, WhatsApp: 22, Instagram: 16, TikTok: 12, Facebook: 8, Other: 4}},
  Voice: {daily: 4, shares: contacts},
  SMS: {daily: 2, shares: contacts},
  Airtime: {daily: 600, shares: {Data: 60, Voice: 35, SMS: 5}},
};

/**
 * Each part is a percentage of the daily use times the days, rounded by itself: Data over 7 days
 * is 770 in all, and 38 percent of it is 292.6, which becomes 293. The parts need not add up to
 * the total: Voice has 28 in all, but parts of 15, 8 and 4.
 */
function topUsage(kind: Kind, days: number) {
  const {daily, shares} = habits[kind];
  const part = (percentage: number) => {
    const amount = Math.round((daily * days * percentage) / 100);
    return kind === 'Airtime' ? rand(amount) : quantity(kind, amount);
  };
  const {value, uom} = part(100);
  return {
    totalUsage: {validity: `${days} Days`, value: String(value), uom, label: 'Total used'},
    actualUsage: Object.entries(shares).map(([appName, percentage]) => ({
      appName,
      appIcon: kind === 'Data' ? appName.toLowerCase() : undefined,
      displayName: part(percentage).displayName.replace(' ', ''),
      percentage,
    })),
  };
}

/**
 * The query has to be in lower case already, because only the names are lowered here: data
 * matches, Data does not.
 */
const kindOf = (c: Call): Kind =>
  [...bearers, 'Airtime' as const].find(kind => kind.toLowerCase() === c.req.query('bundleType')) ??
  complain('The bundleType must be data, airtime, voice or sms');

export const history = service()
  .get('/purchaseHistory', c => {
    const line = ownLine(c);
    const kind = kindOf(c);
    if (kind === 'Airtime') return c.json(historyOf(line).recharges.map(purchasedAirtime).reverse());
    const bundles = [...formerBundles(), ...line.bundles].filter(({bearer}) => bearer === kind);
    return c.json(bundles.map(purchasedBundle).reverse());
  })
  .get('/topUsage', c => {
    ownLine(c);
    return c.json([7, 30, 60].map(days => topUsage(kindOf(c), days)));
  })
  .get('/recentTransactions', c =>
    c.json(
      historyOf(ownLine(c))
        .boughtFor.map(beneficiaryId => ({product: {beneficiaryId}}))
        .reverse(),
    ),
  );
