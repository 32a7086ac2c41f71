import type {Browser, Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {listen} from '../sandbox/listen';
import type {DemoName} from '../sandbox/state/users';

export type Device = {width?: number; height?: number; dark?: boolean};

/** Starts the app, at `path` if given. `as` begins with that subscriber's session already on the device. */
export type Open = (options?: {as?: DemoName; path?: string}) => Promise<void>;

const WATCH_PAGE = `
  let changedAt = performance.now();
  let touchedAt = -Infinity;
  new MutationObserver(() => (changedAt = performance.now())).observe(document, {childList: true, subtree: true});
  addEventListener('pointerdown', () => (touchedAt = performance.now()), true);
  window.stillFor = () => performance.now() - Math.max(changedAt, touchedAt + 500);
`;

/** How many milliseconds ago something last came to the page or went. A press counts as half a second later. */
export const stillFor = (page: Page) => page.evaluate<number>('stillFor()');

/** A new device for the app at `appUrl`. The services are the device's proxy, so every device can have its own. */
export async function newDevice(browser: Browser, appUrl: string, sandbox: Sandbox, device: Device = {}) {
  const {width = 400, height = 850, dark} = device;
  const server = await listen(sandbox, 0);
  const context = await browser.newContext({
    viewport: {width, height},
    colorScheme: dark ? 'dark' : 'light',
    proxy: {server: `http://127.0.0.1:${server.port}`, bypass: '<-loopback>,127.0.0.1'},
  });
  context.setDefaultTimeout(30_000);
  context.setDefaultNavigationTimeout(120_000);
  // The development server would reload the page whenever a file is saved.
  await context.routeWebSocket(/\/(hot|message)$/, () => {});
  await context.addInitScript(`{${WATCH_PAGE}}`);
  const page = await context.newPage();

  const open: Open = async ({as, path = '/'} = {}) => {
    if (as) {
      await page.route(`${appUrl}/blank`, route => route.fulfill({contentType: 'text/html'}), {times: 1});
      await page.goto(`${appUrl}/blank`);
      const tokens = JSON.stringify(sandbox.tokensOf(as));
      await page.evaluate(text => localStorage.setItem('orvane.secure\\AUTH_TOKEN', text), tokens);
    }
    await page.goto(appUrl + path);
  };

  async function close() {
    await context.close();
    server.close();
  }

  return {page, open, close};
}
