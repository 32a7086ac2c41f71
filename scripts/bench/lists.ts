import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import type {Browser, CDPSession, Page} from 'playwright-core';
import {newDevice} from '../../e2e/device';
import {FIND_CONTEXT, goTo, NAVIGATION} from '../../e2e/navigation';
import {createSandbox, type Sandbox} from '../../sandbox';
import {isOperation} from '../../sandbox/faults';
import {inboxOf} from '../../sandbox/services/inbox';
import type {DemoName} from '../../sandbox/state/users';
import {givePhoneBook} from './phoneBook';
import {PROBE} from './probe';

type List = {
  name: string;
  as: DemoName;
  /** The call that brings the entries. Without one, they are the phone book's. */
  operation?: string;
  /** The home screen has the entries already, so no answer is waited for. */
  isKept?: boolean;
  fill?: (sandbox: Sandbox, size: number) => void;
  /** Leads from the home screen to where the list is opened. */
  approach?: (page: Page) => Promise<void>;
  /** Runs in the page and starts the clock. */
  open: string;
  /** A text of the first entries. */
  text: string;
};

const navigate = (stack: string, screen: string, params?: object) =>
  `navigation.navigate('${stack}', ${JSON.stringify({screen, params})})`;

const CATALOGUE = {
  as: 'wholesale',
  operation: 'catalogue',
  fill: ({state}, size) => state.lines.forEach(line => (line.catalogueSize &&= size)),
} satisfies Partial<List>;

const BUY_DATA = navigate('BuyStack', 'BuyDataScreen');
const FORGET_CATALOGUE = `queries.removeQueries({queryKey: ['catalogue']})`;
const LAST_MONTH = `[role=button][aria-label^="${format(subMonths(Date.now(), 1), 'MMMM yyyy')}, "]`;

export const LISTS: List[] = [
  {...CATALOGUE, name: 'catalogue, buy view, as home has loaded it', isKept: true, open: BUY_DATA, text: '2.00 MB'},
  {...CATALOGUE, name: 'catalogue, buy view, loaded anew', open: `${FORGET_CATALOGUE}; ${BUY_DATA}`, text: '2.00 MB'},
  {
    ...CATALOGUE,
    name: 'catalogue, older chooser',
    open: navigate('RechargeStack', 'RechargeScreen', {bundleType: 'Data'}),
    text: '1 OF ',
  },
  {
    name: 'contact picker',
    as: 'prepaid',
    open: navigate('RechargeStack', 'RechargeForOthersScreen'),
    text: 'André Contact',
  },
  {
    name: 'inbox',
    as: 'prepaid',
    operation: 'userInbox',
    fill: ({state}, size) => (inboxOf(state).size = size),
    open: navigate('SettingsStack', 'NotificationScreen'),
    text: 'Read more',
  },
  {
    name: 'itemised bill',
    as: 'holder',
    operation: 'detailedItemisedBills',
    fill: ({state}, usageLines) => state.lines.forEach(line => (line.billing = {...line.billing, usageLines})),
    async approach(page) {
      await goTo(page, 'AccountManagementStack', 'AccountManagementScreen', {index: 6});
      await page.locator(LAST_MONTH).waitFor();
    },
    open: `document.querySelector('${LAST_MONTH}').click()`,
    text: 'Orvane 5G',
  },
];

/** Services with a list of that size. They make its answer once, so that only the app's work is timed from then on. */
export function servicesFor({operation, fill}: List, size: number): Sandbox {
  const sandbox = createSandbox();
  fill?.(sandbox, size);
  const prepared = new Map<string, {body: ArrayBuffer; headers: Headers; status: number}>();

  async function fetch(request: Request) {
    const {method, url, headers} = request;
    if (!operation || method === 'OPTIONS' || !isOperation(operation, new URL(url).pathname)) {
      return sandbox.fetch(request);
    }
    const key = `${url} ${headers.get('X-Api-Version')}`;
    if (!prepared.has(key)) {
      const answer = await sandbox.fetch(request);
      prepared.set(key, {body: await answer.arrayBuffer(), headers: answer.headers, status: answer.status});
    }
    const {body, ...rest} = prepared.get(key)!;
    return new Response(body, rest);
  }

  return {...sandbox, fetch};
}

/** Runs in the page: nothing has been asked for or has come for half a second, and the page has time to spare. */
const REST = `new Promise(resolve => {
  const look = before => {
    const now = probe.calls.length + performance.getEntriesByType('resource').length;
    if (now === before) requestIdleCallback(resolve, {timeout: 2000});
    else setTimeout(look, 500, now);
  };
  look();
}).then(() => {})`;

/**
 * Playwright has the browser copy and decode every answer for it, on the page's own thread: time that no user spends.
 * It offers no switch for that, so this reaches into the pinned release.
 */
async function stopRecordingAnswers(page: Page) {
  type Inner = {delegate: {_mainFrameSession: {_client: CDPSession}}};
  const {_connection} = page as Page & {_connection: {toImpl: (page: Page) => Inner}};
  await _connection.toImpl(page).delegate._mainFrameSession._client.send('Network.disable');
}

/** Opens the list once on a new device. It is open when the answer's first entries are drawn and no loader covers them. */
export async function timeList(browser: Browser, appUrl: string, list: List, size: number, sandbox: Sandbox) {
  const {page, open, close} = await newDevice(browser, appUrl, sandbox);
  try {
    await page.addInitScript(`{${PROBE}}`);
    if (!list.operation) await givePhoneBook(page, size);
    await open({as: list.as});
    await page.getByText('Balances').first().waitFor();
    await page.waitForFunction(`probe.arrivalOf('catalogue', 0) && probe.arrivalOf('userInbox', 0)`);
    await list.approach?.(page);
    await page.evaluate(REST);
    await stopRecordingAnswers(page);
    const arrival = list.operation ? `probe.arrivalOf('${list.operation}', began)` : 'probe.readAt';
    return await page.evaluate<{whole: number; sinceAnswer: number}>(`(async () => {
      const navigation = ${NAVIGATION};
      const queries = (${FIND_CONTEXT})(value => value?.removeQueries);
      const arrival = () => ${list.isKept ? 'began' : arrival};
      const began = performance.now();
      ${list.open};
      const ended = await probe.drawn(() => arrival() && probe.shows('${list.text}') && !probe.isLoading());
      return {whole: ended - began, sinceAnswer: ended - arrival()};
    })()`);
  } catch (error) {
    await page.screenshot({path: '.scratch/failed/bench.png'}).catch(() => {});
    throw error;
  } finally {
    await close();
  }
}
