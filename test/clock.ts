import {act} from '@testing-library/react-native';

/** Moves the fake clock on, and draws what its timers change. */
export const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
