import {runOnFakeClock, wait} from '@test/clock';
import {act, renderHook} from '@testing-library/react-native';
import {createElement, type ReactNode} from 'react';
import {
  isMeantForFormer,
  isPressIgnored,
  isPressMeant,
  maySpend,
  noteKey,
  noteMovement,
  noteRelease,
  noteTouch,
  setHurryHandler,
} from './movement';
import {useGuardedAction} from './useGuardedAction';
import {newTurn, TurnContext, usePressDelay} from './usePressDelay';
import {useWhileUncovered} from './useWhileUncovered';

runOnFakeClock();

const buy = jest.fn();

describe.each<[string, () => () => unknown]>([
  ['a control that acts at once', () => useGuardedAction(useWhileUncovered(buy))],
  ['a control that acts late', () => usePressDelay(useGuardedAction(useWhileUncovered(buy))).press],
])('%s', (_control, usePress) => {
  test.each<[string, number[], number]>([
    ['does not buy within half a second after a movement', [499], 0],
    ['buys after half a second', [500], 1],
    ['starts the half second anew at each tap that did nothing', Array(10).fill(250), 0],
    ['buys after ten quick taps and a pause', [...Array(10).fill(250), 500], 1],
  ])('%s', async (_case, pauses, orders) => {
    const press = renderHook(usePress).result.current;
    noteMovement();
    for (const milliseconds of pauses) {
      wait(milliseconds);
      await act(async () => void press());
    }
    wait(300);
    expect(buy).toHaveBeenCalledTimes(orders);
  });
});

test('a late handler learns that its press has been ignored', () => {
  const told: boolean[] = [];
  const {result} = renderHook(() => {
    const order = useWhileUncovered(buy);
    return usePressDelay(() => {
      order();
      told.push(isPressIgnored());
    });
  });
  noteMovement();
  for (const milliseconds of [400, 600]) {
    wait(milliseconds);
    act(() => result.current.press());
  }
  wait(300);
  expect(told).toEqual([true, false]);
});

test('a double tap on a sheet’s button buys once', () => {
  const turn = newTurn();
  const wrapper = ({children}: {children: ReactNode}) => createElement(TurnContext, {value: turn}, children);
  const {result} = renderHook(() => usePressDelay(useWhileUncovered(buy)), {wrapper});
  wait(500);
  act(() => result.current.press());
  wait(150);
  act(() => result.current.press());
  wait(300);
  expect(buy).toHaveBeenCalledTimes(1);
});

test('what moves between a press and its delayed order does not undo the press', () => {
  const {result} = renderHook(() => usePressDelay(useWhileUncovered(buy)));
  wait(500);
  act(() => result.current.press());
  wait(100);
  noteMovement();
  wait(150);
  expect(buy).toHaveBeenCalledTimes(1);
});

test.each<[string, () => boolean, number | undefined, number[], boolean[]]>([
  ['there, within a second: spends nothing', maySpend, 0, [999], [false]],
  ['there, after a second: spends', maySpend, 0, [1000], [true]],
  [
    'there, again and again: spends once it has rested',
    maySpend,
    0,
    [250, 1150, 1800, 2790, 3790],
    [false, false, false, false, true],
  ],
  ['elsewhere: spends as soon as it can have read', maySpend, 40, [500, 600], [false, true]],
  ['nobody knows where: spends nothing', maySpend, undefined, [700], [false]],
  ['there, after half a second: presses what only has to be read', isPressMeant, 0, [499, 1000], [false, true]],
  ['there: soon for what has gone, later for what has come', isMeantForFormer, 0, [300, 900], [true, false]],
  ['elsewhere: at once for what has come', isMeantForFormer, 40, [200], [false]],
])('a finger touches, something comes up, and it touches %s', (_case, judge, x, times, counts) => {
  wait(1000);
  noteTouch(0, 0);
  wait(100);
  noteMovement();
  let now = 100;
  const judged = times.map(time => {
    wait(time - now);
    now = time;
    noteTouch(x, 0);
    return judge();
  });
  expect(judged).toEqual(counts);
});

test('a slow tap that a busy phone delivers late is still one of a row', () => {
  noteTouch(0, 0);
  wait(100);
  noteMovement();
  wait(1000);
  noteTouch(0, 0, performance.now() - 400);
  expect(maySpend()).toBe(false);
});

test.each([
  ['a second tap', 0, true],
  ['a first one', 40, false],
])('%s that a busy phone tells of only once something has come up', (_case, x, isFormer) => {
  wait(1000);
  noteTouch(0, 0);
  wait(300);
  noteMovement();
  noteTouch(x, 0, performance.now() - 100);
  expect(isMeantForFormer()).toBe(isFormer);
});

describe.each([
  ['a phone, which tells of a release after the press', true],
  ['a browser, which tells of it before', false],
])('on %s, a finger taps, something comes up, and it holds', (_device, isPhone) => {
  test.each<[string, number, number[], boolean[], number]>([
    ['there: spends nothing', 100, [600], [false], 0],
    ['there, again and again: is told so, and spends after a pause', 100, [600, 999, 1000], [false, false, true], 1],
    ['later, but before it could read: spends nothing', 2000, [499], [false], 0],
    ['later: spends', 2000, [500], [true], 0],
  ])('%s', (_case, delay, pauses, counts, warnings) => {
    const warn = jest.fn();
    setHurryHandler(warn);
    wait(1000);
    noteTouch(0, 0);
    noteRelease();
    wait(delay);
    noteMovement();
    const judged = pauses.map(pause => {
      wait(pause);
      noteTouch(0, 0);
      wait(1500);
      if (!isPhone) noteRelease();
      const isSpent = maySpend();
      if (isPhone) noteRelease();
      return isSpent;
    });
    expect(judged).toEqual(counts);
    expect(warn).toHaveBeenCalledTimes(warnings);
  });
});

test('a key presses by itself although the release of the last touch was never heard', () => {
  noteTouch(0, 0);
  noteMovement();
  wait(500);
  noteKey();
  expect(maySpend()).toBe(true);
});
