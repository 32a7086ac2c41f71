/*
 * Buys bundles, airtime, advances and roaming bundles in the browser, including orders that are
 * pressed twice, refused or left unanswered. The journeys compare what the app says with what the
 * sandbox recorded: ordersOf lists the orders that arrived, refused ones included, and lineOf
 * shows the money that moved. Card payments continue in a page inside an iframe. Amounts in orders
 * are in rand, those on the line in cents.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {button, pressUntilCalled} from './controls';
import {holdBack, journey, press, read, see} from './harness';
import {arriveAt, goTo} from './navigation';

const OWN = '27830000001';
const NOT_LOADED = "Bundles couldn't load";
const UNCONFIRMED = "We couldn't confirm your purchase.";
/**
 * The sandbox carries the order out but the app gets no answer, so money moves without the app
 * knowing.
 */
const LOST = {isCarriedOut: true, reply: 'offline', times: 1} as const;

type Order = {beneficiaryId: string; bundlePrice: {value: number}};

/** Payer, recipient and amount of every order that reached an operation. */
const ordersOf = (sandbox: Sandbox, operation: string) =>
  sandbox.calls(operation).map(({headers, body}) => {
    // The payer comes from the request header and the recipient from the body, so a mix-up between
    // them would show.
    const {beneficiaryId, bundlePrice} = body as Order;
    return [headers['x-customer-id'], beneficiaryId, bundlePrice.value];
  });

/**
 * ownOrders(15, 99) gives two orders, of 15 and 99, with the same number as payer and recipient.
 */
const ownOrders = (...amounts: number[]) => amounts.map(amount => [OWN, OWN, amount]);
const lineOf = (sandbox: Sandbox) => sandbox.state.lines.find(({msisdn}) => msisdn === OWN)!;
const chooseTab = (page: Page, name: string) => page.getByRole('menuitem', {name}).filter({visible: true}).click();

/**
 * Waits for the receipt, so that a following reload or check finds the payment made.
 */
async function payOnCheckoutPage(page: Page, amount: string) {
  await page
    .frameLocator('iframe')
    .getByRole('button', {name: `Pay ${amount}`})
    .click();
  await page.frameLocator('iframe').getByText('Payment received').waitFor();
}

journey('bundles are paid at once: pressed twice, refused, unanswered, and by card', async ({page, sandbox, open}) => {
  sandbox.state.config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = undefined;
  await open({as: 'prepaid', path: '/buy/biy-data'});

  const release = holdBack(sandbox, 'payment', {times: 1});
  await (await read(button(page, /^500.00 MB, /))).dblclick();
  // The progress bar shows that the first press took effect; only then may the answer come.
  await page.getByRole('progressbar').last().waitFor();
  release();
  await see(page, 'Your purchase was successful.');
  await press(page, 'Done');

  await chooseTab(page, 'Big data');
  await press(page, 'Weekly');
  sandbox.fail('payment', LOST);
  await pressUntilCalled(button(page, /^5 GB \+ 5 GB, /), sandbox, 'payment');
  await see(page, UNCONFIRMED);
  await press(page, 'Done');
  // The unanswered order did take its money. R124,50 less 15 and 99 leaves R10,50, too little for
  // another 99, so the repeat is refused.
  await pressUntilCalled(button(page, /^5 GB \+ 5 GB, /), sandbox, 'payment');
  await see(page, 'Insufficient funds');
  await press(page, 'Done');

  await pressUntilCalled(button(page, /^50.00 GB, /), sandbox, 'payment');
  await payOnCheckoutPage(page, 'R599,00');
  // One 15 for the double press, then the unanswered 99, the refused 99 and the card payment.
  assert.deepEqual(ordersOf(sandbox, 'payment'), ownOrders(15, 99, 99, 599));
  // The 599 was paid by card and the second 99 refused, so neither lowers the airtime.
  assert.equal(lineOf(sandbox).airtimeCents, 12_450 - 1_500 - 9_900);
});

journey('a promotion on the home page leads through its bundles to the checkout', async ({page, sandbox, open}) => {
  await open({as: 'prepaid'});
  // Set after home has opened, so that the promotion's own bundles are what fails.
  sandbox.fail('catalogue', {status: 500});
  await press(page, /2GB for the weekend/);
  await see(page, NOT_LOADED);
  sandbox.heal();
  await press(page, 'Try again');

  await see(page, 'The promo bonus applies to once-off purchases');
  await press(page, /^2.00 GB, /);
  await arriveAt(page, 'PayScreen');
  // The retry must still carry the promotion, or it would list the ordinary bundles.
  assert.equal(sandbox.calls('catalogue').at(-1)?.query.promo, 'weekend');
  assert.deepEqual(ordersOf(sandbox, 'payment'), []);
});

journey(
  'airtime that settles an advance fails once, is then paid by card, and the page is reloaded',
  async ({page, sandbox, open}) => {
    lineOf(sandbox).advanceDueCents = 2_100;
    await open({as: 'prepaid'});
    await goTo(page, 'BuyStack', 'BuyAirtimeScreen', {isKredaOverdue: true, outstandingAmount: 'R21,00'});
    await see(page, 'R21,00 will be deducted.');

    sandbox.fail('makePayment', {status: 500, times: 1});
    await press(page, 'R30');
    await press(page, 'Buy now');
    await see(page, 'Unable to process payment. Please try again.');
    await press(page, 'OK');

    // Cents are dropped: 99.99 is ordered and paid as R99,00.
    await page.getByLabel('Airtime amount').fill('99.99');
    await pressUntilCalled(button(page, 'Buy now'), sandbox, 'makePayment', 2);
    await payOnCheckoutPage(page, 'R99,00');
    // The reload loses the app's view of the payment, so it reports it as unconfirmed, although
    // the sandbox has settled the advance. No further order may be sent.
    await page.reload();
    await see(page, "We couldn't confirm your payment.");
    assert.deepEqual(ordersOf(sandbox, 'makePayment'), ownOrders(30, 99));
    assert.equal(lineOf(sandbox).advanceDueCents, 0);
  },
);

journey('an advance among the data bundles is confirmed on its own screen', async ({page, sandbox, open}) => {
  sandbox.fail('advanceCatalogue', {status: 500, times: 1});
  sandbox.fail('loan', {status: 409, times: 1});
  await open({as: 'prepaid', path: '/buy/biy-data'});
  await chooseTab(page, 'Pay later');
  await press(page, /^500.00 MB, /);
  await see(page, 'You are about to purchase.');
  await press(page, 'Buy');
  await see(page, 'There was a technical glitch.');
  await press(page, 'Done');

  // What was refused may have gone by now, so the catalogue has been read again.
  await press(page, /^R20,00, /);
  await see(page, 'Service fee');
  await page.keyboard.press('Escape');
  // The confirmation has to outlast the Escape above, since Buy is pressed on it now.
  await (await read(button(page, 'Buy'))).dblclick();
  await see(page, 'Your advance was successful.');
  await press(page, 'Done');
  await arriveAt(page, 'HomeScreen');
  assert.deepEqual(ordersOf(sandbox, 'loan'), ownOrders(15, 20));
  // The R20 advance plus a fee of R1; the refused one for 15 adds no debt.
  assert.equal(lineOf(sandbox).advanceDueCents, 2_100);
});

journey('roaming: a country without bundles, then one with them', async ({page, sandbox, open}) => {
  sandbox.state.config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = 'true';
  // A web page in place of data must count as a failed load and offer a retry.
  sandbox.fail('countries', {reply: 'html', times: 1});
  await open({as: 'prepaid', path: '/buy/buy-roaming'});
  await press(page, 'Try again');
  await press(page, 'Antarctica');
  await see(page, 'Roaming is currently unavailable in Antarctica.');

  const search = page.getByPlaceholder('Search country');
  assert.equal(await search.inputValue(), 'Antarctica');
  // Characters with a meaning in regular expressions must be searched for literally: they neither
  // match every country nor throw.
  await search.fill('.*(');
  await see(page, 'No available countries');
  // Letter case doesn't matter, so this finds Kenya.
  await search.fill('kEN');
  await press(page, 'Kenya');
  await chooseTab(page, 'Voice');
  await (await read(button(page, /^30 Min, /))).dblclick();
  await see(page, 'Your purchase was successful.');
  assert.deepEqual(ordersOf(sandbox, 'payment'), ownOrders(79));
});

journey('without the new design a bundle view gives way, and airtime stays', async ({page, sandbox, open}) => {
  sandbox.state.config.FEATURE_NEW_DESIGN_BUY = 'false';
  await open({as: 'prepaid', path: '/buy/buy-voice'});
  await arriveAt(page, 'LandingBuyScreen');

  await goTo(page, 'BuyStack', 'BuyAirtimeScreen');
  await page.getByLabel('Airtime amount').fill('5');
  // The quick amounts belong to the new design; the typed amount still works and leads to a web
  // page.
  assert.equal(await button(page, 'R30').count(), 0);
  await press(page, 'Buy now');
  await arriveAt(page, 'WebviewScreen');

  // By now the older catalogue is in the cache.
  await goTo(page, 'BuyStack', 'BuyDataScreen');
  await arriveAt(page, 'LandingBuyScreen');
  assert.ok(sandbox.calls('catalogue').every(({headers}) => headers['x-api-version'] !== '5'));
});
