/*
 * Drives the billing, spend limit and usage alert screens as a demo user, and checks what is
 * shown, which screen is open and which requests went out. Most tests open a tab, give an
 * operation a fault in the sandbox, act as the user and then look at the result. The order
 * matters: a fault set before the opening meets the first load, while one set afterwards meets
 * only what is requested from then on. Delays and `pass` work as a pair, so an answer can be made
 * to arrive after the user has moved on.
 */
import {currentScreen, flip, goTo, openAs, pass, press, typeInto, typeKeys} from '@test/app';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import {goBack} from '@/core/navigation/navigationRef';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import type {Fault} from '../../../sandbox/faults';
import type {DemoName} from '../../../sandbox/state/users';

/**
 * Failed payments and refused spend limits share this title, so a new wording affects the tests of
 * both.
 */
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';
/**
 * The apostrophe here is the straight one, while the failure notices use the curly one. It has to
 * match the app's text exactly, because a pattern that matches nothing would let the `toBeNull`
 * check below pass for the wrong reason.
 */
const EMPTY = /No Current Bill|You don't have any/;
/**
 * Matches the start of a month's button name: a word, four digits, a comma and a space. What
 * follows is left open, and no test depends on the current month.
 */
const MONTH = /^\w+ \d{4}, /;

/**
 * The index is handed on untouched, as number or string, so the screen's own lookup is what gets
 * tested.
 */
const openTab = (index: number | string, who: DemoName = 'holder') =>
  openAs(who, 'AccountManagementStack', 'AccountManagementScreen', {index});

// A change that fails is told to the developer's log too.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

/**
 * Going back is called on the navigation itself and not through a press, so it needs its own
 * `act`; `pass` then lets the change of screen settle.
 */
async function leave() {
  act(goBack);
  await pass();
}

// Holders have seven tabs and dependants three, so 7 and 3 lie just past the end and fall back to
// the first tab. 'Bill due' does the same for a dependant, who has no such tab. 'length' guards
// the conversion to a number: used directly as a key it would give the array's length instead of a
// tab.
test.each<[DemoName, number | string, string]>([
  ['holder', '2', 'Limits'],
  ['holder', 7, 'Bill due'],
  ['holder', 'Limits', 'Limits'],
  ['dependant', 'Limits', 'Limits'],
  ['dependant', 'Bill due', 'Current'],
  ['dependant', 2, 'Itemised billing'],
  ['dependant', 3, 'Current'],
  ['dependant', 'length', 'Current'],
])('for the %s, index %j opens "%s", and a new index is followed', async (who, index, name) => {
  await openTab(index, who);
  expect(screen.getByRole('tab', {name})).toBeSelected();
  // The screen is already open here, so only its params change. Position 1 means a different tab
  // in each set.
  await goTo('AccountManagementStack', 'AccountManagementScreen', {index: 1});
  expect(screen.getByRole('tab', {name: who === 'holder' ? 'Current' : 'Limits'})).toBeSelected();
});

// Each row names the operation, the tab that needs it, the notice and a text that proves recovery.
// Tab 1 has two rows because it needs both the upcoming bill and the dashboard, and the loss of
// either must give the same notice.
test.each([
  ['overdueBills', 0, 'Your bill couldn’t load.', 'Your account is in arrears.'],
  ['upcomingBill', 1, 'Your bill couldn’t load.', 'Not yet due'],
  ['dashboard', 1, 'Your bill couldn’t load.', 'Not yet due'],
  ['creditLimit', 2, 'Your usage limits couldn’t load.', 'Allocated limits.'],
  ['fetchBillingAccount', 3, 'Your billing details couldn’t load.', 'Bank details'],
  ['statements', 4, 'Your statements couldn’t load.', 'Showing 4 of 6'],
  ['invoices', 5, 'Your invoices couldn’t load.', 'Showing 4 of 6'],
  ['itemisedBills', 6, 'Your itemised bills couldn’t load.', 'Showing 4 of 6'],
])('a refused %s is told on tab %i, never as empty, and can be tried again', async (operation, index, notice, text) => {
  sandbox.fail(operation, {body: {statusMessage: 'Error'}});
  await openTab(index);
  expect(screen.getByText(notice)).toBeVisible();
  // A refusal shown as an empty list would tell users that they owe nothing.
  expect(screen.queryByText(EMPTY)).toBeNull();
  sandbox.heal();
  await press(/^(Try again|Refresh)$/);
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.queryByText(notice)).toBeNull();
});

test('without the linked numbers nobody is told that nothing is due, and the next opening reads them again', async () => {
  sandbox.fail('userLinkedNumbers', {status: 500});
  await openAs('holder');
  // No params are given, which also covers the fall back to the first tab.
  await goTo('AccountManagementStack', 'AccountManagementScreen');
  expect(screen.getByText("Page couldn't load")).toBeVisible();
  // The fault still stands, so this retry has to end in the same notice. Only after `heal` may a
  // fresh opening succeed, and it must do so without another press.
  await press('Try again');
  expect(screen.getByText("Page couldn't load")).toBeVisible();
  await leave();
  sandbox.heal();
  await goTo('AccountManagementStack', 'AccountManagementScreen');
  expect(screen.getByText('Your account is in arrears.')).toBeVisible();
});

// The quick list answers almost at once and the detailed one fails after 1000 ms. The page must
// keep the numbers it has, because the loading screen and the failure notice are both meant for a
// page without any.
test('a page that has the quick list of numbers stays as it is while the detailed one, which failed, is read again', async () => {
  sandbox.fail('userLinkedNumbers', {status: 500, delay: 1000});
  sandbox.fail('v1/userLinkedNumbers', {delay: 1, times: 1});
  await openTab('Limits');
  fireEvent.press(screen.getByRole('tab', {name: 'Spend'}));
  await pass(1000);
  await press('Change spend limit');
  await leave();
  // Still seeing this text after coming back shows that neither the loading screen nor the notice
  // took the page's place.
  expect(screen.getByText('Remaining Spend')).toBeVisible();
});

test('nobody waits for linked numbers that are not asked for, since the default one is disabled', async () => {
  await openAs('disabled', 'SettingsStack', 'OutOfBundleScreen');
  // Resetting drops the cached numbers and puts the query back to its first state. A query that is
  // not enabled then stays without data and fetches nothing, so a sheet that waited for data would
  // show its loader for good.
  await act(() => queryClient.resetQueries({queryKey: keys.linkedNumbers()}));
  await press('083 000 0006');
  expect(screen.getByText('Linked numbers')).toBeVisible();
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

// Four is the limit of what is listed at first: exactly four months need no count, and the fifth
// brings up "Showing 4 of 5".
test.each([
  [4, 4, null],
  [5, 4, 'Showing 4 of 5'],
])('of %i months of statements %i show, with %j', async (closedMonths, shown, counted) => {
  sandbox.state.lines.find(({msisdn}) => msisdn === '27830000171')!.billing!.closedMonths = closedMonths;
  await openTab('Statements');
  expect(screen.getAllByRole('button', {name: MONTH})).toHaveLength(shown);
  // A missing element gives undefined, which `?? null` turns into the null used in the table.
  expect(screen.queryByText(/^Showing/)?.props.children ?? null).toBe(counted);
});

test('with the default number on the second of two billing accounts, every tab speaks of that one', async () => {
  sandbox.user('holder').defaults.CBU = '27830000174';
  const line = sandbox.state.lines.find(({msisdn}) => msisdn === '27830000174')!;
  // The line becomes an account holder with a payment method of its own, so "Name on card" can
  // only come from this second account.
  Object.assign(line, {isAccountHolder: true, billing: {...line.billing, method: 'Credit card'}});
  await openTab('Billing details');
  expect(screen.getByText('Name on card')).toBeVisible();
  for (const index of ['Billing details', 'Statements', 'Invoices']) {
    await goTo('AccountManagementStack', 'AccountManagementScreen', {index});
    expect(screen.getByRole('button', {name: 'BA0000174'})).toBeVisible();
    expect(screen.getByText('083 000 0175')).toBeVisible();
    expect(screen.queryByText('083 000 0171')).toBeNull();
  }
  // The exact list proves two things: one request for each kind of document, and none under the
  // first account.
  const documents = ['statements', 'invoices'].flatMap(sandbox.calls);
  expect(documents.map(({headers}) => headers.accountnumber)).toEqual(['BA0000174', 'BA0000174']);
});

test('a prepaid default number asks for no bill', async () => {
  await openTab(0, 'prepaid');
  expect(screen.getByText('No Current Bill')).toBeVisible();
  // The empty text alone could also follow from an empty answer, so the test makes sure that no
  // request was sent.
  expect(sandbox.calls('upcomingBill')).toEqual([]);
});

test('a linked prepaid number has no bill, which is no failure', async () => {
  await openTab(0);
  // Tabs 0 and 1 are the two that show a bill, and on both a missing bill must read as empty.
  for (const index of [0, 1]) {
    await goTo('AccountManagementStack', 'AccountManagementScreen', {index, msisdn: '27830000170'});
    expect(screen.getByText('No Current Bill')).toBeVisible();
    expect(screen.queryByText('Your bill couldn’t load.')).toBeNull();
  }
});

// The last two rows each lack one half of a good answer: the third has an address but 'success' in
// lower case, the fourth has 'Success' but no address. Neither half is enough to open a payment
// page.
test.each<Fault>([
  {status: 500},
  {reply: 'empty'},
  {body: {statusMessage: 'success', orderRedirectUrl: 'https://pay.example'}},
  {body: {statusMessage: 'Success'}},
])('a payment answered with %j is sent once and told as failed', async fault => {
  sandbox.fail('makePayment', fault);
  await openTab(0);
  await press('Pay Now', 2);
  expect(screen.getByText(TECHNICAL_ISSUE)).toBeVisible();
  expect(screen.getByText('Please try again later.')).toBeVisible();
  expect([currentScreen(), sandbox.calls('makePayment').length]).toEqual(['AccountManagementScreen', 1]);
});

test.each([
  ['makePayment', 0, 'Pay Now'],
  ['*', 4, MONTH],
])('an answer to %s opens nothing once the user has left', async (operation, index, button) => {
  await openTab(index);
  // The delay is set once the tab has loaded, so it holds back only the answer to the press. The
  // user is gone before it arrives.
  sandbox.fail(operation, {delay: 2000});
  await press(button);
  await leave();
  await pass(2000);
  expect(currentScreen()).toBe('HomeScreen');
});

test('a bill that may have been paid meanwhile can be paid once it has been read again, not before', async () => {
  const payNow = () => screen.getByRole('button', {name: 'Pay Now'});
  await openTab(0);
  await goTo('SettingsStack', 'FeedBackScreen');
  // Coming back makes the page read the bill again, and the fault is set while the user is away so
  // that it meets this read. Until it ends the old amount may already be paid, so the button stays
  // locked.
  sandbox.fail('overdueBills', {delay: 3000});
  await leave();
  expect(payNow()).toBeDisabled();
  await pass(3000);
  expect(payNow()).toBeEnabled();

  await goTo('SettingsStack', 'FeedBackScreen');
  // This time the read fails. The amount on the page is then still unconfirmed, so the button must
  // not unlock.
  sandbox.fail('overdueBills', {status: 500});
  await leave();
  expect(payNow()).toBeDisabled();
});

test('an amount due that came in one form only can be paid, and both are sent', async () => {
  // Only the raw value comes, with a decimal comma and no display text. The app derives the other
  // form, so '1249,50' becomes 'R1 249,50', and sends the pair as both price and size.
  sandbox.fail('overdueBills', {
    body: {label: 'Outstanding bill', inArrears: 'true', overdueAmount: {value: '1249,50'}},
  });
  await openTab(0);
  expect(screen.getAllByText('R1 249,50')).toHaveLength(2);
  await press('Pay Now');
  const price = {value: '1249,50', displayName: 'R1 249,50'};
  expect(sandbox.bodiesOf('makePayment')).toMatchObject([{bundlePrice: price, bundleSize: price}]);
});

test('an unknown amount due is not 0, and cannot be paid', async () => {
  // There is a unit but no value. The app must say "Unknown" and offer no payment button at all,
  // not a disabled one.
  sandbox.fail('overdueBills', {body: {label: 'Outstanding bill', inArrears: true, overdueAmount: {uom: 'R'}}});
  await openTab(0);
  expect(screen.getAllByText('Unknown')).toHaveLength(2);
  expect(screen.queryByRole('button', {name: 'Pay Now'})).toBeNull();
});

test('an unknown spend limit is not changed to 0 by one press', async () => {
  // The personal limit comes without a value while the allocated one is 500, so the two must be
  // told apart: R500 for one and "Unknown" for the other, with the form locked until something is
  // typed.
  sandbox.fail('usageLimit', {body: {personalLimit: {}, allocatedLimit: {value: 500}}});
  await openTab(1, 'dependant');
  expect(screen.getByText('R500')).toBeVisible();
  await press('Change spend limit');
  expect(screen.getByText('Your current personal limit is Unknown')).toBeVisible();
  expect(screen.getByRole('button', {name: 'Update'})).toBeDisabled();
});

test('a payment page for one number does not open over the bill of another', async () => {
  await openTab(0);
  // The number is switched while the payment is unanswered. The user never leaves the screen, so
  // looking at the open screen alone would not stop the payment page; the number has to be
  // compared too.
  sandbox.fail('makePayment', {delay: 3000});
  await press('Pay Now');
  await press('083 000 0171');
  await press(/number, 083 000 0172/);
  await pass(3000);
  expect(currentScreen()).toBe('AccountManagementScreen');
  expect(screen.getByText('Bill of 083 000 0171')).toBeVisible();
});

test('"Done" on a limit that was changed after the user left closes no other screen', async () => {
  await openTab(1, 'dependant');
  await press('Change spend limit');
  sandbox.fail('manageUsageLimit', {delay: 2000});
  await press('Update');
  await leave();
  await pass(2000);
  // "Done" would normally close the limit form. That form is already gone, so going back once more
  // here would close the billing page.
  await press('Done');
  expect(currentScreen()).toBe('AccountManagementScreen');
});

// '<' deletes a digit, so '1500<' leaves 150. A comma before three digits groups thousands, before
// two it marks decimals: '1,500' is 1500 and '10,50' is 10.5. An eighth digit is not accepted, and
// undefined marks an amount above the ceiling, which is shown but never sent.
test.each([
  ['15000', '15 000', 15_000],
  ['1500<', '150', 150],
  ['1,500', '1 500', 1500],
  ['10,50', '10,50', 10.5],
  ['150000', '150 000', 150_000],
  ['2000000', '2 000 000', undefined],
  ['20000000', '2 000 000', undefined],
])('under a ceiling of R200 000, the keys %s make a spend limit of R%s', async (keys, shown, thresholdLimit) => {
  await openAs('holder', 'SettingsStack', 'CreditLimitUpdateScreen', {
    beneficiaryCredit: {beneficiaryId: '27830000171', price: {value: 0}},
    isPersonalLimit: true,
    allocatedCredit: {value: 200_000},
  });
  typeKeys('New limit', keys);
  expect(screen.getByLabelText('New limit')).toHaveDisplayValue(shown);
  await press('Update');
  expect(sandbox.calls('manageUsageLimit').map(({body}) => body)).toEqual(thresholdLimit ? [{thresholdLimit}] : []);
});

// The first two rows leave the outcome open, since the change may have been made; the user gets
// "Done" and returns to the billing page. The last two are clear refusals, so "Retry" keeps the
// form. Of the three texts in the 422 answer, `description` is the one shown.
test.each<[Fault, string, string, string]>([
  [{status: 202}, "We couldn't confirm the new spend limit.", 'Done', 'AccountManagementScreen'],
  [{reply: 'offline'}, "We couldn't confirm the new spend limit.", 'Done', 'AccountManagementScreen'],
  [{status: 400}, TECHNICAL_ISSUE, 'Retry', 'CreditLimitUpdateScreen'],
  [
    {status: 422, body: {title: 'Not changed.', message: 'LIMIT too high', description: 'That is too much.'}},
    'That is too much.',
    'Retry',
    'CreditLimitUpdateScreen',
  ],
])('a limit answered with %j is sent once, and told as what it is', async (fault, title, button, next) => {
  await openTab(1, 'dependant');
  await press('Change spend limit');
  sandbox.fail('manageUsageLimit', fault);
  await press('Update', 2);
  expect(screen.getByText(title)).toBeVisible();
  await press(button);
  expect([currentScreen(), sandbox.calls('manageUsageLimit').length]).toEqual([next, 1]);
});

test.each<[string, number, string[], [label: string, text: string], string, string]>([
  ['limit', 1, ['Change spend limit'], ['New limit', '250'], 'Update', 'manageUsageLimit'],
  ['document', 4, ['', 'More', 'eMail'], ['eMail address', 'nandi@example.com'], 'Submit', 'sendEmail'],
])('a form for a %s that was covered when its answer came is not offered again', async (...given) => {
  const [, index, way, field, send, operation] = given;
  await openTab(index, index === 1 ? 'dependant' : 'holder');
  for (const name of way) await press(name || MONTH);
  typeInto(...field);
  sandbox.fail(operation, {delay: 2000});
  await press(send);
  // Another screen now covers the form while the answer is pending. Closing the result and then
  // that screen must not bring the form back, or the same request could be sent twice.
  await goTo('SettingsStack', 'FeedBackScreen');
  await pass(2000);
  await press('Done');
  await leave();
  expect(screen.queryByRole('button', {name: send})).toBeNull();
});

test('while a limit is being changed, nobody opens the form with the old one', async () => {
  await openTab(1, 'dependant');
  await press('Change spend limit');
  sandbox.fail('manageUsageLimit', {delay: 5000});
  await press('Update');
  await leave();
  // A form opened now would start from the limit that is about to be replaced.
  expect(screen.getByRole('button', {name: 'Change spend limit'})).toBeDisabled();
  await pass(5000);
  expect(screen.getByText(/^The spend limit of 083/)).toBeVisible();
});

test('the switch names a prepaid default number, which it does not list', async () => {
  sandbox.user('holder').defaults.CBU = '27830000170';
  await openTab(2);
  await press('083 000 0170');
  // The button names the current number even though the list leaves it out; choosing a listed one
  // then loads that number's bills.
  expect(screen.queryByRole('button', {name: /number, 083 000 0170/})).toBeNull();
  await press(/number, 083 000 0171/);
  expect(screen.getByRole('button', {name: '083 000 0171'})).toBeVisible();
  expect(screen.getByText('Showing 4 of 6')).toBeVisible();
});

// An empty body means no usage. An error code, or a message with no usage beside it, means
// failure, even though the request itself was answered.
test.each([
  ['without usage is no failure', {}, "You don't have any data bills for this month."],
  ['that the service complains of is', {errorCode: 'E17', errorMessage: 'Down'}, 'Your usage couldn’t load.'],
  ['that holds only a complaint is', {message: 'We can’t show your usage now'}, 'Your usage couldn’t load.'],
])('a month %s', async (_case, body, text) => {
  sandbox.fail('detailedItemisedBills', {body});
  await openTab(6);
  await press(MONTH);
  expect(screen.getByText(text)).toBeVisible();
});

test('a download waits for the document, and writes nothing without it', async () => {
  await openTab(6);
  // Set after the list has loaded, this makes every later answer slow and without content, so
  // there is no document to write.
  sandbox.fail('*', {delay: 3000, body: {}});
  await press(MONTH);
  await press(MONTH);
  await press('Download now');
  expect(screen.getByText('Downloading...')).toBeVisible();
  await pass(2000);
  expect(phone.downloads).toEqual([]);
  sandbox.heal();
  await press('Try again');
  expect(screen.getByText('Download')).toBeVisible();
  expect(phone.downloads).toMatchObject([{name: expect.stringMatching(/^\d+\.pdf$/)}]);
});

// `isCarriedOut` with a 504 stands for a mail that was sent although its answer was lost. The user
// is pointed to the inbox, since a second try could send it twice; the 400 is a plain failure.
test.each<[Fault, string | RegExp]>([
  [{status: 400}, 'Something went wrong.'],
  [{isCarriedOut: true, status: 504}, /^Look in the inbox of nandi@example.com/],
])('a document whose mailing is answered with %j', async (fault, told) => {
  await openTab(4);
  await press(MONTH);
  await press('More');
  await press('eMail');
  typeInto('eMail address', 'nandi@example.com');
  sandbox.fail('sendEmail', fault);
  await press('Submit', 2);
  expect(screen.getByText(told)).toBeVisible();
  expect(sandbox.calls('sendEmail')).toHaveLength(1);
});

test('a document that cannot be read is fetched again', async () => {
  // The reference is built from last month relative to today, so it keeps naming a month that has
  // a statement. The empty `content` below plays the document that cannot be read.
  const currentTransaction = {
    title: 'May',
    reference: `statement-BA0000171-${format(subMonths(Date.now(), 1), 'yyyyMM')}`,
  };
  await openAs('holder', 'AccountManagementStack', 'ViewStatementInvoice', {currentTransaction, content: {}});
  expect(screen.getByText('Your document couldn’t load.')).toBeVisible();
  await press('Try again');
  expect(screen.queryByText('Your document couldn’t load.')).toBeNull();
  await leave();
  expect(currentScreen()).toBe('HomeScreen');
});

test('a double tap saves a document once', async () => {
  await openTab(4);
  await press(MONTH);
  await press('More');
  await press('Download now', 2);
  expect(phone.downloads).toHaveLength(1);
});

// A plain denial ends quietly, while a blocked permission brings an alert. `as const` keeps the
// answers as literal types, so they can be assigned to the phone's permission.
test.each([
  ['denied', []],
  ['blocked', ['Manage Storage Permission Required']],
] as const)('storage that is %s is not written to', async (answer, alerts) => {
  phone.permissions.storage = answer;
  await openTab(4);
  await press(MONTH);
  await press('More');
  await press('Download now');
  expect([phone.downloads, phone.alerts.map(({title}) => title)]).toEqual([[], alerts]);
});

test('a switch whose new state cannot be read gives way to a notice', async () => {
  await openAs('holder', 'SettingsStack', 'OutOfBundleScreen');
  // The change itself goes through and only the read after it fails. The switch is removed because
  // either position would be a guess.
  sandbox.fail('oob/alertStatus', {status: 500});
  await flip('Voice usage alerts');
  expect(screen.queryByRole('switch', {name: 'Voice usage alerts'})).toBeNull();
  expect(screen.getByText('Your usage alerts couldn’t load.')).toBeVisible();
  sandbox.heal();
  await press('Try again');
  // Being checked after the retry shows that the first flip did reach the service.
  expect(screen.getByRole('switch', {name: 'Voice usage alerts'})).toBeChecked();

  sandbox.fail('oob/alertStatus', {status: 500});
  await flip('Voice usage alerts');
  // The change is confirmed even when the new state cannot be read back.
  expect(screen.getByText('Your setting has been switched off.')).toBeVisible();
});

test.each<[Fault, RegExp]>([
  [{body: {statusMessage: 'Error', message: 'Not on your plan.'}}, /^Not on your plan/],
  [{isCarriedOut: true, status: 504}, /^Look at the switch for Voice usage alerts/],
])('a switch answered with %j shows the state that the service has', async (fault, told) => {
  await openAs('holder', 'SettingsStack', 'OutOfBundleScreen');
  sandbox.fail('oob/manageStatus', fault);
  await flip('Voice usage alerts', 2);
  expect(screen.getByText(told)).toBeOnTheScreen();
  const toggle = screen.getByRole('switch', {name: 'Voice usage alerts'});
  // After the 504 the service holds the new state, so the switch must follow it; after the refusal
  // it must stay as it was.
  if (fault.isCarriedOut) expect(toggle).toBeChecked();
  else expect(toggle).not.toBeChecked();
  expect(sandbox.calls('oob/manageStatus')).toHaveLength(1);
});

test('a switch stays locked until its change has ended, also when another number was shown meanwhile', async () => {
  const toggle = () => screen.getByRole('switch', {name: 'Voice usage alerts'});
  await openAs('holder', 'SettingsStack', 'OutOfBundleScreen');
  // The long delay keeps the change open while the test visits another number and comes back. The
  // lock belongs to the number: 0172 stays usable, and 0171 is still locked on return.
  sandbox.fail('oob/manageStatus', {delay: 8000});
  await flip('Voice usage alerts');
  await press('083 000 0171');
  await press(/number, 083 000 0172/);
  await pass();
  expect(toggle()).toBeEnabled();
  await press('083 000 0172');
  await press(/number, 083 000 0171/);
  await pass();
  expect(toggle()).toBeDisabled();
  // This flip meets the locked switch and must send nothing, which the single call at the end
  // confirms.
  await flip('Voice usage alerts');
  await pass(2000);
  expect(toggle()).toBeChecked();
  expect(toggle()).toBeEnabled();
  expect(sandbox.calls('oob/manageStatus')).toHaveLength(1);
});
