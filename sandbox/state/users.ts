import type {Segment} from './lines';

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

export type User = {
  id: string;
  email?: string;
  /** The number that serves as username, as "27" and nine digits. */
  phone?: string;
  pin: string;
  isVerified: boolean;
  wrongPins: number;
  numbers: string[];
  defaults: Partial<Record<Segment, string>>;
  profile: Profile;
  notices: Notice[];
  readMessages: string[];
};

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
  unlinked: {username: 'lerato@example.com', name: 'Lerato', about: 'no linked number'},
  disabled: {username: 'johan@example.com', name: 'Johan', about: 'the number is disabled'},
  unverified: {username: 'naledi@example.com', name: 'Naledi', about: 'e-mail address not yet activated'},
};

export type DemoName = keyof typeof demo;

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

function demoUser(id: DemoName, facts: Partial<User> = {}) {
  const {username, name} = demo[id];
  return newUser(id, username, {profile: {displayName: name}, defaults: {CBU: facts.numbers?.[0]}, ...facts});
}

const giftNotice = (msisdn: string): Notice => ({
  appletId: 'REWARD_APPLET',
  message: 'You have a gift waiting for you.',
  navLabel: 'Claim now',
  icon: 'SummerGift',
  msisdn,
  content: {redeemId: 'gift-1'},
});

/** The service puts its own origin before the shop's path. */
const upgradeNotice = (message: string, ...numbers: string[]): Notice => ({
  appletId: 'UPGRADE_APPLET',
  message,
  navLabel: 'Upgrade now',
  icon: 'Phone',
  content: numbers.map((msisdn, index) => ({msisdn, isDefault: index === 0, upgradesShopUrl: '/pages/site/upgrades'})),
});

const missedPaymentNotice = (msisdn: string, pricePlanId: string): Notice => ({
  appletId: 'MISSED_PAYMENT_APPLET',
  message: 'We could not collect this month’s payment for',
  navLabel: 'Pay now',
  icon: 'Fault',
  status: {color: 'RED'},
  msisdn,
  content: {msisdn, pricePlanId},
});

const ratingNotice: Notice = {
  appletId: 'APP_RATING_APPLET',
  message: 'Enjoying the Orvane app? Tell us what you think of it.',
  navLabel: 'Rate the app',
  icon: 'Star',
};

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
    notices: [upgradeNotice('Two upgrades are due, starting with', '27830000004', '27830000014')],
  }),
  demoUser('family', {numbers: ['27830000031']}),
  demoUser('member', {numbers: ['27830000032']}),
  demoUser('flexible', {numbers: ['27830000033']}),
  demoUser('unlinked'),
  demoUser('disabled', {numbers: ['27830000006']}),
  demoUser('unverified', {isVerified: false}),
];
