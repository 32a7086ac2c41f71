/*
 * Links numbers, changes the default one and checks for whom the app makes its requests when
 * several numbers are in play. Screens show the outcome, while the sandbox's journal proves which
 * calls were made, in what order and for which number. Journeys change the sandbox's users and
 * lines before the app loads them. Failures limited to one time let the same press succeed on a
 * second try.
 */
import assert from 'node:assert/strict';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {newLine} from '../sandbox/state/lines';
import {button, pickNumber, pressUntilCalled, pressUntilSeen, switchNumber} from './controls';
import {eventually, holdBack, journey, press, read, see} from './harness';
import {goTo} from './navigation';

const LINKED_NUMBERS = '/settings/linked-numbers';
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';

const seeHomeOf = (page: Page, number: string) =>
  page.getByRole('button', {name: `${number}, linked numbers`}).waitFor();

/**
 * Gives one name per matching request, in the order of the journal; requests matching no name drop
 * out.
 */
const operationsOf = (sandbox: Sandbox, ...names: string[]) =>
  sandbox.journal.flatMap(({path}) => names.filter(name => path.endsWith(name)));

journey('a first number is linked, at the second try', async ({page, sandbox, open}) => {
  // The held answer keeps the button in its disabled state long enough to be seen.
  const release = holdBack(sandbox, 'linkAccount', {status: 400, times: 1});
  await open({as: 'unlinked'});
  await see(page, 'Link your number to get started.');

  // The second click must not send another request; the order checked at the end has one link call
  // for each of the two tries.
  await page.getByRole('button', {name: 'Link a number'}).dblclick();
  await page.getByRole('button', {name: 'Link a number', disabled: true}).waitFor();
  release();
  await see(page, TECHNICAL_ISSUE);
  await press(page, 'Done');

  await press(page, 'Link a number');
  await see(page, 'Your number has been linked.');
  // The link is made, but tokens are renewed only after "Done", which the next journey relies on.
  assert.equal(sandbox.calls('oauth/token').length, 0);
  await press(page, 'Done');

  await seeHomeOf(page, '083 000 0021');
  // The refused link renews nothing. After the successful one the tokens come first and the
  // configuration is then loaded again.
  const order = operationsOf(sandbox, 'configs', 'linkAccount', 'oauth/token');
  assert.deepEqual(order, ['configs', 'linkAccount', 'linkAccount', 'oauth/token', 'configs']);
});

journey('a link after which the tokens cannot be renewed ends at the login', async ({page, sandbox, open}) => {
  await open({as: 'unlinked'});
  await press(page, 'Link a number');
  await see(page, 'Your number has been linked.');
  // Done between the link and "Done", so the link itself succeeds and just the renewal fails.
  sandbox.state.refreshTokens.clear();
  await press(page, 'Done');

  await see(page, /log in/i);
  // The configuration is not loaded a second time, because the failed renewal ends the session
  // first.
  assert.equal(sandbox.calls('configs').length, 1);
});

journey('a failed list is loaded again, and the last of twenty numbers is linked', async ({page, sandbox, open}) => {
  // Makes the numbers 27830000110 to 27830000126. With the two the user already has that gives 19,
  // one below the limit of 20.
  const lines = Array.from({length: 17}, (_, index) => newLine(`278300001${10 + index}`));
  sandbox.state.lines.push(...lines);
  sandbox.user('prepaid').numbers.push(...lines.map(line => line.msisdn));
  sandbox.fail('userLinkedNumbers', {reply: 'html'});
  await open({as: 'prepaid', path: LINKED_NUMBERS});
  await see(page, 'Your Link numbers couldn’t load.');

  sandbox.heal();
  await pressUntilSeen(page, 'Refresh', '19 LINKED NUMBERS.');

  // The wait for the new tab starts before the press; started afterwards, it could miss a tab that
  // opens at once.
  const [linking] = await Promise.all([page.context().waitForEvent('page'), press(page, 'Link a number')]);
  // The app starts twice in that tab: for the page's answer, and again with the new tokens.
  linking.setDefaultTimeout(45_000);
  await linking.getByLabel('Cellphone number').fill('083 000 0022');
  await press(linking, 'Link number');
  await seeHomeOf(linking, '083 000 0001');
  await linking.close();

  // The first tab does not learn of the link by itself here, so the list is loaded again by hand.
  await press(page, 'Refresh now');
  await see(page, "You've reached your limit of 20 linked numbers.");
  await see(page, '083 000 0022');
  assert.equal(await page.getByText('Link a number').count(), 0);
});

journey('the default number changes, after a refusal', async ({page, sandbox, open}) => {
  await open({as: 'prepaid'});
  await see(page, 'Helvo Thandi');
  await press(page, '083 000 0001, linked numbers');
  await press(page, '083 000 0011');
  // Cancelling must send nothing, which the two requests counted at the end confirm.
  await press(page, 'Cancel');
  await page.getByRole('dialog').waitFor({state: 'detached'});

  sandbox.fail('UpdateDefaultNumber', {status: 400, times: 1});
  await press(page, '083 000 0011');
  await press(page, 'Set default');
  await see(page, 'Please try set your default number later.');
  await press(page, 'Done');

  await press(page, '083 000 0011');
  // A double click counts as one request: with the refused try before it, the total below is two.
  await (await read(page.getByRole('button', {name: 'Set default'}))).dblclick();
  await see(page, 'Your default number has been updated.');
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Default number, 083 000 0011'}).waitFor();
  await press(page, 'Close');

  await seeHomeOf(page, '083 000 0011');
  await see(page, 'R8,30');
  const request = {msisdn: '27830000011', status: 'Enabled', isAccountHolder: false};
  assert.deepEqual(sandbox.bodiesOf('UpdateDefaultNumber'), [request, request]);
});

journey('a number is linked in the same tab when the browser lets no other come up', async ({page, open}) => {
  // A null result is what a browser gives for a blocked window, and the app must then continue in
  // this tab.
  await page.addInitScript('window.open = () => null');
  await open({as: 'prepaid', path: LINKED_NUMBERS});
  await press(page, 'Link a number');
  await page.getByLabel('Cellphone number').fill('083 000 0022');
  await press(page, 'Link number');
  await seeHomeOf(page, '083 000 0001');
});

journey('with a disabled default number, another linked number can be chosen', async ({page, sandbox, open}) => {
  // Gives the user a second number to choose; without it there would be no replacement for the
  // disabled one.
  sandbox.user('disabled').numbers.push('27830000023');
  await open({as: 'disabled'});
  await see(page, 'Set a new number as your default.');

  await press(page, 'Select number');
  await see(page, 'Select a default number.');
  // Opened for choosing, the list leaves out refreshing and linking.
  assert.equal(await page.getByText(/Refresh now|Link a number/).count(), 0);
  await press(page, '083 000 0023');
  await press(page, 'Set default');
  await press(page, 'Done');
  await page.getByRole('button', {name: 'Default number, 083 000 0023'}).waitFor();
  await press(page, 'Close');

  await seeHomeOf(page, '083 000 0023');
});

journey('a stranger who is bought for is met by no page that manages something', async ({page, sandbox, open}) => {
  await open({as: 'sharer', path: '/landing-buy-screen'});
  await press(page, 'Buy for another');
  await pickNumber(page, '083 000 0021');
  // Waits until the shop really works for the stranger, otherwise the checks below would prove
  // nothing.
  await eventually(() => assert.equal(sandbox.customersOf('catalogue').at(-1), '27830000021'));
  // Empties the same array in place, so the final search covers just the requests made after the
  // purchase page.
  sandbox.journal.length = 0;

  await goTo(page, 'DataShareStack', 'NewDataShareManageScreen');
  await press(page, 'Add a contact');
  await pickNumber(page, '083 000 0069');
  await press(page, 'Done');
  // The request may not have been sent yet, so a missing one fails this round and is looked for
  // again.
  await eventually(() => {
    const [request] = sandbox.bodiesOf('v2/beneficiary');
    assert.equal((request as {ownerMsisdn?: string} | undefined)?.ownerMsisdn, '27830000060');
  });
  for (const [stack, screen, operation] of [
    ['RewardsStack', 'GiftScreen', 'myGifts'],
    ['RewardsStack', 'HelvoBucksScreen', 'loyaltyPointsBalance'],
    ['SettingsStack', 'OutOfBundleScreen', 'oob/usageStatus'],
  ] as const) {
    await goTo(page, stack, screen);
    await eventually(() => assert.equal(sandbox.customersOf(operation).at(-1), '27830000060'));
  }
  // Searches whole journal entries, so the stranger's number would be found in a path, a header or
  // a body alike.
  assert.doesNotMatch(JSON.stringify(sandbox.journal), /27830000021/);
});

journey('usage opens the shop for the number that it shows', async ({page, sandbox, open}) => {
  // An empty list of bundles puts this line in the state in which the usage page offers
  // "Recharge".
  sandbox.state.lines.find(({msisdn}) => msisdn === '27830000011')!.bundles = [];
  await open({as: 'prepaid'});
  for (const flag of ['true', 'false']) {
    // Set before the app is opened again, so both designs of the shop are tried with the same
    // steps.
    sandbox.state.config.FEATURE_NEW_DESIGN_BUY = flag;
    await open({path: '/balances'});
    await goTo(page, 'BalancesStack', 'BalancesScreen', {currentIndex: 0});
    await switchNumber(page, '083 000 0001', '083 000 0011');
    await press(page, 'Recharge');
    await see(page, 'Purchasing for 083 000 0011');
    assert.equal(sandbox.customersOf('catalogue').at(-1), '27830000011');
  }
});

journey(
  'a missed payment leads to its page after a failure; a card without an address says so and can be closed',
  async ({page, sandbox, open}) => {
    const user = sandbox.user('converged');
    const missedPayments = user.notices;
    // The extra card has empty content and therefore no address to open. The original list is kept
    // aside to compare with after the card is closed.
    user.notices = [{appletId: 'UPGRADE_APPLET', message: 'Time for a new phone.', content: []}, ...missedPayments];
    sandbox.fail('plexanoPayment', {status: 500, times: 1});
    await open({as: 'converged'});
    await pressUntilSeen(page, /Pay now$/, TECHNICAL_ISSUE);
    await press(page, 'Done');
    // The failure was used up by the first press, so this one reaches the payment page in its
    // frame.
    await pressUntilCalled(button(page, /Pay now$/), sandbox, 'plexanoPayment');
    await page
      .frameLocator('iframe')
      .getByRole('button', {name: /^Pay R/})
      .waitFor();
    await page.goBack();
    await page.locator('iframe').waitFor({state: 'detached'});

    await press(page, 'Time for a new phone.');
    await see(page, 'This page is not available.');
    assert.equal(await page.locator('iframe').count(), 0);

    await press(page, 'Close: Time for a new phone.');
    // Closing must remove that one card from the user's notices and leave the missed payment in
    // place.
    await eventually(() => assert.deepEqual(user.notices, missedPayments));
    assert.equal(await page.getByText('Time for a new phone.').count(), 0);
  },
  {width: 1000},
);
