import {useEffect, useMemo, useState} from 'react';
import {Animated} from 'react-native';
import type {Point} from './Pan';

/** How a value moves to a new goal. Give one that never changes. */
export type Motion = (value: Animated.Value, toValue: number) => Animated.CompositeAnimation;

export type Drag = Record<keyof Point, Animated.AnimatedInterpolation<number>>;

type Travel = {
  place: Point;
  /** The way that the finger has gone. */
  drag: Drag;
  /** "held" is under the finger; "towed" catches up with it. */
  grip?: 'held' | 'towed';
  motion: Motion;
};

/**
 * The translation of something that moves to each new place and can be carried off. Let go, it loses the finger's way
 * while it moves to its place, so that it goes there from where it was dropped.
 */
export function useTravel({place: {x, y}, drag, grip, motion}: Travel) {
  const [place] = useState(() => new Animated.ValueXY({x, y}));
  const [share] = useState(() => new Animated.Value(0));

  useEffect(() => motion(place.x, x).start(), [motion, place, x]);
  useEffect(() => motion(place.y, y).start(), [motion, place, y]);
  useEffect(() => (grip === 'held' ? share.setValue(1) : motion(share, grip ? 1 : 0).start()), [motion, share, grip]);

  return useMemo(
    () =>
      [
        {translateX: Animated.add(place.x, Animated.multiply(share, drag.x))},
        {translateY: Animated.add(place.y, Animated.multiply(share, drag.y))},
      ] as const,
    [place, share, drag],
  );
}
