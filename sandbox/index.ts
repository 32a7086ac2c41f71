/*
 * Builds a sandbox: one Hono app over all the mounted services, with a journal and a fault table
 * of its own. A request enters through `fetch`, is journalled, may meet a fault, and otherwise
 * reaches the routes. Handlers report a breach of contract by throwing; the error handler puts the
 * message in a header, from which `fetch` copies it to the journal entry. The other members let
 * tests read the journal, get tokens, and set or end faults.
 */
import {cors} from 'hono/cors';
import {HTTPException} from 'hono/http-exception';
import {controls} from './controls';
import {answerOf, garbled, isOperation, takeFault, type Fault} from './faults';
import {service, SloppyCall} from './http';
import {entryOf, type Entry} from './journal';
import {pages} from './pages';
import {accountPages} from './services/accountPages';
import {accounts} from './services/accounts';
import {applets} from './services/applets';
import {billing} from './services/billing';
import {biometric} from './services/biometric';
import {cards} from './services/cards';
import {configuration} from './services/configuration';
import {dataShare} from './services/dataShare';
import {gifts} from './services/gifts';
import {history} from './services/history';
import {identity, orvaneid} from './services/identity';
import {leads} from './services/leads';
import {limits} from './services/limits';
import {loyalty} from './services/loyalty';
import {notification} from './services/notification';
import {payment, paymentMethods} from './services/payment';
import {personalisation} from './services/personalisation';
import {plans} from './services/plans';
import {preferences} from './services/preferences';
import {products} from './services/products';
import {profile} from './services/profile';
import {recharge} from './services/recharge';
import {recurring} from './services/recurring';
import {rewards} from './services/rewards';
import {roaming} from './services/roaming';
import {sharing} from './services/sharing';
import {voiceShare} from './services/voiceShare';
import {spotlo} from './services/spotlo';
import {stories} from './services/stories';
import {subscription} from './services/subscription';
import {telemetry} from './services/telemetry';
import {createState, findUser} from './state';
import {demo, type DemoName} from './state/users';
import {loginTokens} from './tokens';

const COMPLAINT = 'X-Sandbox-Complaint';

/** Where each service answers. A new service family is one file and one row here. */
const mounts = [
  ['/identity', identity],
  ['/orvaneid', orvaneid],
  ['/account', accountPages],
  ['/kxl', configuration],
  ['/kxl', applets],
  ['/telemetry', telemetry],
  ['/accounts/v1', accounts],
  ['/accounts/v1', cards],
  ['/accounts/v1', history],
  ['/accounts/v1', limits],
  ['/accounts/v1', recurring],
  ['/banners/v1', stories],
  ['/biometric/v1', biometric],
  ['/datashare', dataShare],
  ['/leadcreation', leads],
  ['/notification/v1', notification],
  ['/payment/v1', payment],
  ['/personalisation/v1', personalisation],
  ['/products/v1', products],
  ['/products/v1', gifts],
  ['/profile/v1', profile],
  ['/rewards/v1', rewards],
  ['/spotlo-product', spotlo],
  ['/subscription/v1', subscription],
  ['/subscription/v1', paymentMethods],
  ['/pages', pages],
  // These areas reach across several families, so their routes carry the whole path.
  ['/', billing],
  ['/', loyalty],
  ['/', plans],
  ['/', preferences],
  ['/', recharge],
  ['/', roaming],
  ['/', sharing],
  ['/', voiceShare],
] as const;

/** All the services that the app talks to, with a memory of their own. */
export function createSandbox() {
  const state = createState();
  const journal: Entry[] = [];
  const faults = new Map<string, Fault>();

  const app = service()
    .use(cors())
    .use((c, next) => {
      // Hono runs handlers in the order of registration, so this must come before the routes that
      // read `c.var.state`.
      c.set('state', state);
      return next();
    })
    .route('/', controls(journal, faults))
    .notFound(c => c.json({message: 'No such operation'}, 404, {[COMPLAINT]: 'No such operation'}))
    .onError((error, c) => {
      // A refusal is an intended answer: it goes out as `refuse` built it, without the complaint
      // header.
      if (error instanceof HTTPException) return error.getResponse();
      const {message} = error;
      // A header value cannot hold every character, a line break for one, so the message is
      // encoded here and decoded in `fetch`. An unexpected error gets a 500 and counts as a
      // complaint too.
      return c.json({message}, error instanceof SloppyCall ? 400 : 500, {[COMPLAINT]: encodeURI(message)});
    });
  // Rows that share a prefix are tried in list order, so of two equal routes the earlier row
  // answers.
  for (const [path, routes] of mounts) app.route(path, routes);

  function user(name: DemoName) {
    const found = findUser(state, demo[name].username);
    if (!found) throw new Error(`The ${name} subscriber is gone`);
    return found;
  }

  // Whole path segments must match: `token` finds a path ending in `/oauth/token`, but not one
  // ending in `/mytoken`.
  const calls = (operation: string) => journal.filter(entry => isOperation(operation, entry.path));

  return {
    state,
    journal,
    user,
    /** The token set of a fresh login, for tests that begin signed in. */
    tokensOf: (name: DemoName) => loginTokens(state, user(name)),
    /** The journal's entries for one operation. */
    calls,
    bodiesOf: (operation: string) => calls(operation).map(({body}) => body),
    /** The number for which each call was made. */
    customersOf: (operation: string) => calls(operation).map(({headers}) => headers['x-customer-id']),
    // Copied because `takeFault` counts `times` down in the stored object; the test's own fault
    // stays unchanged and can be used again.
    fail: (operation: string, fault: Fault) => void faults.set(operation, {...fault}),
    /** Ends one fault, or all. */
    heal: (operation?: string) => void (operation ? faults.delete(operation) : faults.clear()),

    async fetch(request: Request) {
      // These paths skip the journal and the faults, so the controls still answer while a fault on
      // `*` is set.
      if (request.method === 'OPTIONS' || /^\/(_.*|favicon.ico)?$/.test(new URL(request.url).pathname))
        return app.fetch(request);
      const entry = await entryOf(request);
      // Recorded before any fault is met, so a call that ends in `Offline` still leaves an entry.
      journal.push(entry);
      const fault = takeFault(faults, entry.path);
      // Runs before the fault's delay or loss, so changes to the state stand even when `answerOf`
      // throws. With `isCarriedOut` and status 504 on `loan`, the operation is carried out and the
      // caller sees only the 504.
      const carriedOut = fault?.isCarriedOut ? await app.fetch(request) : undefined;
      // A fault with nothing but a delay yields undefined, and the call falls through to the true
      // answer. `carriedOut` stands before the last call so that the request is not run twice.
      const response = (fault && (await answerOf(fault, request.signal))) ?? carriedOut ?? (await app.fetch(request));
      entry.status = response.status;
      entry.complaint = decodeURI(response.headers.get(COMPLAINT) ?? '') || undefined;
      // Compared with undefined because 0 is a usable seed.
      return fault?.garble === undefined ? response : garbled(response, fault.garble);
    },
  };
}

export type Sandbox = ReturnType<typeof createSandbox>;
