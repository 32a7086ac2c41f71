/*
 * Walks through the account management screens: paying a bill, changing limits, reading and
 * sending documents, and switching out-of-bundle settings. Most journeys start in openBilling,
 * which signs in a demo user and opens one tab, and then mix screen checks with checks of what the
 * sandbox received. sendOnce carries the rule shared by the changing actions: a double press sends
 * one request. Sandbox failures stay in force until heal is called or their number of times is
 * used up, so each journey places them right before the step that should meet them.
 */
import assert from 'node:assert/strict';
import {readFile} from 'node:fs/promises';
import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import type {Page} from 'playwright-core';
import type {DemoName} from '../sandbox/state/users';
import {button, noSheet, switchNumber, tab} from './controls';
import {eventually, holdBack, journey, press, read, see, type Visit} from './harness';
import {arriveAt, goTo} from './navigation';

const HOLDER = '27830000171';
const SECOND = '27830000172';

/**
 * Counts back from the current month: run in May, 1 gives April with its year.
 */
const monthName = (back: number) => format(subMonths(Date.now(), back), 'MMMM yyyy');
/**
 * Matches a row whose name starts with the month and a comma; without an argument that is last
 * month.
 */
const month = (back = 1) => new RegExp(`^${monthName(back)}, `);

/**
 * The index picks the tab to start on: 0 shows the current bill, 2 the limits, 3 the billing
 * details and 6 the itemised bills for an account holder. The rating question is switched off
 * before the app opens, so that it can't cover a later step.
 */
async function openBilling({page, sandbox, open}: Visit, as: DemoName, index = 0) {
  sandbox.state.config.TOGGLE_APP_RATING = 'false';
  await open({as});
  await goTo(page, 'AccountManagementStack', 'AccountManagementScreen', {index});
}

async function closeSheet(page: Page, name = 'Close') {
  await press(page, name);
  await noSheet(page);
}

/** Presses twice, and lets the answer come only once the button is locked. */
async function sendOnce({page, sandbox}: Visit, name: string, operation: string, status?: number) {
  // Calls add up over a journey, so the new ones are counted from here.
  const before = sandbox.calls(operation).length;
  // The answer waits for release(), which keeps the button in its locked state long enough to be
  // observed. A given status makes that one answer a failure.
  const release = holdBack(sandbox, operation, {status, times: 1});
  const locked = page.getByRole('button', {name, exact: true, disabled: true});
  await (await read(button(page, name))).dblclick();
  await locked.waitFor();
  // Release only after the request has arrived; the locked button alone doesn't show that it was
  // sent.
  await eventually(() => assert.ok(sandbox.calls(operation).length > before));
  release();
  // A status appears once the call has been answered. Counting only then gives a second request
  // from the double press time to show up.
  await eventually(() => assert.ok(sandbox.calls(operation).at(-1)?.status));
  assert.equal(sandbox.calls(operation).length, before + 1);
}

async function download(page: Page, row = 'Download now') {
  // The wait starts together with the press, because a download that began before anyone listened
  // would be missed.
  const [file] = await Promise.all([page.waitForEvent('download'), press(page, row)]);
  assert.match(file.suggestedFilename(), /^\d+\.pdf$/);
  // Latin-1 turns each byte into one character, so the PDF can be searched as text without binary
  // parts being spoiled.
  return readFile(await file.path(), 'latin1');
}

/**
 * Needs the sheet with the ways to receive a document to be open. An address without a top-level
 * domain is refused before anything is sent; one with spaces around it is accepted, and the
 * confirmation later shows it trimmed.
 */
async function mail(visit: Visit, status?: number) {
  await press(visit.page, 'eMail');
  await visit.page.getByRole('textbox').fill('nandi@example');
  await see(visit.page, 'Enter a valid eMail address');
  await visit.page.getByRole('textbox').fill(' nandi@example.com ');
  await sendOnce(visit, 'Submit', 'sendEmail', status);
}

journey('the bill of a linked number is paid by the default one, and home then buys for that', async visit => {
  const {page, sandbox} = visit;
  sandbox.state.config.FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN = undefined;
  sandbox.fail('overdueBills', {status: 500});
  await openBilling(visit, 'holder');
  await see(page, 'Your bill couldn’t load.');
  sandbox.heal();
  await page.getByText('Your bill couldn’t load.').hover();
  // Pulls the page down from the failed message to load the bill again.
  await page.mouse.down();
  await page.mouse.move(200, 800, {steps: 5});
  await page.mouse.up();
  await see(page, 'Your account is in arrears.');
  await sendOnce(visit, 'Pay Now', 'makePayment', 500);
  await see(page, 'There seems to be a technical issue.');
  await closeSheet(page, 'Done');

  await switchNumber(page, '083 000 0171', '083 000 0172');
  await see(page, 'Pay now to stay connected.');
  await press(page, 'Pay Now');
  const payNow = page.frameLocator('iframe').getByRole('button', {name: 'Pay R451,00'});
  await payNow.waitFor();
  // Set while the card page is open, so that going back leaves both the payment and the bill
  // unknown.
  sandbox.fail('overdueBills', {status: 500});
  await press(page, 'Back');
  await see(page, "We couldn't confirm your payment.");
  await see(page, 'Your bill couldn’t load.');
  // Until the bill has been read again there must be no way to pay it, or an already paid bill
  // could be paid twice.
  assert.equal(await button(page, 'Pay Now').count(), 0);
  sandbox.heal();
  await press(page, 'Try again');
  await sendOnce(visit, 'Pay Now', 'makePayment');
  // The locator is resolved anew at each use, so it finds the button in the second card page
  // although it was made for the first.
  await payNow.click();
  await see(page, 'Paid up.');
  const amount = {uom: 'R', displayName: 'R451,00', value: 451};
  // Three orders: the refused one for the holder's own bill, the one left unfinished, and the one
  // that was paid. The holder is the payer even where the bill belongs to the second number.
  assert.deepEqual(sandbox.customersOf('makePayment'), [HOLDER, HOLDER, HOLDER]);
  assert.deepEqual(sandbox.calls('makePayment').at(-1)?.body, {
    beneficiaryId: SECOND,
    bundleId: null,
    bundleType: 'Outstanding bill',
    bundlePrice: amount,
    validity: {filter: '1 months', displayName: '1 months'},
    bundleSize: amount,
    bundleOrigin: 'BILLING',
    quantity: 1,
  });

  await tab(page, 'Current').click();
  await see(page, 'Not yet due');
  // The number chosen for the overdue bill also holds on the Current tab.
  assert.equal(sandbox.customersOf('upcomingBill').at(-1), SECOND);
  await press(page, 'Close');
  await press(page, 'Buy, Data');
  await arriveAt(page, 'BuyDataScreen');
  await press(page, /^500.00 MB, /);
  await see(page, 'Your purchase was successful.');
  // The choice made in billing ends there: a purchase from home is again for the default number.
  assert.deepEqual(
    sandbox.calls('payment').map(({body}) => (body as {beneficiaryId: string}).beneficiaryId),
    [HOLDER],
  );
});

journey('the holder changes a bill limit and a spend limit', async visit => {
  const {page, sandbox} = visit;
  const field = page.getByLabel('New limit');
  await openBilling(visit, 'holder', 2);
  await press(page, 'Change bill limit of 083 000 0175');
  // Three amounts, three outcomes: 2001 is stopped in the form, 50 is sent but refused because
  // R91,30 has been spent, and 750 is accepted. The R1 250 left to allocate fits a credit limit of
  // 2000.
  await field.fill('2001');
  await see(page, 'This exceeds your credit limit');
  assert.ok(await button(page, 'Update').isDisabled());
  await field.fill('50');
  await sendOnce(visit, 'Update', 'manageCreditLimit');
  await see(page, 'R91,30 has already been spent this month.');
  await closeSheet(page, 'Retry');
  await field.fill('750');
  await sendOnce(visit, 'Update', 'manageCreditLimit');
  await closeSheet(page, 'Done');
  await see(page, 'You can allocate R1 250 more');

  await tab(page, 'Spend').click();
  sandbox.fail('usageLimit', {status: 500});
  await switchNumber(page, '083 000 0171', '083 000 0175');
  await see(page, 'Your usage limits couldn’t load.');
  sandbox.heal();
  await press(page, 'Try again');
  await press(page, 'Change spend limit');
  // The bill limit of 750 set above is now the ceiling of the spend limit.
  await see(page, 'From R0 to R750');
  await field.fill('600');
  await sendOnce(visit, 'Update', 'manageUsageLimit');
  await closeSheet(page, 'Done');
  // What remains of the new limit: 600 less the 91,30 already spent.
  await see(page, 'R508,70');
  assert.deepEqual(sandbox.customersOf('manageUsageLimit'), ['27830000175']);
});

journey('the details, and a statement and an invoice viewed, downloaded and mailed', async visit => {
  const {page, sandbox} = visit;
  sandbox.fail('fetchBillingAccount', {status: 500});
  await openBilling(visit, 'holder', 3);
  await see(page, 'Your billing details couldn’t load.');
  sandbox.heal();
  await press(page, 'Refresh');
  await see(page, 'Sandbox Bank');
  await press(page, 'BA0000171');
  await see(page, 'BA0000174');
  await closeSheet(page);

  await tab(page, 'Statements').click();
  await press(page, 'BA0000171');
  await see(page, 'Filter Accounts.');
  await closeSheet(page);

  for (const [name, type, title] of [
    ['Statements', 'statement', 'Orvane statement'],
    ['Invoices', 'invoice', 'Orvane tax invoice'],
  ] as const) {
    await tab(page, name).click();
    // The month six back is the oldest of the six rows and is not in the list until it has been
    // extended.
    await press(page, /^Show more/);
    await see(page, 'Showing 6 of 6');
    await press(page, month(6));
    await see(page, `Your ${type}`);
    await press(page, 'More');
    await see(page, `${monthName(6)} ${type}.`);
    const file = await download(page);
    // The header and end marker show that the file arrived whole, the title that it is the right
    // kind of document.
    assert.ok(file.startsWith('%PDF-') && file.includes(title) && file.endsWith('%%EOF\n'));
    await mail(visit);
    await see(page, `Your ${type} has been sent to nandi@example.com.`);
    await closeSheet(page);
    await press(page, 'Back');
  }

  sandbox.fail('*', {status: 500});
  await press(page, month());
  await see(page, 'Your document couldn’t load.');
  await closeSheet(page, 'Done');
  await arriveAt(page, 'AccountManagementScreen');
});

journey('the itemised bill of a second number has its own lines and document', async visit => {
  const {page, sandbox} = visit;
  await openBilling(visit, 'holder', 6);
  await switchNumber(page, '083 000 0171', '083 000 0174');
  await see(page, 'Showing 4 of 6');
  // Held back so that the Voice tab can be chosen while the lines are still loading; the choice
  // must survive their arrival.
  const release = holdBack(sandbox, 'detailedItemisedBills');
  await press(page, month(2));
  await tab(page, 'Voice').click();
  await page.getByRole('tab', {name: 'Voice', selected: true}).waitFor();
  release();
  await see(page, '27830000023');
  await tab(page, 'SMS').click();
  await see(page, "You don't have any sms bills for this month.");
  // One request served both the Voice and the SMS tab.
  assert.deepEqual(sandbox.customersOf('detailedItemisedBills'), ['27830000174']);
  await closeSheet(page);

  sandbox.fail('*', {status: 500});
  await press(page, month());
  await see(page, 'Your usage couldn’t load.');
  // A failed request must not be told as a month without use.
  assert.equal(await page.getByText("You don't have any").count(), 0);
  await press(page, month());
  await see(page, 'How would you like to receive this document?');
  await button(page, 'Try again').waitFor();
  sandbox.heal();
  // The pattern [^]* also crosses line breaks, which a dot would not. The number has to be that of
  // the chosen line, in its local form.
  assert.match(await download(page, 'Try again'), /itemised bill[^]*0830000174/);
  await mail(visit, 400);
  await see(page, 'Something went wrong.');
});

journey('a business holder changes no bill limit, and reads the itemised bill as a document', async visit => {
  const {page, sandbox} = visit;
  // Makes the browser report that it can't show PDFs itself. Init scripts run before the page's
  // own, so this has to precede the opening of the app.
  await page.addInitScript("Object.defineProperty(navigator, 'pdfViewerEnabled', {value: false})");
  await openBilling(visit, 'director', 2);
  await see(page, 'Allocated limits.');
  assert.equal(await page.getByText('CHANGE BILL LIMIT').count(), 0);
  await tab(page, 'Billing details').click();
  await see(page, 'monthly salary deduction');
  await tab(page, 'Statements').click();
  await see(page, 'Showing 4 of 6');
  assert.equal(await page.getByText('Cellphone numbers under the account').count(), 0);

  await tab(page, 'Itemised billing').click();
  await switchNumber(page, '083 000 0177', '083 000 0178');
  await press(page, month());
  await press(page, 'Get your document');
  await mail(visit);
  await eventually(() => assert.equal(sandbox.state.outbox.at(-1)?.subject, `Itemised bill for ${monthName(1)}`));
});

journey('a new account pays by card and has no documents; an unreadable one is told', async visit => {
  const {page} = visit;
  await page.addInitScript("Object.defineProperty(navigator, 'pdfViewerEnabled', {value: true})");
  await openBilling(visit, 'newcomer', 3);
  await see(page, 'Next payment date');
  await tab(page, 'Invoices').click();
  await see(page, "You don't have any invoice for this month.");
  // Valid base64 whose content is no PDF. The viewer is reported as present, so the error can only
  // come from the document itself.
  const document = {currentTransaction: {title: 'May'}, content: {content: btoa('<script>')}};
  await goTo(page, 'AccountManagementStack', 'ViewStatementInvoice', document);
  await see(page, 'Your document couldn’t load.');
});

journey('who holds no account has three tabs, and the spend limit alone', async visit => {
  const {page} = visit;
  await openBilling(visit, 'dependant');
  await see(page, 'Not yet due');
  await page.getByText('Limits', {exact: true}).click();
  await see(page, 'Remaining Spend');
  // Comparing the whole list also proves that the tabs for account holders are absent.
  const names = await page.getByRole('tab').evaluateAll(tabs => tabs.map(each => each.getAttribute('aria-label')));
  assert.deepEqual(names, ['Current', 'Limits', 'Itemised billing']);
});

journey('out-of-bundle use and alerts are switched for the number shown', async ({page, sandbox, open}) => {
  // The state is part of the locator, so waiting for toggle(name, true) waits until the switch has
  // turned on and is unlocked.
  const toggle = (name: string, checked: boolean, disabled = false) =>
    page.getByRole('switch', {name, checked, disabled});
  await open({as: 'holder'});
  await goTo(page, 'SettingsStack', 'OutOfBundleScreen');
  await toggle('Data out of bundle', false).click();
  await see(page, 'Airtime and spend limits will now be used at out-of-bundle rates when your data runs out.');
  await toggle('Data out of bundle', true).waitFor();

  const release = holdBack(sandbox, 'oob/manageStatus', {status: 400});
  await toggle('Voice usage alerts', false).dblclick();
  // The switch shows the new state, locked, before the service has answered; the refusal then
  // turns it back.
  await toggle('Voice usage alerts', true, true).waitFor();
  release();
  await see(page, 'Your setting could not be changed.');
  await toggle('Voice usage alerts', false).waitFor();

  sandbox.heal();
  sandbox.fail('oob/usageStatus', {status: 500});
  await switchNumber(page, '083 000 0171', '083 000 0172');
  await see(page, 'Your out-of-bundle settings couldn’t load.');
  assert.equal(await page.getByRole('switch', {name: 'out of bundle'}).count(), 0);
  sandbox.heal();
  await press(page, 'Try again');
  // Still off here, although it was switched on for the first number: the setting belongs to the
  // line.
  await toggle('Data out of bundle', false).waitFor();
  await toggle('Voice usage alerts', false).click();
  await see(page, 'You will now receive SMS alerts to notify you about your voice usage.');
  // A single entry for the holder shows that the double press was sent once.
  assert.deepEqual(sandbox.customersOf('oob/manageStatus'), [HOLDER, SECOND]);
});
