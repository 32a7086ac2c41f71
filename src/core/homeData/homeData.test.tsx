import {sandbox} from '@test/sandbox';
import {pass, runOnFakeClock} from '@test/clock';
import {signInAs, type DemoName} from '@test/session';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {onlineManager, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {LINK_MARK} from '@/core/navigation/fromLink';
import {queryClient} from '@/core/query/queryClient';
import {triggerLoginRedirect} from '@/core/session/session';
import {DataProvider} from './DataProvider';
import {useManagedMsisdn, useServedMsisdn} from './selectedNumber';
import {useDataContext} from './useDataContext';

const DEFAULT = '27830000001';
const OTHER = '27830000011';
const THIRD = '27830000021';

const wrapper = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>
    <DataProvider>{children}</DataProvider>
  </QueryClientProvider>
);

runOnFakeClock();

async function settle() {
  do await pass(50);
  while (queryClient.isFetching());
  await pass(50);
}

async function openAs(name: DemoName) {
  await signInAs(name);
  return renderHook(useDataContext, {wrapper}).result;
}

const operationsCalled = () =>
  sandbox.journal
    .map(({path}) => path.split('/').at(-1) ?? '')
    .filter(name => !['configs', 'token', 'events'].includes(name))
    .sort();

const FOR_ANY_USER = ['users', 'fetchUser'];
const FOR_A_NUMBER = [
  ...FOR_ANY_USER,
  'dashboard',
  'applets',
  'banners',
  'userLinkedNumbers',
  'userLinkedNumbers',
  'digitalSubscriptions',
  'digitalSubscriptionsPromo',
  'userInbox',
];

test.each<[DemoName, string[]]>([
  ['prepaid', FOR_A_NUMBER],
  ['postpaid', [...FOR_A_NUMBER, 'upcomingBill']],
  ['disabled', FOR_ANY_USER],
  ['unlinked', FOR_ANY_USER],
])('asks once for just what the %s subscriber needs', async (name, operations) => {
  await openAs(name);
  await settle();
  expect(operationsCalled()).toEqual([...operations].sort());
  expect(sandbox.journal.filter(({status = 0}) => status >= 300)).toEqual([]);
});

test('the detailed numbers win over a summary that is late or fails', async () => {
  sandbox.fail('userLinkedNumbers', {delay: 100, status: 500, times: 1});
  const home = await openAs('prepaid');
  await settle();
  expect(home.current.linkedNumbersData).toMatchObject({isError: false, isLoading: false});
  expect(home.current.linkedNumbersData.data?.[0]).toHaveProperty('roaming');
});

test('offline, a load fails instead of waiting for the network', async () => {
  onlineManager.setOnline(false);
  sandbox.fail('dashboard', {reply: 'offline'});
  const home = await openAs('prepaid');
  await settle();
  onlineManager.setOnline(true);
  expect(home.current.dashboardData.isError).toBe(true);
});

test('a subscription type that is no text does not bring the app down', async () => {
  sandbox.fail('dashboard', {body: {kyc: {subscriptionType: 1}}});
  const home = await openAs('prepaid');
  await settle();
  expect(home.current.dashboardData.isSuccess).toBe(true);
});

test('the next user sees nothing of the one before', async () => {
  const home = await openAs('prepaid');
  await waitFor(() => expect(home.current.dashboardData.data?.msisdn).toBe(DEFAULT));
  await act(triggerLoginRedirect);
  await act(() => signInAs('unlinked'));
  await settle();

  expect(home.current).toMatchObject({
    msisdn: '',
    dashboardData: {data: undefined},
    linkedNumbersData: {data: undefined},
    userData: {data: {displayName: 'Lerato'}},
  });
  expect(sandbox.calls('users')).toHaveLength(2);
});

describe('the number of a screen', () => {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  const LINKED = OTHER;
  const STRANGER = THIRD;

  async function numberOf<Result>(useNumber: () => Result, params?: object) {
    await signInAs('prepaid');
    const asScreen = ({children}: {children: ReactNode}) => (
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Any" initialParams={params}>
            {() => wrapper({children})}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    );
    return renderHook(useNumber, {wrapper: asScreen}).result;
  }

  test.each([
    ['nobody', undefined, DEFAULT],
    ['a stranger', {msisdn: STRANGER}, STRANGER],
    ['a stranger, by a link', {msisdn: STRANGER, ...LINK_MARK}, DEFAULT],
  ])('that buys, opened for %s', async (_who, params, expected) => {
    const served = await numberOf(useServedMsisdn, params);
    expect(served.current).toBe(expected);
  });

  test.each([
    ['nobody', undefined, DEFAULT, DEFAULT],
    ['a linked number', {msisdn: LINKED}, '', LINKED],
    ['a stranger', {msisdn: STRANGER}, '', DEFAULT],
  ])('that manages, opened for %s, before and after the list has come', async (_who, params, before, after) => {
    const managed = await numberOf(() => useManagedMsisdn(), params);
    expect(managed.current[0]).toBe(before);
    await settle();
    expect(managed.current[0]).toBe(after);
    act(() => managed.current[1](LINKED));
    expect(managed.current[0]).toBe(LINKED);
  });
});

test('a failure that nobody was watching for is there for whoever looks later', async () => {
  sandbox.fail('dashboard', {status: 500, delay: 400});
  const home = await openAs('prepaid');
  await settle();
  expect(home.current.dashboardData.status).toBe('error');
});

test('the bill comes although a screen asked for it before the dashboard had answered', async () => {
  sandbox.fail('dashboard', {delay: 100});
  const data = await openAs('postpaid');
  await act(() => data.current.billSoFarData.refetch());
  await waitFor(() => expect(data.current.billSoFarData.data?.amount?.value).toBe(1249.5), {timeout: 10_000});
  await settle();
});
