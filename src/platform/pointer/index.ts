import type {ViewProps, ViewStyle} from 'react-native';

/** Whether the user has only a mouse, and so needs arrows where others swipe. */
export const isNotTouchDevice = (): boolean => false;

/** Whether the focus has come by a key, and not with the press of a mouse, which leaves it behind. */
export const isKeyFocus = (_event: {target: unknown}): boolean => true;

/** The style of a view that follows drags itself: a browser would scroll the page or select text instead. */
export const ownsDrags = (_axis: 'x' | 'y' | 'both'): ViewStyle => ({});

/** For a `Pressable` inside such a view: without it the phone's scroller takes a drag before that view can ask. */
export const keepsTouch: object = {blockNativeResponder: true};

/**
 * The properties of a view that tell of each touch on it or on its sheets: where it begins, and when it begins and ends by
 * `performance.now()`. Several fingers make one press, so they are one touch. `key` comes before a press without a touch.
 */
export const tellsOfTouches = (
  touch: (x: number, y: number, at: number) => void,
  release: (at: number) => void,
  key: () => void,
) =>
  ({
    onTouchStart: ({nativeEvent: {touches, pageX, pageY, timestamp}}) =>
      touches.length === 1 && touch(pageX, pageY, timestamp),
    onTouchEnd: ({nativeEvent: {touches, timestamp}}) => touches.length === 0 && release(timestamp),
    onTouchCancel: ({nativeEvent}) => release(nativeEvent.timestamp),
    onClickCapture: key,
  }) as ViewProps;
