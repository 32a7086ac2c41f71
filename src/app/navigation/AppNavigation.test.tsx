import {sandbox} from '@test/sandbox';
import {pass, runOnFakeClock} from '@test/clock';
import {phone} from '@test/phone';
import {keepSessionOf} from '@test/session';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useImperativeHandle, type Ref} from 'react';
import {Linking, View} from 'react-native';
import {SPENDING, take} from '@/core/changes/locks';
import {goBack, goHome, navigate, navigationRef} from '@/core/navigation/navigationRef';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';
import {forceTokenRefresh} from '@/core/session/refresh';
import {triggerLoginRedirect} from '@/core/session/session';
import {storeUserSummary} from '@/core/session/userSummary';
import {showLoading, showResult} from '@/core/stores/overlay';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {useToasts} from '@/design-system/ZolvaToast/toasts';
import {incomingLinks} from '@/platform/incomingLinks';
import {Text} from '@/platform/text';
import {useDeepLink} from '@/shell/deepLinks/pendingLink';
import {useOpenPendingLink} from '@/shell/deepLinks/useDeepLinking';
import {setHappyJourney, useAppRating} from '@/shell/rating/appRating';
import {useAppForecUpdates, useNewVersionNotification, useUpdateChecks} from '@/shell/updates/updateChecks';
import {readSpotloParams} from '@/shell/webView/spotloParams';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {App} from '../App';

/**
 * The names begin with mock because Jest lifts its mocks above the imports and lets their
 * factories use such outer names. The object is read when a screen loads or draws, so a test can
 * lift a fault halfway.
 */
const mockFaults = {isFetchBroken: false, isDrawingBroken: false};
const mockScripts: string[] = [];

/**
 * Runs the two hooks that the links and the prompts depend on: without them a pending link would
 * not open and no update would be asked for.
 */
function MockHome() {
  useOpenPendingLink();
  useUpdateChecks();
  return <ZolvaSafeAreaView />;
}

const MockFrame = () => <ZolvaSafeAreaView />;

function MockFragile() {
  if (mockFaults.isDrawingBroken) throw new Error('broken');
  return <Text>Fragile page</Text>;
}

/**
 * Passes the props on to a view, so tests can fire the web view's events at it and read props such
 * as `incognito`. Scripts sent through the ref are collected instead of run.
 */
function MockWebView({ref, ...props}: {ref: Ref<unknown>}) {
  useImperativeHandle(ref, () => ({injectJavaScript: (script: string) => mockScripts.push(script)}));
  return <View testID="page" {...props} />;
}

jest.mock('expo', () => ({...jest.requireActual('expo'), reloadAppAsync: jest.fn()}));
jest.mock('react-native-webview', () => ({WebView: (props: never) => MockWebView(props)}));
// Screens not listed get a loader for an empty frame. The assignment keeps it, so a later reading
// of the same name gives the same loader.
jest.mock('../registry/screenRegistry', () => ({
  ScreenRegistry: new Proxy<Record<string, unknown>>(
    {
      HomeScreen: async () => MockHome,
      WebviewScreen: async () => require('@/shell/webView/WebviewScreen').WebviewScreen,
      async StoriesScreen() {
        if (mockFaults.isFetchBroken) throw new Error('offline');
        return MockFragile;
      },
    },
    {get: (loaders, key: string) => (loaders[key] ??= async () => MockFrame)},
  ),
}));

/**
 * The step's promise is not awaited: some steps end only as time passes, and awaiting them inside
 * `act` would hang on the fake clock.
 */
async function run(step: () => unknown, milliseconds = 100) {
  await act(async () => void step());
  await pass(milliseconds);
}

/**
 * With `isSignedIn` false no session is stored here, which leaves the app signed out or with the
 * session a test has stored itself.
 */
async function start({launchLink = null as string | null, isSignedIn = true} = {}) {
  jest.mocked(Linking.getInitialURL).mockResolvedValue(launchLink);
  if (isSignedIn) keepSessionOf('prepaid');
  render(<App />);
  await pass(800);
}

const press = (name: string) => run(() => fireEvent.press(screen.getByRole('button', {name})), 400);
const route = () => navigationRef.getCurrentRoute();
const history = () => navigationRef.getRootState()?.routes.map(({name}) => name);
/**
 * `name` is the event without its leading `on`: `loadEnd` reaches the prop `onLoadEnd`.
 */
const pageEvent = (name: string, nativeEvent: object) =>
  run(() => fireEvent(screen.getByTestId('page'), name, {nativeEvent}));
const post = (data: string, url = 'https://pay.example') => pageEvent('message', {data, url});

const moveOn = (url: string) =>
  run(() => fireEvent(screen.getByTestId('page'), 'navigationStateChange', {url, title: ''}));

const failToLoad = () => pageEvent('error', {description: 'The network has gone'}).then(() => pass(1000));

/**
 * Hands the link to the listeners added since the mock was last cleared, as the system does with a
 * link that reaches a running app. A short `wait` lets a second link come before the first has
 * opened.
 */
const receiveLink = (query: string, wait = 500) =>
  run(
    () =>
      jest
        .mocked(Linking.addEventListener)
        .mock.calls.forEach(([, listener]) => listener({url: `orvaneapp://open?${query}`})),
    wait,
  );

/**
 * Reports the load as ended too, since the plain view loads nothing by itself. `params` come last
 * and may replace the address.
 */
async function openPage(params: WebviewScreenParams) {
  await run(() => navigate('WebviewScreen', {url: 'https://pay.example/1', ...params}));
  await pageEvent('loadEnd', {url: 'https://pay.example/1'});
}

runOnFakeClock();
beforeEach(() => {
  // Listeners of earlier tests belong to apps that are gone; `receiveLink` would call them as
  // well.
  jest.mocked(Linking.addEventListener).mockClear();
  for (const level of ['info', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  // These stores live as long as the module, so a link or prompt left over would come up in the
  // next test.
  useDeepLink.setState(useDeepLink.getInitialState());
  useAppRating.setState(useAppRating.getInitialState());
  useAppForecUpdates.setState(useAppForecUpdates.getInitialState());
  useNewVersionNotification.setState(useNewVersionNotification.getInitialState());
});

afterEach(async () => {
  // The scheduler outlives a test and must not be left waiting for a timer that never comes.
  await pass(400);
  jest.useRealTimers();
});

describe('navigation', () => {
  test('going home ends the journey, and each screen is reported once', async () => {
    await start();
    await run(() => navigate('BuyStack', {screen: 'PayScreen'}));
    // The same screen with new parameters is no new view: Pay-Screen is expected once among the
    // four reports.
    await run(() => navigate('BuyStack', {screen: 'PayScreen', params: {rechargeType: 'Once-off'}}));
    await run(() => navigate('HomeScreen'));
    expect(history()).toEqual(['HomeScreen']);
    const views = phone.analyticsEvents.map(({fields}) => (fields as {screen_name?: string}).screen_name);
    expect(views).toEqual(['Splash', 'Dashboard-Screen', 'Pay-Screen', 'Dashboard-Screen']);
  });

  test('the side bar keeps showing the stored picture', async () => {
    await start();
    act(() => storeUserSummary({authId: 'thandi', avatar: 'https://pictures.example/thandi.png'}));
    await run(() => navigate('BalancesStack'), 1200);
    expect(screen.UNSAFE_getAllByType(ZolvaAvatar).at(-1)?.props.source).toBe('https://pictures.example/thandi.png');
  });

  test('a screen that cannot be fetched, or that throws, offers a retry', async () => {
    const reports = jest.spyOn(console, 'error').mockImplementation(() => {});
    // Both faults are on at first. The first retry gets past the loading and meets the error in
    // drawing, the second shows the page.
    Object.assign(mockFaults, {isFetchBroken: true, isDrawingBroken: true});
    await start();
    await run(() => navigate('StoriesScreen'));
    mockFaults.isFetchBroken = false;
    await press('Refresh');
    mockFaults.isDrawingBroken = false;
    await press('Refresh');
    expect(screen.getByText('Fragile page')).toBeOnTheScreen();
    reports.mockRestore();
  });
});

describe('links', () => {
  test('the launching link wins over a stored one and is forgotten once open', async () => {
    // Two links are there at the start, one in storage and one that launched the app. The latter
    // names RechargeScreen, but with the bundle type Data it ends on BuyDataScreen of the
    // BuyStack.
    phone.asyncStore.set('pending-deep-link-store', JSON.stringify({stack: 'RewardsStack', screen: 'GiftScreen'}));
    await start({launchLink: 'orvaneapp://open?stack=RechargeStack&screen=RechargeScreen&value=bundleType:Data'});
    expect(route()).toMatchObject({name: 'BuyDataScreen', params: {bundleType: 'Data'}});
    expect(history()).toEqual(['HomeScreen', 'BuyStack']);
    expect(phone.asyncStore.has('pending-deep-link-store')).toBe(false);
  });

  test('a link to a screen that no stack holds leads nowhere and is forgotten', async () => {
    await start();
    await receiveLink('stack=SettingsStack&screen=PayScreen');
    // Object literals inherit `constructor`, so a bare lookup of the stack by name would find
    // something here.
    await receiveLink('stack=constructor&screen=PayScreen');
    expect([history(), useDeepLink.getState().pendingDeepLink]).toEqual([['HomeScreen'], null]);
  });

  test('of two links in quick succession only the second opens', async () => {
    await start();
    await receiveLink('stack=RewardsStack&screen=GiftScreen', 200);
    await receiveLink('stack=RoamingStack&screen=RoamingScreen');
    expect(history()).toEqual(['HomeScreen', 'RoamingStack']);
  });

  test('a link waits for a sign-in, across a restart', async () => {
    await start({
      launchLink: 'orvaneapp://open?stack=SpotloStack&screen=WebviewScreen&value=type:spotlo,title:Offers',
      isSignedIn: false,
    });
    expect(route()?.name).toBe('RegistrationScreen');
    screen.unmount();
    // Empties the memory as a restart would; the link opened below has to come from the phone's
    // storage. Its payload carries the number of the user who has signed in since.
    useDeepLink.setState({pendingDeepLink: null});
    phone.secureStore.delete('USER_LOGGED_OUT');
    await start();
    expect(route()?.params).toMatchObject({title: 'Offers', payload: {user: {msisdn: '27830000001'}}});
  });

  test('a launching link acts once, although a restart hands it out again', async () => {
    const launchLink = 'orvaneapp://open?activeState=linking&status=success';
    await start({launchLink});
    expect(phone.restarts).toBe(1);
    // The restart above was merely counted, so the real function is run here for whatever it
    // leaves behind. The app then starts with the same link and the count stays at 1. The last
    // check finds the link available again: it is held back for one start.
    await run(jest.requireActual('@/platform/restart').restartApp);
    screen.unmount();
    await start({launchLink});
    expect(phone.restarts).toBe(1);
    expect(await incomingLinks.takeLaunchLink()).toBe(launchLink);
  });

  test.each(['success', 'cancel', 'error'])(
    'a return from linking with %s, which finds the tokens revoked, waits for an order that runs',
    async status => {
      await start();
      sandbox.state.refreshTokens.clear();
      const release = take(SPENDING);
      await receiveLink(`activeState=linking&status=${status}`, 2000);
      expect([history(), sandbox.calls('oauth/token')]).toEqual([['HomeScreen'], []]);
      // A card is charged on a page of its own.
      await openPage({screen: 'payment'});
      await run(release, 1500);
      // Releasing the order is not enough, as the open payment page holds the sign-out back too;
      // it comes once the user has gone back.
      expect(history()).toEqual(['HomeScreen', 'WebviewScreen']);
      await run(goBack, 1500);
      expect(history()).toEqual(['LoginRegisterStack']);
    },
  );

  // Without a delay the refusal comes while the order still runs; with 2000 it comes about a
  // second after the order's end, while the outcome is on show. In both cases the login waits for
  // "Done".
  test.each([0, 2000])(
    'tokens refused %i ms after an order asked for new ones end the session once it is read',
    async delay => {
      const outcome = 'Your purchase was successful.';
      await start();
      sandbox.state.refreshTokens.clear();
      sandbox.fail('oauth/token', {delay});
      const release = take(SPENDING);
      await run(() => void forceTokenRefresh(), 1000);
      await run(() => {
        release();
        showResult({title: outcome, errorTriggerEvent: 'Done'});
      }, 3000);
      expect([history(), screen.queryAllByText(outcome)]).toEqual([['HomeScreen'], [expect.anything()]]);
      await press('Done');
      await pass(1000);
      expect(history()).toEqual(['LoginRegisterStack']);
    },
  );

  test('after "Log out" neither a link nor a page signs anybody in', async () => {
    await start();
    await run(triggerLoginRedirect);
    // The session is over, so even a successful linking must lead to no restart and no request for
    // tokens, whether a link or a page reports it.
    for (const status of ['cancel', 'error', 'success']) await receiveLink(`activeState=linking&status=${status}`);
    await run(() => navigate('LoginRegisterStack', {screen: 'WebviewScreen', params: {url: 'https://pay.example'}}));
    await post('?activeState=linking&status=success');
    expect([history(), phone.restarts, sandbox.calls('oauth/token')]).toEqual([['LoginRegisterStack'], 0, []]);

    await post('close-spotlo');
    expect(route()?.name).toBe('RegistrationScreen');
  });
});

describe('result sheet', () => {
  const deletion = {title: 'You are about to delete your app profile.', errorTriggerEvent: 'deleteProfile'};
  /** Shows a result for as long as it takes to be read. */
  const tell = (result: Parameters<typeof showResult>[0]) => run(() => showResult(result), 600);

  test('a fast answer outlives the late close of the sheet that asked for it', async () => {
    await start();
    await tell(deletion);
    // Two presses with no time between them: one deletion may go out, and the answer's sheet must
    // survive the closing that the question's sheet still has ahead of it.
    fireEvent.press(screen.getByRole('button', {name: 'Delete profile'}));
    await press('Delete profile');
    expect(screen.getByRole('button', {name: 'Done'})).toBeOnTheScreen();
    expect(sandbox.calls('deleteUser')).toHaveLength(1);
  });

  test.each([
    ['a deletion', 'deleteUser', deletion, 'Delete profile'],
    ['a link request', 'linkAccount', {errorTriggerEvent: 'LinkNumber'}, 'Link number'],
  ])('%s that is refused says so', async (_case, operation, question, button) => {
    await start();
    sandbox.fail(operation, {status: 400});
    await tell(question);
    await press(button);
    expect(screen.getByText('There seems to be a technical issue.')).toBeOnTheScreen();
  });

  test('after a linked number the app restarts with new tokens, or goes to the login without them', async () => {
    const linked = {errorTriggerEvent: 'Done', successTriggerEvent: 'autoLinking'} as const;
    await start();
    await tell(linked);
    await press('Done');
    expect([sandbox.calls('oauth/token').length, phone.restarts]).toEqual([1, 1]);

    // With its refresh tokens gone the sandbox grants no new ones, so the second round ends at the
    // login and the restarts stay at 1.
    sandbox.state.refreshTokens.clear();
    await tell(linked);
    await press('Done');
    expect([history(), phone.restarts]).toEqual([['LoginRegisterStack'], 1]);
  });

  test('the back key takes the loader away and leaves the screen alone', async () => {
    await start();
    await run(() => navigate('BalancesStack'));
    await run(showLoading);
    await run(phone.pressBack);
    expect([screen.queryByRole('progressbar'), route()?.name]).toEqual([null, 'BalancesScreen']);
  });
});

describe('web view', () => {
  test('the hot-spot payload goes out after every load, to its own origin only', async () => {
    mockScripts.length = 0;
    await start();
    const params = readSpotloParams();
    await run(() => navigate('SpotloStack', {screen: 'WebviewScreen', params}));
    const origin = new URL(params.url!).origin;
    // The first and last addresses have the payload's origin. The two between merely begin with
    // the same characters: one names another host or port, the other puts the origin into the user
    // part of evil.example. So four loads give two scripts.
    for (const url of [params.url, `${origin}1/`, `${origin}@evil.example/`, `${origin}/next`])
      await pageEvent('loadEnd', {url});
    expect(mockScripts).toEqual(Array(2).fill(expect.stringContaining(params.payload!.user.token!)));
  });

  test('only web addresses load inside, and a refusal by the system is harmless', async () => {
    await start();
    await openPage({});
    jest.mocked(Linking.openURL).mockRejectedValue(new Error('no app'));
    const {onShouldStartLoadWithRequest} = screen.getByTestId('page').props;
    // Web pages and about:blank may load inside. The telephone address is refused to the view and
    // handed to the system, whose rejection must not surface as an error.
    const loads = ['https://a.example', 'about:blank', 'tel:135'].map(url => onShouldStartLoadWithRequest({url}));
    expect(loads).toEqual([true, true, false]);
    expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['tel:135']]);
  });

  test('a frame inside the page is not heard, but a next page that posts before it is announced is', async () => {
    await start();
    await openPage({});
    // Neither site has been announced as the page's address yet, so at first both messages have no
    // effect. The move to bank.example then makes its cancellation count, while advert.example is
    // not visited and its sign-out stays unheard.
    await post('{"status":"clearsession"}', 'https://advert.example');
    await post('{"status":"payment cancelled"}', 'https://bank.example');
    await pass(600);
    expect(route()?.name).toBe('WebviewScreen');

    await run(
      () =>
        fireEvent(screen.getByTestId('page'), 'navigationStateChange', {url: 'https://bank.example/done', title: ''}),
      700,
    );
    expect(history()).toEqual(['HomeScreen']);
  });

  test('a paid plan returns to the products of its number, and back does not lead into the checkout', async () => {
    await start();
    await run(() => navigate('ProductsStack', {screen: 'ProductsScreen'}));
    await run(() => navigate('ProductsStack', {screen: 'ProductsDetailsScreen'}));
    await openPage({purchase_type: 'Plexano', msisdn: '27830000011'});
    await post('{"status":"payment completed"}');
    // The dashboard is read a second time after the payment. Products opens for the number that
    // was paid for, and one step back leads Home, so details and checkout have left the history.
    expect([route()?.name, sandbox.calls('dashboard').length]).toEqual(['ProductsScreen', 2]);
    expect(route()?.params).toMatchObject({msisdn: '27830000011'});
    await run(goBack);
    expect(history()).toEqual(['HomeScreen']);
  });

  test('a paid bill goes back after two seconds, unless the user has left by then', async () => {
    await start();
    await run(() => navigate('AccountManagementStack'));
    await openPage({source: 'outstandingBill'});
    await post('{"status":"payment completed"}');
    await pass(2000);
    expect([route()?.name, sandbox.calls('dashboard').length]).toEqual(['AccountManagementScreen', 2]);

    await openPage({source: 'outstandingBill'});
    await post('{"status":"payment completed"}');
    // The user goes back before the two seconds are over. Were the waiting step not dropped, it
    // would go back once more and end at Home.
    await run(goBack, 2000);
    expect(route()?.name).toBe('AccountManagementScreen');
  });

  const UNCONFIRMED = "We couldn't confirm your payment.";

  // The last two columns say whether the user is told that the payment is unconfirmed and whether
  // the balances are read again. A cancellation and a page that takes no payment need neither, a
  // page that reached its success needs new balances alone; the other endings leave the result
  // open and need both.
  test.each([
    ['by its back control', {}, () => press('Back'), true, true],
    ['by the back key', {screen: 'payment'}, () => run(phone.pressBack), true, true],
    ['by a way home', {source: 'outstandingBill'}, () => run(goHome), true, true],
    ['after its next step did not load', {}, () => failToLoad().then(() => press('Back')), true, true],
    ['because the page says that the user cancelled', {}, () => post('{"status":"payment cancelled"}'), false, false],
    ['because the page does not know yet', {}, () => post('{"status":"payment pending"}'), true, true],
    ['because the page is done in words of its own', {}, () => post('{"status":"payment successful"}'), true, true],
    [
      'once the page has reached its success',
      {},
      () => moveOn('https://pay.example/success').then(() => press('Back')),
      false,
      true,
    ],
    ['and was none', {screen: undefined}, () => press('Back'), false, false],
  ])('a payment page that is left %s', async (_case, params, leave, isTold, hasNewBalances) => {
    // A notice left by the row before would be counted as this one's.
    useToasts.setState({toasts: []});
    await start();
    await openPage({screen: 'payment', ...params});
    await leave();
    expect(history()).toEqual(['HomeScreen']);
    expect(screen.queryAllByText(UNCONFIRMED)).toHaveLength(isTold ? 1 : 0);
    expect(sandbox.calls('dashboard')).toHaveLength(hasNewBalances ? 2 : 1);
  });

  test('terms that came as an error page cannot be agreed to', async () => {
    await start();
    await run(() => navigate('WebviewScreen', {url: 'https://terms.example', showButtom: true, onPress: jest.fn()}));
    // An error page ends its load like any other, so `loadEnd` follows the 404 and must not bring
    // up the button.
    await pageEvent('httpError', {statusCode: 404});
    await pageEvent('loadEnd', {url: 'https://terms.example'});
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    await pass(1000);
    expect(screen.getByText('Please try again later')).toBeOnTheScreen();
    expect(screen.queryByText(/I agree/i)).toBeNull();
  });

  test('another user’s first page forgets what partner sites keep of the former one', async () => {
    // The web view's private mode is on for a user's first page and off for the next, and comes on
    // again once somebody else has signed in.
    const isForgetful = () => screen.getByTestId('page').props.incognito;
    await start();
    await openPage({});
    expect(isForgetful()).toBe(true);
    await run(goBack);
    await openPage({});
    expect(isForgetful()).toBe(false);
    await run(triggerLoginRedirect);
    screen.unmount();
    phone.secureStore.delete('USER_LOGGED_OUT');
    keepSessionOf('postpaid');
    await start({isSignedIn: false});
    await openPage({});
    expect(isForgetful()).toBe(true);
  });

  test('a link cannot make "I agree" call a text, and the log keeps no query', async () => {
    await start();
    // Parameters of a link arrive as texts, so `onPress` may be no function; then the button is
    // left out.
    await openPage({showButtom: true, onPress: 'text' as never});
    expect(screen.queryByText(/I agree/i)).toBeNull();
    fireEvent(screen.getByTestId('page'), 'navigationStateChange', {
      url: 'https://a.example/?key=secret',
      title: 'a.example/?key=secret',
    });
    await post('Console log: calling https://a.example/?key=secret now', 'https://a.example');
    expect(console.info).toHaveBeenCalledWith('🌐 WebView Console:', expect.stringContaining('calling'));
    expect(JSON.stringify(jest.mocked(console.info).mock.calls)).not.toContain('secret');
  });

  test('"clearsession" signs out and forgets the tokens, if it comes from where the app has led', async () => {
    await start();
    await openPage({});
    // The page has gone on to another site, so its message does not sign out, although it comes
    // from the address on show. Back on pay.example, where the app opened the page, the same
    // message does.
    await moveOn('https://shop.example');
    await post('{"status":"clearsession"}', 'https://shop.example');
    await pass(600);
    expect(route()?.name).toBe('WebviewScreen');

    await moveOn('https://pay.example/2');
    await post('{"status":"clearsession"}');
    await pass(600);
    expect([history(), phone.secureStore.has('AUTH_TOKEN')]).toEqual([['LoginRegisterStack'], false]);
  });
});

describe('prompts', () => {
  // The report of an answer fails here unless a test says otherwise, so the prompts are shown to
  // work without it.
  beforeEach(() => sandbox.fail('userAppUpdateNotification', {status: 500}));

  test('a forced update reaches the store whatever the report does, once for a double tap, and cannot be left', async () => {
    Object.assign(sandbox.user('prepaid').profile, {appRequiredVersion: '1.0.1', showAppNotification: true});
    sandbox.fail('userAppUpdateNotification', {reply: 'silence'});
    await start();
    expect(screen.queryByText(/Skip for later/i)).toBeNull();
    await press('Update now');
    // This press comes 400 milliseconds after the first and opens nothing. After a further pause
    // the store opens again, since the user may come back without having updated.
    await press('Update now');
    expect(phone.openedLinks).toHaveLength(1);
    await pass(500);
    await press('Update now');
    expect(phone.openedLinks).toHaveLength(2);
    expect(screen.getByText('It’s time for an update.')).toBeOnTheScreen();
  });

  const prompts = () => screen.queryAllByText('It’s time for an update.').length;

  test.each([
    ['a forced update', {appRequiredVersion: '1.0.1'}],
    ['a notice', {showAppNotification: true}],
  ])('%s leaves an open payment alone, and comes up on the way home', async (_case, profile) => {
    Object.assign(sandbox.user('prepaid').profile, profile);
    sandbox.fail('fetchUser', {delay: 2000});
    await start();
    await openPage({screen: 'payment'});
    await pass(3000);
    expect([prompts(), route()?.name]).toEqual([0, 'WebviewScreen']);
    await run(goBack);
    expect(prompts()).toBe(1);
  });

  test('at home it waits for an order that runs, and until its outcome is closed', async () => {
    Object.assign(sandbox.user('prepaid').profile, {appRequiredVersion: '1.0.1'});
    sandbox.fail('fetchUser', {delay: 2000});
    await start();
    const release = take(SPENDING);
    await pass(3000);
    // The outcome comes up in the same step as the lock goes, so there is no gap for the prompt to
    // slip into.
    await run(() => {
      release();
      showResult({title: 'Paid', errorTriggerEvent: 'Done'});
    }, 1000);
    expect([prompts(), route()?.name]).toEqual([0, 'HomeScreen']);
    await press('Done');
    await pass(500);
    expect(prompts()).toBe(1);
  });

  test('at home it waits until an open sheet is closed, and takes no press before it can have been read', async () => {
    Object.assign(sandbox.user('prepaid').profile, {showAppNotification: true});
    sandbox.fail('fetchUser', {delay: 2000});
    await start();
    await run(() => showResult({title: 'Renamed', errorTriggerEvent: 'Done'}), 3000);
    expect([prompts(), screen.queryAllByText('Renamed').length]).toEqual([0, 1]);
    await press('Done');
    // Returns as soon as the prompt is drawn, so the press after it comes too early and is
    // ignored; half a second later the same press closes the prompt.
    await screen.findByText('It’s time for an update.');
    await press('Skip for later');
    expect(prompts()).toBe(1);
    await pass(500);
    await press('Skip for later');
    expect(prompts()).toBe(0);
  });

  test('a skipped notice stays away although the server never heard of it', async () => {
    Object.assign(sandbox.user('prepaid').profile, {showAppNotification: true});
    await start();
    await press('Skip for later');
    expect([screen.queryByText('It’s time for an update.'), route()?.name]).toEqual([null, 'HomeScreen']);
  });

  test('"Rate now" opens the store in any case and closes nothing that came up meanwhile', async () => {
    sandbox.state.config.TOGGLE_APP_RATING = 'true';
    await start();
    // The question is not there yet after 1400 milliseconds, but is after 2100.
    await run(() => setHappyJourney(true), 1400);
    expect(screen.queryByText('Enjoying the Orvane App?')).toBeNull();
    await pass(700);
    // The reading of the user fails a second late, by which time another sheet is up; the end of
    // that request must not close it.
    sandbox.fail('fetchUser', {status: 500, delay: 1000});
    await press('Rate now');
    await run(() => showResult({title: 'Meanwhile', errorTriggerEvent: 'Done'}), 1200);
    expect(phone.openedLinks).toEqual(['market://details?id=com.orvaneapp&showAllReviews=true']);
    expect(screen.getByText('Meanwhile')).toBeOnTheScreen();

    await press('Done');
    await run(() => navigate('BalancesStack'), 1600);
    expect(screen.queryByText('Enjoying the Orvane App?')).toBeNull();
  });
});
