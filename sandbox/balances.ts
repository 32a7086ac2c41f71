/*
 * Turns one line's stored bundles, airtime and advance into the nested balance reply. Expired
 * bundles are dropped at the moment of the call and the rest summed per bearer; amounts then pass
 * through the formatters, and one shared builder gives airtime and bearer totals the same shape.
 * Nothing here changes the line.
 */
import {day, quantity, rand} from './format';
import {bearers, type Bearer, type Line} from './state/lines';

export const ADVANCE_LIMIT_CENTS = 5_000;

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

export const subscriberOf = ({kind, plan: {id, name, accountCategory}}: Line) => ({
  subscriberType: kind === 'prepaid' ? 'PREPAID' : 'POSTPAID',
  pricePlan: {id, name, accountCategory},
});

const awarenessOf = ({plan}: Line) =>
  plan.accountCategory === 'FUP' ? {title: 'Left at full speed', subtitle: 'Then up to 2 Mbps'} : undefined;

/**
 * `left` and `allowance` must be in the same unit, since the threshold goes out as a bare number.
 * The empty `bundles` stays for airtime and is overwritten for a bearer.
 */
function mainBalance(line: Line, name: string, left: {value: number}, allowance: number) {
  return {
    name,
    label: name,
    balanceType: name,
    iconName: name === 'SMS' ? 'Sms' : name,
    totalRemaining: {...left, value: left.value.toFixed(2), awarenessMessage: awarenessOf(line)},
    threshold: {value: String(allowance)},
    subscriber: subscriberOf(line),
    bundles: [],
  };
}

function bearerBalance(line: Line, bearer: Bearer) {
  const bundles = line.bundles.filter(bundle => bundle.bearer === bearer && bundle.expiresAt > Date.now());
  const left = quantity(bearer, sum(bundles.map(bundle => bundle.left)));
  const size = sum(bundles.map(bundle => bundle.size));
  // The total size is divided to match the unit that the remainder ended up in: 1536 MB left of
  // 2048 reads 1.50 with threshold 2, while 500 left of 3072 stays in MB with threshold 3072. An
  // unlimited size becomes 0, just as `quantity` gives 0 for an unlimited remainder.
  return {
    ...mainBalance(line, bearer, left, size === Infinity ? 0 : size / (left.uom === 'GB' ? 1024 : 1)),
    bundles: bundles.map(bundle => ({
      name: bundle.name,
      size: quantity(bearer, bundle.left),
      status: {name: 'Active'},
      expiryDate: {timestamp: new Date(bundle.expiresAt).toISOString(), displayName: day(bundle.expiresAt)},
      activationDate: {timestamp: new Date(bundle.boughtAt).toISOString()},
    })),
  };
}

function loanBalance({kind, advanceDueCents, creditCode = 'white'}: Line) {
  // An unpaid advance outranks the line's own credit code. It also brings the loanable amount
  // below to 0.
  const owing = advanceDueCents > 0 ? {status: 'NE_LOAN', code: 'red'} : {status: 'ELIGIBLE', code: creditCode};
  return {
    creditScore: kind === 'prepaid' ? owing : {status: 'NOT_ELIGIBLE', code: 'white'},
    amountDue: rand(advanceDueCents),
    loanableAmount: rand(kind === 'prepaid' && advanceDueCents === 0 ? ADVANCE_LIMIT_CENTS : 0),
  };
}

const sharedAllowance = (balanceType: string, usage: number, limit: number, unit: string) => ({
  balanceType,
  usage: {value: String(usage), displayName: `${usage} ${unit}`},
  limit: {value: String(limit), displayName: `${limit} ${unit}`},
});

const enterpriseBalances = [
  sharedAllowance('Data', 3.5, 10, 'GB'),
  sharedAllowance('Voice', 240, 300, 'Min'),
  sharedAllowance('SMS', 120, 100, 'SMS'),
  sharedAllowance('CUGVoice', 45, 1000, 'Min'),
];

/** The balances of a line, as the dashboard and the accounts service both answer them. */
export function unifiedBalances(line: Line) {
  const airtime = rand(line.airtimeCents);
  return {
    mainBalances: [
      ...(line.kind === 'postpaid' ? [] : [mainBalance(line, 'Airtime', airtime, airtime.value)]),
      ...bearers.map(bearer => bearerBalance(line, bearer)),
    ],
    loanBalance: loanBalance(line),
    enterpriseBalances: line.role === 'corporate-enduser' ? enterpriseBalances : [],
  };
}
