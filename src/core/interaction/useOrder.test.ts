import {runOnFakeClock} from '@test/clock';
import {renderHook} from '@testing-library/react-native';
import {announceSignOut} from '@/core/session/signOuts';
import {closeResult, dismissLoading, showResult} from '@/core/stores/overlay';
import {useViewState} from '@/core/stores/useViewState';
import {useOrder} from './useOrder';

const pay = jest.fn(() => new Promise(done => setTimeout(done, 5000)));
const card = () => renderHook(() => useOrder(pay));
const view = () => useViewState.getState().viewState;

runOnFakeClock();
beforeEach(() => {
  jest.advanceTimersByTime(500);
  announceSignOut();
  pay.mockClear();
});

test('while an order runs, even one whose screen has gone, a press only brings the loader back', async () => {
  const [first, second] = [card(), card()];
  void first.result.current();
  first.unmount();
  for (let press = 0; press < 2; press++) {
    await jest.advanceTimersByTimeAsync(1000);
    dismissLoading();
    await second.result.current();
    expect([pay.mock.calls.length, view()]).toEqual([1, 'loading']);
  }
  await jest.advanceTimersByTimeAsync(3000);
  expect(view()).toBe('root');
  void second.result.current();
  expect(pay).toHaveBeenCalledTimes(2);
});

test('a press that arrives after its screen has gone orders nothing', async () => {
  const {result, unmount} = card();
  unmount();
  await result.current();
  expect(pay).not.toHaveBeenCalled();
});

test('a second tap that arrives only after the result orders nothing', async () => {
  showResult({title: 'Paid'});
  await card().result.current();
  closeResult();
  expect(pay).not.toHaveBeenCalled();
});

test('a sign-out frees the guard, and the end of the former order does not free it again', async () => {
  void card().result.current();
  await jest.advanceTimersByTimeAsync(3000);
  announceSignOut();
  void card().result.current();
  await jest.advanceTimersByTimeAsync(3000);
  void card().result.current();
  expect(pay).toHaveBeenCalledTimes(2);
});
