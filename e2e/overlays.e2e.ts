/*
 * Tries what happens when one layer lies over another: a loader over a screen, a toast over a
 * sheet, and a second tap that lands where something new has come up. The journeys open the app as
 * a demo user, act by finger or keyboard, and then check the route or what is visible. Timing is
 * steered rather than hoped for: replies are held back, the page's clock is stopped, or taps are
 * spaced by fixed pauses.
 */
import assert from 'node:assert/strict';
import {setTimeout as sleep} from 'node:timers/promises';
import {eventually, holdBack, journey, press, read, see} from './harness';
import {button, pressUntilSeen} from './controls';
import {arriveAt, goTo, NAVIGATION} from './navigation';

journey(
  'Escape takes the loader, then one screen at a time, and a late gate opens nothing',
  async ({page, sandbox, open}) => {
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({latitude: -26.2, longitude: 28});
    await open({as: 'prepaid', path: '/landing-discover-screen'});
    await see(page, 'Spotlo');
    // All operations wait from here, so the loader stays until Escape takes it, and the reply to
    // the press on Spotlo arrives when other screens are already open.
    const release = holdBack(sandbox, '*');
    await press(page, 'Spotlo');
    const loader = page.getByRole('dialog').getByRole('progressbar');
    await loader.waitFor();

    // Neither a finger nor the keyboard reaches what lies under the loader.
    await page.keyboard.press('Tab');
    assert(await page.evaluate(() => !document.getElementById('root')?.contains(document.activeElement)));
    await page.keyboard.press('Escape');
    await loader.waitFor({state: 'detached'});
    await arriveAt(page, 'LandingDiscoverScreen');

    await goTo(page, 'SettingsStack', 'AppThemeScreen');
    await goTo(page, 'SettingsStack', 'PasswordAndSecurityScreen');
    await arriveAt(page, 'PasswordAndSecurityScreen');
    release();
    // Every held call must have its answer before the checks below, or a late one could still open
    // something after them.
    await eventually(() => assert(sandbox.journal.every(entry => entry.status)));
    for (const screen of ['AppThemeScreen', 'LandingDiscoverScreen', 'HomeScreen']) {
      await page.keyboard.press('Escape');
      await arriveAt(page, screen);
    }
    assert.equal(await page.locator('iframe').count(), 0);
  },
);

journey('a toast is seen above an open sheet', async ({page, open}) => {
  await open({as: 'prepaid', path: '/settings/linked-numbers'});
  await press(page, /083 000 0011/);
  await see(page, 'Do you want to make this your default number?');
  await page.context().setOffline(true);
  await page.getByRole('dialog').getByText('You are offline.').waitFor();
});

journey('the second tap on a tile does not reach the bundles that it opens', async ({page, open}) => {
  await open({as: 'prepaid', path: '/landing-buy-screen'});
  const tile = page.getByRole('button', {name: 'Combo'});
  await tile.waitFor();
  await page.clock.install();
  // Time in the page now moves only when told to, so a slow machine cannot stretch the gap between
  // the two taps.
  await page.clock.pauseAt(Date.now() + 60_000);
  await tile.click();
  const card = page.getByText(/^R\d/).filter({visible: true}).first();
  await arriveAt(page, 'BuyComboScreen');
  // One millisecond passes per attempt, so the card is tapped almost as soon as it is visible.
  await eventually(async () => {
    await page.clock.runFor(1);
    assert(await card.isVisible());
  });
  await card.click();
  await page.clock.runFor(1000);
  await arriveAt(page, 'BuyComboScreen');
  await card.click();
  await page.clock.resume();
  await page.waitForFunction(`${NAVIGATION}?.getCurrentRoute()?.name !== 'BuyComboScreen'`);
});

journey('the second tap on a sheet’s button does not reach the tab below it', async ({page, sandbox, open}) => {
  sandbox.fail('plexanoPayment', {status: 400});
  await open({as: 'converged'});
  await pressUntilSeen(page, /Pay now/, 'There seems to be a technical issue.');
  const done = await (await read(button(page, 'Done'))).boundingBox();
  // The tap goes to a remembered spot, since the button itself goes away with its sheet.
  const tap = () => page.mouse.click(done!.x + done!.width / 2, done!.y + done!.height / 2);
  await tap();
  await sleep(300);
  await tap();
  await sleep(500);
  await arriveAt(page, 'HomeScreen');
  // The same spot, 800 ms after the first tap, now opens the tab. That proves the tap before it
  // did hit the tab and was ignored.
  await tap();
  await arriveAt(page, 'LandingBuyScreen');
});
