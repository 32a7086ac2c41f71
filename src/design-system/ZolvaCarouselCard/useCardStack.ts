import {useEffect, useRef, useState} from 'react';
import {Animated, Easing, type GestureResponderEvent, type ViewProps} from 'react-native';
import {useAutoPlay} from '@/core/interaction/useAutoPlay';
import {useNativeDriver} from '@/platform/animation';

type Stack = {
  count: number;
  start: number;
  loop: boolean;
  isVertical: boolean;
  /** A drag moves one card at most. */
  isPaging: boolean;
  /** Without this and without paging, the cards stay where they are let go. */
  isSnapping: boolean;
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
export function useCardStack(stack: Stack) {
  const {count, start, loop, isVertical, isPaging, stride, moveMs, autoStep} = stack;
  const [place, setPlace] = useState(start);
  const [position] = useState(() => new Animated.Value(start));
  const [isHeld, setIsHeld] = useState(false);
  const touch = useRef({x: 0, y: 0});

  const reachable = (wanted: number) => (loop && count > 1 ? wanted : Math.max(Math.min(wanted, count - 1), 0));
  const restsAt = reachable(place);
  const front = Math.round(restsAt);

  const moveTo = (wanted: number) => {
    const target = reachable(wanted);
    setPlace(target);
    if (Math.round(target) !== front) stack.onSnap?.(cardAt(Math.round(target), count));
  };
  const turn = (by: number) => moveTo(front + by);

  useAutoPlay(autoStep && !isHeld ? moveMs + AUTO_PAUSE_MS : 0, () => turn(autoStep));

  // A place that a shorter list has lost has no cards to glide through.
  const duration = restsAt === place ? moveMs : 0;
  useEffect(() => {
    if (isHeld) return;
    const easing = Easing.out(Easing.poly(4));
    const move = Animated.timing(position, {toValue: restsAt, duration, easing, useNativeDriver});
    move.start();
    return () => move.stop();
  }, [position, restsAt, isHeld, duration]);

  const draggedBy = ({nativeEvent}: GestureResponderEvent) => {
    const [x, y] = [touch.current.x - nativeEvent.pageX, touch.current.y - nativeEvent.pageY];
    return isVertical ? y : x;
  };
  const shareOf = (event: GestureResponderEvent) => {
    const share = draggedBy(event) / stride;
    return isPaging ? Math.min(Math.max(share, -1), 1) : share;
  };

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
    onResponderMove: event => position.setValue(reachable(restsAt + shareOf(event))),
    onResponderRelease: event => {
      const share = shareOf(event);
      setIsHeld(false);
      if (!isPaging && !stack.isSnapping) moveTo(restsAt + share);
      else turn(Math.sign(share) * Math.ceil(Math.abs(share) - TURNING_SHARE));
    },
    onResponderTerminate: () => setIsHeld(false),
  };

  return {front, position, handlers, turn};
}
