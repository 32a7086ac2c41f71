/*
 * Checks the throttle of useRefetchOnFocus by firing focus by hand under fake timers.
 */
import {renderHook} from '@testing-library/react-native';
import {useRefetchOnFocus} from './useRefetchOnFocus';

let mockFocus: () => void;
jest.mock('@react-navigation/native', () => ({useFocusEffect: (effect: () => void) => (mockFocus = effect)}));

test('the first focus refetches, and the next only 30 seconds after it', () => {
  jest.useFakeTimers();
  const refetch = jest.fn();
  renderHook(() => useRefetchOnFocus(refetch));

  // The waits add up: focus comes at 0, 29999 and 30000 ms, exactly the interval.
  const callsAfter = [0, 29999, 1].map(wait => {
    jest.advanceTimersByTime(wait);
    mockFocus();
    return refetch.mock.calls.length;
  });
  expect(callsAfter).toEqual([1, 1, 2]);
  jest.useRealTimers();
});
