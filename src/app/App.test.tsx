/*
 * Tests the app's start, from the first render to the point where either the screens or the
 * failure sheet come up. The sandbox answers for the servers and can be told to fail, the phone
 * holds what the device stores and reports, and a fake clock makes waits of 30 seconds pass at
 * once. The navigation is replaced by a line of text with two flags, so a test can read which
 * configuration is in force.
 */
import {sandbox} from '@test/sandbox';
import {pass, runOnFakeClock} from '@test/clock';
import {phone} from '@test/phone';
import '@test/session';
import {act, render, screen} from '@testing-library/react-native';
import {useFlag} from '@/core/config/appConfig';
import {APP_CONST, CLIENT_IP_ADDRESS} from '@/core/config/holders';
import {device} from '@/platform/device';
import {Text} from '@/platform/text';
import {App} from './App';

function MockNavigation() {
  return <Text>{`arcade ${useFlag('TOGGLE_ARCADE')}, eSIM ${useFlag('PRE_LOGIN_ESIM')}`}</Text>;
}

jest.mock('./navigation/AppNavigation', () => ({AppNavigation: () => <MockNavigation />}));

const FAILURE = 'There seems to be a technical issue.';
const CACHE = JSON.stringify({TOGGLE_ARCADE: 'true', PRE_LOGIN_ESIM: 'false'});

async function start() {
  render(<App />);
  await pass(50);
}

runOnFakeClock();

test.each([
  ['is refused', {status: 503}],
  ['is a web page', {reply: 'html'}],
  ['is empty', {reply: 'empty'}],
  ['has no entries', {body: []}],
] as const)('a configuration that %s ends a first start at the failure sheet', async (_case, fault) => {
  // A stored cache that cannot be parsed must not count as one, or the sheet would stay away.
  phone.secureStore.set('APP_CONFIGS', 'damaged');
  sandbox.fail('configs', fault);
  await start();
  expect(screen.getByText(FAILURE)).toBeOnTheScreen();
});

test('a first start that failed twice goes on by itself, and then asks no more', async () => {
  // Two requests fail and the third brings up the screens between 19 and about 20 seconds; the
  // count of 3 half a minute later shows that the asking has ended.
  sandbox.fail('configs', {reply: 'offline', times: 2});
  await start();
  await pass(19_000);
  expect(screen.getByText(FAILURE)).toBeOnTheScreen();
  await pass(1000);
  expect(screen.getByText(/^arcade/)).toBeOnTheScreen();
  await pass(30_000);
  expect(sandbox.calls('configs')).toHaveLength(3);
});

test('a first start waits 30 seconds for the configuration, no longer', async () => {
  sandbox.fail('configs', {reply: 'silence'});
  render(<App />);
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  expect(screen.queryByText(FAILURE)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText(FAILURE)).toBeOnTheScreen();
});

test('screens come up on the cached configuration, and the fresh one replaces it whole', async () => {
  phone.secureStore.set('APP_CONFIGS', CACHE);
  // The fresh configuration lacks this entry, so the flag has to fall to false; merged into the
  // cache it would stay true.
  sandbox.state.config.TOGGLE_ARCADE = undefined;
  render(<App />);
  // Checked before any time passes: the cache serves the very first render.
  expect(screen.getByText('arcade true, eSIM false')).toBeOnTheScreen();
  await pass(50);
  expect(screen.getByText('arcade false, eSIM true')).toBeOnTheScreen();
  expect(phone.secureStore.get('APP_CONFIGS')).not.toContain('TOGGLE_ARCADE');
});

test('without a network the cache carries the app, which says that it is offline', async () => {
  phone.secureStore.set('APP_CONFIGS', CACHE);
  // null is a state not known yet, which must raise no notice; false does.
  phone.isConnected = null;
  sandbox.fail('*', {reply: 'offline'});
  await start();
  expect(screen.getByText('arcade true, eSIM false')).toBeOnTheScreen();
  expect(screen.queryByText('You are offline.')).toBeNull();

  act(() => phone.setConnected(false));
  expect(screen.getByText('You are offline.')).toBeOnTheScreen();
});

test('a device that cannot tell its address is still known as an emulator, and gets its id', async () => {
  phone.device.isEmulator = true;
  jest.spyOn(device, 'readIpAddress').mockRejectedValueOnce(new Error('No network'));
  await start();
  expect(APP_CONST).toEqual({isSimulator: true, deviceId: expect.stringMatching(/^.{32}$/)});
  expect(CLIENT_IP_ADDRESS.value?.ip).toMatch(/\.\d*\d$/);
});
