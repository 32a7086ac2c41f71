/*
 * Describes the accounts of the app and builds the demo ones for each sandbox. The `demo` table
 * holds what a person signs in with, and `demoUsers` adds the linked numbers and notices under the
 * same key, which also becomes the user's id. Accounts hold no line data, only numbers that are
 * looked up among the state's lines. Lists and profiles are made at each call, so one sandbox's
 * changes to them do not reach another, apart from a few shared constants.
 */
import {EVERY_REFERRAL, MANY_REFERRALS, type Segment} from './lines';

/**
 * Every field may be missing: a new user starts with an empty profile, and a demo user with a
 * display name alone.
 */
export type Profile = {
  displayName?: string;
  avatar?: string;
  appRequiredVersion?: string;
  showAppNotification?: boolean;
  hasRatedApp?: boolean;
  hasDeclinedRating?: boolean;
  firstLogin?: string;
  lastLogin?: string;
};

/** A card on the home page, until it is closed. */
export type Notice = {appletId: string; message: string; navLabel?: string} & Record<string, unknown>;

/**
 * `newUser` sets either `email` or `phone`, whichever the username is, and `findUser` looks at
 * just the one that fits what was typed.
 */
export type User = {
  /**
   * The state's refresh tokens lead to a user by this value, so it must be unique and must not
   * change.
   */
  id: string;
  /**
   * Has to be stored in lower case: `findUser` lowers what was typed, but compares it with this
   * value as it stands.
   */
  email?: string;
  /** The number that serves as username, as "27" and nine digits. */
  phone?: string;
  pin: string;
  isVerified: boolean;
  wrongPins: number;
  /**
   * The linked numbers, without duplicates, as `linkLine` sees to. Their order matters when a demo
   * user is made, but `linesOf` gives the lines in the order of the state's list.
   */
  numbers: string[];
  /**
   * The default number for each segment. An entry may be missing, and `linkLine` fills it when it
   * is, or when the line it names is inactive.
   */
  defaults: Partial<Record<Segment, string>>;
  profile: Profile;
  notices: Notice[];
  readMessages: string[];
  /** The status of each friend referred to the app so far. */
  referrals?: string[];
};

/**
 * Each demo user has this PIN, and so does any user made by `newUser` without one in `facts`.
 */
export const DEMO_PIN = '24680';

/** Who can sign in, by what they show of the app. */
export const demo = {
  prepaid: {username: '0830000001', name: 'Thandi', about: 'prepaid, two linked numbers'},
  postpaid: {username: 'pieter@example.com', name: 'Pieter', about: 'postpaid account holder'},
  converged: {username: '0830000003', name: 'Aisha', about: 'converged: a contract with airtime'},
  business: {username: 'sipho@example.com', name: 'Sipho', about: 'business and personal profile'},
  family: {username: '0830000031', name: 'Zanele', about: 'owns a Sharwell group and shares minutes'},
  member: {username: '0830000032', name: 'Kabelo', about: 'invited to that group, receives those minutes'},
  flexible: {username: '0830000033', name: 'Megan', about: 'Plexano plan, paid by card'},
  sharer: {username: '0830000060', name: 'Bongani', about: 'shares data; a linked number for each case'},
  receiver: {username: '0830000066', name: 'Lindiwe', about: 'receives that data'},
  borrower: {username: '0830000040', name: 'Bongani', about: 'prepaid, out of airtime, yellow credit score'},
  wholesale: {username: '0830000041', name: 'Nomsa', about: 'a catalogue of 5,000 bundles'},
  traveller: {username: '0830000150', name: 'Refilwe', about: 'Azura Premium plan; two of three numbers roam'},
  employee: {username: '0830000153', name: 'Andile', about: 'corporate end user with enterprise sharing'},
  streamer: {
    username: '0830000080',
    name: 'Lwazi',
    about: 'seven bundles; fair usage, 5,000 bundles and unlimited data linked',
  },
  switcher: {username: '0830000100', name: 'Palesa', about: 'many subscriptions; …101 missed a Plexano payment'},
  household: {username: '0830000103', name: 'Ruan', about: 'two home-internet numbers and a Voska plan'},
  collector: {username: '0830000106', name: 'Tumi', about: '5,000 content subscriptions'},
  shopper: {
    username: '0830000050',
    name: 'Karabo',
    about: 'a full wallet and points, recurring bundles, the older recharge screens',
  },
  rewarded: {username: '0830000130', name: 'Ayanda', about: 'Tribeo; points, gifts, a prize and referrals'},
  popular: {username: '0830000134', name: 'Karabo', about: 'Tribeo; five referrals are waiting'},
  influencer: {username: '0830000136', name: 'Zinhle', about: '5,000 gifts, HelvoBucks bundles and referrals'},
  staff: {username: '0830000090', name: 'Tumi', about: 'Stafferon plan, VoiceShare switched off'},
  elder: {username: '0830000091', name: 'Mandla', about: 'owns a full Sharwell group; no VoiceShare edits left'},
  relative: {username: '0830000085', name: 'Ayanda', about: 'in that group and receiving minutes, without limits'},
  holder: {username: '0830000171', name: 'Nandi', about: 'holds five contracts on two billing accounts; in arrears'},
  dependant: {username: '0830000176', name: 'Sizwe', about: 'a contract, but not the account holder'},
  director: {username: '0830000177', name: 'Fatima', about: 'business account holder, billed by payroll'},
  newcomer: {username: '0830000179', name: 'Jaco', about: 'pays by credit card; no bill documents yet'},
  unlinked: {username: 'lerato@example.com', name: 'Lerato', about: 'no linked number'},
  disabled: {username: 'johan@example.com', name: 'Johan', about: 'the number is disabled'},
  unverified: {username: 'naledi@example.com', name: 'Naledi', about: 'e-mail address not yet activated'},
};

/**
 * Ties the two tables together: `demoUser` accepts no key that is absent from `demo`, so a
 * misspelt one fails to compile.
 */
export type DemoName = keyof typeof demo;

/**
 * A username without "@" is taken for a number, and its last nine digits are put after "27":
 * "0830000001" becomes "27830000001". That is the form `findUser` searches for. `facts` come last,
 * so a given `profile` or `defaults` replaces the whole object.
 */
export function newUser(id: string, username: string, facts: Partial<User> = {}): User {
  return {
    id,
    ...(username.includes('@') ? {email: username} : {phone: `27${username.slice(-9)}`}),
    pin: DEMO_PIN,
    isVerified: true,
    wrongPins: 0,
    numbers: [],
    defaults: {},
    profile: {},
    notices: [],
    readMessages: [],
    ...facts,
  };
}

/**
 * The first number becomes the CBU default unless `facts` has its own `defaults`, which then
 * replace this one entirely. That is why "business" names both segments and "director" names EBU
 * alone. With no numbers the default is undefined, which `linkLine` treats as missing.
 */
function demoUser(id: DemoName, facts: Partial<User> = {}) {
  const {username, name} = demo[id];
  return newUser(id, username, {profile: {displayName: name}, defaults: {CBU: facts.numbers?.[0]}, ...facts});
}

/**
 * `msisdn` is the number that holds the gift, which need not be the user's default: "rewarded"
 * gets the notice for a second number.
 */
const giftNotice = (msisdn: string): Notice => ({
  appletId: 'REWARD_APPLET',
  message: 'You have a gift waiting for you.',
  navLabel: 'Claim now',
  icon: 'SummerGift',
  msisdn,
  redeemId: 'gift-1',
});

/** The service puts its own origin before the shop's path. */
const upgradeNotice = (message: string, ...numbers: string[]): Notice => ({
  appletId: 'UPGRADE_APPLET',
  message,
  navLabel: 'Upgrade now',
  icon: 'Phone',
  content: numbers.map((msisdn, index) => ({
    msisdn,
    isDefault: index === 0,
    isEarlyUpgrade: index > 0,
    upgradesShopUrl: '/pages/site/upgrades',
  })),
});

/**
 * `pricePlanId` is typed by hand and must match the plan of the line: CO300 for 27830000003, PX110
 * for 27830000101.
 */
const missedPaymentNotice = (msisdn: string, pricePlanId: string): Notice => ({
  appletId: 'MISSED_PAYMENT_APPLET',
  message: 'We could not collect this month’s payment for',
  navLabel: 'Pay now',
  icon: 'Fault',
  status: {color: 'RED'},
  msisdn,
  content: {msisdn, pricePlanId},
});

/**
 * The other notices are built at each call, but this single object is used by every sandbox. It
 * may be taken out of a user's list, but its fields must not be changed.
 */
const ratingNotice: Notice = {
  appletId: 'APP_RATING_APPLET',
  message: 'Enjoying the Orvane app? Tell us what you think of it.',
  navLabel: 'Rate the app',
  icon: 'Star',
};

/**
 * In an upgrade notice the first number is the default and the later ones are early upgrades, so
 * "business" has 27830000004 as default and 27830000014 as early. "holder" names its default
 * because its first number, 27830000170, is a prepaid line and not one of the contracts.
 * "disabled" has an inactive line as its default, which gives way once an active CBU number is
 * linked. No number appears under two users.
 */
export const demoUsers = (): User[] => [
  demoUser('prepaid', {numbers: ['27830000001', '27830000011'], notices: [giftNotice('27830000001')]}),
  demoUser('postpaid', {
    numbers: ['27830000002'],
    notices: [upgradeNotice('A new phone is waiting for', '27830000002'), ratingNotice],
  }),
  demoUser('converged', {numbers: ['27830000003'], notices: [missedPaymentNotice('27830000003', 'CO300')]}),
  demoUser('business', {
    numbers: ['27830000004', '27830000014'],
    defaults: {CBU: '27830000004', EBU: '27830000014'},
    notices: [upgradeNotice('Two upgrades, starting with', '27830000004', '27830000014')],
  }),
  demoUser('family', {numbers: ['27830000031']}),
  demoUser('member', {numbers: ['27830000032']}),
  demoUser('flexible', {numbers: ['27830000033']}),
  demoUser('sharer', {numbers: [60, 61, 62, 63, 68, 71].map(end => `278300000${end}`)}),
  demoUser('receiver', {numbers: ['27830000066']}),
  demoUser('borrower', {numbers: ['27830000040']}),
  demoUser('wholesale', {numbers: ['27830000041']}),
  demoUser('traveller', {numbers: ['27830000150', '27830000151', '27830000152']}),
  demoUser('employee', {numbers: ['27830000153']}),
  demoUser('streamer', {numbers: [80, 81, 82, 83].map(end => `278300000${end}`)}),
  demoUser('switcher', {
    numbers: ['27830000100', '27830000101', '27830000102'],
    notices: [{...missedPaymentNotice('27830000101', 'PX110'), longMessage: 'your Plexano plan. Pay to keep it.'}],
  }),
  demoUser('household', {
    numbers: ['27830000103', '27830000104', '27830000105'],
    notices: [upgradeNotice('New routers, starting with', '27830000103', '27830000105')],
  }),
  demoUser('collector', {numbers: ['27830000106']}),
  demoUser('shopper', {numbers: ['27830000050', '27830000051']}),
  demoUser('rewarded', {
    numbers: ['27830000130', '27830000131', '27830000132'],
    notices: [giftNotice('27830000131')],
    referrals: EVERY_REFERRAL.slice(0, 2),
  }),
  demoUser('popular', {numbers: ['27830000134']}),
  demoUser('influencer', {numbers: ['27830000136'], referrals: MANY_REFERRALS}),
  demoUser('staff', {numbers: ['27830000090']}),
  demoUser('elder', {numbers: ['27830000091']}),
  demoUser('relative', {numbers: ['27830000085']}),
  demoUser('holder', {numbers: [0, 1, 2, 3, 4, 5].map(end => `2783000017${end}`), defaults: {CBU: '27830000171'}}),
  demoUser('dependant', {numbers: ['27830000176']}),
  demoUser('director', {numbers: ['27830000177', '27830000178'], defaults: {EBU: '27830000177'}}),
  demoUser('newcomer', {numbers: ['27830000179']}),
  demoUser('unlinked'),
  demoUser('disabled', {numbers: ['27830000006']}),
  demoUser('unverified', {isVerified: false}),
];
