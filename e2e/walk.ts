import assert from 'node:assert/strict';
import type {Page, Request} from 'playwright-core';
import {SANDBOX_URL} from '../sandbox/keys';
import type {DemoName} from '../sandbox/state/users';
import {eventually, type Visit} from './harness';
import {FIND_CONTEXT} from './navigation';

/** Runs in the page before the app, and gives the walk its `walker`. */
const WALKER = `
  // A link waits 300 ms for a transition that these screens do not have.
  const wait = setTimeout;
  window.setTimeout = (work, ms, ...rest) => wait(work, ms === 300 ? 0 : ms, ...rest);

  const find = ${FIND_CONTEXT};

  window.walker = {
    /** The app's navigation reference and theme, as React hands them to its screens. */
    connect() {
      this.navigation = find(value => value?.getCurrentRoute);
      this.theme = find(value => typeof value?.isDark === 'boolean');
      this.queries = find(value => value?.getQueryCache);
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
    /** Leaves every screen for one that reads nothing, and forgets what they have read. */
    async forget() {
      this.navigation.resetRoot({routes: [{name: 'LandingMoreScreen'}]});
      await new Promise(drawn => requestAnimationFrame(() => wait(drawn)));
      this.queries.removeQueries({type: 'inactive'});
    },
  };
`;

export type Walk = {
  navigate: (screen: string, stack?: string, params?: object) => Promise<void>;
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
    await eventually(async () => {
      const before = requests;
      await page.evaluate('new Promise(drawn => requestAnimationFrame(() => setTimeout(drawn)))');
      const waitsFor = [...underWay].map(request => request.url());
      assert.deepEqual({waitsFor, requests}, {waitsFor: [], requests: before}, `${screen} never rests`);
    });
    if (screen === 'NotFoundScreen') return;
    const isDrawn = `document.body.innerText.trim() || document.querySelector('iframe')`;
    await page.waitForFunction(isDrawn).catch(() => assert.fail(`${screen} stays blank`));
  }

  return {
    navigate(screen, stack, params) {
      if (screen.startsWith('Webview')) params = {url: `${SANDBOX_URL}/pages/site/help`};
      const target = stack ? [stack, {screen, params}] : [screen, params];
      return step(screen, `walker.navigation.navigate(...${JSON.stringify(target).replace(',null', '')})`);
    },
    followLink: (screen, stack) => step(screen, `location.hash = '?stack=${stack}&screen=${screen}'`),
  };
}

export const SCREEN_FAILED = 'A screen failed:';

/** Starts the app for a walk over many screens. One that throws is caught, but logged: `complaints` collects that. */
export async function beginWalk({page, open}: Visit, as?: DemoName) {
  const complaints: string[] = [];
  page.on('console', message => {
    const isAppError = message.type() === 'error' && !message.text().startsWith('Failed to load resource');
    if (isAppError || message.text().startsWith(SCREEN_FAILED))
      complaints.push(`${page.url()}: ${message.text().slice(0, 600)}`);
  });
  const walk = walkIn(page);
  await page.addInitScript(`{${WALKER}}`);
  await open({as});
  await page.waitForFunction('walker.connect()');
  return {...walk, complaints};
}
