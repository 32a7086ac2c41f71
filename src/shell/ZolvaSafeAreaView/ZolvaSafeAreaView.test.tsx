/*
 * Checks the page frame from outside: the colours worked out for it, the page error, pull to
 * refresh, the back key and double taps. Time is faked throughout, because several of these
 * behaviours depend on delays, and the tests step the clock to just before and after them.
 */
import {phone} from '@test/phone';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {RefreshControl} from 'react-native';
import {noteRelease, noteTouch} from '@/core/interaction/movement';
import {Text} from '@/platform/text';
import {ZolvaSafeAreaView} from '.';
import {frameLookOf} from './look';
import type {LookProps} from './types';

const [WHITE, BLACK] = ['rgba(255, 255, 255, 1)', 'rgba(0, 0, 0, 1)'];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each row holds the props, then the expected bar style, navigation colour and frame colour. The
// fourth and fifth rows differ by an explicit `barStyle`, which leaves the status bar dark but
// turns the navigation white. The last shows `bgTransparent` winning over `customBgColor`.
test.each<[LookProps, string, string, string]>([
  [{}, 'dark-content', BLACK, '#D4D9DB'],
  [{darkContext: true, lightDarkBg: true}, 'light-content', WHITE, BLACK],
  [{gradientBgColor: 'bgSunshineBody', customBgColor: 'red'}, 'light-content', WHITE, 'red'],
  [{gradientBgColor: 'bgSunshineBody', gradientBgColorLightContext: true}, 'dark-content', BLACK, '#D4D9DB'],
  [
    {gradientBgColor: 'bgSunshineBody', gradientBgColorLightContext: true, barStyle: 'dark-content'},
    'dark-content',
    WHITE,
    '#D4D9DB',
  ],
  [{bgTransparent: true, customBgColor: 'red', navColorTheme: 'blue'}, 'dark-content', 'blue', 'transparent'],
])('the look of %j', (props, barStyle, navColor, frameColor) => {
  // Compares just these three fields; the look holds others, such as the gradient.
  expect(frameLookOf(props, false, 800)).toMatchObject({barStyle, navColor, frameColor});
});

test('a page error replaces the body and the sticky content by a way to retry', () => {
  const retry = jest.fn();
  render(
    <ZolvaSafeAreaView pageError pageErrorBtnPressed={retry} stickyBottomContent={<Text>Pay</Text>}>
      <Text>Your bill</Text>
    </ZolvaSafeAreaView>,
  );
  expect(screen.getByText('Unexpected error occurred.')).toBeOnTheScreen();
  expect(screen.queryByText(/Pay|Your bill/)).toBeNull();
  fireEvent.press(screen.getByRole('button', {name: 'Refresh'}));
  // The press may reach the handler with a delay, so the clock is moved on before counting.
  act(() => jest.advanceTimersByTime(250));
  expect(retry).toHaveBeenCalledTimes(1);
});

test('a pull is told to have ended 550 ms later, even when a loader has replaced the frame', () => {
  const onEvent = jest.fn();
  render(<ZolvaSafeAreaView screenType="landing-screen" refreshControl onRefreshControlEvent={onEvent} />);
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  // Unmounts the frame while the end of the pull is still pending. Were its timer cleared on
  // unmount, the final `false` would never arrive.
  screen.rerender(<Text>Loading</Text>);
  jest.advanceTimersByTime(549);
  expect(onEvent.mock.calls).toEqual([[true]]);
  jest.advanceTimersByTime(1);
  expect(onEvent.mock.calls).toEqual([[true], [false]]);
});

test('the back key goes one step back where a page has one, and is left to the navigator elsewhere', () => {
  const stepBack = jest.fn();
  const page = (hasStep: boolean) => (
    <ZolvaSafeAreaView navStackCloseButton={hasStep} navStackCloseButtonPressed={stepBack} />
  );
  render(page(true));
  // The key is pressed before the calls are counted, as array elements are evaluated in order.
  // True means that the page handled the key.
  expect([phone.pressBack(), stepBack.mock.calls.length]).toEqual([true, 1]);
  screen.rerender(page(false));
  expect([phone.pressBack(), stepBack.mock.calls.length]).toEqual([false, 1]);
});

test('a double tap on the arrow goes back one step, also where each step brings a bar of its own', () => {
  function Form() {
    const [step, setStep] = useState(3);
    // The key gives each step a new frame, so a guard kept in the frame's own state would be
    // forgotten between two taps.
    return (
      <ZolvaSafeAreaView
        key={step}
        pageTitle={`Step ${step}`}
        navStackCloseButton
        navStackCloseButtonPressed={() => setStep(step - 1)}
      />
    );
  }
  // `delay` dates the touch back while the press is fired now, as when a busy app handles it late.
  const tapBack = (delay = 0) => {
    noteTouch(20, 20, performance.now() - delay);
    fireEvent.press(screen.getByRole('button', {name: 'Back'}));
    noteRelease();
  };
  render(<Form />);
  tapBack();
  jest.advanceTimersByTime(250);
  tapBack();
  expect(screen.getByText('Step 2')).toBeOnTheScreen();
  // A busy phone delivers it late.
  jest.advanceTimersByTime(200);
  // Counted from the first tap, this press arrives at 450 ms but its touch dates from 250 ms, so
  // it still belongs to the double tap. The next one, at 950 ms, counts as new and leads to step
  // 1.
  tapBack(200);
  expect(screen.getByText('Step 2')).toBeOnTheScreen();
  jest.advanceTimersByTime(500);
  tapBack();
  expect(screen.getByText('Step 1')).toBeOnTheScreen();
});
