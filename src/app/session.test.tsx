/*
 * Runs the app against a sandbox and a fake phone, and checks when a session ends and what
 * navigation, overlays and queries do around it. Tests move the clock by hand, tell the app of its
 * state through the captured listeners, and let pending work run with pass. A moved clock fires no
 * timers by itself, which lets a test tell time that was slept through from time that ran.
 */
import {currentRoute, currentScreen, goTo, openAs, pass, press, startApp, typeInto} from '@test/app';
import {phone} from '@test/phone';
import {demo, DEMO_PIN, sandbox} from '@test/sandbox';
import {keepSessionOf} from '@test/session';
import {QueryObserver} from '@tanstack/react-query';
import {act, fireEvent, screen, within} from '@testing-library/react-native';
import {AppState, Modal, type AppStateStatus} from 'react-native';
import {goBack, navigate, navigationRef, returnTo} from '@/core/navigation/navigationRef';
import {queryClient} from '@/core/query/queryClient';
import {isAdmitted} from '@/core/session/roads';
import {startSession, triggerLoginRedirect} from '@/core/session/session';
import {readHeldTokens} from '@/core/session/tokens';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {setViewUnderOverlay, showLoading, showResult} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {useViewState} from '@/core/stores/useViewState';
import {showToast} from '@/design-system/ZolvaToast';
import {useNewVersionNotification} from '@/shell/updates/updateChecks';

/**
 * Shared by the mock below, which fills it, and by after, which calls what it holds. Without the
 * delete in remove, after would also wake listeners that had unsubscribed.
 */
const listeners = new Set<(state: AppStateStatus) => void>();

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return {remove: () => void listeners.delete(listener)};
  });
});
// The store outlives a test, so the prompt that atTheUpdatePrompt raises would otherwise show in
// the next one.
afterEach(() => useNewVersionNotification.setState(useNewVersionNotification.getInitialState()));

async function after(minutes: number, state: AppStateStatus) {
  // Moves the date before the listeners hear of the new state, so that they measure the full gap:
  // 6 minutes add 360,000 ms.
  jest.setSystemTime(Date.now() + minutes * 60_000);
  act(() => listeners.forEach(listener => listener(state)));
  await pass();
}

async function typeThePin() {
  startApp();
  await pass();
  await press('Log in');
  typeInto('Orvane number or eMail', demo.prepaid.username);
  await press('Continue');
  typeInto('PIN', DEMO_PIN);
  // No button follows the PIN: the login starts by itself and runs during this pass.
  await pass();
}

async function atTheBiometricOffer() {
  await typeThePin();
  expect(screen.getByRole('button', {name: 'Skip'})).toBeOnTheScreen();
}

async function whileTheLoginLinksTheNumber() {
  // Without a number of its own, the user makes the login link one. The silent reply then holds
  // the login at that step, and the count of one proves that it got there.
  Object.assign(sandbox.user('prepaid'), {numbers: [], defaults: {}});
  sandbox.fail('linkAccount', {reply: 'silence'});
  await typeThePin();
  expect(sandbox.calls('linkAccount')).toHaveLength(1);
}

async function atTheUpdatePrompt() {
  await openAs('prepaid');
  act(() => useNewVersionNotification.getState().setNewVersionAvailable(true));
  expect(screen.getByText('Skip for later')).toBeOnTheScreen();
}

// Four minutes away keep the session and six end it, so the limit lies between the two. The places
// show that a prompt or an unfinished login does not stop the clock.
test.each([
  ['at home', 4, true, () => openAs('prepaid')],
  ['at home', 6, false, () => openAs('prepaid')],
  ['at the update prompt', 6, false, atTheUpdatePrompt],
  ['at the biometric offer', 6, false, atTheBiometricOffer],
  ['while the login links the number', 6, false, whileTheLoginLinksTheNumber],
])('left %s for %d minutes, the session goes on: %s', async (_place, minutes, goesOn, arrive) => {
  await arrive();
  // Time spent in the app does not count.
  await after(10, 'background');
  // Only the time since the background event counts. In the first row the clock is 14 minutes past
  // the arrival by now, yet just 4 were spent away.
  await after(minutes, 'active');
  expect(isAdmitted()).toBe(goesOn);
  expect(screen.queryByRole('button', {name: 'Skip'})).toBeNull();
  // Without a ready navigator this gives false, which matches neither name, so a blank app fails
  // the test.
  expect(navigationRef.isReady() && currentScreen()).toBe(goesOn ? 'HomeScreen' : 'RegistrationScreen');
});

/** As a second window does, or the app after a crash. */
async function startAgainAfter(minutes: number) {
  jest.setSystemTime(Date.now() + minutes * 60_000);
  // Runs the start again over what is stored, without rendering a second app.
  await act(startSession);
  return isAdmitted();
}

test('a start finds the session that another window keeps up, and none the next day', async () => {
  await openAs('prepaid');
  await after(0, 'background');
  await after(4, 'active');
  // Six minutes after the background event, but only two after the return, which has renewed the
  // session.
  expect(await startAgainAfter(2)).toBe(true);

  // Single minutes let timers fire and their work settle in between. The next start comes 13
  // minutes after the last one with no change of app state, so only something that ran meanwhile
  // can have kept the session up.
  for (let minute = 0; minute < 10; minute++) await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(await startAgainAfter(3)).toBe(true);
  expect(await startAgainAfter(24 * 60)).toBe(false);
});

test('a computer that slept with the app in front finds the login', async () => {
  await openAs('prepaid');
  jest.setSystemTime(Date.now() + 3 * 3_600_000);
  // The leap of three hours sent no event and fired no timer. One minute of running time has to be
  // enough for the app to notice.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await pass();
  expect([isAdmitted(), currentScreen()]).toEqual([false, 'RegistrationScreen']);
});

test.each([
  ['signed the user out', () => phone.secureStore.set('USER_LOGGED_OUT', true)],
  ['signed somebody else in', () => void keepSessionOf('postpaid')],
])('a return to a window finds that another one has %s: it leaves, and changes nothing', async (_case, happen) => {
  await openAs('prepaid');
  await after(1, 'background');
  happen();
  const stored = () => [...phone.secureStore, ...phone.asyncStore];
  // Taken after the other window's change, so that change belongs to the expected state. A window
  // that cleared the stores on leaving would wipe the other user's session and fail the last
  // check.
  const before = stored();
  await after(1, 'active');
  expect([isAdmitted(), currentScreen()]).toEqual([false, 'RegistrationScreen']);
  // Queries may remain in the cache, but none with data of the user who was here.
  expect(queryClient.getQueriesData({predicate: ({state}) => !!state.data})).toEqual([]);
  expect(stored()).toEqual(before);
});

test('a first login left at the biometric offer lets nobody in at a later start', async () => {
  await atTheBiometricOffer();
  // Past the limit, with the offer neither taken nor skipped. Both the admission and the stored
  // flag must then say no.
  jest.setSystemTime(Date.now() + 6 * 60_000);
  await act(startSession);
  expect([isAdmitted(), useAppStore.getState().appStoreZust.isUserLoggedIn]).toEqual([false, false]);
});

test('a stored summary whose name is no text blocks no login', async () => {
  // Stored before the app starts, since the login has to meet it there: authId is an object where
  // a text would be expected.
  storage.set(STORAGE_KEY.USER_DATA, JSON.stringify({authId: {}}));
  await atTheBiometricOffer();
  await press('Skip');
  await pass();
  expect(currentScreen()).toBe('HomeScreen');
});

test('an answer for a user who has signed out shows nothing', async () => {
  await openAs('prepaid');
  sandbox.fail('*', {status: 400, delay: 1000});
  act(() => showResult({errorTriggerEvent: 'LinkNumber'}));
  await press('Link number');
  // Proves that the request was out before the sign-out. Otherwise there would be no late answer,
  // and the test would pass for nothing.
  expect(sandbox.calls('linkAccount')).toHaveLength(1);
  await act(() => triggerLoginRedirect());
  // The answer comes after 1000 ms, so 1500 go past it.
  await pass(1500);
  expect(useViewState.getState().viewState).toBe('loginRegister');
});

test('nor does a flow that waited for a query, which a sign-out ends; and it opens nothing', async () => {
  await openAs('prepaid');
  sandbox.fail('dashboard', {reply: 'silence'});
  // The silent dashboard keeps this promise open. When the sign-out ends the query, the promise
  // settles and showResult is called with nobody signed in.
  void queryClient.invalidateQueries().then(() => showResult({title: 'Bought for 083 000 0001'}));
  await act(() => triggerLoginRedirect());
  await pass();
  expect(screen.queryByText(/Bought for/)).toBeNull();

  await press('Log in');
  act(() => returnTo('SettingsStack', 'AppThemeScreen'));
  expect(currentScreen()).toBe('LoginScreen');
});

/**
 * A route with a nested state gives the names inside it, and a plain one gives its own: home under
 * a settings stack with one screen reads ['HomeScreen', 'AppThemeScreen'].
 */
const openScreens = () =>
  navigationRef.getRootState()?.routes.flatMap(route => (route.state?.routes ?? [route]).map(({name}) => name));

test.each([
  ['lower in the same stack', ['AppThemeScreen', 'ChangePinScreen'], false, ['AppThemeScreen']],
  ['under another stack', ['AppThemeScreen', 'ChangePinScreen'], true, ['AppThemeScreen']],
  ['nowhere', ['PasswordAndSecurityScreen', 'ChangePinScreen'], false, ['PasswordAndSecurityScreen', 'AppThemeScreen']],
  ['nowhere, nor is its stack', [], true, ['AppThemeScreen']],
] as const)('returning to a screen that is open %s', async (_case, screens, isCovered, expected) => {
  await openAs('prepaid');
  for (const name of screens) await goTo('SettingsStack', name);
  if (isCovered) await goTo('SpotloStack', 'WebviewScreen');
  act(() => returnTo('SettingsStack', 'AppThemeScreen', {from: 'here'}));
  await pass();
  // What lay above the target is gone, the covering stack included, even in the last row, where no
  // settings stack was open to return to.
  expect(openScreens()).toEqual(['HomeScreen', ...expected]);
  // The params must arrive also when the screen was open already and is not mounted anew.
  expect(currentRoute()?.params).toEqual({from: 'here'});
});

test('a double tap on the close control closes one screen', async () => {
  await openAs('prepaid', 'SettingsStack', 'AppThemeScreen');
  await goTo('SettingsStack', 'LinkedNumbersScreen');
  const close = screen.getByRole('button', {name: 'Close'});
  // Both presses fall into one act, before React can render the closed screen away. If each closed
  // a screen, only HomeScreen would remain.
  act(() => [close, close].forEach(fireEvent.press));
  expect(openScreens()).toEqual(['HomeScreen', 'AppThemeScreen']);
});

test.each([
  ['left without "Done" is taken on', {}, '27830000011'],
  ['refused inside a 200 is told', {body: {statusMessage: 'Error'}}, '27830000001'],
])('a change of the default number that is %s', async (_case, fault, expected) => {
  await openAs('prepaid', 'SettingsStack', 'LinkedNumbersScreen');
  sandbox.fail('UpdateDefaultNumber', fault);
  await press(/083 000 0011/);
  await press('Set default');
  // A fault with a body stands for the refusal, so the row itself tells which message to expect.
  expect(screen.getByText('body' in fault ? /technical error/ : /has been updated/)).toBeOnTheScreen();
  act(goBack);
  await pass();
  // The screen shows 083 000 0011, and the store holds it as 27830000011. After a refusal the old
  // default stays.
  expect(useAppStore.getState().appStoreZust.userData?.defaultLinkedNumber?.msisdn).toBe(expected);
});

test('the back key takes the loader away and leaves the sheet under it', async () => {
  await openAs('prepaid', 'SettingsStack', 'LinkedNumbersScreen');
  await press(/083 000 0011/);
  act(() => void showLoading());
  // The last Modal is the loader's, and onRequestClose is what Android's back key calls.
  act(() => screen.UNSAFE_getAllByType(Modal).at(-1)?.props.onRequestClose());
  await pass();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByRole('button', {name: 'Set default'})).toBeOnTheScreen();
});

test('a result stays above a sheet that opens after it', async () => {
  await openAs('prepaid', 'SettingsStack', 'LinkedNumbersScreen');
  act(() => showResult({title: 'Paid'}));
  await press(/083 000 0011/);
  // The uppermost layer is the one that draws the toasts.
  act(() => void showToast({data: {alertProps: {title: 'On top'}}}));
  const layers = screen.UNSAFE_getAllByType(Modal);
  expect(layers).toHaveLength(2);
  // The toast is found in the layer labelled Paid, so the result is still the uppermost although
  // the sheet opened later.
  expect(layers.find(layer => within(layer).queryByText('On top'))?.props['aria-label']).toBe('Paid');
  await pass(3000);
});

test('a campaign stays under the loader', async () => {
  await openAs('prepaid');
  act(() => setViewUnderOverlay('campaign'));
  await pass();
  const campaign = currentRoute();
  expect(campaign?.name).toBe('CampaignsScreen');
  act(() => void showLoading());
  await pass();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  // Compares the whole route with its key, so a campaign that was closed and opened again would
  // fail too.
  expect(currentRoute()).toEqual(campaign);
});

test('the loader stays from "Done" on a linked number until the restart', async () => {
  await openAs('unlinked');
  sandbox.fail('oauth/token', {delay: 2000});
  act(() => showResult({title: 'Linked', errorTriggerEvent: 'Done', successTriggerEvent: 'autoLinking'}));
  await press('Done');
  // The first turn finds the loader before any restart. After the 2000 ms that the token takes,
  // the second finds one restart and the loader still up.
  for (const restarts of [0, 1]) {
    expect([useViewState.getState().viewState, phone.restarts]).toEqual(['loading', restarts]);
    await pass(2000);
  }
});

test('with a disabled default number, a list that failed can be asked for again', async () => {
  // Fails once only, so that "Try again" gets a proper answer.
  sandbox.fail('userLinkedNumbers', {status: 500, times: 1});
  await openAs('disabled');
  expect(screen.getByText("Your linked numbers couldn't load")).toBeOnTheScreen();
  await press('Try again');
  expect(screen.queryByText("Your linked numbers couldn't load")).toBeNull();
});

test.each([
  ['the app returns to the front', () => after(1, 'background').then(() => after(1, 'active'))],
  ['the network is back', () => act(async () => [false, true].forEach(phone.setConnected))],
])('a query that asks for it is renewed when %s', async (_case, happen) => {
  await openAs('prepaid');
  const queryFn = jest.fn(async () => 1);
  // With staleTime 0 the data is stale at once. Both refetch flags renew only stale data, so a
  // longer time would leave the count at one.
  const options = {queryKey: ['watched'], queryFn, staleTime: 0, refetchOnWindowFocus: true, refetchOnReconnect: true};
  const stop = new QueryObserver(queryClient, options).subscribe(() => {});
  await pass(50);
  await happen();
  await pass(50);
  stop();
  // One call for the subscription and one for the event. A third would mean that the event was
  // heard twice.
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test('the hot-spot page gets the token that its gate has renewed', async () => {
  await openAs('prepaid');
  act(() => navigate('LandingDiscoverScreen'));
  await pass();
  const expired = readHeldTokens().access_token;
  jest.setSystemTime(Date.now() + 48 * 3_600_000);
  await press('Spotlo');
  const {access_token: token} = readHeldTokens();
  // Needed beside the next check, which a token that was never renewed would pass as well.
  expect(token).not.toBe(expired);
  expect(currentRoute()?.params).toMatchObject({payload: {user: {token}}});
});

test('a dashboard without main balances says so, above the cards that it has', async () => {
  // Set before the app opens, so that its first dashboard already lacks the main balances.
  sandbox.fail('dashboard', {body: {unifiedBalances: {}}});
  await openAs('prepaid');
  expect(screen.getByText("Balances couldn't load")).toBeOnTheScreen();
});
