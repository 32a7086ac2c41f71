import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {coreRoutes, stackTables} from '../src/core/navigation/routeTables';
import {APP_URL, journey, type Visit} from './harness';

const {LoginRegisterStack: loginRoutes, ...signedInStacks} = stackTables;

const LOOKS = [400, 1000].flatMap(width => (['light', 'dark'] as const).map(colorScheme => ({width, colorScheme})));

const reach = (page: Page, title: string) =>
  page
    .waitForFunction(wanted => document.title === wanted, `${title} · Orvane`)
    .catch(async () => assert.fail(`"${title}" did not open: the app shows "${await page.title()}"`));

/** Opens a path as the browser's own back and forward do, without loading the app anew. */
async function openPath(page: Page, path: string, title: string) {
  await page.evaluate(`history.replaceState(null, '', '${path}'); dispatchEvent(new PopStateEvent('popstate'))`);
  await reach(page, title);
}

/** Walks in four windows at once, one for each theme and width. A screen that throws is caught, but logged. */
async function inEveryLook({page: first}: Visit, walk: (page: Page) => Promise<void>) {
  const complaints: string[] = [];
  const walks = LOOKS.map(async ({width, colorScheme}) => {
    const page = await first.context().newPage();
    await page.setViewportSize({width, height: 850});
    await page.emulateMedia({colorScheme});
    page.on('pageerror', error => complaints.push(`${page.url()}: ${error.message}`));
    page.on('console', message => {
      const isAppError = message.type() === 'error' && !message.text().startsWith('Failed to load resource');
      if (isAppError) complaints.push(`${page.url()}: ${message.text()}`);
    });
    await page.goto(APP_URL);
    await walk(page);
  });
  await Promise.all(walks);
  assert.deepEqual(complaints, []);
}

journey('every signed-in screen opens, in both themes, narrow and wide', async visit => {
  await visit.open({as: 'postpaid'});
  await inEveryLook(visit, async page => {
    await reach(page, 'Dashboard');
    for (const {friendlyURL, friendlyName} of coreRoutes) {
      await openPath(page, `/${friendlyURL}`, friendlyName);
    }
    for (const [stack, table] of Object.entries(signedInStacks)) {
      for (const {name, friendlyName} of table) {
        await openPath(page, '/dashboard', 'Dashboard');
        await page.evaluate(`location.hash = '?stack=${stack}&screen=${name}'`);
        await reach(page, friendlyName);
      }
    }
  });
});

journey('every signed-out screen opens, in both themes, narrow and wide', visit =>
  inEveryLook(visit, async page => {
    await reach(page, 'Register');
    // The web view has no path inside this stack.
    for (const {friendlyURL, friendlyName} of loginRoutes.filter(route => route.parentStack)) {
      await openPath(page, `/login/${friendlyURL}`, friendlyName);
    }
  }),
);
