/*
 * Drives the Account, Discover and More tabs against the sandbox and checks which tiles they show,
 * what a tile opens and how a tab recovers when its data fails. Sandbox state, held answers and
 * failures are set before the action that triggers the request, because a request already answered
 * would miss them. Counts are read just after a wait for something visible, as counting does not
 * wait by itself.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {seeInPage} from './controls';
import {eventually, holdBack, journey, press, read, see} from './harness';

const FAILED = "Page couldn't load";
const ACCOUNT = '/account-discover-screen';
const DISCOVER = '/landing-discover-screen';
const PARTNERS = {Arcade: 'Playing as 27830000001.', Spinbo: 'Playing as 27830000001.', Spotlo: 'Welcome, '};

const openTab = (page: Page, name: string) => page.getByRole('tab', {name}).filter({visible: true}).click();
const tile = (page: Page, name: string) => page.getByRole('button', {name}).filter({visible: true});

journey(
  'the three tabs come from one answer, and partners’ pages know who is coming',
  async ({page, sandbox, open}) => {
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({latitude: -26.2, longitude: 28});
    await open({as: 'prepaid'});
    await openTab(page, 'Account');
    await see(page, 'My plan');
    // Both tiles depend on the kind of customer: a prepaid one shares data and has no bill, while
    // the postpaid one further down does see a bill.
    assert.equal(await tile(page, 'Share my data').count(), 1);
    assert.equal(await tile(page, 'My bill').count(), 0);

    await openTab(page, 'Discover');
    await tile(page, 'Gifts').getByText('2').waitFor();
    await tile(page, 'Kilomark').getByText('3').waitFor();
    for (const [name, greeting] of Object.entries(PARTNERS)) {
      await (await read(tile(page, name))).click();
      await seeInPage(page, greeting);
      await page.goBack();
      // Two partners greet with the same words, so a frame still closing could satisfy the check
      // for the next one.
      await page.locator('iframe').waitFor({state: 'detached'});
    }

    await openTab(page, 'More');
    await press(page, 'Help');
    await seeInPage(page, 'I forgot my PIN');
    // Three tabs were opened by now, and a single request has served them all.
    assert.equal(sandbox.calls('applets').length, 1);
  },
);

journey('the configuration takes away the hot spot and the arcade’s address', async ({page, sandbox, open}) => {
  // The two settings act differently: the switched-off tile disappears, while the tile without an
  // address stays and leads to a page saying it is unavailable.
  Object.assign(sandbox.state.config, {FEATURE_SPOTLO_APPLET_V2: 'false', ARCADE_GAME_URL: undefined});
  await open({as: 'prepaid', path: DISCOVER});
  await press(page, 'Arcade');
  await see(page, 'This page is not available.');
  assert.equal(await tile(page, 'Spotlo').count(), 0);
});

journey('a tab waits for the dashboard and its tiles, and gets over each failure', async ({page, sandbox, open}) => {
  // Expects a held request: the spinner must show with no error yet, and the error may appear
  // after the release. Healing at the end lets the next "Try again" succeed.
  async function waitsThenFails(release: () => void) {
    await page.getByRole('progressbar').last().waitFor();
    assert.equal(await page.getByText(FAILED).count(), 0);
    release();
    await see(page, FAILED);
    sandbox.heal();
  }

  const releaseDashboard = holdBack(sandbox, 'dashboard', {status: 503});
  await open({as: 'postpaid', path: ACCOUNT});
  await page.getByRole('heading', {name: 'Account'}).waitFor();
  await waitsThenFails(releaseDashboard);

  const releaseTiles = holdBack(sandbox, 'applets', {status: 503});
  await press(page, 'Try again');
  // A count of one also shows that no tiles were asked for while the dashboard was failing.
  await eventually(() => assert.equal(sandbox.calls('applets').length, 1));
  await waitsThenFails(releaseTiles);
  await press(page, 'Try again');
  await see(page, 'Manage limits');

  // A pull that fails keeps the tiles under the notice.
  sandbox.fail('applets', {reply: 'offline'});
  // Drags down by 200 pixels in eight moves of 25, so that the page sees a gradual pull and not
  // one jump.
  await page.mouse.move(200, 500);
  await page.mouse.down();
  await page.mouse.move(200, 700, {steps: 8});
  await page.mouse.up();

  await see(page, FAILED);
  await see(page, 'My bill');
  sandbox.heal();
  await press(page, 'Try again');
  // The old notice may leave as soon as loading starts, so its absence counts once the spinner has
  // gone.
  await eventually(async () => assert.equal(await page.getByRole('progressbar').count(), 0));
  assert.equal(await page.getByText(FAILED).count(), 0);
});
