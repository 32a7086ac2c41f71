import {useCallback, useInsertionEffect, useMemo, useRef, type ReactElement} from 'react';
import {Animated} from 'react-native';
import {
  PanGestureHandler,
  State,
  type PanGestureHandlerGestureEvent,
  type PanGestureHandlerProps,
  type PanGestureHandlerStateChangeEvent,
} from 'react-native-gesture-handler';
import {useNativeDriver} from '@/platform/animation';
import {useDragGuard} from '@/platform/dragGuard';

export type Point = {x: number; y: number};

type PanProps = Omit<PanGestureHandlerProps, 'onGestureEvent' | 'onHandlerStateChange'> & {
  /** Follows the finger's way since the start, off the script thread. It keeps its last value after the end. */
  drag: Animated.ValueXY;
  onStart?: () => void;
  onMove?: (way: Point) => void;
  /** Gets nothing when the system took the touch away, which is no drop. */
  onEnd: (way?: Point) => void;
  /** An `Animated.View`. */
  children: ReactElement;
};

function useStableHandler(handler?: (way: Point) => void) {
  const latest = useRef(handler);
  useInsertionEffect(() => void (latest.current = handler));
  return useCallback((way: Point) => latest.current?.(way), []);
}

/** Makes its child draggable. */
export function Pan({drag, onStart, onMove, onEnd, ...config}: PanProps) {
  const isDragging = useRef(false);
  const handleMove = useStableHandler(onMove);
  useDragGuard(isDragging);

  // Made once: a new event would be attached anew under the finger.
  const follow = useMemo(
    () =>
      Animated.event([{nativeEvent: {translationX: drag.x, translationY: drag.y}}], {
        useNativeDriver,
        listener: ({nativeEvent}: PanGestureHandlerGestureEvent) =>
          handleMove({x: nativeEvent.translationX, y: nativeEvent.translationY}),
      }),
    [drag, handleMove],
  );

  function handleState({nativeEvent}: PanGestureHandlerStateChangeEvent) {
    const {state, oldState, translationX: x, translationY: y} = nativeEvent;
    if (state === State.ACTIVE) {
      isDragging.current = true;
      drag.setValue({x: 0, y: 0});
      onStart?.();
    } else if (oldState === State.ACTIVE) {
      // The click that a browser makes of the release is still to come.
      setTimeout(() => (isDragging.current = false));
      onEnd(state === State.END ? {x, y} : undefined);
    }
  }

  return <PanGestureHandler maxPointers={1} {...config} onGestureEvent={follow} onHandlerStateChange={handleState} />;
}
