import {act, renderHook} from '@testing-library/react-native';
import {startTransition} from 'react';
import {useFollowed} from './useFollowed';

test('a change that changed nothing does not come back over the caller’s next value', () => {
  const {result, rerender} = renderHook((given: number) => useFollowed(given), {initialProps: 3});
  // Of another priority than the caller's update, as a scroll event is.
  act(() => startTransition(() => result.current[1](3)));
  rerender(0);
  expect(result.current[0]).toBe(0);
});
