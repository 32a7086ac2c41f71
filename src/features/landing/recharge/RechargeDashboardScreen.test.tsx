import {currentScreen, goTo, openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {renewAfterSpending} from '@/core/changes/renewal';
import {LINK_MARK} from '@/core/navigation/fromLink';
import {queryClient} from '@/core/query/queryClient';

test('a phone-book contact is bought for, and a pull asks for that number’s catalogue once more', async () => {
  phone.contacts = [{recordID: '1', displayName: 'Neo', phoneNumbers: [{label: 'mobile', number: '+27 83 000 0021'}]}];
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  await press('Buy for another');
  await press(/Neo/);
  const asked = () => sandbox.calls('catalogue').filter(({headers}) => headers['x-customer-id'] === '27830000021');
  const before = asked().length;

  fireEvent(screen.UNSAFE_getAllByType(RefreshControl).at(-1)!, 'refresh');
  await pass(500);
  expect(screen.getByRole('progressbar', {name: 'Loading'})).toBeOnTheScreen();
  await pass(100);
  expect(screen.queryByRole('progressbar', {name: 'Loading'})).toBeNull();
  expect(asked()).toHaveLength(before + 1);
  expect(screen.getByText('083 000 0021')).toBeOnTheScreen();
});

test.each([{status: 500}, {body: {subscriber: {subscriberType: 'prepaid'}}}])(
  'after spending, the advance shows no old figure, and can be read again when the dashboard gives %j',
  async fault => {
    await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
    expect(screen.getByText('Available')).toBeVisible();
    sandbox.fail('dashboard', {...fault, delay: 2000, times: 1});
    act(() => void renewAfterSpending());
    await pass(1000);
    expect(screen.getByText('Available')).toBeVisible();
    expect(screen.queryByText(/^R50/)).toBeNull();

    await pass(1500);
    expect(screen.getByText("Kreda couldn't load")).toBeVisible();
    await press('Try again');
    expect(screen.getByText(/^R50/)).toBeVisible();
  },
);

test('a shop that cannot be read anew stays open', async () => {
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  sandbox.fail('*', {reply: 'offline'});
  act(() => void queryClient.invalidateQueries());
  await pass(1000);
  expect(screen.getByRole('button', {name: 'Combo'})).toBeVisible();
  expect(screen.getByText('Offers for you')).toBeVisible();
});

test('a pull also reads what can still be borrowed', async () => {
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  expect(screen.getByText('Available')).toBeVisible();
  sandbox.state.lines[0]!.advanceDueCents = 3250;
  fireEvent(screen.UNSAFE_getAllByType(RefreshControl).at(-1)!, 'refresh');
  await pass(1000);
  expect(screen.queryByText('Available')).toBeNull();
});

test('a double tap on the advance does not skip its policy, which shows only once', async () => {
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  const card = screen.getByRole('button', {name: /^Kreda/});
  for (let tap = 0; tap < 2; tap++) {
    fireEvent.press(card);
    await pass(100);
  }
  expect(screen.getByText(/^You qualify for an advance/)).toBeVisible();
});

test.each([
  ['refuses the number', {status: 404}, "This number can't be recharged."],
  ['refuses the number inside a good status', {body: {statusMessage: 'Failed'}}, "This number can't be recharged."],
  ['is out of order', {status: 503, body: {message: 'Come back later'}}, "Bundles couldn't load."],
  ['is too busy', {status: 429}, "Bundles couldn't load."],
  ['cannot be reached', {reply: 'offline'} as const, "Bundles couldn't load."],
])('a friend whose catalogue %s can be chosen again', async (_case, fault, told) => {
  const chooseFriend = async () => {
    await pass(1000);
    fireEvent.changeText(screen.getByPlaceholderText('Search or type in number'), '0830000021');
    await pass();
    await press(/083 000 0021/);
    await pass(1000);
  };
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  sandbox.fail('catalogue', fault);
  await press('Buy for another');
  await chooseFriend();
  expect(screen.getByText(told)).toBeVisible();
  const isRefused = told.startsWith('This');
  expect(screen.queryByText("This number can't be recharged.") !== null).toBe(isRefused);

  sandbox.heal();
  await press(isRefused ? 'Choose contact' : 'Change number');
  await chooseFriend();
  expect(screen.getByRole('button', {name: 'Combo'})).toBeVisible();
  expect(screen.queryByText(told)).toBeNull();
});

describe('after a stranger was chosen', () => {
  const OWN = '27830000060';
  const STRANGER = '27830000021';

  async function buyForStranger() {
    await openAs('sharer', 'RechargeStack', 'RechargeDashboardScreen');
    await press('Buy for another');
    fireEvent.changeText(screen.getByPlaceholderText('Search or type in number'), '0830000021');
    await pass();
    await press(/083 000 0021/);
    expect(sandbox.customersOf('catalogue').at(-1)).toBe(STRANGER);
  }

  test.each([
    ['DataShareStack', 'NewDataShareManageScreen', 'subscriber-details'],
    ['SettingsStack', 'DataShareSubscriberScreen', 'subscriber-details'],
    ['RewardsStack', 'GiftScreen', 'myGifts'],
    ['RewardsStack', 'HelvoBucksScreen', 'loyaltyPointsBalance'],
    ['SettingsStack', 'OutOfBundleScreen', 'usageStatus'],
    ['BalancesStack', 'BalancesScreen', 'unifiedBalances'],
  ] as const)('%s, %s asks only about the own number', async (stack, name, operation) => {
    await buyForStranger();
    sandbox.journal.length = 0;
    await goTo(stack, name);
    await pass(1000);
    const asked = sandbox.journal.filter(({path}) => path.includes(operation));
    expect(JSON.stringify(asked)).toContain(OWN);
    expect(JSON.stringify(sandbox.journal)).not.toContain(STRANGER);
  });

  test('a bundle of the tab is bought for him, and one opened by a link is not', async () => {
    await buyForStranger();
    await press('Data');
    expect(screen.getByText('Purchasing for 083 000 0021')).toBeVisible();
    await goTo('BuyStack', 'BuyVoiceScreen', {msisdn: STRANGER, ...LINK_MARK});
    expect(currentScreen()).toBe('BuyVoiceScreen');
    expect(screen.queryByText(/^Purchasing for/)).toBeNull();
  });
});

test('the picker offers the last three different numbers that were bought for, but not the own', async () => {
  const numbers = [1, 21, 1, 21, 22, 1, 23, 24].map(end => `278300000${String(end).padStart(2, '0')}`);
  sandbox.fail('recentTransactions', {body: numbers.map(beneficiaryId => ({product: {beneficiaryId}}))});
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  await press('Buy for another');
  const offered = screen.getAllByText(/^083 000 002\d$/).map(({props}) => props.children);
  expect(offered).toEqual(['083 000 0021', '083 000 0022', '083 000 0023']);
});

test.each([
  ['RechargeStack', 'RechargeScreen', {bundleType: 'Airtime'}],
  ['RechargeStack', 'RechargeScreen', {bundleType: 'Voucher'}],
  ['BuyStack', 'VoucherRecharge', undefined],
  ['BuyStack', 'BuyAirtimeScreen', undefined],
  ['BuyStack', 'BuyKredaScreen', undefined],
  ['BuyStack', 'BuyRoamingScreen', undefined],
  ['RechargeStack', 'InstantRechargeEditScreen', undefined],
  ['RewardsStack', 'HelvoBucksScreen', undefined],
] as const)('without a number, %s, %s with %j offers to link one', async (stack, name, params) => {
  await openAs('unlinked', stack, name, params);
  expect(screen.getByRole('button', {name: 'Link a number'})).toBeVisible();
});
