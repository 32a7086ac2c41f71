import {renderHook} from '@testing-library/react-native';
import {useGuardedAction} from './useGuardedAction';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a quick action is held for 500 ms from its start', 0, 499],
  ['a slow action is held until it ends', 2000, 1999],
])('%s', async (_case, duration, heldFor) => {
  const pay = jest.fn(() => new Promise(done => setTimeout(done, duration)));
  const guarded = renderHook(() => useGuardedAction(pay)).result.current;

  guarded();
  guarded();
  await jest.advanceTimersByTimeAsync(heldFor);
  guarded();
  expect(pay).toHaveBeenCalledTimes(1);

  await jest.advanceTimersByTimeAsync(1);
  guarded();
  expect(pay).toHaveBeenCalledTimes(2);
});

test('a failure reaches the caller, and the next try runs the latest action', async () => {
  const refuse = async (): Promise<string> => Promise.reject(new Error('refused'));
  const {result, rerender} = renderHook((action: typeof refuse) => useGuardedAction(action), {initialProps: refuse});
  const guarded = result.current;
  await expect(guarded()).rejects.toThrow('refused');

  rerender(async () => 'paid');
  jest.advanceTimersByTime(500);
  expect(await guarded()).toBe('paid');
});
