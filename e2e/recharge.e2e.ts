/*
 * Buys, redeems, borrows and saves through the recharge screens, and manages recurring bundles and
 * cards. Most purchases run from a screen opened with parameters to a payment method and a result,
 * and then the orders recorded by the sandbox are compared as a whole list. Such a list catches a
 * doubled order as well as a wrong payer, recipient or price. Records add up within a journey, so
 * its steps cannot be moved without changing what is expected at the end.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {button} from './controls';
import {eventually, holdBack, journey, press, read, see, type Visit} from './harness';
import {arriveAt, goTo} from './navigation';
import {field} from './signIn';

/**
 * Customer numbers as the sandbox records them, with the country code in place of the leading
 * zero: 083 000 0050 becomes 27830000050.
 */
const OWN = '27830000050';
const LINKED = '27830000051';

/**
 * The last two are optional because the operations differ: makePayment sends neither, and a loan
 * has no payment method.
 */
type Order = {beneficiaryId: string; bundlePrice: {value: number}; paymentMethod?: string; rechargeType?: string};

/** Payer, recipient, price, method and frequency of each order. */
const ordersOf = (sandbox: Sandbox, operation = 'payment') =>
  sandbox.calls(operation).map(({headers, body}) => {
    // The cast checks nothing, so a body without a price throws here. The payer is not in the body
    // and comes from the header.
    const {beneficiaryId, bundlePrice, paymentMethod, rechargeType} = body as Order;
    return [headers['x-customer-id'], beneficiaryId, bundlePrice.value, paymentMethod, rechargeType];
  });

/**
 * Playwright refuses to click when a name fits several elements, so hidden radios are left out.
 */
const choose = async (page: Page, name: string | RegExp) =>
  (await read(page.getByRole('radio', {name}).filter({visible: true}))).click();

const loader = (page: Page) => page.getByRole('dialog').getByRole('progressbar').first();

const openRecharge = (page: Page, params: object) => goTo(page, 'RechargeStack', 'RechargeScreen', params);

/**
 * The setting is changed before the app opens. A journey that needs other settings or failures
 * sets them before it calls this.
 */
function start({sandbox, open}: Pick<Visit, 'sandbox' | 'open'>, path?: string) {
  sandbox.state.config.TOGGLE_APP_RATING = 'false';
  return open({as: 'shopper', path});
}

async function done(page: Page, nextScreen: string) {
  await press(page, 'Done');
  await arriveAt(page, nextScreen);
}

/**
 * Takes any amount. Journeys that care about the price name the button in full.
 */
const payOnPage = (page: Page) =>
  page
    .frameLocator('iframe')
    .getByRole('button', {name: /^Pay R/})
    .click();

journey('bundles are filtered, chosen on the slider and paid with each method', async ({page, sandbox, open}) => {
  await start({sandbox, open});
  await openRecharge(page, {bundleType: 'Data'});
  await press(page, /^Next/);
  await see(page, '2 OF 4');
  await press(page, 'Buy now');
  const release = holdBack(sandbox, 'payment');
  await press(page, /^Kuvo, R1 200,00/);
  // The order must have reached the sandbox before Escape, or the second method would not be tried
  // during a running payment.
  await eventually(() => assert.equal(sandbox.calls('payment').length, 1));
  // The back key takes the loader away, and another method is tried while the first payment runs.
  await loader(page).waitFor();
  await page.keyboard.press('Escape');
  // This press brings the loader back but places no order: the list at the end has one entry of
  // R15, paid with Kuvo.
  await press(page, /^HelvoBucks/);
  await loader(page).waitFor();
  release();
  await see(page, 'Summary');
  await done(page, 'HomeScreen');

  await openRecharge(page, {bundleType: 'Data'});
  await press(page, 'Special offers');
  await see(page, 'Daily 2 GB');
  await press(page, 'Buy now');
  // The first bundle took R15 from the R1 200,00 shown before, so the checkout has to show the new
  // balance.
  await see(page, 'R1 185,00 available');
  await press(page, /^HelvoBucks/);
  await see(page, 'Summary');
  await done(page, 'HomeScreen');

  await openRecharge(page, {bundleType: 'Data'});
  await press(page, 'Filter: daily | Once-off');
  await choose(page, 'monthly');
  await choose(page, 'Auto-renew');
  await press(page, 'Apply');
  await see(page, 'monthly | Auto-renew');
  await press(page, 'Buy now');
  await see(page, 'HB 10445 (R104,45) available');
  // The points are worth R104,45 and the bundle costs R149, so this method cannot be chosen.
  assert.ok(await button(page, /^HelvoBucks/).isDisabled());
  await press(page, /^Airtime, /);
  await press(page, 'Cancel');
  await press(page, 'Bank card');
  // The card order is recorded before its page is cancelled, which is why it appears in the list
  // although nothing was paid. Cancelling the airtime sheet above leaves no order.
  await page.frameLocator('iframe').getByRole('button', {name: 'Cancel'}).click();
  await arriveAt(page, 'PayScreen');
  await press(page, /^Airtime, /);
  await (await read(button(page, 'Buy'))).dblclick();
  await see(page, 'Summary');

  assert.deepEqual(ordersOf(sandbox), [
    [OWN, OWN, 15, 'kuvo', 'Once-off'],
    [OWN, OWN, 19, 'loyalty', 'Once-off'],
    [OWN, OWN, 149, 'card', 'Auto-renew'],
    [OWN, OWN, 149, 'airtime', 'Auto-renew'],
  ]);
});

// The setting decides the path: with 'false' the checkout asks for a method, and without a value
// the order goes out at once with an empty one.
for (const [flag, method] of [
  ['false', 'kuvo'],
  [undefined, ''],
]) {
  journey(
    `a frequency is asked for and paid ${method ? 'at the checkout' : 'at once'}`,
    async ({page, sandbox, open}) => {
      sandbox.state.config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = flag;
      // The order is carried out but the app gets no reply, so it can claim neither success nor
      // failure. The single order below shows that it was not sent again.
      sandbox.fail('payment', {isCarriedOut: true, reply: 'offline'});
      await start({sandbox, open}, '/buy/buy-sms');
      await (await read(page.getByTestId('collapsable-recharge-card').getByText('R25,00'))).click();
      await choose(page, /Recurring/);
      if (method) await press(page, /^Kuvo/);
      await see(page, "We couldn't confirm your purchase.");
      await done(page, 'BuySmsScreen');
      assert.deepEqual(ordersOf(sandbox), [[OWN, OWN, 25, method, 'Recurring']]);
    },
  );
}

journey('somebody else is bought for, and the next purchase is the user’s own', async ({page, sandbox, open}) => {
  async function pick(number: string) {
    await page.getByPlaceholder('Search or type in number').fill(number);
    await page.getByTestId('contact-list').getByText(number).click();
  }

  await start({sandbox, open}, '/recharge/recharge-for-others');
  await pick('083 000 0049');
  await see(page, "This number can't be recharged.");
  await press(page, 'Choose contact');
  await pick('072 123 4567');
  await press(page, 'Airtime');
  await field(page, 'Airtime amount').fill('1001');
  await see(page, "You can't buy more than R1 000");
  // The order carries 12, so the cents do not reach it. The R1 001 above went over the limit and
  // was never ordered.
  await field(page, 'Airtime amount').fill('12.50');
  await (await read(button(page, 'Buy now'))).dblclick();
  await page.frameLocator('iframe').getByRole('button', {name: 'Cancel'}).click();
  await arriveAt(page, 'RechargeScreen');
  await press(page, 'Back');
  // The words under a tile belong to it.
  await page.getByText('Social', {exact: true}).click();
  await press(page, 'YouTube');
  await see(page, 'For use on YouTube only.');
  await press(page, 'Buy now');
  await see(page, '072 123 4567');
  // The first payment fails and the later ones go through. The failed order is still recorded, and
  // its result leads back to the choice of recipient.
  sandbox.fail('payment', {status: 500, times: 1});
  await press(page, /^Kuvo/);
  await done(page, 'RechargeForOthersScreen');
  await page.keyboard.press('Escape');
  await arriveAt(page, 'HomeScreen');

  // No recipient is given here, so the order must be for the user's own number and not for the one
  // picked before.
  await goTo(page, 'BuyStack', 'BuyVoiceScreen');
  await (await read(page.getByTestId('collapsable-recharge-card').getByText('R35,00'))).click();
  await press(page, /^Kuvo/);
  await done(page, 'HomeScreen');

  // The recipient can also come in with the parameters, nested like a contact. The payer stays the
  // signed-in user.
  await openRecharge(page, {
    bundleType: 'Data',
    isRoaming: true,
    code: 'KE',
    rechargeNumber: {phoneNumbers: {number: LINKED}},
  });
  await press(page, 'Buy now');
  await press(page, /^Kuvo/);
  await see(page, 'Summary');

  assert.deepEqual(ordersOf(sandbox, 'makePayment'), [[OWN, '27721234567', 12, undefined, undefined]]);
  assert.deepEqual(
    ordersOf(sandbox).map(order => order.slice(0, 3)),
    [
      [OWN, '27721234567', 19],
      [OWN, OWN, 35],
      [OWN, LINKED, 99],
    ],
  );
});

journey('an advance is taken behind its policy, and favourites are saved', async ({page, sandbox, open}) => {
  await start({sandbox, open});
  await openRecharge(page, {bundleType: 'Data', isKreda: true});
  await press(page, 'Buy with Kreda');
  await page.getByTestId('recharge-item-filter-airtime-button').click();
  await see(page, '1 OF 3');
  await press(page, 'Buy now');
  await (await read(button(page, 'Buy'))).dblclick();
  await see(page, 'You owe');
  await press(page, 'Done');
  assert.deepEqual(ordersOf(sandbox, 'loan'), [[OWN, OWN, 10, undefined, 'Once-off']]);

  // In this mode the screen saves a favourite instead of buying. The first, marked as new, ends on
  // a success screen, and the second goes straight home.
  await openRecharge(page, {bundleType: 'Voice', instantRechargeAdd: true, instantRechargeAddIsNew: true});
  await press(page, 'Favourite this bundle');
  await arriveAt(page, 'InstantRechargeAddSuccessScreen');
  await openRecharge(page, {bundleType: 'Airtime', instantRechargeAdd: true});
  await field(page, 'Airtime amount').fill('20');
  await press(page, 'Favourite this bundle');
  await arriveAt(page, 'HomeScreen');

  const stored = await page.evaluate(() => localStorage.getItem('USER_INSTANT_RECHARGE_DATA'));
  // When nothing was stored, the empty list makes the comparison fail with a readable difference.
  const favourites: {catalogueType: string; rechargeType: string}[] = JSON.parse(stored ?? '[]');
  assert.deepEqual(
    favourites.map(({catalogueType, rechargeType}) => `${catalogueType} ${rechargeType}`),
    ['Voice Once-off', 'Airtime Airtime'],
  );
  assert.equal(sandbox.calls('makePayment').length, 0);
});

journey('vouchers are redeemed on both screens, until the number is barred', async ({page, sandbox, open}) => {
  async function redeem(pin: string, told: string, answer: string) {
    await field(page, 'Voucher PIN').fill(pin);
    await press(page, 'Redeem voucher');
    await see(page, told);
    await press(page, answer);
    // Refusals share the button Try again, so it must be hidden before the next attempt looks for
    // it.
    await button(page, answer).waitFor({state: 'hidden'});
  }

  await start({sandbox, open});
  await openRecharge(page, {bundleType: 'Voucher', msisdn: LINKED});
  await redeem('1111222233334444', 'Your voucher has been redeemed.', 'Back to dashboard');
  await goTo(page, 'BuyStack', 'VoucherRecharge');
  // The voucher was used up for the linked number a moment ago, so it is refused for the user's
  // own number too.
  await redeem('1111222233334444', 'This voucher has been used.', 'Try again');
  await redeem('5555666677778888', 'Your voucher has been redeemed.', 'Done');
  await arriveAt(page, 'HomeScreen');

  await goTo(page, 'BuyStack', 'VoucherRecharge');
  await redeem('0000000000000001', 'This voucher PIN is not valid.', 'Try again');
  // After a refusal the button stays off until another PIN is filled in.
  assert.ok(await button(page, 'Redeem voucher').isDisabled());
  await redeem('0000000000000002', 'This voucher PIN is not valid.', 'Try again');
  // The bar comes with the third invalid PIN in a row. The used voucher, refused before the last
  // success, did not count towards it.
  await redeem('0000000000000003', 'voucher PIN three times.', 'Back to dashboard');

  const numbers = sandbox.customersOf('voucherPinRecharge');
  // Refused attempts are calls as well: one for the linked number and five for the user's own.
  assert.deepEqual(numbers, [LINKED, OWN, OWN, OWN, OWN, OWN]);
});

journey(
  'a linked number’s recurring bundle is cancelled; a card is added and deleted',
  async ({page, sandbox, open}) => {
    await start({sandbox, open}, '/settings/recurring-bundles');
    await see(page, '250 MB promo');
    assert.equal(await page.getByText('CANCEL', {exact: true}).count(), 3);
    await press(page, 'Cancel Monthly WhatsApp 1 GB');
    await press(page, 'Cancel now');
    await see(page, 'Monthly WhatsApp 1 GB will no longer renew.');
    await press(page, 'Done');
    // The cancelled bundle was the last one of a linked number, so that label goes with it.
    await page.getByText('Linked number', {exact: true}).waitFor({state: 'hidden'});
    assert.deepEqual(sandbox.customersOf('cancelRecurringBundle'), [LINKED]);

    await goTo(page, 'SettingsStack', 'PaymethodsScreen');
    await press(page, 'Add card');
    await payOnPage(page);
    await arriveAt(page, 'HomeScreen');
    await goTo(page, 'SettingsStack', 'PaymethodsScreen');
    await press(page, /ending with 1111/);
    await press(page, 'Delete card');
    // A double click must still delete once, which the count of calls below confirms.
    await (await read(button(page, 'Yes'))).dblclick();
    await see(page, 'Card ending with 1111 has been deleted.');
    await press(page, 'Done');
    await see(page, 'a card yet.');
    assert.equal(sandbox.calls('deleteCard').length, 1);
  },
);

journey('the card of a flexible plan is changed', async ({page, sandbox, open}) => {
  sandbox.state.config.TOGGLE_APP_RATING = 'false';
  await open({as: 'flexible', path: '/settings/PaymethodsScreen'});
  await press(page, /ending with 4242/);
  await press(page, 'Change card');
  await see(page, 'Do you want to change cards for your Plexano payments?');
  // This button belongs to the question and has the name of the one pressed before, so the
  // question is awaited first.
  await press(page, 'Change card');
  await press(page, 'Yes');
  await see(page, 'Visa ending with 4242 has been deleted.');
  // The old card has been deleted by now, and the new one is added in a second step, on the
  // payment page.
  await (await read(page.getByTestId('plexano-primary-button-button'))).click();
  await payOnPage(page);
  await arriveAt(page, 'HomeScreen');
  await goTo(page, 'SettingsStack', 'PaymethodsScreen');
  await see(page, '• • • • 1111');
  assert.equal(sandbox.calls('addPlexanoCard').length, 1);
});
