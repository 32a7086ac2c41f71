import {findLine, type State} from '.';
import {newLine, type Line} from './lines';
import {slice} from './slice';

/** Nothing is on sale for this number. */
export const WITHOUT_CATALOGUE = '27830000049';

/** The network does not know this number. */
const ON_ANOTHER_NETWORK = '27830000089';

const strangersOf = slice<State, Map<string, Line>>(() => new Map());

/** Any mobile number can be bought for. One that no demo subscriber has is a prepaid line that nobody can link. */
export function findRecipient(state: State, msisdn: string) {
  const known = findLine(state, msisdn);
  if (known || msisdn === ON_ANOTHER_NETWORK || !/^27[6-8]\d{8}$/.test(msisdn)) return known;
  const strangers = strangersOf(state);
  if (!strangers.has(msisdn)) strangers.set(msisdn, newLine(msisdn));
  return strangers.get(msisdn);
}
