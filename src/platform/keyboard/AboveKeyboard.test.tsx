import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';
import {AboveKeyboard} from './AboveKeyboard';

const keyboard = (event: string, screenY: number) =>
  act(() => DeviceEventEmitter.emit(event, {endCoordinates: {screenY}}));

test('it ends above a keyboard that was up before it came, and comes all the way down after it', () => {
  const firstStep = render(<AboveKeyboard />);
  keyboard('keyboardDidShow', 500);
  firstStep.unmount();
  render(<AboveKeyboard testID="step" />);
  fireEvent(screen.getByTestId('step'), 'layout', {nativeEvent: {layout: {y: 0, height: 800}}});
  expect(screen.getByTestId('step')).toHaveStyle({paddingBottom: 300});

  // Android gives the height between the system bars as the place of a keyboard that has gone.
  keyboard('keyboardDidHide', 720);
  expect(screen.getByTestId('step')).toHaveStyle({paddingBottom: 0});
});
