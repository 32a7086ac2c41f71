import {demo, DEMO_PIN, sandbox} from '@test/sandbox';
import {phone} from '@test/phone';
import {applyConfig, signInAs} from '@test/session';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {navigationRef} from '@/core/navigation/navigationRef';
import {biometryUserEnabled} from '@/core/session/biometrics';
import {replaceTokens} from '@/core/session/refresh';
import {startSession, triggerLoginRedirect} from '@/core/session/session';
import {readHeldTokens} from '@/core/session/tokens';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {closeResult} from '@/core/stores/overlay';
import {setIsFirstTimeUser, useAppStore} from '@/core/stores/useAppStore';
import {useErrors} from '@/core/stores/useErrors';
import {useViewState} from '@/core/stores/useViewState';
import {ChangePinScreen} from './ChangePinScreen';
import {LoginRegisterScreen} from './LoginRegisterScreen';
import {LoginScreen} from './LoginScreen';
import {PasswordAndSecurityScreen} from './PasswordAndSecurityScreen';
import {RegistrationFormScreen} from './RegistrationFormScreen';
import {RegistrationScreen} from './RegistrationScreen';

const Blank = () => null;
const Stack = createNativeStackNavigator();
const screens = {
  First: Blank,
  Second: Blank,
  ChangePinScreen,
  ESimScreen: Blank,
  LoginRegisterScreen,
  LoginScreen,
  PasswordAndSecurityScreen,
  RegistrationFormScreen,
  RegistrationScreen,
  WebviewScreen: Blank,
};

async function run(step: () => unknown, milliseconds = 1000) {
  await act(async () => void step());
  for (let left = milliseconds; left > 0; left -= 100) await act(() => jest.advanceTimersByTimeAsync(100));
}

async function open(name: keyof typeof screens, params?: object) {
  await run(applyConfig, 100);
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{routes: [{name: 'First'}, {name: 'Second'}, {name, params}]}}>
      <Stack.Navigator>
        {Object.entries(screens).map(([key, component]) => (
          <Stack.Screen key={key} name={key} component={component as ComponentType} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await run(() => {}, 600);
}

const button = (name: string | RegExp) => screen.getByRole('button', {name});
const press = (name: string | RegExp) => run(() => fireEvent.press(button(name)));
const type = (label: string, text: string, milliseconds?: number) =>
  run(() => fireEvent.changeText(screen.getByLabelText(label), text), milliseconds);
const user = () => useAppStore.getState().appStoreZust.userData;
const route = () => navigationRef.getCurrentRoute();

async function lookUp(username: string) {
  await open('LoginScreen');
  await type('Orvane number or eMail', username, 0);
  await press('Continue');
}

const appStateListeners = new Set<(state: AppStateStatus) => void>();
const tellAppState = (state: AppStateStatus) => appStateListeners.forEach(tell => tell(state));

async function leaveAndReturn(minutesAway = 0) {
  tellAppState('background');
  jest.setSystemTime(Date.now() + minutesAway * 60_000);
  await run(() => tellAppState('active'), 2000);
}

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask']});
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    appStateListeners.add(listener);
    return {remove: () => void appStateListeners.delete(listener)};
  });
});
afterEach(() => jest.useRealTimers());

describe('the form', () => {
  const remembered = {user: {authId: demo.prepaid.username}};

  test.each<[keyof typeof screens, object, (string | RegExp)[], string]>([
    ['LoginScreen', {}, [/Create Orvane ID/], 'RegistrationScreen'],
    ['LoginScreen', {}, ['Back'], 'RegistrationScreen'],
    ['LoginScreen', {}, ['Close'], 'Second'],
    ['LoginScreen', remembered, ['Back'], 'Second'],
    ['RegistrationFormScreen', {}, ['Back'], 'Second'],
    ['RegistrationFormScreen', {}, [/^Have an Orvane number/, /Log in$/], 'LoginScreen'],
  ])('%s with %j: %p leads to %s', async (name, params, controls, destination) => {
    await open(name, params);
    for (const control of controls) await press(control);
    expect(route()?.name).toBe(destination);
  });

  test.each<[string, {sensor: boolean; choice?: 'BIOMETRY_USER_ENABLED' | 'BIOMETRY_USER_SKIPPED'}, string?]>([
    ['switched on', {sensor: true, choice: 'BIOMETRY_USER_ENABLED'}, undefined],
    ['skipped before', {sensor: true, choice: 'BIOMETRY_USER_SKIPPED'}, undefined],
    ['never offered', {sensor: true}, 'Enable'],
    ['switched on, but without a sensor', {sensor: false, choice: 'BIOMETRY_USER_ENABLED'}, 'Settings'],
  ])('a returning user whose biometric login is %s', async (_case, {sensor, choice}, offer) => {
    await run(() => signInAs('prepaid').then(triggerLoginRedirect));
    if (choice) storage.set(STORAGE_KEY[choice], true);
    const flags = {biometryAvailable: sensor, biometryIsUserEnabled: biometryUserEnabled('get')};
    await open('LoginScreen', {...remembered, ...flags, isFirstTimeUser: false});
    await type('PIN', DEMO_PIN, 1500);
    if (offer) expect(button(offer)).toBeOnTheScreen();
    expect([!!user(), phone.asyncStore.has('REWARDS_ECHECK')]).toEqual([!offer, false]);
  });

  test.each([
    ['before the PIN is sent', 0],
    ['while the PIN is checked', 300],
    ['at the offer of biometrics', 1500],
  ])('a login that is left %s lets nobody in at the next start', async (_case, leftAfter) => {
    await lookUp(demo.prepaid.username);
    sandbox.fail('oauth/token', {delay: 500});
    await type('PIN', DEMO_PIN, leftAfter);
    await run(navigationRef.goBack, 2000);
    await run(startSession);
    expect(user()).toBeFalsy();
  });

  test('a fifth digit typed again starts no second login', async () => {
    await lookUp(demo.prepaid.username);
    for (const pin of [DEMO_PIN, DEMO_PIN.slice(0, 4), DEMO_PIN]) await type('PIN', pin, 0);
    await run(() => {});
    expect(sandbox.calls('oauth/token')).toHaveLength(1);
    expect(phone.asyncStore.get('REWARDS_ECHECK')).toBe('"setRewardsECheck"');
  });

  test.each([
    ['carries the number', false, '27830000001'],
    ['fails, and the login goes on without it', true, ''],
  ])('a user who registered by number has it linked; the refresh %s', async (_case, isRefreshDown, defaultNumber) => {
    Object.assign(sandbox.user('prepaid'), {numbers: [], defaults: {}});
    await lookUp(demo.prepaid.username);
    sandbox.fail('linkAccount', {delay: 500});
    await type('PIN', DEMO_PIN, 300);
    if (isRefreshDown) sandbox.fail('oauth/token', {status: 500});
    await run(() => {});
    await press('Skip');
    expect(sandbox.calls('linkAccount').map(call => call.headers['x-link-other-number'])).toEqual(['false']);
    expect(user()?.defaultNumber).toBe(defaultNumber);
  });

  test('the time that a user takes to read the reset message counts', async () => {
    await lookUp(demo.prepaid.username);
    await press('Forgot PIN');
    expect(screen.queryByText('Log in with new PIN')).toBeNull();
    jest.setSystemTime(Date.now() + 30_000);
    await run(() => {}, 1000);
    expect(screen.getByText(/Resend available in: 2\ds/)).toBeOnTheScreen();
    await press('Log in with new PIN');
    expect(screen.getByLabelText('PIN')).toBeOnTheScreen();
  });

  test('a number of another network is sent to register by e-mail', async () => {
    await lookUp('0720000000');
    await press('Register');
    await type('Confirm Orvane number', '0720000000', 0);
    await press('Continue');
    await type('PIN', '97531', 0);
    await press('Continue');
    expect(sandbox.calls('signup')[0]?.body).toMatchObject({
      username: '+27720000000',
      email: '+27720000000@sms.localhost',
    });
    expect(screen.getByText('Use your eMail address to register.')).toBeOnTheScreen();

    await press('Back');
    await press(/^Can’t receive an SMS/);
    await type('eMail address', 'zola.example.com', 0);
    await press('Continue');
    expect(screen.getByText('Enter a valid eMail address.')).toBeOnTheScreen();
  });

  test.each([
    ['a minute after the registration', [1], true],
    ['three hours after it', [180], false],
    ['soon after such an absence', [180, 1], false],
  ])('an activation link opened %s signs in without the PIN: %p', async (_case, absences, signsIn) => {
    await lookUp('0830000021');
    await press('Register');
    await type('Confirm Orvane number', '0830000021', 0);
    await press('Continue');
    await type('PIN', '97531', 0);
    await press('Continue');
    for (const minutes of absences.slice(0, -1)) await leaveAndReturn(minutes);
    await sandbox.fetch(new Request(sandbox.state.outbox.at(-1)?.link ?? ''));
    await leaveAndReturn(absences.at(-1));
    const isSent = sandbox.calls('oauth/token').length > 0;
    expect([isSent, !!screen.queryByRole('button', {name: 'Skip'})]).toEqual([signsIn, signsIn]);
    if (!signsIn) expect(screen.getByText(/What's your PIN for\s083 000 0021/)).toBeOnTheScreen();
  });

  test.each([
    ['a return to the app', () => leaveAndReturn()],
    ['a resend', () => run(() => {}, 60_000).then(() => press('Resend'))],
  ])('%s that finds an older account verified asks for the PIN and tries none', async (_case, check) => {
    await lookUp(demo.unverified.username);
    sandbox.user('unverified').isVerified = true;
    await check();
    expect(screen.getByText(/What's your PIN for\snaledi@example.com/)).toBeOnTheScreen();
    expect(sandbox.calls('oauth/token')).toEqual([]);
  });

  test('an activation link that was not sent says so, and a double tap sends one more', async () => {
    sandbox.fail('resendEmail', {status: 500, body: {message: 'Mail is down.'}, times: 1});
    await lookUp(demo.unverified.username);
    expect(screen.getByText('Mail is down.')).toBeOnTheScreen();
    expect(screen.queryByText(/has been sent/)).toBeNull();

    await leaveAndReturn();
    const resend = button('Resend');
    await run(() => [fireEvent.press(resend), fireEvent.press(resend)]);
    expect(screen.getByText(/has been sent/)).toBeOnTheScreen();
    expect(sandbox.state.outbox).toHaveLength(1);
  });
});

describe('the landings', () => {
  async function comeBack() {
    await run(() => signInAs('prepaid'));
    await run(() => triggerLoginRedirect().then(() => setIsFirstTimeUser(false)), 100);
    biometryUserEnabled('set', true);
    phone.biometrics = 'passes';
  }

  function endTokens() {
    jest.setSystemTime(Date.now() + 86_400_000);
    sandbox.state.refreshTokens.clear();
  }

  test.each<[string, () => unknown, boolean]>([
    ['all is in place', () => {}, true],
    ['it is a first visit', () => setIsFirstTimeUser(true), false],
    ['biometric login is off', () => biometryUserEnabled('remove'), false],
    ['the session is gone', () => replaceTokens(null), false],
    ['the session has been revoked', endTokens, false],
    ['there is no sensor', () => (phone.biometrics = 'none'), false],
    ['the prompt is cancelled', () => (phone.biometrics = 'cancels'), false],
    ['the prompt cannot run', () => (phone.biometrics = 'fails'), false],
  ])('"Log in" when %s', async (_case, arrange, signsIn) => {
    await comeBack();
    await run(arrange, 100);
    await open('RegistrationScreen');
    await press('Log in');
    expect([!!user(), !!screen.queryByLabelText('PIN')]).toEqual([signsIn, !signsIn]);
  });

  test('the phone’s key is offered at each visit until it is registered', async () => {
    await comeBack();
    sandbox.fail('registerBiometric', {status: 500, times: 1});
    await open('RegistrationScreen');
    for (let visit = 0; visit < 2; visit += 1) {
      await press('Privacy Policy');
      await run(navigationRef.goBack, 100);
    }
    expect(sandbox.calls('registerBiometric').map(call => call.status)).toEqual([500, 200]);
  });

  test('a menu entry prefers its screen to its page, and a broken one does no harm', async () => {
    await comeBack();
    const esim = {
      title: 'eSIM',
      navigation_screen: 'ESimScreen',
      content: {heading: 'Go'},
      web_url: 'https://a.example',
    };
    sandbox.state.config.PRE_LOGIN_MENU_ITEMS = [null, {title: {}, icon: 7}, esim];
    await open('RegistrationScreen');
    await press('eSIM');
    expect(route()).toMatchObject({name: 'ESimScreen', params: {heading: 'Go'}});
  });

  test('the older landing shows the PIN step in place after a cancelled prompt, and signs in after a passed one', async () => {
    await comeBack();
    sandbox.state.config.FEATURE_NEW_LOGIN_REGISTER = 'false';
    phone.biometrics = 'cancels';
    await open('LoginRegisterScreen');
    await press('Log in');
    expect([route()?.name, !!screen.queryByLabelText('PIN')]).toEqual(['LoginRegisterScreen', true]);

    await press('Close');
    phone.biometrics = 'passes';
    await press('Log in');
    expect(user()?.defaultNumber).toBe('27830000001');
  });
});

describe('account security', () => {
  const told = () => (useViewState.getState().viewState === 'error' ? useErrors.getState().errorData.title : undefined);

  async function letTokenExpire() {
    sandbox.state.tokenSeconds = 1;
    await run(() => signInAs('prepaid'), 1500);
    sandbox.state.tokenSeconds = 3600;
  }

  test.each(['Done', 'Close'])('Update waits for a refresh, and "%s" on the sheet goes back once', async control => {
    await letTokenExpire();
    sandbox.fail('oauth/token', {delay: 3000});
    await open('ChangePinScreen');
    await type('PIN', '97531', 0);
    await press('Update');
    await run(() => {}, 3000);
    expect(sandbox.calls('changePassword').map(call => call.status)).toEqual([200]);
    await run(() => fireEvent.press(screen.getAllByRole('button', {name: control}).at(-1)!));
    expect(route()?.name).toBe('Second');
  });

  test('a session that has been revoked goes to the login', async () => {
    await letTokenExpire();
    sandbox.state.refreshTokens.clear();
    await open('ChangePinScreen');
    expect(useViewState.getState().viewState).toBe('loginRegister');
  });

  test.each([
    [{status: 400}, /^Unexpected error occurred/, undefined],
    [{status: 504}, undefined, "We couldn't confirm your new PIN."],
    [{reply: 'html'}, undefined, "We couldn't confirm your new PIN."],
  ] as const)('%j is no changed PIN, and it can be sent again', async (fault, underThePin, onTheSheet) => {
    await run(() => signInAs('prepaid'));
    sandbox.fail('changePassword', {...fault, times: 1});
    await open('ChangePinScreen');
    await type('PIN', '97531', 0);
    // Half a double tap arrives after the answer.
    await run(() => [fireEvent.press(button('Update')), fireEvent.press(button('Update'))]);
    expect(screen.queryByText(underThePin ?? 'PIN changed.') !== null).toBe(underThePin !== undefined);
    expect(told()).toBe(onTheSheet);

    act(closeResult);
    await press('Update');
    expect(screen.getByText('PIN changed.')).toBeOnTheScreen();
  });

  test('the page for a new username is asked for once at a time, and a failure is told', async () => {
    await run(() => signInAs('prepaid'));
    sandbox.fail('changeUsername', {status: 500, delay: 1500, times: 1});
    await open('PasswordAndSecurityScreen');
    expect(screen.getByText('083 000 0001')).toBeOnTheScreen();
    await press('Change username');
    await press('Change username');
    expect([sandbox.calls('changeUsername').length, told()]).toEqual([1, 'There seems to be a technical issue.']);

    act(closeResult);
    await press('Change username');
    expect(sandbox.calls('changeUsername')[1]?.headers['x-id-token']).toBe(readHeldTokens().id_token);
    expect(route()).toMatchObject({name: 'WebviewScreen', params: {url: expect.stringContaining('/account/username')}});
  });
});
