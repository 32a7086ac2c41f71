import {goTo, openAs, pass, press} from '@test/app';
import {sandbox} from '@test/sandbox';
import {act, screen} from '@testing-library/react-native';
import {renewAfterSpending} from '@/core/changes/renewal';
import {goBack} from '@/core/navigation/navigationRef';

const FAILURE = "Balances couldn't load";
const OUT_OF_DATE = "Couldn't refresh. These balances may be out of date.";

const isWaiting = () => screen.queryByRole('progressbar', {name: 'Loading balances'}) !== null;

test('after spending, the cards wait for the new balances, and a failed read can be tried again', async () => {
  await openAs('prepaid');
  expect(screen.getByText('R124,50')).toBeVisible();
  sandbox.fail('dashboard', {status: 500, delay: 2000, times: 1});
  sandbox.state.lines[0]!.airtimeCents = 450;

  act(() => void renewAfterSpending());
  await pass(1000);
  expect(isWaiting()).toBe(true);
  expect(screen.getByText('Best offers')).toBeVisible();
  expect(screen.queryByText(/^(R124,50|R0|HB 0)$/)).toBeNull();
  expect(screen.queryByText(FAILURE)).toBeNull();

  await pass(1500);
  expect(isWaiting()).toBe(false);
  expect(screen.getByText(FAILURE)).toBeVisible();
  expect(screen.queryByText(/^(R124,50|R0|HB 0)$/)).toBeNull();

  await press('Refresh');
  await pass(1000);
  expect(screen.getByText('R4,50')).toBeVisible();
  expect(screen.queryByText(FAILURE)).toBeNull();
});

test('Home reads the balances once when a purchase ends there, and anew when one comes back later', async () => {
  await openAs('prepaid', 'BuyStack', 'BuyVoiceScreen');
  act(() => void renewAfterSpending());
  await pass(2000);
  act(goBack);
  await pass();
  expect(sandbox.calls('dashboard')).toHaveLength(2);

  await goTo('BuyStack', 'BuyVoiceScreen');
  act(goBack);
  await pass();
  expect(sandbox.calls('dashboard')).toHaveLength(3);
});

test('whether a bill is due is read again at a return, when it could not be read before', async () => {
  sandbox.fail('overdueBills', {status: 500});
  await openAs('converged', 'SettingsStack', 'SettingsScreen');
  act(goBack);
  await pass();
  expect(sandbox.calls('overdueBills')).toHaveLength(2);
});

test('a bill that could not be read again stays, under a notice, but no old one does after a payment', async () => {
  // The carousel draws only the cards in sight.
  const kyc = {subscriptionType: 'converged', system: 'NOVABILL'};
  sandbox.fail('dashboard', {body: {kyc, unifiedBalances: {mainBalances: []}}});
  await openAs('converged', 'SettingsStack', 'SettingsScreen');
  sandbox.fail('upcomingBill', {status: 503});
  act(goBack);
  await pass();
  expect(screen.getByText('R299,00')).toBeVisible();
  expect(screen.getByRole('button', {name: 'Pay, Bill so far'})).toBeVisible();
  expect(screen.getByText(OUT_OF_DATE)).toBeVisible();

  act(() => void renewAfterSpending());
  await pass(2000);
  expect(screen.queryByText('Bill so far')).toBeNull();
  expect(screen.getByText(OUT_OF_DATE)).toBeVisible();

  sandbox.heal('upcomingBill');
  await press('Refresh');
  await pass(1000);
  expect(screen.getByText('R299,00')).toBeVisible();
  expect(screen.queryByText(OUT_OF_DATE)).toBeNull();

  // A gateway turns callers away with this code, whatever they ask for.
  sandbox.fail('upcomingBill', {status: 403});
  await press('Refresh');
  await pass(1000);
  expect(screen.getByText('R299,00')).toBeVisible();
  expect(screen.getByText(OUT_OF_DATE)).toBeVisible();

  // Paid elsewhere.
  sandbox.fail('upcomingBill', {status: 404});
  await press('Refresh');
  await pass(1000);
  expect(screen.queryByText(/^(Bill so far|Couldn't refresh.*)$/)).toBeNull();
});

test('"Refresh" also reads the number on the bell and whether a bill is due', async () => {
  await openAs('converged');
  expect(screen.getByRole('button', {name: 'Notifications, 2 unread'})).toBeVisible();
  sandbox.user('converged').readMessages.push('Welcome to the Orvane app');
  await press('Refresh');
  await pass(1000);
  expect(screen.getByRole('button', {name: 'Notifications, 1 unread'})).toBeVisible();
  expect(sandbox.calls('overdueBills')).toHaveLength(2);
});

test.each([
  ['there is none', false, {status: 404}],
  ['there is none, in a good status', false, {body: {statusCode: 404, statusMessage: 'Failed'}}],
  ['something went wrong', true, {status: 500}],
])('asked for a bill, the service answers that %s: the notice shows %s', async (_case, isTold, answer) => {
  for (const bill of ['upcomingBill', 'overdueBills']) sandbox.fail(bill, answer);
  await openAs('converged');
  expect(sandbox.calls('overdueBills')).toHaveLength(1);
  expect(screen.getByText('Airtime')).toBeVisible();
  expect(screen.queryByText(OUT_OF_DATE) !== null).toBe(isTold);
});

test('the hot-spot plan is read once more when its period ends, and by "Refresh" where the phone’s clock is fast', async () => {
  const line = sandbox.state.lines[0]!;
  line.hotspotUntil = Date.now() + 5000;
  await openAs('prepaid');
  line.hotspotUntil += 12_000;
  const readings = sandbox.calls('validate-price-plan').length;
  await pass(12_000);
  expect(sandbox.calls('validate-price-plan')).toHaveLength(readings + 1);
  expect(screen.getByText('ON')).toBeVisible();

  await pass(6000);
  await press('Refresh');
  await pass(1000);
  expect(screen.queryByText('ON')).toBeNull();
});
