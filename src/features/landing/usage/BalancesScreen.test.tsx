import {openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {fireEvent, screen} from '@testing-library/react-native';
import {sharerOf} from '../../../../sandbox/services/dataShare';

const openUsage = (who: Parameters<typeof openAs>[0], currentIndex = 0) =>
  openAs(who, 'BalancesStack', 'BalancesScreen', {currentIndex});

test('the opening tab’s type is asked for first and reported', async () => {
  await openUsage('prepaid', 3);
  expect(sandbox.calls('purchaseHistory')[0]?.query.bundleType).toBe('sms');
  expect(phone.analyticsEvents.map(({fields}) => fields)).toContainEqual(
    expect.objectContaining({screen_name: 'Balances-sms-Screen'}),
  );
});

test('a balance shows without waiting for the history and usage beside it, which come each for itself', async () => {
  sandbox.fail('purchaseHistory', {delay: 20_000});
  sandbox.fail('topUsage', {status: 500});
  await openUsage('prepaid');
  await pass();
  expect(screen.getByText('2.30 GB')).toBeVisible();
  expect(screen.queryByText(/^(Recharges\.|There is no history.*)$/)).toBeNull();
  expect(screen.getByText("Top usage couldn't load")).toBeVisible();

  sandbox.heal('topUsage');
  await press('Try again');
  expect(screen.getByText('Top usage.')).toBeVisible();
  await pass(20_000);
  expect(screen.getByText('Recharges.')).toBeVisible();
});

test('the number is named without the list of them, which can be read again where one is chosen', async () => {
  sandbox.fail('userLinkedNumbers', {status: 500});
  await openUsage('prepaid');
  await press('083 000 0001');
  expect(screen.getByText("Your linked numbers couldn't load")).toBeVisible();
  sandbox.heal();
  await press('Try again');
  await press(/number, 083 000 0011/);
  expect(screen.getByRole('button', {name: '083 000 0011'})).toBeVisible();
});

test('of a balance of an unknown type there is the plain figure', async () => {
  const night = {
    name: 'Night',
    label: 'Night',
    balanceType: 'Night',
    totalRemaining: {displayName: '5 Units', value: '5'},
  };
  sandbox.fail('unifiedBalances', {body: {mainBalances: [night]}});
  await openUsage('prepaid', 4);
  await pass();
  expect(screen.getByText('5 Units')).toBeVisible();
  expect(screen.queryByText(/^(Recharges|Top usage|Top contacts)\.$/)).toBeNull();
});

/** A stop that is done shows by itself, and needs no sheet that says so. */
async function closeSheet(told?: string) {
  if (told) {
    expect(screen.getByText(told)).toBeVisible();
    await press('Done');
  }
  expect(screen.queryByRole('button', {name: 'Done'})).toBeNull();
}

test.each([
  ['is done', {}, undefined, false],
  ['is refused inside a 200', {body: {statusCode: 207}}, 'Please Wait', true],
  ['loses its answer', {isCarriedOut: true, status: 504}, "We couldn't confirm your change.", false],
] as const)('a stop of shared data that %s is sent once, and shows what is so now', async (...given) => {
  const [, fault, told, isStillReceiving] = given;
  await openUsage('receiver');
  await pass();
  sandbox.fail('delink-beneficiary', {...fault, delay: 100});
  await press('Stop');
  await press('Yes', 2);
  expect(sandbox.calls('delink-beneficiary')).toHaveLength(1);
  await closeSheet(told);
  expect(screen.queryByText('Would you like to stop receiving the shared data?')).toBeNull();
  expect(screen.queryByText('Data being shared with you.') !== null).toBe(isStillReceiving);
});

test('whoever stops after the sharer has done so already still names the sharer', async () => {
  await openUsage('receiver');
  await pass();
  sharerOf(sandbox.state, '27830000060').beneficiaries = [];
  await press('Stop');
  await press('Yes');
  expect(sandbox.bodiesOf('delink-beneficiary')).toMatchObject([{ownerMsisdn: '27830000060'}]);
});

test('shared data whose sharer could not be read can be asked for again', async () => {
  sandbox.fail('beneficiary-list', {status: 500});
  await openUsage('receiver');
  await pass();
  sandbox.heal();
  await press('Try again');
  expect(screen.getByText('From 083 000 0060')).toBeVisible();
});

test.each([
  ['is done', {}, undefined, false],
  ['is refused', {status: 409}, 'Error stopping voice share', true],
  ['loses its answer', {isCarriedOut: true, status: 504}, "We couldn't confirm your change.", false],
] as const)('a stop of shared minutes that %s is sent once, and shows what is so now', async (...given) => {
  const [, fault, told, isStillReceiving] = given;
  await openUsage('member', 2);
  await pass();
  await press('Stop');
  sandbox.fail('beneficiary/remove', {...fault, delay: 100});
  await press('Yes', 2);
  expect(sandbox.calls('beneficiary/remove')).toHaveLength(1);
  await closeSheet(told);
  expect(screen.queryByText('From 083 000 0031') !== null).toBe(isStillReceiving);
});

test.each([
  ['receiver', 0, 'delink-beneficiary', 'subscriber-details', "Your DataShare couldn't load.", /^From 083 000 0060/],
  ['member', 2, 'beneficiary/remove', 'productShare/status', 'Could not load voice share', /^From 083 000 0031/],
] as const)('what a %s may still receive is not left out when it cannot be read anew', async (...given) => {
  const [who, type, stop, read, failure, shown] = given;
  await openUsage(who, type);
  await pass();
  await press('Stop');
  sandbox.fail(stop, {status: 504});
  sandbox.fail(read, {status: 500});
  await press('Yes');
  await press('Done');
  expect(screen.getByText(failure)).toBeVisible();
  sandbox.heal();
  await press(/^(Try again|Refresh)$/);
  expect(screen.getByText(shown)).toBeVisible();
  expect(screen.queryByText(failure)).toBeNull();
});

test('a late answer about the former number’s shared data is dropped', async () => {
  await openUsage('sharer');
  sandbox.fail('subscriber-details', {delay: 5000, times: 1});
  for (const [shown, chosen] of [
    [/083 000 0060/, '083 000 0063'],
    [/083 000 0063/, '083 000 0062'],
  ] as const) {
    await press(shown);
    fireEvent.press(screen.getByText(chosen));
    await pass();
  }
  await pass(5000);
  expect(sandbox.calls('subscriber-details').map(({headers}) => headers.msisdn)).toContain('27830000063');
  expect(screen.queryByText('Data being shared with you.')).toBeNull();
});
