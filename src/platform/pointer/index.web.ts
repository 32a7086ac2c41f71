import type {ViewProps, ViewStyle} from 'react-native';

export const isNotTouchDevice = (): boolean => navigator.maxTouchPoints === 0;

export const isKeyFocus = ({target}: {target: unknown}): boolean =>
  target instanceof Element && target.matches(':focus-visible');

const leftToBrowser = {x: 'pan-y', y: 'pan-x', both: 'none'};

export const ownsDrags = (axis: keyof typeof leftToBrowser) =>
  ({touchAction: leftToBrowser[axis], userSelect: 'none'}) as ViewStyle;

export const keepsTouch: object = {};

// A mouse sends no touches, and a browser's touch has no place of its own.
export const tellsOfTouches = (
  touch: (x: number, y: number, at: number) => void,
  release: (at: number) => void,
): ViewProps => ({
  onPointerDown({nativeEvent, timeStamp}) {
    touch(nativeEvent.pageX, nativeEvent.pageY, timeStamp);
    // Here a press follows the release. That of a mouse outside the window is never heard, so each touch begins as a tap.
    release(timeStamp);
  },
  onPointerUp: ({timeStamp}) => release(timeStamp),
  onPointerCancel: ({timeStamp}) => release(timeStamp),
});
