import {goTo, openAs, pass, press} from '@test/app';
import {demo, DEMO_PIN, sandbox} from '@test/sandbox';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {AppState, Modal, type AppStateStatus} from 'react-native';
import {linkANumber} from '@/core/account/useLinkedNumber';
import {goBack, navigationRef, returnTo} from '@/core/navigation/navigationRef';
import {isAdmitted} from '@/core/session/roads';
import {triggerLoginRedirect} from '@/core/session/session';
import {showLoading} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {useViewState} from '@/core/stores/useViewState';
import {useNewVersionNotification} from '@/shell/updates/updateChecks';
import {App} from './App';

const listeners = new Set<(state: AppStateStatus) => void>();

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return {remove: () => void listeners.delete(listener)};
  });
});
afterEach(() => useNewVersionNotification.setState(useNewVersionNotification.getInitialState()));

async function after(minutes: number, state: AppStateStatus) {
  jest.setSystemTime(Date.now() + minutes * 60_000);
  act(() => listeners.forEach(listener => listener(state)));
  await pass();
}

async function atTheBiometricOffer() {
  render(<App />);
  await pass();
  await press('Log in');
  fireEvent.changeText(screen.getByLabelText('Orvane number or eMail'), demo.prepaid.username);
  await press('Continue');
  fireEvent.changeText(screen.getByLabelText('PIN'), DEMO_PIN);
  await pass();
  expect(screen.getByRole('button', {name: 'Skip'})).toBeOnTheScreen();
}

async function atTheUpdatePrompt() {
  await openAs('prepaid');
  act(() => useNewVersionNotification.getState().setNewVersionAvailable(true));
  expect(screen.getByText('Skip for later')).toBeOnTheScreen();
}

test.each([
  ['at home', 4, true, () => openAs('prepaid')],
  ['at home', 6, false, () => openAs('prepaid')],
  ['at the update prompt', 6, false, atTheUpdatePrompt],
  ['at the biometric offer', 6, false, atTheBiometricOffer],
])('left %s for %d minutes, the session goes on: %s', async (_place, minutes, goesOn, arrive) => {
  await arrive();
  // Time spent in the app does not count.
  await after(10, 'background');
  await after(minutes, 'active');
  expect(isAdmitted()).toBe(goesOn);
  expect(screen.queryByRole('button', {name: 'Skip'})).toBeNull();
});

test('an answer for a user who has signed out shows nothing', async () => {
  await openAs('prepaid');
  sandbox.fail('*', {status: 500, delay: 1000});
  void linkANumber('true');
  await act(() => triggerLoginRedirect());
  await pass(1500);
  expect(useViewState.getState().viewState).toBe('loginRegister');
});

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
  expect(openScreens()).toEqual(['HomeScreen', ...expected]);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({from: 'here'});
});

test('a double tap on the close control closes one screen', async () => {
  await openAs('prepaid', 'SettingsStack', 'AppThemeScreen');
  await goTo('SettingsStack', 'LinkedNumbersScreen');
  const close = screen.getByRole('button', {name: 'Close'});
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
  expect(screen.getByText('body' in fault ? /technical error/ : /has been updated/)).toBeOnTheScreen();
  act(goBack);
  await pass();
  expect(useAppStore.getState().appStoreZust.userData?.defaultLinkedNumber?.msisdn).toBe(expected);
});

test('the back key takes the loader away and leaves the sheet under it', async () => {
  await openAs('prepaid', 'SettingsStack', 'LinkedNumbersScreen');
  await press(/083 000 0011/);
  act(() => void showLoading());
  act(() => screen.UNSAFE_getAllByType(Modal).at(-1)?.props.onRequestClose());
  await pass();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByRole('button', {name: 'Set default'})).toBeOnTheScreen();
});

test('a dashboard without main balances says so, above the cards that it has', async () => {
  sandbox.fail('dashboard', {body: {unifiedBalances: {}}});
  await openAs('prepaid');
  expect(screen.getByText("Balances couldn't load")).toBeOnTheScreen();
});
