import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {hapticFeedback} from '@/core/interaction/haptics';
import {ZolvaPicker} from '.';
import {slotAt} from './slots';

const onChange = jest.fn();
const onMovingChange = jest.fn();
const wheel = (activeIndex: number, length = 10) => (
  <ZolvaPicker
    testID="wheel"
    itemsDesc="GB"
    itemSize={50}
    items={Array.from({length}, (_, index) => index)}
    activeIndex={activeIndex}
    onChange={onChange}
    onMovingChange={onMovingChange}
  />
);
const send = (event: string, y: number) =>
  fireEvent(screen.getByTestId('wheel'), event, {nativeEvent: {contentOffset: {x: 0, y}}});
const tap = (name: string, times = 1) => {
  for (let count = 0; count < times; count++) fireEvent.press(screen.getByRole('button', {name}));
  act(() => jest.advanceTimersByTime(250));
};
const reported = () => onChange.mock.calls.flat();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  [-80, 0],
  [24.6, 0],
  [25, 1],
  [9000, 9],
])('the offset %d is slot %i', (offset, index) => expect(slotAt(offset, 50, 10)).toBe(index));

test('the arrows step from the value on show, at first and after the caller has changed it', () => {
  render(wheel(5));
  tap('Next GB');
  screen.rerender(wheel(2));
  tap('Previous GB');
  expect(reported()).toEqual([6, 1]);
});

test('two quick taps are two steps, and the glide that they cause is not reported again', () => {
  render(wheel(0));
  tap('Next GB', 2);
  // Android tells of the first glide's end when the second cuts it short.
  ['scroll', 'momentumScrollEnd'].forEach(event => send(event, 50));
  send('scroll', 100);
  send('momentumScrollEnd', 100);
  expect(reported()).toEqual([1, 2]);
});

test('a shorter list keeps the index inside it, and says so', () => {
  render(wheel(8));
  screen.rerender(wheel(8, 3));
  expect(screen.queryByRole('button', {name: 'Next GB'})).toBeNull();
  tap('Previous GB');
  expect(reported()).toEqual([2, 1]);
});

test('a drag ticks once for each new value and reports once, at rest', () => {
  const tick = jest.spyOn(hapticFeedback, 'impactHeavy');
  render(wheel(1));
  [55, 80, 90, 130, 110].forEach(y => send('scroll', y));
  expect(tick).toHaveBeenCalledTimes(3);
  send('momentumScrollEnd', 100);
  send('momentumScrollEnd', 100);
  expect(reported()).toEqual([2]);
});

test('a finger that catches an arrow’s glide decides where the wheel rests', () => {
  render(wheel(3));
  tap('Next GB');
  ['scrollBeginDrag', 'scroll', 'momentumScrollEnd'].forEach(event => send(event, 150));
  expect(reported()).toEqual([4, 3]);
});

test('a finger that catches the wheel before a tapped arrow has stepped decides where it rests', () => {
  render(wheel(3));
  fireEvent.press(screen.getByRole('button', {name: 'Next GB'}));
  ['scrollBeginDrag', 'scroll'].forEach(event => send(event, 50));
  act(() => jest.advanceTimersByTime(250));
  send('momentumScrollEnd', 50);
  expect(reported()).toEqual([1]);
});

test('a tapped arrow moves the wheel until its own glide has ended, not the one before', () => {
  render(wheel(0));
  tap('Next GB');
  send('scroll', 50);
  fireEvent.press(screen.getByRole('button', {name: 'Next GB'}));
  send('momentumScrollEnd', 50);
  expect(onMovingChange.mock.calls.flat()).toEqual([true]);
  act(() => jest.advanceTimersByTime(250));
  ['scroll', 'momentumScrollEnd'].forEach(event => send(event, 100));
  expect(onMovingChange.mock.calls.flat()).toEqual([true, false]);
});

test.each([
  ['its rest', () => send('momentumScrollEnd', 100)],
  ['a standstill that no event tells of', () => act(() => jest.advanceTimersByTime(400))],
  ['its removal', () => screen.unmount()],
])('the owner knows that the wheel moves, until %s', (_case, end) => {
  render(wheel(0));
  [20, 60, 100].forEach(y => send('scroll', y));
  expect(onMovingChange.mock.calls.flat()).toEqual([true]);
  end();
  expect(onMovingChange.mock.calls.flat()).toEqual([true, false]);
});
