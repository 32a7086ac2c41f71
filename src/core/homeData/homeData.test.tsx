import {sandbox} from '@test/sandbox';
import {signInAs, type DemoName} from '@test/session';
import {NavigationContainer, StackActions, useRoute} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {onlineManager, QueryClientProvider} from '@tanstack/react-query';
import {act, render, renderHook, screen, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
// oxlint-disable-next-line no-restricted-imports -- the navigator listens to the system's key itself
import {BackHandler} from 'react-native';
import {goBackOrHome, navigationRef} from '@/core/navigation/navigationRef';
import {pause} from '@/core/helpers/pause';
import {queryClient} from '@/core/query/queryClient';
import {authNativeValidateSession, triggerLoginRedirect} from '@/core/session/session';
import {updateAppStore} from '@/core/stores/useAppStore';
import {DataProvider} from './DataProvider';
import {readSelectedMsisdn, setSelectedMsisdn, useBorrowedMsisdn} from './selectedNumber';
import {useDataContext} from './useDataContext';

const DEFAULT = '27830000001';
const OTHER = '27830000011';
const THIRD = '27830000021';

const wrapper = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>
    <DataProvider>{children}</DataProvider>
  </QueryClientProvider>
);

async function settle() {
  do await act(() => pause(30));
  while (queryClient.isFetching());
  await act(() => pause(10));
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
  act(() => home.current.setSelectedMsisdn(OTHER));
  await act(triggerLoginRedirect);
  await act(() => signInAs('unlinked'));
  await settle();

  expect(home.current).toMatchObject({
    msisdn: '',
    selectedMsisdn: '',
    dashboardData: {data: undefined},
    linkedNumbersData: {data: undefined},
    userData: {data: {displayName: 'Lerato'}},
  });
  expect(sandbox.calls('users')).toHaveLength(2);
});

describe('the selected number', () => {
  const Stack = createNativeStackNavigator();
  const pressSystemBack = () => void jest.mocked(BackHandler.addEventListener).mock.lastCall?.[1]();

  function Borrower() {
    useBorrowedMsisdn((useRoute().params as {msisdn: string}).msisdn);
    return null;
  }

  test('outlasts a reload of the store, but not a change of the default number', async () => {
    await signInAs('business');
    setSelectedMsisdn(OTHER);
    await updateAppStore();
    expect(readSelectedMsisdn()).toBe(OTHER);
    await authNativeValidateSession('EBU');
    expect(readSelectedMsisdn()).toBe('27830000014');
  });

  test('comes back from its borrowers, in whichever order they leave', async () => {
    await signInAs('prepaid');
    const drawn: string[] = [];
    const first = renderHook(() => drawn.push(useBorrowedMsisdn(OTHER)[0]));
    const second = renderHook(() => useBorrowedMsisdn());
    expect(second.result.current[0]).toBe(OTHER);

    act(() => second.result.current[1](THIRD));
    first.unmount();
    expect(readSelectedMsisdn()).toBe(THIRD);
    second.unmount();
    expect(readSelectedMsisdn()).toBe(DEFAULT);
    expect(new Set(drawn)).toEqual(new Set([OTHER]));
  });

  test('is handed from an outer borrower to an inner one that mounts with it, and each changes only its own', async () => {
    await signInAs('business');
    const selectOuter = jest.fn();
    const drawn = new Set<string>();
    function Outer({children}: {children: ReactNode}) {
      selectOuter.mockImplementation(useBorrowedMsisdn(OTHER)[1]);
      return children;
    }
    renderHook(() => drawn.add(useBorrowedMsisdn()[0]), {wrapper: Outer});
    act(() => selectOuter(THIRD));
    await act(() => authNativeValidateSession('EBU'));
    expect([...drawn, readSelectedMsisdn()]).toEqual([OTHER, OTHER]);
  });

  test.each([
    ['its close control', goBackOrHome, OTHER],
    ['the back key', pressSystemBack, OTHER],
    ['the way home', () => navigationRef.dispatch(StackActions.popToTop()), DEFAULT],
    ['the end of its navigator', () => screen.unmount(), DEFAULT],
  ])('goes back to the screen below when a borrower leaves by %s', async (_way, leave, expected) => {
    await signInAs('prepaid');
    jest.spyOn(BackHandler, 'addEventListener');
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Borrower" component={Borrower} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    for (const msisdn of [OTHER, THIRD]) act(() => navigationRef.dispatch(StackActions.push('Borrower', {msisdn})));
    expect(readSelectedMsisdn()).toBe(THIRD);

    act(leave);
    expect(readSelectedMsisdn()).toBe(expected);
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
