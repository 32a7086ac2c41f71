/*
 * Runs browser journeys over the reordering, removal and adding of home page applets, and over a
 * stories link that has nothing to play. Each journey opens the app against the sandbox, acts
 * through accessible names, and checks the result both on the screen and in localStorage. The app
 * may write to storage after a press or drop, so those checks are polled. Failures are set up just
 * before the visit that should meet them.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import {eventually, journey, press, see} from './harness';
import {arriveAt} from './navigation';

/**
 * An absent key reads as an empty object, so a poll that starts before the app's first write fails
 * its assertion and tries again, instead of throwing on null.
 */
const stored = (page: Page, key: string) => page.evaluate(name => JSON.parse(localStorage.getItem(name) ?? '{}'), key);

const handleOf = (page: Page, row: string) => page.getByRole('slider', {name: `Move ${row}`, exact: true});

/**
 * Counted from one, while APPLETS_ORDER counts from zero: the row stored at 2 below announces 3.
 */
const placeOf = async (page: Page, row: string) => Number(await handleOf(page, row).getAttribute('aria-valuenow'));

journey('a row dragged on the reorder screen keeps its place for the next visit', async ({page, sandbox, open}) => {
  await open({as: 'prepaid', path: '/order-applets'});
  await see(page, 'Reorder applets');
  await handleOf(page, 'Default Number').hover();
  // Neither an applet without a widget nor one that a prepaid subscriber never gets.
  assert.equal(await page.getByRole('slider', {name: /Sharwell|Combo deals|Bill so far/}).count(), 0);
  // The box is null for an element that is not visible, hence the assertion before its coordinates
  // are used.
  const start = await handleOf(page, 'Default Number').boundingBox();
  assert(start);

  await page.mouse.down();
  // Ends 372 pixels below the top of the handle, in 20 small moves, so that the drag passes over
  // the rows between instead of jumping.
  await page.mouse.move(start.x, start.y + 2 * 186, {steps: 20});
  await page.mouse.up();
  await eventually(async () => assert.equal((await stored(page, 'APPLETS_ORDER')).AppletDefaultNumber, 2));

  // With these requests failing, the second visit has to place the rows from the stored order
  // alone.
  for (const operation of ['dashboard', 'kuvoBalance', 'myGifts']) sandbox.fail(operation, {status: 500});
  await open({path: '/order-applets'});
  await see(page, "Usage and history applet didn't load.");
  assert.equal(await placeOf(page, 'Default Number'), 3);

  await page.keyboard.press('Escape');
  await arriveAt(page, 'HomeScreen');
});

journey('removed applets are added again, from the pages and from the list', async ({page, sandbox, open}) => {
  await open({as: 'prepaid'});
  await see(page, 'Balances');
  const removed = {AppletWidgetRoaming: false, Former: false, AppletWidgetGifts: false, AppletWidgetKuvo: false};
  await page.evaluate(text => localStorage.setItem('APPLETS_USER_REMOVED', text), JSON.stringify(removed));
  // Compares keys in insertion order, so the ids must be given in the order of the removed object
  // above.
  const keepsOnly = (...ids: string[]) =>
    eventually(async () => assert.deepEqual(Object.keys(await stored(page, 'APPLETS_USER_REMOVED')), ids));

  sandbox.fail('subscriberRoamingStatus', {status: 500});
  await open({path: '/add-applets'});
  await see(page, 'unclaimed gifts');
  await press(page, 'Add applet');
  await keepsOnly('AppletWidgetRoaming', 'Former', 'AppletWidgetKuvo');

  await press(page, 'Show as a list');
  await page.getByRole('button', {name: 'Add applet'}).waitFor({state: 'detached'});
  await see(page, /Roaming couldn't load/);
  await press(page, 'Add Roaming');
  await keepsOnly('Former', 'AppletWidgetKuvo');
});

journey('the link to the stories, with none to play, ends at home', async ({page, open}) => {
  await open({as: 'prepaid', path: '/deals'});
  await see(page, 'Balances');
  await arriveAt(page, 'HomeScreen');
});
