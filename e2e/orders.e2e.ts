import assert from 'node:assert/strict';
import {setTimeout as sleep} from 'node:timers/promises';
import type {Locator, Page} from 'playwright-core';
import type {DemoName} from '../sandbox/state/users';
import {button} from './controls';
import {eventually, holdBack, journey, press, read, see, type Visit} from './harness';
import {goHome, goTo} from './navigation';
import {field} from './signIn';

type Control = {
  name: string;
  operation: string;
  /** Leads from the home screen to the control. */
  reach: (page: Page) => Promise<Locator>;
  /** It comes up with the last step that leads there. The others have stood there, or are enabled by typing. */
  comesUp?: true;
  /** It can be pressed where it is once the back key has taken the loader away. The others are reached anew. */
  staysUsable?: boolean;
};

const sheets = (page: Page) => page.locator('[aria-modal]').filter({visible: true});
/** The app's loader, not the one that a busy sheet shows above its locked buttons. */
const loader = (page: Page) =>
  sheets(page)
    .filter({hasNot: page.getByRole('button')})
    .getByRole('progressbar')
    .first();

/** Opens a screen and presses the buttons in turn, but for the last, which is the control. */
const via =
  ([stack, screen, params]: [string, string, object?], ...names: (string | RegExp)[]) =>
  async (page: Page) => {
    await goTo(page, stack, screen, params);
    for (const name of names.slice(0, -1)) await press(page, name);
    return button(page, names.at(-1)!);
  };

const filledIn = (label: string, text: string, reach: Control['reach']) => async (page: Page) => {
  const control = await reach(page);
  await field(page, label).fill(text);
  return control;
};

const older = (params: object): [string, string, object] => ['RechargeStack', 'RechargeScreen', params];
const PLAN: [string, string] = ['ProductsStack', 'ProductsScreen'];

const ofFlexiblePlan = (name: string, answer?: string) => async (page: Page) => {
  await (await via(PLAN, '083 000 0100', /number, 083 000 0101/)(page)).click();
  await button(page, '083 000 0101').waitFor();
  if (!answer) return button(page, name);
  await press(page, name);
  return sheets(page).getByRole('button', {name: answer, exact: true});
};

async function reachFrequency(page: Page) {
  await goTo(page, 'BuyStack', 'BuySmsScreen');
  await (await read(page.getByTestId('collapsable-recharge-card').getByText('R25,00'))).click();
  return page.getByRole('radio', {name: /Recurring/});
}

async function reachRegistration(page: Page) {
  await (await via(['ProductsStack', 'TribeoMigration'], 'Register for Tribeo')(page)).click();
  const question = (name: string) => page.getByRole('textbox', {name: `What's your ${name}`});
  const idNumber = `${String(new Date().getFullYear() - 20).slice(2)}01015009087`;
  for (const [name, text] of Object.entries({name: 'Jo', surname: 'Li', 'South African ID': idNumber})) {
    await question(name).fill(text);
    await press(page, 'Continue');
  }
  await question('eMail').fill('jo@example.com');
  return button(page, 'Continue');
}

/** Every control that places an order, in groups that share a start. No route shows instant recharge's swipe. */
const CONTROLS: [area: string, as: DemoName, Control[]][] = [
  [
    'the buy screens',
    'shopper',
    [
      {
        name: 'a bundle card',
        comesUp: true,
        operation: 'payment',
        reach: via(['BuyStack', 'BuyDataScreen'], /^500.00 MB, /),
        staysUsable: true,
      },
      {
        name: 'a roaming card',
        comesUp: true,
        operation: 'payment',
        reach: via(['BuyStack', 'BuyRoamingScreen'], 'Kenya', /R99,00/),
        staysUsable: true,
      },
      {name: 'a frequency', comesUp: true, operation: 'payment', reach: reachFrequency, staysUsable: true},
      {
        name: 'airtime',
        operation: 'makePayment',
        reach: via(['BuyStack', 'BuyAirtimeScreen'], 'R30', 'Buy now'),
      },
      {
        name: 'a voucher',
        operation: 'voucherPinRecharge',
        reach: filledIn('Voucher PIN', '1111222233334444', via(['BuyStack', 'VoucherRecharge'], 'Redeem voucher')),
      },
      {
        name: 'an advance',
        comesUp: true,
        operation: 'loan',
        reach: via(['BuyStack', 'BuyKredaScreen'], /^R20,00, /, 'Buy'),
      },
    ],
  ],
  [
    'the checkout and the older recharge screen',
    'shopper',
    [
      {
        name: 'a payment method',
        comesUp: true,
        operation: 'payment',
        reach: via(older({bundleType: 'Data'}), 'Buy now', /^Kuvo/),
        staysUsable: true,
      },
      {
        name: 'a confirmed payment with airtime',
        comesUp: true,
        operation: 'payment',
        reach: via(older({bundleType: 'Data'}), 'Buy now', /^Airtime, /, 'Buy'),
      },
      {
        name: 'airtime',
        operation: 'makePayment',
        reach: filledIn('Airtime amount', '20', via(older({bundleType: 'Airtime'}), 'Buy now')),
      },
      {
        name: 'a voucher',
        operation: 'voucherPinRecharge',
        reach: filledIn('Voucher PIN', '1111222233334444', via(older({bundleType: 'Voucher'}), 'Redeem voucher')),
      },
      {
        name: 'an advance',
        operation: 'loan',
        reach: via(older({bundleType: 'Data', isKreda: true}), 'Buy with Kreda', 'Buy now', 'Buy'),
      },
    ],
  ],
  [
    'plans',
    'switcher',
    [
      {
        name: 'a missed payment on the home screen',
        operation: 'plexanoPayment',
        reach: async page => page.getByText('Pay now').filter({visible: true}),
        staysUsable: true,
      },
      {name: 'a missed payment on the plan page', operation: 'plexanoPayment', reach: ofFlexiblePlan('Pay now')},
      {
        name: 'a change of plan',
        comesUp: true,
        operation: 'changePricePlan',
        reach: via(PLAN, 'Change plan', /^Orvane Vrylo/, 'Switch plan'),
      },
      {name: 'the end of a plan', operation: 'cancelPricePlan', reach: ofFlexiblePlan('Cancel plan', 'Cancel plan')},
      {
        name: 'the withdrawal of a change',
        operation: 'cancelPlanSchedule',
        reach: ofFlexiblePlan('Cancel plan change', 'Cancel change'),
      },
      {name: 'the youth plan', operation: 'tribeoMigrationRegistration', reach: reachRegistration},
    ],
  ],
  [
    'rewards',
    'rewarded',
    [
      {
        name: 'a gift',
        operation: 'redeemGift',
        reach: via(['RewardsStack', 'GiftScreen'], /Kilomark prize/, 'Claim'),
      },
      {
        name: 'a bundle for points',
        comesUp: true,
        operation: 'purchaseLoyaltyOffers',
        reach: via(['RewardsStack', 'HelvoBucksBundleScreen'], /HB \d/, 'Buy'),
      },
    ],
  ],
  [
    'billing',
    'holder',
    [
      {
        name: 'an outstanding bill',
        comesUp: true,
        operation: 'makePayment',
        reach: via(['AccountManagementStack', 'AccountManagementScreen', {index: 0}], 'Pay Now'),
      },
    ],
  ],
];

async function backToHome(page: Page) {
  await goHome(page);
  // Only a result sheet outlasts its screen.
  await eventually(async () => {
    const close = sheets(page).getByRole('button').last();
    // A loader has none.
    if (await close.isVisible()) await (await read(close, 1000)).click({timeout: 1000});
    assert.equal(await sheets(page).count(), 0);
  });
}

async function placesOneOrder({page, sandbox}: Visit, {operation, reach, staysUsable}: Control) {
  const before = sandbox.calls(operation).length;
  const orders = () => sandbox.calls(operation).slice(before);
  const release = holdBack(sandbox, operation);

  let control = await reach(page);
  await control.click({trial: true});
  // Home goes on loading for a while, and what has just moved sells nothing: then people tap again.
  for (let attempt = 0; attempt < 3 && orders().length === 0; attempt++) {
    await read(control);
    // Both taps at once: on a busy machine a second one of its own could arrive after the back key.
    await control.evaluate((element: HTMLElement) => [element.click(), element.click()]);
    for (let waited = 0; waited < 1500 && orders().length === 0; waited += 50) await sleep(50);
  }
  await eventually(() => assert.equal(orders().length, 1, 'a double tap must place one order'));

  // The second tap may bring the loader, and must have done so before the back key.
  await page.evaluate('new Promise(drawn => setTimeout(() => requestAnimationFrame(() => setTimeout(drawn))))');
  if (staysUsable) await loader(page).waitFor();
  await eventually(async () => {
    await page.keyboard.press('Escape');
    await loader(page).waitFor({state: 'hidden', timeout: 5000});
  });
  if (!staysUsable) {
    await goHome(page);
    control = await reach(page);
  }

  // A button is off while an order runs. What can be pressed brings the loader back, which shows that the press has
  // arrived: one within half a second of the first may be ignored.
  await read(control);
  if (await control.isEnabled()) {
    await eventually(async () => {
      if (orders().length > 1 || (await loader(page).isVisible())) return;
      await control.click({timeout: 5000});
      await loader(page).waitFor({timeout: 2000});
    });
  }
  release();
  await eventually(() => assert.ok(orders().every(({status}) => status)));
  await loader(page).waitFor({state: 'hidden'});
  await backToHome(page);
  assert.deepEqual(
    orders().map(({status}) => status),
    [200],
  );
}

/**
 * Runs in the page: notes for each tap how long its target had stood there. The journey's own clock would not do, since a
 * busy machine delivers a tap late.
 */
const WATCH = `{
  const since = new WeakMap();
  window.rests = [];
  addEventListener('pointerdown', ({target, timeStamp}) => {
    const control = target.closest('[role=button], [role=radio]');
    window.rests.push(timeStamp - (since.get(control) ?? timeStamp));
  }, true);
  const look = now => {
    for (const control of document.querySelectorAll('[role=button], [role=radio]')) {
      const {x, y, width, height} = control.getBoundingClientRect();
      const isOnTop = control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      if (!isOnTop || control.ariaDisabled === 'true') since.delete(control);
      else if (!since.has(control)) since.set(control, now);
    }
    requestAnimationFrame(look);
  };
  look(performance.now());
}`;

async function sellsOnlyWhatWasRead({page, sandbox}: Visit, {operation, reach}: Control) {
  const before = sandbox.calls(operation).length;
  const orders = () => sandbox.calls(operation).length - before;
  const control = await reach(page);
  // Playwright's own waiting looks ever less often.
  const latest = Date.now() + 30_000;
  while (!(await control.isVisible())) {
    assert.ok(Date.now() < latest, `${control} did not come up`);
    await sleep(10);
  }
  const {x, y, width, height} = (await control.boundingBox())!;
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  for (const pause of [50, 150, 150]) {
    await sleep(pause);
    await tap();
  }
  await sleep(1050);
  const rests = (await page.evaluate('rests.splice(0)')) as number[];
  if (rests.slice(-3).every(rest => rest < 480)) {
    assert.equal(orders(), 0, 'a tap within half a second must order nothing');
  }
  // The app and the journey may judge a tap close to half a second differently.
  if (orders() === 0) await tap();
  await eventually(() => assert.equal(orders(), 1, 'a tap after a second must order'));
  await loader(page).waitFor({state: 'hidden'});
  await backToHome(page);
}

for (const [area, as, controls] of CONTROLS) {
  const tryEach = (check: typeof placesOneOrder, tried: Control[]) => async (visit: Visit) => {
    const {config} = visit.sandbox.state;
    config.TOGGLE_APP_RATING = 'false';
    // So that the cards of the buy screens pay at once.
    config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = undefined;
    await visit.open({as});
    await see(visit.page, 'Balances');
    await visit.page.evaluate(WATCH);
    for (const control of tried) {
      await check(visit, control).catch(cause => {
        throw new Error(`${control.name}: ${cause.message}`, {cause});
      });
    }
  };
  journey(
    `${area}: pressed twice, and again after the back key, each control places one order`,
    tryEach(placesOneOrder, controls),
  );
  journey(
    `${area}: tapped again and again, what has just come up orders nothing until it has stood there`,
    tryEach(
      sellsOnlyWhatWasRead,
      controls.filter(control => control.comesUp),
    ),
    {width: 360, height: 740},
  );
}

journey('a finger that holds on where an offer was buys nothing until it pauses, and is told so', async visit => {
  const {page, sandbox, open} = visit;
  await open({as: 'prepaid'});
  const offer = page.getByText('Weekly 120 Min');
  // Brings it into sight, and waits until it rests.
  await (await read(offer)).click({trial: true});
  const {x, y, width, height} = (await offer.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  async function hold(time: number) {
    await page.mouse.down();
    await sleep(time);
    await page.mouse.up();
  }

  await hold(100);
  const notice = page.getByText('Nothing was chosen.');
  for (let times = 0; times < 6 && !(await notice.isVisible()); times++) await hold(1100);
  await notice.waitFor({timeout: 1000});
  assert.equal(sandbox.calls('payment').length, 0);
  await sleep(1050);
  await hold(1100);
  await eventually(() => assert.equal(sandbox.calls('payment').length, 1));
});
