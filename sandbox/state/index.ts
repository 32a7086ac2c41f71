import {randomBytes} from 'node:crypto';
import {demoLines, type Line} from './lines';
import {demoUsers, type User} from './users';

/** An e-mail or SMS that a real service would have sent. */
export type Message = {to: string; subject: string; link: string};

/** A payment that waits on the checkout page. `deliver` is told the number of the card that paid. */
export type Order = {
  title: string;
  cents: number;
  status: 'open' | 'paid' | 'cancelled';
  deliver: (card?: string) => void;
};

/** Everything that the services remember. It lives in memory and starts anew with each sandbox. */
export const createState = () => ({
  users: demoUsers(),
  lines: demoLines(),
  signingKey: randomBytes(32),
  tokenSeconds: 3600,
  /** Refresh token to user id. */
  refreshTokens: new Map<string, string>(),
  /** Entries that replace those of the remote configuration; `undefined` leaves a key out. */
  config: {} as Record<string, unknown>,
  outbox: [] as Message[],
  orders: new Map<string, Order>(),
  /** The model of the device that last sent a telemetry event. */
  reportedModel: 'Browser',
  /** Device id to public key. */
  biometricKeys: new Map<string, string>(),
});

export type State = ReturnType<typeof createState>;

/** Finds a user by e-mail address, or by number in any spelling. */
export function findUser({users}: State, username: string) {
  const name = username.toLowerCase();
  const number = /^\+?\d+(@sms\..*)?$/.test(name) && `27${name.replace(/@.*/, '').slice(-9)}`;
  return users.find(user => (number ? user.phone === number : user.email === name));
}

export const findLine = ({lines}: State, msisdn?: string) => lines.find(line => line.msisdn === msisdn);

export const linesOf = ({lines}: State, user: User) => lines.filter(line => user.numbers.includes(line.msisdn));

export const isLinked = ({users}: State, line: Line) => users.some(user => user.numbers.includes(line.msisdn));

export function linkLine(state: State, user: User, line: Line) {
  if (!user.numbers.includes(line.msisdn)) user.numbers.push(line.msisdn);
  if (!findLine(state, user.defaults[line.segment])?.isActive) user.defaults[line.segment] = line.msisdn;
}
