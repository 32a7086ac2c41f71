import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {SANDBOX_URL} from '../sandbox/keys';
import type {Order} from '../sandbox/state';
import {pageScript} from '../src/shell/webView/pageScript';
import {eventually, journey, press, see} from './harness';
import {field} from './signIn';

const ARCADE_LINK = '/?stack=ArcadeGameStack&screen=WebviewScreen&value=url:arcade';

const partnerPage = (page: Page) => page.frameLocator('iframe');
const reach = (page: Page, path: string) => eventually(() => assert.equal(new URL(page.url()).pathname, path));

async function pressInPage(page: Page, name: RegExp) {
  const button = partnerPage(page).getByRole('button', {name, disabled: false});
  await button.waitFor();
  await page.getByRole('progressbar').waitFor({state: 'hidden'});
  // By key: on a busy machine a click on another site's frame can get lost.
  await button.press('Enter');
}

journey(
  'a card payment is completed in the frame, and only that frame is listened to',
  async ({page, sandbox, open}) => {
    let deliveries = 0;
    const order: Order = {title: 'Airtime', cents: 2900, status: 'open', deliver: () => deliveries++};
    sandbox.state.orders.set('1', order);
    // A link cannot name a page of its own, so the checkout takes the arcade's place.
    sandbox.state.config.ARCADE_GAME_URL = `${SANDBOX_URL}/pages/checkout/1`;
    await open({as: 'prepaid', path: ARCADE_LINK});

    const card = partnerPage(page).getByLabel('Card number');
    await card.fill('4000 0000 0000 0002');
    await page.evaluate(`postMessage('{"status":"clearsession"}', '*')`);
    await pressInPage(page, /^Pay R/);
    await partnerPage(page).getByText('Your bank declined this card.').waitFor();
    await pressInPage(page, /^Pay R/);
    await partnerPage(page).getByText('Payment received').waitFor();

    await reach(page, '/dashboard');
    assert.equal(deliveries, 1);
  },
);

journey('the hot-spot page learns who the subscriber is, and closes to home', async ({page, open}) => {
  await open({as: 'prepaid', path: '/?stack=SpotloStack&screen=WebviewScreen&value=type:spotlo'});
  await pressInPage(page, /Connect/);
  await partnerPage(page).getByText('You are connected for one hour.').waitFor();
  assert.equal(new URL(page.url()).search, '');
  await pressInPage(page, /Close/);
  await reach(page, '/dashboard');
});

journey('the token does not follow the frame to another site, and that site is not heard', async ({page, open}) => {
  const spy = `<script>
    addEventListener('message', ({data}) => (window.heard = data));
    onload = () => setTimeout(() => {
      parent.postMessage('{"status":"clearsession"}', '*');
      document.body.textContent = 'Heard: ' + JSON.stringify(window.heard ?? 'nothing');
    }, 200);
  </script>`;
  await page.route('http://spy.localhost/', route => route.fulfill({contentType: 'text/html', body: spy}));
  await open({as: 'prepaid', path: '/?stack=SpotloStack&screen=WebviewScreen&value=type:spotlo'});
  await partnerPage(page)
    .getByText(/^Welcome/)
    .waitFor();
  await partnerPage(page)
    .locator('body')
    .evaluate(() => location.assign('http://spy.localhost/'));
  await partnerPage(page).getByText('Heard: "nothing"').waitFor();

  await partnerPage(page)
    .locator('body')
    .evaluate(() => history.back());
  await pressInPage(page, /Connect/);
  await partnerPage(page).getByText('You are connected for one hour.').waitFor();
});

journey('the phone’s page script hides the site’s own bars and passes the console on', async ({page}) => {
  await page.goto(`${SANDBOX_URL}/pages/site/help`);
  await page.evaluate('window.posted = []; window.ReactNativeWebView = {postMessage: text => posted.push(text)}');
  await page.evaluate(pageScript);
  await page.evaluate(pageScript);
  assert.equal(await page.locator('.nav-container').isVisible(), false);

  const terms = 'orvane-help-content-terms-container';
  const add = (html: string) => page.evaluate(`document.body.insertAdjacentHTML('afterbegin', '${html}')`);
  await add(`<footer-root>Foot</footer-root><h2>Kreda Terms and Conditions</h2><${terms} hidden>Terms</${terms}>`);
  assert.equal(await page.locator('footer-root').isVisible(), false);
  assert.equal(await page.locator(terms).isVisible(), true);
  assert.equal(await page.evaluate(`document.querySelector('h2').style.marginTop`), '-7rem');

  await page.evaluate(`document.querySelector('.wayfinder-link').remove()`);
  assert.equal(await page.locator(terms).isVisible(), false);
  await page.evaluate(`console.log(Object.create(null)); console.log('first', 'second')`);
  assert.deepEqual(await page.evaluate('posted'), [
    'Console log: 🌐 DOM observer disconnected - all elements processed',
    'Console log: first',
  ]);
});

journey('the arcade deciphers the number and leads to the data bundles', async ({page, open}) => {
  await open({as: 'prepaid', path: ARCADE_LINK});
  await partnerPage(page).getByText('Playing as 27830000001.').waitFor();
  assert.equal(await page.title(), 'Orvane');
  await pressInPage(page, /Buy data/);
  await reach(page, '/buy/biy-data');
});

journey('a page that cannot be reached says so', async ({page, sandbox, open}) => {
  sandbox.fail('twinzo', {reply: 'offline'});
  await open({as: 'prepaid', path: ARCADE_LINK});
  await see(page, 'Please try again later');
  await press(page, 'Back');
  await reach(page, '/dashboard');
});

journey('the return from the linking page restarts the app once', async ({page, sandbox, open}) => {
  let starts = 0;
  // Slow enough for the link to be opened before the restart, if nothing held it back.
  sandbox.fail('oauth/token', {delay: 800});
  page.on('request', request => void (request.isNavigationRequest() && !request.url().endsWith('/blank') && starts++));
  await open({as: 'prepaid', path: '/?activeState=linking&status=success&stack=SettingsStack&screen=AppThemeScreen'});
  await eventually(() => assert.equal(starts, 2));
  await see(page, 'System default');
  assert.deepEqual([starts, sandbox.calls('oauth/token').length], [2, 1]);
});

journey('a browser rates the app on the web page of the store', async ({page, sandbox, open}) => {
  sandbox.state.config.TOGGLE_APP_RATING = 'true';
  await open({as: 'prepaid', path: '/settings/change-display-name'});
  await field(page, 'Display name').fill('Ann');
  await press(page, 'Update');
  await press(page, 'Done');
  const [store] = await Promise.all([page.waitForEvent('popup'), press(page, 'Rate now')]);
  await eventually(() => assert.equal(store.url(), `${SANDBOX_URL}/pages/site/app-store`));
});

journey('the chosen theme outlasts a restart', async ({page, open}) => {
  const titleColor = () =>
    page.getByRole('heading', {name: 'App theme'}).evaluate(title => getComputedStyle(title).color);
  await open({as: 'prepaid', path: '/settings/AppThemeScreen'});
  await page.getByText('Dark mode').click();
  await eventually(async () => assert.equal(await titleColor(), 'rgb(255, 255, 255)'));
  assert.equal(await page.title(), 'App theme · Orvane');
  await page.reload();
  assert.equal(await titleColor(), 'rgb(255, 255, 255)');
  await press(page, 'Close');
  await reach(page, '/dashboard');
});

journey(
  'the side bar switches the profile, leads on and logs out for good',
  async ({page, sandbox, open}) => {
    await open({as: 'business', path: '/settings/AppThemeScreen'});
    await press(page, 'Personal');
    await page.getByText('Business').click();
    const {EBU} = sandbox.user('business').defaults;
    await eventually(() => assert.equal(sandbox.calls('dashboard').at(-1)?.headers['x-customer-id'], EBU));

    // A mouse that slips on the words must not select one of their letters instead.
    const words = page.getByRole('link', {name: 'Settings'}).getByText('Settings');
    await words.hover();
    await page.mouse.down();
    await words.hover({position: {x: 4, y: 4}});
    await page.mouse.up();
    await reach(page, '/settings');
    await open({path: '/settings/AppThemeScreen'});
    await press(page, 'Log out');
    await reach(page, '/login/register');
    await open({path: '/?activeState=linking&status=cancel'});
    await reach(page, '/login/register');
  },
  {width: 1000},
);

journey(
  'a row of cards stays on its page when the window narrows and widens',
  async ({page, open}) => {
    const leftOf = async (index: number) =>
      (
        await page
          .getByRole('button', {name: /^Orvane /})
          .nth(index)
          .boundingBox()
      )?.x ?? NaN;
    await open({as: 'switcher', path: '/products'});
    await press(page, 'Change plan');
    await page.getByRole('button', {name: 'Next page'}).waitFor();
    const start = await leftOf(0);
    const secondStandsAt = (left: number) => eventually(async () => assert(Math.abs((await leftOf(1)) - left) < 4));

    await press(page, 'Next page');
    await secondStandsAt(start);
    await page.setViewportSize({width: 360, height: 850});
    await secondStandsAt(16);
    await page.setViewportSize({width: 1000, height: 850});
    await secondStandsAt(start);
  },
  {width: 1000},
);
