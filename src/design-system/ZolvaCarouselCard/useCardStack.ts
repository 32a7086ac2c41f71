import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Easing, type GestureResponderEvent, type ViewProps} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

type Stack = {
  count: number;
  start: number;
  loop: boolean;
  isVertical: boolean;
  /** The drag that takes one card away; negative when cards leave to the right. */
  stride: number;
  moveMs: number;
  /** 1 or -1 while the cards move on by themselves. */
  autoStep: number;
  onSnap?: (index: number) => void;
};

const SLOP = 10;
const TURNING_SHARE = 0.15;
const AUTO_PAUSE_MS = 1000;

export const cardAt = (place: number, count: number) => ((place % count) + count) % count;

/** Places count on for ever in a loop. `front` is the place at rest; `position` follows the finger and the moves. */
export function useCardStack({count, start, loop, isVertical, stride, moveMs, autoStep, onSnap}: Stack) {
  const [place, setPlace] = useState(start);
  const [position] = useState(() => new Animated.Value(start));
  const [isHeld, setIsHeld] = useState(false);
  const touch = useRef({x: 0, y: 0});

  const reachable = (wanted: number) => (loop && count > 1 ? wanted : Math.max(Math.min(wanted, count - 1), 0));
  const front = reachable(place);

  const turn = (by: number) => {
    const target = reachable(front + by);
    setPlace(target);
    if (target !== front) onSnap?.(cardAt(target, count));
  };
  const turnByItself = useEffectEvent(turn);

  useEffect(() => {
    if (isHeld) return;
    const move = Animated.timing(position, {
      toValue: front,
      duration: moveMs,
      easing: Easing.out(Easing.poly(4)),
      useNativeDriver,
    });
    move.start();
    const timer = autoStep ? setTimeout(() => turnByItself(autoStep), moveMs + AUTO_PAUSE_MS) : undefined;
    return () => {
      move.stop();
      clearTimeout(timer);
    };
  }, [position, front, isHeld, moveMs, autoStep]);

  const draggedBy = ({nativeEvent}: GestureResponderEvent) => {
    const [x, y] = [touch.current.x - nativeEvent.pageX, touch.current.y - nativeEvent.pageY];
    return isVertical ? y : x;
  };
  const shareOf = (event: GestureResponderEvent) => Math.min(Math.max(draggedBy(event) / stride, -1), 1);

  const handlers: ViewProps = {
    onStartShouldSetResponderCapture: ({nativeEvent}) => {
      touch.current = {x: nativeEvent.pageX, y: nativeEvent.pageY};
      return false;
    },
    // Taken at once where no button wants it, or the page's scroller would have a vertical drag first.
    onStartShouldSetResponder: () => isVertical && count > 1,
    onMoveShouldSetResponderCapture: event => count > 1 && Math.abs(draggedBy(event)) > SLOP,
    onResponderTerminationRequest: () => false,
    onResponderGrant: () => {
      setIsHeld(true);
      return true; // Keeps the phone's scrollers off this touch.
    },
    onResponderMove: event => position.setValue(reachable(front + shareOf(event))),
    onResponderRelease: event => {
      const share = shareOf(event);
      setIsHeld(false);
      if (Math.abs(share) > TURNING_SHARE) turn(Math.sign(share));
    },
    onResponderTerminate: () => setIsHeld(false),
  };

  return {front, position, handlers, turn};
}
