import assert from 'node:assert/strict';
import {describe} from 'node:test';
import type {Page, Request} from 'playwright-core';
import {SANDBOX_URL} from '../sandbox/keys';
import type {DemoName} from '../sandbox/state/users';
import {coreRoutes, stackTables} from '../src/core/navigation/routeTables';
import {eventually, journey, type Visit} from './harness';

const {LoginRegisterStack: loginRoutes, ...signedInStacks} = stackTables;

const LOOKS = [400, 1000].flatMap(width => [false, true].map(dark => ({width, height: 640, dark})));

/** Runs in the page before the app, and gives the walk its `walker`. The app itself holds nothing for tests. */
const WALKER = `
  // A link waits 300 ms for a transition that these screens do not have.
  const wait = setTimeout;
  window.setTimeout = (work, ms, ...rest) => wait(work, ms === 300 ? 0 : ms, ...rest);

  function find(fiber, isWanted) {
    for (; fiber; fiber = fiber.sibling) {
      const found = isWanted(fiber.memoizedProps?.value) ? fiber.memoizedProps.value : find(fiber.child, isWanted);
      if (found) return found;
    }
  }

  window.walker = {
    /** The app's navigation reference and theme, as React hands them to its screens. */
    connect() {
      const root = Object.entries(document.getElementById('root')).find(([key]) => key.startsWith('__reactContainer'));
      const tree = root?.[1]?.stateNode.current;
      this.navigation = find(tree, value => value?.getCurrentRoute);
      this.theme = find(tree, value => typeof value?.isDark === 'boolean');
      return this.navigation?.isReady();
    },
    /** Settles as soon as the screen is the current one, even if it then leaves by itself. */
    reach(screen, open) {
      return new Promise((resolve, reject) => {
        const look = () => this.navigation.getCurrentRoute().name === screen && (stop(), resolve());
        const stop = this.navigation.addListener('state', look);
        wait(() => reject(new Error(screen + ' did not open')), 15000);
        open();
        look();
      });
    },
  };
`;

type Walk = {
  navigate: (screen: string, stack?: string) => Promise<void>;
  followLink: (screen: string, stack: string) => Promise<void>;
};

/** Each step ends when the screen's code and data have come and are drawn: only then could it have thrown. */
function walkIn(page: Page): Walk {
  const underWay = new Set<Request>();
  let requests = 0;
  page.on('request', request => {
    // The end of a picture that is no longer wanted can go untold.
    if (!['script', 'xhr', 'fetch'].includes(request.resourceType())) return;
    underWay.add(request);
    requests++;
  });
  page.on('requestfinished', request => underWay.delete(request));
  page.on('requestfailed', request => underWay.delete(request));

  async function step(screen: string, action: string) {
    await page.evaluate(`walker.reach('${screen}', () => ${action})`);
    let before;
    do {
      await eventually(() =>
        assert.deepEqual(
          [...underWay].map(request => request.url()),
          [],
          `${screen} never rests`,
        ),
      );
      before = requests;
      await page.evaluate('new Promise(drawn => requestAnimationFrame(() => setTimeout(drawn)))');
    } while (before !== requests);
    if (screen === 'NotFoundScreen') return;
    const isDrawn = `document.body.innerText.trim() || document.querySelector('iframe')`;
    await page.waitForFunction(isDrawn).catch(() => assert.fail(`${screen} stays blank`));
  }

  return {
    navigate(screen, stack) {
      const params = screen.startsWith('Webview') ? {url: `${SANDBOX_URL}/pages/site/help`} : undefined;
      const target = stack ? [stack, {screen, params}] : [screen, params];
      return step(screen, `walker.navigation.navigate(...${JSON.stringify(target).replace(',null', '')})`);
    },
    followLink: (screen, stack) => step(screen, `location.hash = '?stack=${stack}&screen=${screen}'`),
  };
}

/** The walk on four devices at once, one for each theme and width. A screen that throws is caught, but logged. */
function inEveryLook(name: string, as: DemoName | undefined, walk: (steps: Walk) => Promise<void>) {
  async function steps({page, open}: Visit, dark: boolean) {
    const complaints: string[] = [];
    page.on('console', message => {
      const isAppError = message.type() === 'error' && !message.text().startsWith('Failed to load resource');
      if (isAppError) complaints.push(`${page.url()}: ${message.text()}`);
    });
    const moves = walkIn(page);
    await page.addInitScript(`{${WALKER}}`);
    await open({as});
    await page.waitForFunction('walker.connect()');
    assert.equal(await page.evaluate('walker.theme.isDark'), dark);
    await walk(moves);
    assert.deepEqual(complaints, []);
  }

  void describe(name, {concurrency: true}, () => {
    for (const look of LOOKS) {
      journey(`${name}: ${look.dark ? 'dark' : 'light'}, ${look.width} wide`, visit => steps(visit, look.dark), look);
    }
  });
}

inEveryLook('every signed-in screen opens', 'postpaid', async ({navigate, followLink}) => {
  for (const {name} of coreRoutes) await navigate(name);
  for (const [stack, table] of Object.entries(signedInStacks)) {
    await navigate('HomeScreen');
    for (const {name} of table) await followLink(name, stack);
  }
});

inEveryLook('every signed-out screen opens', undefined, async ({navigate}) => {
  for (const {name} of loginRoutes) await navigate(name, 'LoginRegisterStack');
});
