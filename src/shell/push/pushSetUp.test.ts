/*
 * Runs the push set-up against a simulated phone and backend, and counts registrations, listeners
 * and alerts. The cases cover repeated set-ups, a change of user, a refused permission and a
 * production build.
 */
import {sandbox} from '@test/sandbox';
import {phone} from '@test/phone';
import {signInAs} from '@test/session';
import {settings} from '@/core/settings';
import {push} from '@/platform/push';
import {setUpPush} from './pushSetUp';

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('the phone is registered again after a refusal and for the next user, and not otherwise', async () => {
  await signInAs('prepaid');
  const {id} = sandbox.user('prepaid');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Holds the listeners that are still subscribed; the mocked unsubscribe removes its own.
  const listeners = new Set<unknown>();
  jest
    .spyOn(push, 'onMessage')
    .mockImplementation(listener => (listeners.add(listener), () => void listeners.delete(listener)));

  sandbox.fail('devices', {status: 500, body: {message: 'down'}, times: 1});
  // The first set-up fails and stores an empty token, the second therefore sends again, and the
  // third finds token and user known and sends nothing.
  for (let setUps = 0; setUps < 3; setUps++) await setUpPush(id);
  expect(sandbox.calls('devices').map(call => call.status! < 300)).toEqual([false, true]);

  await signInAs('postpaid');
  await setUpPush(sandbox.user('postpaid').id);
  expect(sandbox.calls('devices')).toHaveLength(3);
  expect(listeners.size).toBe(1);
});

test('a refused permission registers nothing and is asked about once', async () => {
  jest.useFakeTimers();
  phone.permissions.notifications = 'denied';
  for (let setUps = 0; setUps < 2; setUps++) {
    await setUpPush('user');
    // Moves the clock past the delay of the prompt, so that the second round would show another
    // alert if it could.
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(phone.alerts.map(alert => alert.title)).toEqual(['Stay in the Loop']);
  expect(sandbox.calls('devices')).toEqual([]);
});

test('a production build does not even ask', async () => {
  jest.replaceProperty(settings, 'ENV', 'production');
  await setUpPush('user');
  // Asking would have stored the answer, so an empty store shows that it never came to that.
  expect([...phone.asyncStore.keys()]).toEqual([]);
});
