/*
 * Checks the home screen: what it shows to different subscribers, which screens its cards open,
 * how often it asks the services, and what it tells when they fail. Journeys change the sandbox's
 * state or faults and then look for the effect on the page and in the request journal. A change of
 * state shows only after the app has asked for the dashboard again, by coming back to the home
 * screen, a refresh or a pull. Counts of dashboard calls therefore depend on the steps before
 * them.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {eventually, journey, press, see} from './harness';
import {arriveAt} from './navigation';
import {signIn} from './signIn';

/** Room for all balance cards side by side. */
const WIDE = {width: 1440};
const FAILURE = "Balances couldn't load";

/**
 * Gives the sandbox's own line, not a copy, so a journey can assign to it and the next dashboard
 * answer follows. The assertion stops a journey early if the line is missing.
 */
function prepaidLine({state}: Sandbox) {
  const line = state.lines.find(({msisdn}) => msisdn === '27830000001');
  assert.ok(line);
  return line;
}

async function pull(page: Page) {
  await page.mouse.move(300, 90);
  await page.mouse.down();
  // The drag of 210 pixels is split into 8 moves, so the page sees a finger travelling and not a
  // single jump.
  await page.mouse.move(300, 300, {steps: 8});
  await page.mouse.up();
}

const homes = [
  ['prepaid', ['083 000 0001', 'R124,50', 'Best offers']],
  ['postpaid', ['083 000 0002', '13.50 GB', 'Unlimited', 'R1 249,50']],
  ['converged', ['083 000 0003', 'R186,00', 'R299,00']],
  ['business', ['083 000 0004', 'R56,00', 'Personal']],
  ['unlinked', ['Link your number to get started.']],
  ['disabled', ['Link a new number.']],
] as const;

for (const [name, texts] of homes) {
  journey(`the first sign-in of the ${name} subscriber shows their home`, async ({page, sandbox, open}) => {
    await open();
    await signIn(page, name);
    for (const text of texts) await see(page, text);

    // Subscribers without a usable number have only one text in the table, which is how they are
    // told apart. A second text for one of them would turn the checks below around.
    const hasNumber = texts.length > 1;
    assert.equal(await page.getByText('Discover').count(), hasNumber ? 1 : 0);
    assert.equal(sandbox.calls('dashboard').length, hasNumber ? 1 : 0);
    // This call may come after the texts are on the screen, hence the repeated check. The disabled
    // subscriber has no number to show, yet is still expected to make it.
    await eventually(() => assert.equal(sandbox.calls('rewardsECheck').length, name === 'unlinked' ? 0 : 1));
  });
}

journey('the first balance waits for nothing but the dashboard', async ({page, sandbox, open}) => {
  // Every service keeps silent except the two that are exempted next. If the balance waited for
  // any other, it would not appear.
  sandbox.fail('*', {reply: 'silence'});
  sandbox.fail('configs', {});
  sandbox.fail('dashboard', {});
  await open({as: 'prepaid'});
  await see(page, 'R124,50');

  // Entries without a status were never answered. The comparison also fixes the order: the
  // configuration first, then the dashboard.
  const answered = sandbox.journal.filter(entry => entry.status).map(entry => entry.path);
  assert.deepEqual(answered, ['/kxl/v1/configs', '/profile/v1/dashboard']);
});

async function assertNoRequestTwice(page: Page, {journal}: Sandbox) {
  await see(page, 'Best offers');
  // Late requests have to be in the journal before it is compared, or a repeated one could be
  // missed.
  await page.waitForLoadState('networkidle');
  // A request counts as the same if path, `summarize_assets` and activity agree, so one path may
  // be called for different activities. Missing parts become empty text.
  const requests = journal.map(({path, query, body}) =>
    [path, query.summarize_assets, (body as {activity?: string} | undefined)?.activity].join(' '),
  );
  // A set drops repeats, so the two lists are equal only if there were none.
  assert.deepEqual(requests, [...new Set(requests)]);
}

/** Presses each card, checks which screen opens, and comes back. */
async function visitEach(page: Page, cards: readonly (readonly [string | RegExp, string])[]) {
  for (const [card, screen] of cards) {
    await press(page, card);
    await arriveAt(page, screen);
    await page.goBack();
    await arriveAt(page, 'HomeScreen');
  }
}

/**
 * Names are the full names of the buttons, as `press` matches strings exactly. In the pattern,
 * `\s` accepts any kind of space between the thousands.
 */
const targets = {
  prepaid: [
    ['Kreda, R50', 'BuyKredaScreen'],
    ['Buy, Kreda', 'BuyKredaScreen'],
    ['Airtime, R124,50', 'BalancesScreen'],
    ['Buy, Airtime', 'BuyAirtimeScreen'],
    ['Data, 2.30 GB', 'BalancesScreen'],
    ['Buy, Data', 'BuyDataScreen'],
    ['Voice, 42 Min', 'BalancesScreen'],
    ['Buy, Voice', 'BuyVoiceScreen'],
    ['SMS, 87 SMS', 'BalancesScreen'],
    ['Buy, SMS', 'BuySmsScreen'],
    [/^HelvoBucks, HB 1\s280$/, 'HelvoBucksScreen'],
    ['Redeem, HelvoBucks', 'HelvoBucksBundleScreen'],
    ['Weekly 2 GB, R29', 'PayScreen'],
  ],
  postpaid: [
    ['Bill so far, R1 249,50', 'AccountManagementScreen'],
    ['Register, HelvoBucks', 'HelvoBucksScreen'],
    ['See more', 'BuyDataScreen'],
  ],
} as const;

journey(
  'a prepaid start asks once, each card opens its screen, and coming back brings an advance that is due',
  async ({page, sandbox, open}) => {
    await open({as: 'prepaid'});
    await assertNoRequestTwice(page, sandbox);
    await visitEach(page, targets.prepaid);
    // One call for the start and one for each return: 13 cards make 14.
    await eventually(() => assert.equal(sandbox.calls('dashboard').length, 1 + targets.prepaid.length));

    // The advance of 3250 cents appears as R32,50, but only after a new dashboard answer. The
    // visit to the airtime screen is there to cause one.
    prepaidLine(sandbox).advanceDueCents = 3250;
    await visitEach(page, [['Buy, Airtime', 'BuyAirtimeScreen']]);
    await press(page, 'Kreda, R32,50, Due');
    await see(page, 'Recharge with R32,50 airtime to settle your outstanding Kreda balance.');
    await press(page, 'Recharge now');
    await arriveAt(page, 'BuyAirtimeScreen');
  },
  WIDE,
);

journey(
  'a postpaid start asks once, and its cards and, without campaigns, the lone banner open their screens',
  async ({page, sandbox, open}) => {
    // Has to be set before the app opens and reads its configuration. The value is a string, not a
    // boolean.
    sandbox.state.config.FEATURE_NEW_DESIGN_CAMPAIGN_BANNER = 'false';
    await open({as: 'postpaid'});
    await assertNoRequestTwice(page, sandbox);
    await see(page, 'Double your data');
    // The missing campaign is checked after the banner has appeared; before that, its absence
    // would prove nothing.
    assert.equal(await page.getByText('Going away?').count(), 0);
    assert.equal(await page.getByRole('button', {name: 'Pay, Bill so far'}).count(), 0);
    await visitEach(page, targets.postpaid);
    await eventually(() => assert.equal(sandbox.calls('dashboard').length, 1 + targets.postpaid.length));
  },
  WIDE,
);

journey(
  'the bill card opens the bill so far, and its button the one that is due, until that is paid',
  async ({page, sandbox, open}) => {
    await open({as: 'converged'});
    // The card and its button lead to different bills: this one is not yet due, the one behind
    // "Pay" is in arrears.
    await press(page, 'Bill so far, R299,00');
    await see(page, 'Not yet due');
    await page.goBack();
    await press(page, 'Pay, Bill so far');
    await see(page, 'Your account is in arrears.');
    await press(page, 'Pay Now');
    await page.frameLocator('iframe').getByRole('button', {name: 'Pay R299,00'}).click();
    await see(page, 'Paid up.');
    await press(page, 'Back');
    await arriveAt(page, 'HomeScreen');
    // Paying does not remove the button by itself at once, so the wait covers the time until the
    // home screen has caught up.
    await page.getByRole('button', {name: 'Pay, Bill so far'}).waitFor({state: 'detached'});
    assert.equal(sandbox.calls('makePayment').length, 1);
  },
  WIDE,
);

journey(
  'the hot spot opens only on the phone that holds the SIM card, and can be bought again after a period',
  async ({page, sandbox, open}) => {
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({latitude: -26.2, longitude: 28});
    const line = prepaidLine(sandbox);
    // The SIM card is in another phone, and the last period ended a minute ago, so the hot spot is
    // for sale again but must not open here.
    Object.assign(line, {handset: 'Another phone', hotspotUntil: Date.now() - 60_000});
    await open({as: 'prepaid'});

    await press(page, 'Buy, Spotlo');
    await see(page, 'SIM Validation');
    await press(page, 'Cancel');
    await arriveAt(page, 'HomeScreen');

    // Without another handset on record, the same press gets through to the page in the frame.
    line.handset = undefined;
    await press(page, 'Buy, Spotlo');
    await page.frameLocator('iframe').getByRole('button').first().waitFor();
  },
  WIDE,
);

journey(
  'a failing gateway is told, a refresh brings all back, a pull asks once, and a failed one keeps the old balances',
  async ({page, sandbox, open}) => {
    sandbox.fail('*', {status: 503, reply: 'html'});
    sandbox.fail('configs', {});
    await open({as: 'prepaid'});
    await see(page, FAILURE);
    // A failure must also end the loading: no progress bar may be left.
    await eventually(async () => assert.equal(await page.getByRole('progressbar').count(), 0));

    sandbox.heal();
    await press(page, 'Refresh');
    for (const text of ['R124,50', 'Thandi', 'Weekly 2 GB', 'Double your data']) await see(page, text);
    assert.equal(await page.getByText(FAILURE).count(), 0);

    prepaidLine(sandbox).airtimeCents = 450;
    await pull(page);
    await see(page, 'R4,50');
    await see(page, /^Low$/);
    // The failed start, the refresh and the pull make three, so a pull asks once and the failed
    // start was not repeated unasked.
    assert.equal(sandbox.calls('dashboard').length, 3);

    // Cuts the connection only after new balances were shown, since those are what must stay on
    // the screen beside the warning.
    sandbox.fail('*', {reply: 'offline'});
    await pull(page);
    await see(page, 'These balances may be out of date.');
    await see(page, 'R4,50');
  },
);
