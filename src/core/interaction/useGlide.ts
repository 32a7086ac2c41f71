import {useEffect, useRef, useState} from 'react';
import {Animated, type EasingFunction} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

type Glide = {
  /** Where the number starts, if not at its first target. */
  from?: number;
  delay?: number;
  easing?: EasingFunction;
  /** Runs off the script thread, and so can drive only opacity and transforms. */
  isNative?: boolean;
};

/** A number that glides to each new target. */
export function useGlide(target: number, duration = 200, {from = target, delay, easing, isNative = false}: Glide = {}) {
  const [value] = useState(() => new Animated.Value(from));
  const lastTarget = useRef(from);

  useEffect(() => {
    if (lastTarget.current === target) return;
    lastTarget.current = target;
    Animated.timing(value, {
      toValue: target,
      duration,
      delay,
      easing,
      isInteraction: false,
      useNativeDriver: isNative && useNativeDriver,
    }).start();
  }, [value, target, duration, delay, easing, isNative]);

  return value;
}
