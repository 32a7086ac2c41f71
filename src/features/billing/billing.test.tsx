import {currentScreen, flip, goTo, openAs, pass, press, typeKeys} from '@test/app';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {goBack} from '@/core/navigation/navigationRef';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import type {Fault} from '../../../sandbox/faults';
import type {DemoName} from '../../../sandbox/state/users';

const TECHNICAL_ISSUE = 'There seems to be a technical issue.';
const EMPTY = /No Current Bill|You don't have any/;
const MONTH = /^\w+ \d{4}, /;

const openTab = (index: number | string, who: DemoName = 'holder') =>
  openAs(who, 'AccountManagementStack', 'AccountManagementScreen', {index});

async function leave() {
  act(goBack);
  await pass();
}

test.each<[DemoName, number | string, string]>([
  ['holder', '2', 'Limits'],
  ['holder', 7, 'Bill due'],
  ['dependant', 2, 'Itemised billing'],
  ['dependant', 3, 'Current'],
  ['dependant', 'length', 'Current'],
])('for the %s, index %j opens "%s", and a new index is followed', async (who, index, name) => {
  await openTab(index, who);
  expect(screen.getByRole('tab', {name})).toBeSelected();
  await goTo('AccountManagementStack', 'AccountManagementScreen', {index: 1});
  expect(screen.getByRole('tab', {name: who === 'holder' ? 'Current' : 'Limits'})).toBeSelected();
});

test.each([
  ['upcomingBill', 1, 'Your bill couldn’t load.', 'Not yet due'],
  ['dashboard', 1, 'Your bill couldn’t load.', 'Not yet due'],
  ['creditLimit', 2, 'Your usage limits couldn’t load.', 'Allocated limits.'],
  ['fetchBillingAccount', 3, 'Your billing details couldn’t load.', 'Bank details'],
  ['statements', 4, 'Your statements couldn’t load.', 'Showing 4 of 6'],
  ['invoices', 5, 'Your invoices couldn’t load.', 'Showing 4 of 6'],
  ['itemisedBills', 6, 'Your itemised bills couldn’t load.', 'Showing 4 of 6'],
])('a failed %s is told on tab %i, never as empty, and can be tried again', async (operation, index, notice, text) => {
  sandbox.fail(operation, {status: 500});
  await openTab(index);
  expect(screen.getByText(notice)).toBeVisible();
  expect(screen.queryByText(EMPTY)).toBeNull();
  sandbox.heal();
  await press('Refresh');
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.queryByText(notice)).toBeNull();
});

test('a prepaid default number asks for no bill', async () => {
  await openTab(0, 'prepaid');
  expect(screen.getByText('No Current Bill')).toBeVisible();
  expect(sandbox.calls('upcomingBill')).toEqual([]);
});

test('a linked prepaid number has no bill, which is no failure', async () => {
  await openTab(0);
  for (const index of [0, 1]) {
    await goTo('AccountManagementStack', 'AccountManagementScreen', {index, msisdn: '27830000170'});
    expect(screen.getByText('No Current Bill')).toBeVisible();
    expect(screen.queryByText('Your bill couldn’t load.')).toBeNull();
  }
});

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
  expect([currentScreen(), sandbox.calls('makePayment').length]).toEqual(['AccountManagementScreen', 1]);
});

test.each([
  ['makePayment', 0, 'Pay Now'],
  ['*', 4, MONTH],
])('an answer to %s opens nothing once the user has left', async (operation, index, button) => {
  await openTab(index);
  sandbox.fail(operation, {delay: 2000});
  await press(button);
  await leave();
  await pass(2000);
  expect(currentScreen()).toBe('HomeScreen');
});

test('"Done" on a limit that was changed after the user left closes no other screen', async () => {
  await openTab(1, 'dependant');
  await press('Change spend limit');
  sandbox.fail('manageUsageLimit', {delay: 2000});
  await press('Update');
  await leave();
  await pass(2000);
  await press('Done');
  expect(currentScreen()).toBe('AccountManagementScreen');
});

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

test.each<Fault>([{status: 202}, {reply: 'html'}, {reply: 'offline'}])(
  'a limit answered with %j has failed',
  async fault => {
    await openTab(1, 'dependant');
    await press('Change spend limit');
    sandbox.fail('manageUsageLimit', fault);
    await press('Update', 2);
    expect(screen.getByText(TECHNICAL_ISSUE)).toBeVisible();
    await press('Retry');
    expect([currentScreen(), sandbox.calls('manageUsageLimit').length]).toEqual(['CreditLimitUpdateScreen', 1]);
  },
);

test('the switch names a prepaid default number, which it does not list', async () => {
  sandbox.user('holder').defaults.CBU = '27830000170';
  await openTab(2);
  await press('083 000 0170');
  expect(screen.queryByRole('button', {name: /number, 083 000 0170/})).toBeNull();
  await press(/number, 083 000 0171/);
  expect(screen.getByRole('button', {name: '083 000 0171'})).toBeVisible();
  expect(screen.getByText('Showing 4 of 6')).toBeVisible();
});

test('a download waits for the document, and writes nothing without it', async () => {
  await openTab(6);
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

test('a switch that was changed stays so when the new read fails', async () => {
  await openAs('holder', 'SettingsStack', 'OutOfBundleScreen');
  sandbox.fail('oob/alertStatus', {status: 500});
  fireEvent.press(screen.getByRole('switch', {name: 'Voice usage alerts'}));
  await pass();
  expect(screen.getByRole('switch', {name: 'Voice usage alerts'})).toBeChecked();
  expect(screen.getByText('Your usage alerts couldn’t load.')).toBeVisible();
});

test('a switch stays locked until its change has ended, also when another number was shown meanwhile', async () => {
  const toggle = () => screen.getByRole('switch', {name: 'Voice usage alerts'});
  await openAs('holder', 'SettingsStack', 'OutOfBundleScreen');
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
  await flip('Voice usage alerts');
  await pass(2000);
  expect(toggle()).toBeChecked();
  expect(toggle()).toBeEnabled();
  expect(sandbox.calls('oob/manageStatus')).toHaveLength(1);
});
