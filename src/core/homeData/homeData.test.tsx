import {sandbox} from '@test/sandbox';
import {pause, signInAs, type DemoName} from '@test/session';
import {onlineManager, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {queryClient} from '@/core/queryClient';
import {authNativeValidateSession, triggerLoginRedirect} from '@/core/session/session';
import {updateAppStore} from '@/core/stores/useAppStore';
import {DataProvider} from './DataProvider';
import {askForSelectedMsisdn, readSelectedMsisdn, setSelectedMsisdn, useBorrowedMsisdn} from './selectedNumber';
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
    const first = renderHook(() => drawn.push(useBorrowedMsisdn(OTHER)));
    const second = renderHook(() => useBorrowedMsisdn());
    expect(second.result.current).toBe(OTHER);

    act(() => setSelectedMsisdn(THIRD));
    first.unmount();
    expect(readSelectedMsisdn()).toBe(THIRD);
    second.unmount();
    expect(readSelectedMsisdn()).toBe(DEFAULT);
    expect(new Set(drawn)).toEqual(new Set([OTHER]));
  });

  test('drops the answer for a former number', async () => {
    await signInAs('prepaid');
    const late = askForSelectedMsisdn(async msisdn => msisdn);
    setSelectedMsisdn(OTHER);
    expect([await late, await askForSelectedMsisdn(async msisdn => msisdn)]).toEqual([undefined, OTHER]);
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
