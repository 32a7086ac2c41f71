import {show, showAs} from '@test/host';
import {currentRoute, openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {queryClient} from '@/core/query/queryClient';
import {AppletWidgets} from '../AppletWidgets';
import type {AppletWidgetProps} from '../widgetFrame';

function widget(name: string, props: AppletWidgetProps = {}) {
  const Widget = AppletWidgets[`AppletWidget_${name}`]!;
  return <Widget key={name + props.iconAddRemove} {...props} />;
}

async function tap(name?: string | RegExp) {
  fireEvent.press(screen.getAllByRole('link', {name}).at(-1)!);
  await pass();
}

const line = () => sandbox.state.lines[0]!;

/** Makes the dashboard answer as it has, but for these members. */
async function changeDashboard(change: (dashboard: Record<string, object>) => object) {
  const dashboard = queryClient.getQueryData<Record<string, object>>(['dashboard', line().msisdn])!;
  sandbox.fail('dashboard', {body: {...dashboard, ...change(dashboard)}});
  act(() => void queryClient.invalidateQueries({queryKey: ['dashboard']}));
  await pass();
}

test.each([
  ['Balances', /^Voice/, 'BalancesScreen', {currentIndex: 2}],
  ['Kreda', /Available/, 'BuyKredaScreen', {msisdn: '27830000001'}],
  ['DataShare', /DataShare/, 'DataShareScreen', {}],
  ['Roaming', 'Roaming is off', 'RoamingScreen', {currentIndex: 3}],
  ['SummerCampaign', 'Summer campaign', 'WebviewScreen', {url: expect.stringContaining('/summer')}],
])('%s leads to its screen, but not in edit mode', async (name, label, target, params) => {
  await showAs('prepaid', [widget(name), widget(name, {iconAddRemove: 'edit'})]);
  expect(screen.getAllByRole('link', {name: label})).toHaveLength(1);

  await tap(label);
  expect(currentRoute()).toMatchObject({name: target, params});
});

test.each([
  ['Gifts', 'myGifts', {reply: 'empty'}, /^Gifts couldn't load/, 'Retry', 'unclaimed gifts'],
  ['Gifts', 'myGifts', {body: {}}, /^Gifts couldn't load/, 'Retry', 'unclaimed gifts'],
  ['HelvoBucks', 'loyaltyPointsBalance', {status: 500}, /^HelvoBucks couldn't load/, 'Retry', '1 280'],
  ['Kuvo', 'kuvoBalance', {status: 500}, /^Kuvo couldn't load/, 'Retry', 'R350'],
  ['Spotlo', 'personalised-offers', {reply: 'html'}, /^Spotlo applet couldn’t load/, 'Refresh', 'NOT IN ZONE'],
  ['Balances', 'dashboard', {status: 500}, /^Usage and history applet didn't load/, 'Refresh', 'R124,50'],
] as const)('%s tells of a failed %s and tries again', async (name, operation, fault, failure, button, content) => {
  await openAs('prepaid');
  sandbox.fail(operation, fault);
  await show(widget(name));
  expect(screen.getByText(failure)).toBeVisible();

  sandbox.heal();
  await press(button);
  await pass(1000);
  expect(screen.queryByText(failure)).toBeNull();
  expect(screen.getByText(content)).toBeVisible();
});

test('every widget stands answers of the wrong shape', async () => {
  await openAs('prepaid');
  const odd = {a: [null]};
  const money = {value: odd, displayName: odd};
  const fields = {...money, status: 7, campaignUrl: odd, personalisedOffers: [null], unclaimedGiftsCount: odd};
  for (const name of ['kuvoBalance', 'myGifts', 'personalised-offers', 'summerCampaign', 'subscriberRoamingStatus'])
    sandbox.fail(name, {body: fields});
  sandbox.fail('loyaltyPointsBalance', {body: {...money, registered: true, next_expiry_points: {...money, expiry: 7}}});
  sandbox.fail('stories', {body: {one: [null, {title: odd, image: 7, duration: odd}], two: 'text'}});
  await changeDashboard(() => ({
    spotlo: {expiryDate: 7},
    unifiedBalances: {
      mainBalances: [null, {balanceType: odd, iconName: odd, totalRemaining: money}],
      loanBalance: {amountDue: money, loanableAmount: money},
      enterpriseBalances: 'text',
    },
  }));

  await show(Object.keys(AppletWidgets).map(name => widget(name.replace('AppletWidget_', ''))));
  expect(screen.getByText('Usage and History')).toBeVisible();
});

test('the bill waits for the dashboard, and asks for that again when it has failed', async () => {
  sandbox.fail('dashboard', {status: 500, delay: 2000});
  await showAs('converged', widget('BillSoFar'));
  expect(screen.queryByText(/didn't load/)).toBeNull();

  await pass(2000);
  sandbox.heal();
  await press('Retry');
  expect(screen.getByText('R299,00')).toBeVisible();
});

test('an overdue advance asks to be settled instead of offering another', async () => {
  const onPress = jest.fn();
  await showAs('prepaid', widget('Kreda', {onPress}));
  const scored = (code: string) =>
    changeDashboard(({unifiedBalances}) => ({
      unifiedBalances: {
        ...unifiedBalances,
        loanBalance: {creditScore: {status: 'NOT_ELIGIBLE', code}, amountDue: {value: 22, displayName: 'R22'}},
      },
    }));

  await scored('white');
  expect(onPress).toHaveBeenLastCalledWith('removeApplet');
  await scored('red');
  expect(onPress).toHaveBeenLastCalledWith('addApplet');

  await tap(/is overdue/);
  await press('Recharge now');
  expect(currentRoute()).toMatchObject({name: 'BuyAirtimeScreen', params: {outstandingAmount: 'R22'}});
});

test('the hot spot counts down to its end, and opens only through the gate', async () => {
  // The service tells the end in whole seconds.
  jest.setSystemTime(new Date().setMilliseconds(0));
  line().hotspotUntil = Date.now() + 4000;
  await showAs('prepaid', widget('Spotlo'));
  expect(screen.getByText('IN ZONE')).toBeVisible();
  expect(screen.getByRole('timer', {name: /^00:00:0[34]/})).toBeVisible();
  await pass(4000);
  expect(screen.getByText("You're out of time")).toBeVisible();

  phone.permissions.location = 'denied';
  await tap();
  expect(currentRoute()?.name).toBe('NotFoundScreen');
  phone.permissions.location = 'granted';
  await tap();
  expect(currentRoute()).toMatchObject({name: 'WebviewScreen', params: {url: expect.stringMatching(/\/spotlo$/)}});
});

test.each([
  ['ArcadeGame', 'ARCADE_GAME_URL'],
  ['ViduZizu_ReferAFriend', 'SELF_RICA_URL'],
])('%s without an address says so', async (name, setting) => {
  sandbox.state.config[setting] = undefined;
  await showAs('prepaid', widget(name));
  await tap();
  expect(screen.getByText('This page is not available.')).toBeOnTheScreen();
});

test.each([
  ['Tribeo Youth', undefined, 'ReferAFriend'],
  ['Stafferon', 'true', 'VoiceShareScreen'],
  ['Stafferon', undefined, undefined],
])('the plan %s with voice sharing %s gets a second tile to %s', async (plan, flag, target) => {
  line().plan.name = plan;
  sandbox.state.config.FEATURE_STAFF_PLAN_VOICE_SHARE = flag;
  await showAs('prepaid', widget('ViduZizu_ReferAFriend'));

  expect(screen.getAllByRole('link')).toHaveLength(target ? 2 : 1);
  if (target) await tap(/Refer a|VoiceShare/);
  expect(currentRoute()?.name).toBe(target ?? 'NotFoundScreen');
});
