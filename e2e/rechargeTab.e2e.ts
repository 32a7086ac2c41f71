/*
 * Walks the Recharge tab in a browser while a sandbox plays the backend. Config flags and service
 * failures that the first load depends on are set before `open`, and recorded requests are read
 * afterwards to learn which customer number they were made for. The journeys cover where each tile
 * leads under different flags, how buying for another number stays confined to this tab, and how
 * the tab recovers from failed services. Tiles are visited in a loop that returns to the landing
 * screen after each one.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {countOf, pickNumber, tab} from './controls';
import {eventually, journey, press, see} from './harness';
import {arriveAt, goTo} from './navigation';

const TAB = '/landing-buy-screen';

/**
 * Earlier requests for the customer's own number are passed over by taking the last entry. Before
 * the first request this is undefined, which cannot equal an expected number.
 */
const lastAskedFor = (sandbox: Sandbox, operation: string) => sandbox.customersOf(operation).at(-1);

async function visitTiles(page: Page, targets: [tile: string | RegExp, screen: string][]) {
  for (const [name, screen] of targets) {
    // String names must match whole, or 'Data' would also find 'Plentidata'; Playwright ignores
    // `exact` for the patterns.
    await page.getByRole('button', {name, exact: true}).filter({visible: true}).first().click();
    await arriveAt(page, screen);
    await page.goBack();
    // The next tile is looked up on the landing screen, so the way back has to be finished first.
    await arriveAt(page, 'LandingBuyScreen');
  }
}

journey('the tiles open the newer screens', async ({page, open}) => {
  await open({as: 'prepaid'});
  await tab(page, 'Recharge').click();
  await see(page, 'Buying for myself');
  await see(page, 'Buy again');
  await visitTiles(page, [
    [/Monthly 3 ?GB/, 'PayScreen'],
    ['Data', 'BuyDataScreen'],
    ['Social', 'BuySocialScreen'],
    ['Plentidata', 'BuyDynamicScreen'],
    ['Fitmine', 'BuyOfferScreen'],
    ['Talk more', 'BuyDynamicScreen'],
    [/^Kreda/, 'BuyKredaScreen'],
    ['Roaming', 'BuyRoamingScreen'],
    ['Load voucher', 'VoucherRecharge'],
  ]);
  // Permission and position are in place before the applet opens, so a request for the location
  // needs no prompt.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({latitude: -26.2, longitude: 28});
  await press(page, 'Spotlo');
  await page.frameLocator('iframe').getByText('Welcome, ').waitFor();
});

journey('with the flags off, the older catalogue’s tiles open the classic screens', async ({page, sandbox, open}) => {
  // The empty ending yields FEATURE_NEW_DESIGN_BUY itself, '_DATA' yields
  // FEATURE_NEW_DESIGN_BUY_DATA. Flags are the string 'false', not a boolean.
  for (const ending of ['', '_DATA', '_AIRTIME', '_VOUCHER', '_ROAMING', '_KREDA']) {
    sandbox.state.config[`FEATURE_NEW_DESIGN_BUY${ending}`] = 'false';
  }
  sandbox.state.config.FEATURE_SPOTLO_APPLET_V2 = 'false';
  await open({as: 'prepaid', path: TAB});
  await visitTiles(page, [
    ['Data', 'RechargeScreen'],
    ['Airtime', 'RechargeScreen'],
    ['Load voucher', 'RechargeScreen'],
    ['Roaming', 'RoamingScreen'],
  ]);
  assert.equal(await countOf(page, /^(Kreda|Spotlo)$/), 0);
  assert.equal(await tab(page, 'Discover').count(), 0);
});

journey('with the newer catalogue off, a number is served by the older shop', async ({page, sandbox, open}) => {
  // The flags with an ending keep their values here, which is why Airtime still opens
  // BuyAirtimeScreen while Data goes to RechargeScreen.
  sandbox.state.config.FEATURE_NEW_DESIGN_BUY = 'false';
  await open({as: 'prepaid', path: TAB});
  // Waiting for a tile that is present first keeps the absence check below from passing on a
  // screen not yet drawn.
  await see(page, 'Fitmine');
  assert.equal(await countOf(page, /^Talk more/i), 0);
  await visitTiles(page, [
    ['Data', 'RechargeScreen'],
    ['Fitmine', 'RechargeScreen'],
    ['Airtime', 'BuyAirtimeScreen'],
  ]);

  await press(page, 'Buy for another');
  await pickNumber(page, '083 000 0021');
  await press(page, 'Data');
  await see(page, 'Purchasing for 083 000 0021');
  // Requests carry the number in international form: the leading 0 of 083 000 0021 becomes 27.
  assert.equal(lastAskedFor(sandbox, 'catalogue'), '27830000021');
});

journey('another number is bought for on this tab only', async ({page, sandbox, open}) => {
  await open({as: 'prepaid', path: TAB});
  await press(page, 'Buy for another');
  await see(page, 'Linked.');
  await see(page, 'Type in the phone number.');
  // No other number is in use yet, so there is no way back to Myself on offer; the journey with
  // the refused number finds that entry later.
  assert.equal(await countOf(page, /permission|settings|^Myself/i), 0);
  await pickNumber(page, '083 000 0021');
  await see(page, 'Change number');
  // The request may be recorded after the label has changed, hence the retried assertion.
  await eventually(() => assert.equal(lastAskedFor(sandbox, 'catalogue'), '27830000021'));
  await see(page, 'Offers for you');
  assert.equal(await countOf(page, /^(Buy again|Kreda|Stay connected)$/), 0);

  // Arcade and balances must still be asked for 27830000001, and returning to the tab must still
  // show the other number.
  await tab(page, 'Discover').click();
  await press(page, 'Arcade');
  await page.frameLocator('iframe').getByText('Playing as 27830000001.').waitFor();
  await page.goBack();
  await tab(page, 'Account').click();
  await press(page, 'Balances');
  await see(page, 'Recharges.');
  assert.equal(lastAskedFor(sandbox, 'unifiedBalances'), '27830000001');
  await page.goBack();
  await tab(page, 'Recharge').click();
  await see(page, '083 000 0021');

  await press(page, 'Close');
  await arriveAt(page, 'HomeScreen');
  await goTo(page, 'BuyStack', 'BuyDynamicScreen', {bundleType: 'Data', promo: 'weekend'});
  await eventually(() => {
    // Catalogue requests for both numbers are already on record, so the promo query singles out
    // this one. Until it arrives `asked` is undefined and the assertion is tried again.
    const asked = sandbox.calls('catalogue').find(({query}) => query.promo);
    assert.equal(asked?.headers['x-customer-id'], '27830000001');
  });
});

journey('a refused number asks for another, and failed services leave the rest', async ({page, sandbox, open}) => {
  sandbox.fail('catalogue', {status: 500});
  sandbox.fail('promos', {status: 500});
  await open({as: 'prepaid', path: TAB});
  await see(page, "Bundles couldn't load.");
  await see(page, 'Load voucher');
  // Promos stay broken, which is why the bundles come back below without 'Offers for you'.
  sandbox.heal('catalogue');
  await press(page, 'Try again');
  await see(page, 'Combo');
  assert.equal(await countOf(page, 'Offers for you'), 0);

  await press(page, 'Buy for another');
  await pickNumber(page, '083 000 0089');
  await see(page, "This number can't be recharged.");
  await press(page, 'Choose contact');
  await see(page, 'Myself.');
  // Scoped to the dialog because the tab has a Close of its own, which leads home. The refused
  // number stays chosen until Myself is picked.
  await page.getByRole('dialog').getByRole('button', {name: 'Close'}).click();
  await press(page, 'Change number');
  await press(page, /^Myself/);
  await see(page, 'Buying for myself');
  await see(page, 'Stay connected');
});

journey('instant recharge is set up by link, after a failed catalogue', async ({page, sandbox, open}) => {
  sandbox.fail('catalogue', {status: 500});
  await open({as: 'prepaid', path: '/recharge/instant-recharge'});
  await press(page, "Ready, let's go!");
  await see(page, "Page couldn't load");
  // Without a name, `heal` is not tied to one service; the retry can then load the catalogue.
  sandbox.heal();
  await press(page, 'Try again');
  await see(page, 'Which type of bundle do you use most often?');
  await tab(page, 'Data').click();
  await press(page, 'Favourite this bundle');
  await see(page, "You're good to go.");
  await press(page, 'Done');
  await arriveAt(page, 'HomeScreen');

  await goTo(page, 'RechargeStack', 'InstantRechargePaymentMethodScreen');
  await see(page, 'How would you like to pay for your instant recharges?');
  // Asking for the edit screen ends on the payment method screen instead, and by the end of the
  // journey no payment methods have been requested.
  await goTo(page, 'RechargeStack', 'InstantRechargeEditScreen', {catalogueType: 'Data'});
  await arriveAt(page, 'InstantRechargePaymentMethodScreen');
  assert.equal(sandbox.calls('paymentMethods').length, 0);
});
