import {pass} from './app';
import {act, screen} from '@testing-library/react-native';
import {PanGestureHandler, State} from 'react-native-gesture-handler';

/**
 * Drags the view with this test id by a way, lets go, and waits a moment. The gesture library's own helper misses a
 * handler that has been drawn only once.
 */
export async function drag(testID: string, translationX: number, translationY = 0, end: State = State.END) {
  const view = () => screen.getByTestId(testID).props;
  const handler = () => screen.UNSAFE_getAllByType(PanGestureHandler).find(each => each.props.testID === testID)!.props;
  const eventOf = (state: State, oldState: State) => ({nativeEvent: {state, oldState, translationX, translationY}});

  if (view().enabled) {
    act(() => handler().onHandlerStateChange(eventOf(State.ACTIVE, State.BEGAN)));
    act(() => view().onGestureHandlerEvent(eventOf(State.ACTIVE, State.ACTIVE)));
    act(() => handler().onHandlerStateChange(eventOf(end, State.ACTIVE)));
  }
  await pass(100);
}
