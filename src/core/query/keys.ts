/** Without a number it is the beginning of every number's key, for what concerns all of them. */
type KeyOf = (...number: [] | [msisdn: string]) => string[];

const named =
  (answer: string): KeyOf =>
  (...number) => [answer, ...number];

/**
 * The query keys of all answers that more than one module reads or renews. A reader whose answer depends on more than the
 * number adds that behind: `[...keys.catalogue(msisdn), promo]`.
 */
export const keys = {
  // What a number has, and what it was spent on.
  dashboard: named('dashboard'),
  balances: named('balances'),
  wallet: named('wallet'),
  points: named('points'),
  /** Purchases and top usage of each kind of balance. */
  history: named('history'),
  recentTransactions: named('recentTransactions'),
  upcomingBill: named('upcomingBill'),
  overdueBill: named('overdueBill'),

  // What it may buy or has ordered.
  /** All its catalogues, older and newer, with those of advances and promotions. */
  catalogue: named('catalogue'),
  promotions: named('promotions'),
  paymentMethods: named('paymentMethods'),
  recurringBundles: named('recurringBundles'),
  gifts: named('gifts'),
  summerCampaign: named('summerCampaign'),

  // Who it belongs to, and what it is.
  /** The quick list, which stands in until the detailed one has come. */
  linkedNumbersSummary: named('linkedNumbersSummary'),
  linkedNumbers: named('linkedNumbers'),
  planDetails: named('planDetails'),
  /** The cards on Home, for all linked numbers. */
  notifications: named('notifications'),
  inbox: named('inbox'),
  subscriptions: named('subscriptions'),
  roamingStatus: named('roamingStatus'),

  /** Goes by the user's `sub`, since a user may have no number. */
  userProfile: named('userProfile'),

  // What it shares.
  /** Its part in data sharing, with the balance that it can share. */
  dataShareDetails: named('dataShareDetails'),
  dataShareGroup: named('dataShareGroup'),
  sharwell: named('sharwell'),
  voiceShareStatus: named('voiceShareStatus'),
  voiceShareBeneficiaries: named('voiceShareBeneficiaries'),
  /** What it receives by VoiceShare. */
  voiceShareReceived: named('voiceShareReceived'),
};
