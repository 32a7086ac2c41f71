import {demo, DEMO_PIN, sandbox} from '@test/sandbox';
import {applyConfig} from '@test/session';
import {authNativeLogin} from './login';
import {getUserByEmailOrCell, resendActivation} from './lookups';
import {forceTokenRefresh} from './refresh';

const mockFlags = {AUTH0_KXL: true, AUTH0_DIRECT: true};

jest.mock('@/core/config/buildFlags', () =>
  Object.defineProperties(
    {...jest.requireActual('@/core/config/buildFlags')},
    {AUTH0_KXL: {get: () => mockFlags.AUTH0_KXL}, AUTH0_DIRECT: {get: () => mockFlags.AUTH0_DIRECT}},
  ),
);

beforeEach(applyConfig);

test('a build that may not go direct signs in and refreshes through the gateway', async () => {
  Object.assign(mockFlags, {AUTH0_KXL: true, AUTH0_DIRECT: false});
  expect((await authNativeLogin({username: demo.prepaid.username, password: DEMO_PIN})).success).toBe(true);
  expect(await forceTokenRefresh()).not.toBeNull();
  expect(sandbox.calls('oauth/token')).toEqual([]);
});

test('a build without the gateway looks users up with one management token', async () => {
  Object.assign(mockFlags, {AUTH0_KXL: false, AUTH0_DIRECT: true});
  expect((await getUserByEmailOrCell(demo.unverified.username)).data).toMatchObject([{email_verified: false}]);
  expect(await resendActivation('unverified', demo.unverified.username)).toMatchObject({
    error: false,
    emailVerified: false,
  });
  expect(sandbox.state.outbox).toHaveLength(1);
  expect(sandbox.calls('oauth/token')).toHaveLength(1);
});
