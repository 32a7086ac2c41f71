/*
 * Runs the home screen and its duties against a sandboxed service, a simulated phone and a fake
 * clock. Each test signs a demo user in, renders inside the real providers and lets the fetches
 * settle. It then checks the text on screen, the recorded calls or what the phone has stored. The
 * shared queryClient and DataProvider let data arrive before the screen does.
 */
import {sandbox} from '@test/sandbox';
import {pass, runOnFakeClock} from '@test/clock';
import {phone} from '@test/phone';
import {signInAs, type DemoName} from '@test/session';
import {NavigationContainer} from '@react-navigation/native';
import {QueryClientProvider} from '@tanstack/react-query';
import {act, render, screen, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {DataProvider} from '@/core/homeData/DataProvider';
import {navigationRef} from '@/core/navigation/navigationRef';
import {queryClient} from '@/core/query/queryClient';
import {readUserSummary} from '@/core/session/userSummary';
import {updateAppStore} from '@/core/stores/useAppStore';
import {asyncStore} from '@/platform/asyncStore';
import {useDeepLink} from '@/shell/deepLinks/pendingLink';
import {AppHomeScreen} from './duties/AppHomeScreen';
import {LandingHomeScreen} from './LandingHomeScreen';
import {BestOffers} from './offers/BestOffers';

// No navigator surrounds the rendered content, so focus is fixed here: the screen counts as
// focused, and a focus effect runs as a plain effect, again whenever its callback changes. React
// is required inside the factory because jest hoists this call above the imports.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

const wrapper = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>
    <DataProvider>
      <NavigationContainer>{children}</NavigationContainer>
    </DataProvider>
  </QueryClientProvider>
);

runOnFakeClock();

/**
 * Steps the clock at least once and on until no query is fetching. The last step gives work that
 * follows the final answer time to run.
 */
async function settle() {
  do await pass(50);
  while (queryClient.isFetching());
  await pass(50);
}

/**
 * Signing in comes before rendering, since the landing screen draws nothing without a user.
 */
async function open(name: DemoName, content = <AppHomeScreen />) {
  await signInAs(name);
  render(content, {wrapper});
  await settle();
}

/**
 * The inner double quotes belong to the stored value, which the last test compares exactly.
 */
const REWARDS_MARK = '"setRewardsECheck"';

afterEach(() => jest.restoreAllMocks());

// The empty fragment mounts the providers alone, so the dashboard fails before a screen exists.
// The rerender then adds the screen under the same providers, and the count of 1 shows that
// mounting it asks no second time.
test('a dashboard that failed before the screen came up is told as failed, and not asked for again', async () => {
  sandbox.fail('dashboard', {status: 500});
  await open('prepaid', <></>);
  screen.rerender(<LandingHomeScreen />);
  await settle();
  expect(screen.getByText("Balances couldn't load")).toBeOnTheScreen();
  expect(sandbox.calls('dashboard')).toHaveLength(1);
});

test('promotions for another number are asked for without the own subscriber’s facts', async () => {
  await open('prepaid', <BestOffers msisdn="27830000001" title="Offers" />);
  screen.rerender(<BestOffers msisdn="27830000011" title="Offers" />);
  await settle();
  expect(sandbox.calls('promos').map(({headers}) => [headers['x-customer-id'], headers['x-priceplan-id']])).toEqual([
    ['27830000001', 'PP100'],
    ['27830000011', undefined],
  ]);
});

// Matching against an array also checks its length, so a second device event would fail the test.
// The second opening must add no rewards call, even though the first one ended in a 500.
test('a stay reports the device, remembers the name and tries the rewards check once, without a token', async () => {
  phone.asyncStore.set('REWARDS_ECHECK', REWARDS_MARK);
  sandbox.fail('rewardsECheck', {status: 500});
  await open('prepaid');
  const events = sandbox.calls('events').map(call => call.body as {activity: string});
  expect(events.filter(event => event.activity === 'UserDeviceInfo')).toMatchObject([{userId: '27830000001'}]);
  expect(readUserSummary()?.displayName).toBe('Thandi');

  screen.unmount();
  await open('prepaid');
  const checks = sandbox.calls('rewardsECheck').map(({headers}) => [headers['x-customer-id'], headers.authorization]);
  expect(checks).toEqual([['27830000001', undefined]]);
});

test('the duties start in their order, those that can wait come later, and none is done twice', async () => {
  await signInAs('prepaid');
  phone.asyncStore.set('REWARDS_ECHECK', REWARDS_MARK);
  useDeepLink.setState({pendingDeepLink: {stack: 'SettingsStack', screen: 'AppThemeScreen'}});
  const done: string[] = [];
  // Store calls that are not listed here are recorded as "" and filtered out before the
  // comparison.
  const traces: Record<string, string> = {
    'setItem IS_FIRST_TIME_USER': 'first use',
    'getItem REWARDS_ECHECK': 'rewards',
    'setItem notification_permission_status': 'push',
  };
  for (const method of ['getItem', 'setItem'] as const) {
    // The real method has to be taken before spyOn replaces it; read later, it would be the mock,
    // which would call itself without end.
    const original = asyncStore[method] as (...args: unknown[]) => never;
    jest.spyOn(asyncStore, method).mockImplementation((...args: unknown[]) => {
      done.push(traces[`${method} ${args[0]}`] ?? '');
      return original(...args);
    });
  }
  // The container in the wrapper is not given navigationRef, so readiness is faked, and dispatch
  // leaves a trace instead of navigating.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => void done.push('link'));

  render(<AppHomeScreen />, {wrapper});
  await waitFor(() => expect(done).toContain('link'));
  // A reloaded store and a new profile draw the host again.
  sandbox.user('prepaid').profile.displayName = 'Tee';
  await act(() => updateAppStore());
  await act(() => queryClient.invalidateQueries());
  await settle();

  // The exact list proves both the order and that redrawing repeats no duty. The name is the
  // exception: it is written again once the profile changes.
  expect(done.filter(Boolean)).toEqual(['first use', 'rewards', 'push', 'link']);
  expect(readUserSummary()?.displayName).toBe('Tee');
  expect(sandbox.calls('events').filter(({body}) => JSON.stringify(body).includes('UserDeviceInfo'))).toHaveLength(1);
});

test('a user without a number is counted as a guest and keeps the rewards check for later', async () => {
  phone.asyncStore.set('REWARDS_ECHECK', REWARDS_MARK);
  await open('unlinked');
  // The extra time lets delayed duties come due, so that finding the mark still in place means
  // something.
  await pass(500);
  expect(phone.asyncStore.get('REWARDS_ECHECK')).toBe(REWARDS_MARK);
  expect(phone.analyticsEvents).toMatchObject([{fields: {screen_name: 'guest home'}}]);
});
