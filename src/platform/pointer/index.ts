import type {ViewProps, ViewStyle} from 'react-native';

/** Whether the user has only a mouse, and so needs arrows where others swipe. */
export const isNotTouchDevice = (): boolean => false;

/** The style of a view that follows drags itself: a browser would scroll the page or select text instead. */
export const ownsDrags = (_axis: 'x' | 'y' | 'both'): ViewStyle => ({});

/** For a `Pressable` inside such a view: without it the phone's scroller takes a drag before that view can ask. */
export const keepsTouch: object = {blockNativeResponder: true};

/** The properties of a view that tell where each touch on it or on its sheets begins, and when by `performance.now()`. */
export const tellsOfTouches = (tell: (x: number, y: number, at: number) => void): ViewProps => ({
  onTouchStart: ({nativeEvent}) => tell(nativeEvent.pageX, nativeEvent.pageY, nativeEvent.timestamp),
});
