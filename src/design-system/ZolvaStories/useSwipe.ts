/*
 * Turns one finger's touch into a hold, a clamped drag and, on release, perhaps a swipe. `startX`
 * is set when the touch is granted, and later distances are measured from it.
 */
import {useMemo, useRef, useState} from 'react';
import {Animated, type GestureResponderEvent, type ViewProps} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

export type SwipeDirection = 'left' | 'right';

type Handlers = {onHold: (isHeld: boolean) => void; onSwipe?: (direction: SwipeDirection) => void};

const THRESHOLD = 60;
/**
 * Less than the furthest visible drag, so a swipe counts before the player reaches its stop.
 */
const THRESHOLD_MIN = 45;

/** Holding and dragging in one zone: its touch handlers, and the style by which the player follows the finger. */
export function useSwipe({onHold, onSwipe}: Handlers) {
  const [drag] = useState(() => new Animated.Value(0));
  const startX = useRef(0);

  const distanceOf = (event: GestureResponderEvent) => event.nativeEvent.pageX - startX.current;

  const letGo = (distance: number) => {
    const isSwipe = Math.abs(distance) >= THRESHOLD_MIN;
    onHold(false);
    if (isSwipe) onSwipe?.(distance < 0 ? 'left' : 'right');
    // After a swipe the player stays displaced for 200 ms before it slides back; a shorter drag
    // returns at once.
    Animated.timing(drag, {toValue: 0, duration: 200, delay: isSwipe ? 200 : 0, useNativeDriver}).start();
  };

  const handlers: ViewProps = {
    onStartShouldSetResponder: () => true,
    // Refuses to hand the touch to another view that asks for it.
    onResponderTerminationRequest: () => false,
    onResponderGrant: event => {
      startX.current = event.nativeEvent.pageX;
      onHold(true);
    },
    onResponderMove: event => drag.setValue(Math.min(Math.max(distanceOf(event), -THRESHOLD), THRESHOLD)),
    onResponderRelease: event => letGo(distanceOf(event)),
    // A touch taken away by the system ends the hold with distance 0, so it never counts as a
    // swipe.
    onResponderTerminate: () => letGo(0),
  };

  const following = useMemo(() => {
    const rotateY = drag.interpolate({inputRange: [-THRESHOLD, THRESHOLD], outputRange: ['3deg', '-3deg']});
    return {transform: [{perspective: 100}, {translateX: drag}, {rotateY}]};
  }, [drag]);

  return {handlers, following};
}
