import {act} from '@testing-library/react-native';

/** Puts each test on a fake clock. It runs on from test to test, as a phone's does: the app remembers when things moved. */
export function runOnFakeClock() {
  let now = 0;
  beforeEach(() => {
    jest.useFakeTimers();
    jest.advanceTimersByTime(now);
  });
  afterEach(() => {
    now = performance.now();
    jest.useRealTimers();
  });
}

/** Moves the fake clock on, and draws what its timers change. */
export const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** Lets time pass, in steps, so that what one drawing sets going also gets its time, and requests their answers. */
export async function pass(milliseconds = 600) {
  for (let left = milliseconds; left > 0; left -= 50)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 50)));
}
