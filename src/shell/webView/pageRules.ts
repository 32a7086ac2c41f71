import {leavesOpen} from '@/core/changes/verdicts';
import {isRecord, parseJson} from '@/core/helpers/json';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';
import {readQueryPairs} from '../deepLinks/linkText';

/** A text that a page has posted. */
export type WebviewMessage = string;

/** What such a text asks for. */
export type PageRequest =
  | 'home'
  | 'back'
  | 'log'
  | 'buyBundles'
  | 'plexanoPaid'
  | 'billPaid'
  | 'paid'
  /** Back too, but whether anything was paid is open: "payment pending". */
  | 'undecided'
  | 'signOut'
  | 'numberLinked';

const GAME_ACTIONS = new Map<unknown, PageRequest>([
  ['back', 'home'],
  ['buyBundles', 'buyBundles'],
]);

const RESULTS = new Map<string, PageRequest>([
  ['linking-success', 'numberLinked'],
  ['linking-cancel', 'back'],
  ['linking-error', 'back'],
  ['changePin-cancel', 'back'],
  ['changePin-error', 'back'],
]);

export const withoutQuery = (address: string) => address.replace(/[?#].*/s, '');

const isOnHost = (address: string | undefined, host: string) => host !== '' && Boolean(address?.includes(host));

function requestOfStatus(status: string, {purchase_type, source}: WebviewScreenParams): PageRequest {
  if (status === 'clearsession') return 'signOut';
  if (status !== 'payment completed' && status !== 'payment reserved') return leavesOpen(status) ? 'undecided' : 'back';
  if (purchase_type === 'Plexano') return 'plexanoPaid';
  return source === 'outstandingBill' ? 'billPaid' : 'paid';
}

function requestOfQuery(text: string) {
  const pairs = readQueryPairs(text);
  const [activeState, status] = ['activeState', 'status'].map(name => pairs.find(([key]) => key === name)?.[1]);
  return RESULTS.get(`${activeState}-${status}`);
}

/** The order of the tests decides: one text can match several. */
export function readPageRequest(
  text: WebviewMessage,
  params: WebviewScreenParams,
  gamesHost: string,
): PageRequest | undefined {
  if (text.includes('close-spotlo')) return 'home';
  if (text.includes('Console log:')) return 'log';

  const parsed = parseJson(text);
  const json = isRecord(parsed) ? parsed : undefined;
  const gameRequest = isOnHost(params.url, gamesHost) ? GAME_ACTIONS.get(json?.action) : undefined;
  if (gameRequest) return gameRequest;
  if (json && text.includes('status')) {
    const isPlain = json.status && typeof json.status !== 'object';
    return isPlain ? requestOfStatus(String(json.status).toLowerCase(), params) : undefined;
  }
  return requestOfQuery(text);
}

/** What the addresses seen so far mean for the screen. A success and the game look stay for good. */
export type Visit = {
  showNavbar: boolean;
  /** "success" came up, were it only in the address of a page that is still to come. */
  isSuccess: boolean;
  /** A page itself was called so. */
  isPaid: boolean;
  isGame: boolean;
};

/** Whether a page is itself called so. "successUrl=https://…" only tells where it would lead. */
const isSuccessPage = (address: string) =>
  address
    .replace('?', '&')
    .split(/[&#]/)
    .some(part => part.includes('success') && !/^[^=]*=.*(\/|%(25)?2F)/i.test(part));

export function afterPageChange(visit: Visit, address: string, params: WebviewScreenParams, gamesHost: string): Visit {
  const [base = ''] = address.split('?');
  const isGamePage = base.includes('twinzo');
  const hasOwnBar =
    /\/viduzizu\/./.test(base) ||
    isOnHost(base, gamesHost) ||
    (base.includes('/orvanepay/') && !base.includes('/orvanepay/info')) ||
    params.type === 'spotlo';
  return {
    showNavbar: isGamePage || !hasOwnBar,
    isSuccess: visit.isSuccess || address.includes('success'),
    isPaid: visit.isPaid || isSuccessPage(address),
    isGame: visit.isGame || isGamePage,
  };
}
