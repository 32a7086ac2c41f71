import {act, render} from '@testing-library/react-native';
import {Dimensions, type LayoutChangeEvent} from 'react-native';
import {getAppBarHeight} from './getAppBarHeight';
import {onLayoutEvent} from './onLayoutEvent';
import {appDimensionsOf, UseAppDimensions, useAppDimensions} from './useAppDimensions';

const upright = appDimensionsOf(393, 852, 'android');

test.each([
  [393, 852, 'android', ['sm', false, 220, 0, 393]],
  [600, 360, 'android', ['sm', true, 220, 236, 340]],
  [650, 360, 'web', ['md', false, 220, 0, 650]],
  [800, 1280, 'android', ['md', true, 220, 236, 540]],
  [1000, 1400, 'android', ['md', true, 300, 316, 660]],
  [1200, 800, 'web', ['md', true, 300, 316, 860]],
  [1300, 800, 'android', ['md', true, 300, 1300 / 3.4, 800]],
  [1920, 1080, 'web', ['lg', true, 300, 640, 800]],
] as const)('a window of %i by %i on %s', (width, height, platform, expected) => {
  const {viewDimensions, showDrawer, drawerWidth, bodyDrawerOffset, bodyWidthFixed} = appDimensionsOf(
    width,
    height,
    platform,
  );
  expect([viewDimensions, showDrawer, drawerWidth, bodyDrawerOffset, bodyWidthFixed]).toEqual(expected);
});

test('a burst of resizes gives one new record, from the last size', () => {
  jest.useFakeTimers();
  render(<UseAppDimensions />);
  const widths: number[] = [];
  useAppDimensions.subscribe(({appDimensions}) => widths.push(appDimensions.width));

  for (const width of [500, 600, 700]) {
    act(() => Dimensions.set({window: {width, height: 400, scale: 2, fontScale: 1}}));
    jest.advanceTimersByTime(90);
  }
  expect(widths).toEqual([700]);
  jest.useRealTimers();
});

test('the app bar gives way to the side bar, then to the top inset', () => {
  expect(getAppBarHeight({appDimensions: appDimensionsOf(852, 393, 'android'), insets: {top: 47}})).toBe(0);
  expect(getAppBarHeight({appDimensions: upright, insets: {top: 47}})).toBe(47);
  expect(getAppBarHeight({appDimensions: upright, insets: {top: 0}})).toBe(50);
});

test('a footer is pinned under short content only', () => {
  const under = (height: number) =>
    onLayoutEvent({
      event: {nativeEvent: {layout: {height}}} as LayoutChangeEvent,
      appDimensions: upright,
      stickyFooterheight: 100,
    });
  expect(under(500)).toMatchObject({isScrollContent: false, stickyFooterStyle: {bottom: -286}});
  expect(under(752)).toEqual({isScrollContent: true, contentOffset: 100, stickyFooterheight: 0, height: 752});
});
