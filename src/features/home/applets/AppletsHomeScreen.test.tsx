/*
 * Runs the applets' home screen against a simulated phone and server, and checks what is shown
 * together with what is stored. Stored maps and server failures are set up before the screen is
 * shown, since it reads the arrangement once when it mounts. The cases follow the applets through
 * eligibility, dragging, removal and return, the withdrawal of a widget, and a change of number or
 * person.
 */
import {show, showAs} from '@test/host';
import {openAs, pass, press} from '@test/app';
import {drag} from '@test/drag';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, screen} from '@testing-library/react-native';
import {State} from 'react-native-gesture-handler';
import {useDashboardApplets} from '@/core/applets/useDashboardApplets';
import {navigate} from '@/core/navigation/navigationRef';
import {queryClient} from '@/core/query/queryClient';
import {authNativeValidateSession, triggerLoginRedirect} from '@/core/session/session';
import {AppletsHomeScreen} from './AppletsHomeScreen';

/**
 * Reduces test ids to short names in tree order: `applet-AppletWidgetKreda` becomes `Kreda`. It
 * throws when no applet is found, so an empty screen cannot pass for an empty string.
 */
const shown = () =>
  screen
    .getAllByTestId(/^applet-/)
    .map(item => item.props.testID.replace(/^applet-Applet(Widget)?/, ''))
    .join(' ');
const stored = (key: string) => JSON.parse(phone.asyncStore.get(key) ?? 'null');

test.each([
  [
    'prepaid',
    'DefaultNumber Notifications NotificationsNew Recharge Spotlo Balances Kreda Subscriptions ViduZizu Gifts DataShare HelvoBucks Kuvo ArcadeGame Roaming',
  ],
  ['flexible', 'DefaultNumber Recharge Balances Kreda Subscriptions ViduZizu DataShare Kuvo ArcadeGame Roaming'],
  [
    'converged',
    'DefaultNumber Notifications NotificationsNew Recharge Balances Subscriptions ViduZizu Gifts DataShare HelvoBucks Kuvo ArcadeGame BillSoFar Roaming',
  ],
  ['unlinked', 'LinkYourNumber'],
] as const)('the %s subscriber sees what is meant for them, whatever damage the stored maps have', async (who, ids) => {
  // Two kinds of damage: the first text does not parse, the second parses but is a list instead of
  // a map.
  phone.asyncStore.set('APPLETS_ORDER', '{broken');
  phone.asyncStore.set('APPLETS_USER_REMOVED', '[null]');
  await showAs(who, <AppletsHomeScreen />);

  expect(shown()).toBe(ids);
  expect(sandbox.journal.filter(entry => entry.complaint)).toEqual([]);
});

test('home itself asks for nothing that only a widget needs', async () => {
  await openAs('prepaid');
  const asked = ['stories', 'personalised-offers', 'kuvoBalance', 'myGifts', 'subscriberRoamingStatus'];
  expect(asked.flatMap(sandbox.calls)).toEqual([]);
});

test('drops are stored beside the positions of others, and a drag that the system ends moves nothing', async () => {
  // `Former` stands for an id that the grid does not hold, and must survive the merge in
  // `updateOrder`. The -1 sorts Roaming to the front; after a drop it is stored as its index, 0.
  phone.asyncStore.set('APPLETS_ORDER', JSON.stringify({Former: 7, AppletWidgetRoaming: -1}));
  await showAs('prepaid', <AppletsHomeScreen />);
  expect(shown()).toMatch(/^Roaming DefaultNumber .* Balances Kreda Subscriptions/);

  await drag('applet-AppletWidgetKreda', 0, -180, State.CANCELLED);
  expect(shown()).toContain('Balances Kreda Subscriptions');
  // Kreda is the left of a pair, so going up it takes Subscriptions along, and both land before
  // Balances. The second drag then swaps the two within their row.
  await drag('applet-AppletWidgetKreda', 0, -180);
  await drag('applet-AppletWidgetKreda', 190, 0);

  expect(shown()).toContain('Spotlo Subscriptions Kreda Balances');
  // ComboDeals is not among the applets shown to a prepaid subscriber, yet it has a position:
  // hidden items are counted too.
  expect(stored('APPLETS_ORDER')).toMatchObject({Former: 7, AppletWidgetRoaming: 0, AppletWidgetComboDeals: 5});
  expect(stored('APPLETS_ORDER').AppletWidgetKreda).toBe(stored('APPLETS_ORDER').AppletWidgetSubscriptions + 1);
});

test('a removed applet stays away until the add screen brings it back; the back key ends the editing', async () => {
  // The value is `true` here and `false` after the next write, because only the key marks an
  // applet as removed.
  phone.asyncStore.set('APPLETS_USER_REMOVED', JSON.stringify({AppletWidgetKuvo: true}));
  await showAs('prepaid', <AppletsHomeScreen />);
  expect(screen.queryByRole('button', {name: /^Remove/})).toBeNull();

  // A long press without any travel is enough to start the editing; the order stays as it was.
  await drag('applet-AppletWidgetKreda', 0, 0);
  await press('Remove Gifts', 2);
  expect(shown()).not.toMatch(/Gifts|Kuvo/);
  expect(stored('APPLETS_USER_REMOVED')).toEqual({AppletWidgetGifts: false, AppletWidgetKuvo: false});

  act(() => void phone.pressBack());
  await pass();
  expect(screen.queryByRole('button', {name: /^Remove/})).toBeNull();

  act(() => navigate('AppletsAddScreen'));
  await pass();
  await press('Add applet', 2);
  expect(stored('APPLETS_USER_REMOVED')).toEqual({AppletWidgetKuvo: false});
  await press('Close');
  expect(shown()).toContain('Gifts');
});

test('a widget that has withdrawn does not come back with the next dashboard', async () => {
  await openAs('prepaid');
  phone.asyncStore.set('AppletWidget_Kuvo', JSON.stringify({value: 1234.5, displayName: 'R1234.50'}));
  sandbox.fail('kuvoBalance', {status: 500, delay: 1000});
  await show(<AppletsHomeScreen />);
  expect(screen.getByText('R1 234,50')).toBeVisible();

  await pass(1000);
  // React Query by default keeps the same object for a reply equal to the last. The changed
  // airtime makes the dashboard a new value, so that the effect which applies eligibility runs
  // again.
  sandbox.state.lines[0]!.airtimeCents += 100;
  await act(() => void queryClient.invalidateQueries({queryKey: ['dashboard']}));
  await pass();

  expect(shown()).not.toContain('Kuvo');
  expect(stored('AppletWidget_Kuvo')).toBeNull();
});

test('nothing of the former number or person is kept for the next', async () => {
  await showAs('prepaid', <AppletsHomeScreen />);
  expect(screen.getByText('R124,50')).toBeVisible();
  expect(stored('Gift-details')).toEqual({Giftdetails: {count: 2}});

  // The delays hold the new number's replies back, so that the checks below see the time in
  // between, when nothing of the former number may remain.
  sandbox.fail('dashboard', {delay: 2000});
  sandbox.fail('myGifts', {delay: 2000});
  sandbox.user('prepaid').defaults.CBU = '27830000011';
  act(() => void authNativeValidateSession());
  await pass();
  expect(screen.queryByText('R124,50')).toBeNull();
  expect(stored('Gift-details')).toEqual({Giftdetails: {count: 0}});

  await pass(2000);
  expect(screen.getByText('R8,30')).toBeVisible();
  // A count other than zero has to stand there first, or the zero after the logout would prove
  // nothing.
  act(() => useDashboardApplets.getState().setGiftdetails({count: 3}));
  await act(triggerLoginRedirect);
  await pass();
  expect([stored('AppletWidget_Balances'), stored('Gift-details')]).toEqual([null, {Giftdetails: {count: 0}}]);
});
