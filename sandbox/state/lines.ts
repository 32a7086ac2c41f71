export type Segment = 'CBU' | 'EBU';
export type Bearer = 'Data' | 'Voice' | 'SMS';

export const bearers: Bearer[] = ['Data', 'Voice', 'SMS'];

/** Amounts are megabytes, minutes or messages; `Infinity` is an unlimited bundle. */
export type Bundle = {name: string; bearer: Bearer; size: number; left: number; boughtAt: number; expiresAt: number};

/** One mobile number on the network, whether or not somebody has linked it. */
export type Line = {
  msisdn: string;
  segment: Segment;
  kind: 'prepaid' | 'postpaid' | 'converged';
  plan: {id: string; name: string; suite: string; accountCategory?: string};
  isActive: boolean;
  isAccountHolder: boolean;
  airtimeCents: number;
  billCents: number;
  /** What is still owed of earlier bills. */
  overdueCents: number;
  advanceDueCents: number;
  walletCents: number;
  points: number;
  bundles: Bundle[];
  unclaimedGifts: number;
  /** The model of the device that holds the SIM card. When absent, the card is in the device that runs the app. */
  handset?: string;
  /** When the running hot-spot period ends. */
  hotspotUntil?: number;
};

const DAY = 86_400_000;

export function newBundle(name: string, bearer: Bearer, size: number, days: number, left = size): Bundle {
  return {name, bearer, size, left, boughtAt: Date.now(), expiresAt: Date.now() + days * DAY};
}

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
  // Nobody has linked these yet: they are there to be registered or linked.
  ...['27830000021', '27830000022', '27830000023', '27830000024'].map(msisdn =>
    newLine(msisdn, {airtimeCents: 2_000, bundles: [newBundle('Welcome 250MB', 'Data', 250, 7)]}),
  ),
];
