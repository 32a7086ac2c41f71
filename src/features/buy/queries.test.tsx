import {sandbox} from '@test/sandbox';
import {signInAs} from '@test/session';
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {queryClient} from '@/core/query/queryClient';
import {useCatalogueQuery} from './queries';

const wrapper = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const versionsAsked = () => sandbox.calls('catalogue').map(call => call.headers['x-api-version']);

test.each([
  ['the newer form answers', 'true', {}, ['5'], true, false],
  ['the newer form fails', 'true', {status: 500, times: 1}, ['5', '3'], true, true],
  ['both forms fail', 'true', {status: 500}, ['5', '3'], false, true],
  ['the new design is off', 'false', {}, ['3'], true, false],
  ['the new design is off and the older form fails', 'false', {status: 500}, ['3'], false, true],
])('the catalogue when %s', async (_case, flag, fault, versions, hasData, isError) => {
  sandbox.state.config.FEATURE_NEW_DESIGN_BUY = flag;
  await signInAs('prepaid');
  sandbox.fail('catalogue', fault);

  const {result} = renderHook(() => useCatalogueQuery(), {wrapper});
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect([versionsAsked(), result.current.data !== null, result.current.isError]).toEqual([versions, hasData, isError]);

  sandbox.heal();
  await act(() => result.current.refetch());
  expect(versionsAsked().at(-1)).toBe(versions[0]);
  await waitFor(() => expect(result.current).toMatchObject({isError: false, data: expect.anything()}));
});
