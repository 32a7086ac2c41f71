import {act, renderHook} from '@testing-library/react-native';
import {wait} from '@test/clock';
import {useAutoPlay} from './useAutoPlay';

test('auto-play runs on through its own glide and rests for three seconds after a swipe', () => {
  jest.useFakeTimers();
  const advance = jest.fn();
  const {result} = renderHook(() => useAutoPlay(3500, advance));

  wait(3600);
  act(() => result.current.noteScroll());
  wait(3400);
  expect(advance).toHaveBeenCalledTimes(2);

  wait(2000);
  act(() => result.current.noteScroll());
  wait(3000);
  wait(3499);
  expect(advance).toHaveBeenCalledTimes(2);
  wait(1);
  expect(advance).toHaveBeenCalledTimes(3);
});
