/*
 * Raises toasts directly and through the trigger component, on a fake clock, and checks which are
 * on screen.
 */
import {act, render, screen} from '@testing-library/react-native';
import {wait} from '@test/clock';
import {showToast, ToastHost, ZolvaToast, type ZolvaToastProps} from '.';

const app = (props: ZolvaToastProps = {}) => (
  <ToastHost>
    <ZolvaToast {...props} />
  </ToastHost>
);

beforeEach(() => jest.useFakeTimers());

test('each toast stays for its own time, and a repeated one shows once', () => {
  render(app());
  act(() => {
    // The host spreads `alertProps` after `title`, so the inner title is the one shown.
    showToast({duration: 10000, data: {title: 'Ignored', alertProps: {title: 'You are offline.'}}});
    showToast({data: {alertProps: {title: 'Saved'}}});
    showToast({data: {alertProps: {title: 'Saved'}}});
  });
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  // This is the default duration, which the second toast relies on; the first has 7000 ms left.
  wait(3000);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(screen.getByText('You are offline.')).toBeOnTheScreen();
  wait(7000);
  expect(screen.queryByText('You are offline.')).toBeNull();
});

test('the trigger raises a toast only when it turns on', () => {
  render(app({showToast: true, title: 'First'}));
  screen.rerender(app({showToast: true, title: 'Second'}));
  screen.rerender(app({showToast: false, title: 'Second'}));
  expect(screen.getByText('First')).toBeOnTheScreen();
  expect(screen.queryByText('Second')).toBeNull();
  screen.rerender(app({showToast: true, title: 'Second'}));
  expect(screen.getByText('Second')).toBeOnTheScreen();
  // The toast store belongs to the module and outlives a test, so both toasts are left to run out
  // here.
  wait(3000);
});
