/**
 * Describes the numbers of the demo network and builds a fresh set of them for each sandbox.
 * `newLine` supplies a plain prepaid line, `contract` puts a billed plan on top of it, and
 * `demoLines` gathers both into the list that the state holds. Users point to a line by its number
 * alone, while the services' slices remember things by the Line object. A line must therefore be
 * changed in place, never replaced by a copy, or what was remembered about it is lost.
 */
export type Segment = 'CBU' | 'EBU';
/**
 * The services compare these words exactly; VoiceShare, for one, looks for "Voice".
 */
export type Bearer = 'Data' | 'Voice' | 'SMS';

export const bearers: Bearer[] = ['Data', 'Voice', 'SMS'];

/** Amounts are megabytes, minutes or messages; `Infinity` is an unlimited bundle. */
export type Bundle = {name: string; bearer: Bearer; size: number; left: number; boughtAt: number; expiresAt: number};

/** How a contract is billed, where that is not alone, by debit order and with six months of documents. */
type Billing = {
  /** The numbers after which its customer account and its billing account are named. */
  account?: string;
  /**
   * Contracts with the same value share a bill, and one customer account can have several: 172 and
   * 173 are billed with 171, but 174 and 175 with 174, all under the account of 171.
   */
  billedWith?: string;
  method?: 'Payroll' | 'Credit card';
  /** What is owed is due, but not late yet. */
  isInTime?: boolean;
  /**
   * Replaces the six months. Zero is a real value, used by 179, so it has to be told apart from an
   * absent one.
   */
  closedMonths?: number;
  limitCents?: number;
  /** Replaces each month's usage by so many data lines. */
  usageLines?: number;
};

/** One mobile number on the network, whether or not somebody has linked it. */
export type Line = {
  /**
   * Eleven digits, "27" first, and unique in the list, because `findLine` stops at the first
   * match.
   */
  msisdn: string;
  /**
   * Also decides which of a user's defaults `linkLine` fills: a user has one default number per
   * segment.
   */
  segment: Segment;
  kind: 'prepaid' | 'postpaid' | 'converged';
  /**
   * The name has an effect beyond display: VoiceShare is offered to a plan with "Stafferon" in it.
   * The id is what a missed-payment notice refers to.
   */
  plan: {id: string; name: string; suite: string; accountCategory?: string};
  /**
   * `linkLine` replaces a default number whose line is inactive. In the demo only 27830000006
   * starts that way.
   */
  isActive: boolean;
  isAccountHolder: boolean;
  /**
   * Like the other amounts in cents, a whole number: 12,450 is R124.50.
   */
  airtimeCents: number;
  billCents: number;
  /** What is still owed of earlier bills. */
  overdueCents: number;
  advanceDueCents: number;
  walletCents: number;
  points: number;
  /**
   * May be empty, and may hold several bundles of one bearer, so totals have to add them up and
   * watch for Infinity.
   */
  bundles: Bundle[];
  unclaimedGifts: number;
  claimedGifts?: number;
  /** The status of each friend referred to Tribeo so far. */
  referrals?: string[];
  /** The model of the device that holds the SIM card. When absent, the card is in the device that runs the app. */
  handset?: string;
  /** The colour of the credit score while nothing is owed; "white" when absent. */
  creditCode?: string;
  /** Replaces the catalogue by so many data bundles. */
  catalogueSize?: number;
  /** Of somebody whose bill another pays. A corporate end user also draws on the company's shared allowances. */
  role?: 'line-holder' | 'corporate-enduser';
  /** Is abroad: roaming is on, with bundles. */
  isTravelling?: boolean;
  /**
   * Set by `contract` on the lines from 171 to 179. An empty object, as 176 has, means that all
   * the usual terms apply.
   */
  billing?: Billing;
  /** When the running hot-spot period ends. */
  hotspotUntil?: number;
};

/**
 * One day in milliseconds: 24 × 60 × 60 × 1,000.
 */
const DAY = 86_400_000;

/**
 * Without `left` the bundle is untouched, and an unlimited size gives an unlimited remainder. The
 * times are taken at the call, so a demo bundle ages from the creation of its sandbox. A "Weekly
 * 60 minutes" bundle made with 60, 5 days and 42 left has 18 minutes used and expires in five
 * days.
 */
export function newBundle(name: string, bearer: Bearer, size: number, days: number, left = size): Bundle {
  return {name, bearer, size, left, boughtAt: Date.now(), expiresAt: Date.now() + days * DAY};
}

/**
 * `facts` come last and win over each default, even where a fact is explicitly undefined. They are
 * merged one level deep, so a `plan` must be given whole. The empty bundle list is made anew at
 * each call and is not shared between lines.
 */
export function newLine(msisdn: string, facts: Partial<Line> = {}): Line {
  return {
    msisdn,
    segment: 'CBU',
    kind: 'prepaid',
    plan: {id: 'PP100', name: 'Orvane Connect', suite: 'CBU Prepaid'},
    isActive: true,
    isAccountHolder: false,
    airtimeCents: 0,
    billCents: 0,
    overdueCents: 0,
    advanceDueCents: 0,
    walletCents: 0,
    points: 0,
    bundles: [],
    unclaimedGifts: 0,
    ...facts,
  };
}

/**
 * `end` must have three digits to complete the eleven of the number. It also sets the bill, so
 * that the contracts can be told apart: 171 owes 40,000 + 1 × 2,550 = 42,550 cents and 179 owes
 * 62,950. The suite follows the segment in `facts`, which keeps "EBU Postpaid" in step with an EBU
 * line. As in `newLine`, `facts` may override anything set here.
 */
const contract = (end: number, billing: Billing, facts: Partial<Line> = {}) =>
  newLine(`27830000${end}`, {
    kind: 'postpaid',
    plan: {id: 'PO200', name: 'Orvane Sky 20GB', suite: `${facts.segment ?? 'CBU'} Postpaid`},
    billCents: 40_000 + (end - 170) * 2_550,
    bundles: [newBundle('Plan data', 'Data', 20_480, 12, 9_216)],
    billing,
    ...facts,
  });

/**
 * 173 gets this very object and 172 a copy of it. It outlives a sandbox, so a line's `billing` has
 * to be treated as read-only, or a change would appear in the next sandbox too. The same goes for
 * SECOND_BILL.
 */
const FIRST_BILL = {account: '27830000171', billedWith: '27830000171'};
const SECOND_BILL = {account: '27830000171', billedWith: '27830000174'};

export const EVERY_REFERRAL = ['PENDING', 'REWARDED', 'SUCCESSFUL', 'EXPIRED', 'DECLINED'];
export const MANY_REFERRALS = Array<string>(5_000).fill('REWARDED');

/**
 * A function rather than a constant, since the services change the lines and each sandbox needs
 * its own. A number that a demo user links must appear here, because `linesOf` drops unknown ones
 * without an error. The overdue amounts go with the bills: 172 owes 45,100 cents, exactly its one
 * bill of 40,000 + 2 × 2,550, and is still in time, whereas 171 owes 124,950 against a limit of
 * 200,000. Numbers built from a short ending must still come to eleven digits, as in "278300000"
 * with 63.
 */
export const demoLines = (): Line[] => [
  newLine('27830000001', {
    airtimeCents: 12_450,
    walletCents: 35_000,
    points: 1_280,
    unclaimedGifts: 2,
    bundles: [
      newBundle('Monthly 3GB', 'Data', 3072, 21, 2355),
      newBundle('Weekly 60 minutes', 'Voice', 60, 5, 42),
      newBundle('Monthly 100 SMS', 'SMS', 100, 21, 87),
    ],
  }),
  newLine('27830000011', {airtimeCents: 830, bundles: [newBundle('Daily 500MB', 'Data', 500, 1, 320)]}),
  newLine('27830000002', {
    kind: 'postpaid',
    plan: {id: 'PO200', name: 'Orvane Sky 20GB', suite: 'CBU Postpaid'},
    isAccountHolder: true,
    billCents: 124_950,
    bundles: [
      newBundle('Plan data', 'Data', 20_480, 12, 13_824),
      newBundle('Plan minutes', 'Voice', Infinity, 12),
      newBundle('Plan SMS', 'SMS', 500, 12, 468),
    ],
  }),
  newLine('27830000003', {
    kind: 'converged',
    plan: {id: 'CO300', name: 'Orvane Flexi 299', suite: 'CBU Converged'},
    isAccountHolder: true,
    airtimeCents: 18_600,
    billCents: 29_900,
    overdueCents: 29_900,
    bundles: [newBundle('Plan data', 'Data', 6144, 9, 4608), newBundle('Plan minutes', 'Voice', 200, 9, 131)],
  }),
  newLine('27830000004', {airtimeCents: 5_600, bundles: [newBundle('Weekly 1GB', 'Data', 1024, 4, 716)]}),
  newLine('27830000014', {
    segment: 'EBU',
    kind: 'postpaid',
    plan: {id: 'EB400', name: 'Orvane Business 50GB', suite: 'EBU Postpaid'},
    billCents: 89_900,
    bundles: [newBundle('Plan data', 'Data', 51_200, 12, 38_912), newBundle('Plan minutes', 'Voice', 800, 12, 612)],
  }),
  newLine('27830000006', {isActive: false}),
  newLine('27830000031', {
    kind: 'postpaid',
    plan: {id: 'PO220', name: 'Sharwell 30GB', suite: 'CBU Postpaid'},
    isAccountHolder: true,
    billCents: 79_900,
    bundles: [newBundle('Plan data', 'Data', 30_720, 12, 21_504), newBundle('Plan minutes', 'Voice', 600, 12, 410)],
  }),
  newLine('27830000032', {airtimeCents: 1_500}),
  newLine('27830000033', {
    plan: {id: 'PX110', name: 'Plexano 10GB', suite: 'CBU Prepaid'},
    airtimeCents: 4_000,
    bundles: [newBundle('Plan data', 'Data', 10_240, 12, 7168), newBundle('Plan minutes', 'Voice', 100, 12, 76)],
  }),
  newLine('27830000060', {
    kind: 'postpaid',
    plan: {id: 'PO200', name: 'Orvane Sky 20GB', suite: 'CBU Postpaid'},
    isAccountHolder: true,
    billCents: 54_900,
    bundles: [newBundle('Plan data', 'Data', 20_480, 12, 12_800)],
  }),
  newLine('27830000061', {airtimeCents: 2_500, bundles: [newBundle('Monthly 1GB', 'Data', 1024, 12, 500)]}),
  newLine('27830000062', {airtimeCents: 2_500, bundles: [newBundle('Monthly 5GB', 'Data', 5120, 12, 3072)]}),
  ...[63, 66, 68, 71].map(end => newLine(`278300000${end}`, {airtimeCents: 2_500})),
  newLine('27830000040', {airtimeCents: 200, creditCode: 'yellow'}),
  newLine('27830000041', {airtimeCents: 500_000, catalogueSize: 5_000}),
  newLine('27830000150', {
    kind: 'postpaid',
    plan: {id: 'PO250', name: 'Azura Premium 100GB', suite: 'CBU Postpaid'},
    isAccountHolder: true,
    isTravelling: true,
    billCents: 189_900,
    bundles: [newBundle('Plan data', 'Data', 102_400, 12, 61_440)],
  }),
  newLine('27830000151', {airtimeCents: 45_000, isTravelling: true}),
  newLine('27830000152', {airtimeCents: 45_000}),
  newLine('27830000153', {
    kind: 'postpaid',
    plan: {id: 'PO200', name: 'Orvane Sky 20GB', suite: 'CBU Postpaid'},
    role: 'corporate-enduser',
    billCents: 99_900,
  }),
  newLine('27830000080', {
    bundles: [
      newBundle('1GBMonthly(30Days)', 'Data', 1024, 21, 800),
      newBundle('Free Sunday data', 'Data', 900, 2),
      ...[100, 250, 1536, 500, 3072].map(size => newBundle(`Weekly ${size}MB`, 'Data', size, 6)),
    ],
  }),
  newLine('27830000081', {
    kind: 'postpaid',
    plan: {id: 'HI500', name: 'Orvane Home Uncapped', suite: 'CBU Postpaid', accountCategory: 'FUP'},
    billCents: 49_900,
    bundles: [newBundle('Plan data', 'Data', 102_400, 12, 40_960), newBundle('Plan minutes', 'Voice', 300, 12, 210)],
  }),
  newLine('27830000082', {bundles: Array.from({length: 5_000}, (_, n) => newBundle(`Daily ${n + 1}`, 'Data', 20, 1))}),
  newLine('27830000083', {airtimeCents: 900, bundles: [newBundle('Unlimited week', 'Data', Infinity, 7)]}),
  newLine('27830000100', {airtimeCents: 20_000}),
  newLine('27830000101', {plan: {id: 'PX110', name: 'Plexano 10GB', suite: 'CBU Prepaid'}}),
  newLine('27830000102', {plan: {id: 'PP140', name: 'Orvane Talk More', suite: 'CBU Prepaid'}, airtimeCents: 300}),
  ...[
    {id: 'HI510', name: 'Orvane Home Internet 50', suite: 'CBU FWA'},
    {id: 'HI520', name: 'Orvane Home Internet 20', suite: 'CBU Postpaid'},
    {id: 'PO230', name: 'Orvane Voska 100GB', suite: 'CBU Postpaid'},
  ].map((plan, n) => newLine(`2783000010${3 + n}`, {kind: 'postpaid', plan, isAccountHolder: true, billCents: 39_900})),
  newLine('27830000106', {airtimeCents: 1_000}),
  newLine('27830000050', {airtimeCents: 30_000, walletCents: 120_000, points: 12_345, creditCode: 'yellow'}),
  newLine('27830000051', {airtimeCents: 1_000}),
  ...[
    {msisdn: '27830000130', points: 2_200, unclaimedGifts: 4, claimedGifts: 7, referrals: EVERY_REFERRAL},
    {msisdn: '27830000134', referrals: Array<string>(5).fill('PENDING')},
    {
      msisdn: '27830000136',
      points: 3_000,
      unclaimedGifts: 5_000,
      claimedGifts: 5_000,
      catalogueSize: 5_000,
      referrals: MANY_REFERRALS,
    },
  ].map(facts =>
    newLine(facts.msisdn, {
      plan: {id: 'PP120', name: 'Orvane Tribeo', suite: 'CBU Prepaid'},
      airtimeCents: 3_000,
      ...facts,
    }),
  ),
  newLine('27830000131', {points: 640, unclaimedGifts: 2}),
  newLine('27830000132', {airtimeCents: 1_000}),
  newLine('27830000085', {airtimeCents: 1_200}),
  newLine('27830000090', {
    plan: {id: 'ST600', name: 'Stafferon Talk', suite: 'CBU Prepaid'},
    bundles: [newBundle('Staff minutes', 'Voice', 1500, 12, 1234)],
  }),
  newLine('27830000091', {
    kind: 'postpaid',
    plan: {id: 'PO221', name: 'Orvane Sharwell Max 60GB', suite: 'CBU Postpaid'},
    billCents: 119_900,
    bundles: [newBundle('Plan data', 'Data', 61_440, 12, 40_960), newBundle('Plan minutes', 'Voice', 900, 12, 540)],
  }),
  newLine('27830000170', {airtimeCents: 2_500}),
  contract(171, {limitCents: 200_000}, {isAccountHolder: true, overdueCents: 124_950}),
  contract(172, {...FIRST_BILL, isInTime: true}, {overdueCents: 45_100}),
  contract(173, FIRST_BILL),
  contract(174, SECOND_BILL),
  contract(175, {...SECOND_BILL, usageLines: 5_000}),
  contract(176, {}),
  contract(177, {method: 'Payroll'}, {segment: 'EBU', isAccountHolder: true}),
  contract(178, {account: '27830000177', billedWith: '27830000177'}, {segment: 'EBU'}),
  contract(179, {method: 'Credit card', closedMonths: 0}, {isAccountHolder: true}),
  // Nobody has linked these yet: they are there to be registered or linked.
  ...['27830000021', '27830000022', '27830000023', '27830000024'].map(msisdn =>
    newLine(msisdn, {airtimeCents: 2_000, bundles: [newBundle('Welcome 250MB', 'Data', 250, 7)]}),
  ),
];
