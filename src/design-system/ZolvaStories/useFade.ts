/*
 * Keeps one animated value for the component's lifetime and starts a timing whenever the target or
 * the timing changes. Stopping the previous one first lets the next start from the opacity already
 * reached.
 */
import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

type Fade = {from?: number; duration: number; delay?: number};

/** An opacity that moves to each new target. */
export function useFade(toValue: number, {from = 0, duration, delay = 0}: Fade) {
  const [opacity] = useState(() => new Animated.Value(from));

  useEffect(() => {
    const fade = Animated.timing(opacity, {toValue, duration, delay, isInteraction: false, useNativeDriver});
    fade.start();
    return () => fade.stop();
  }, [opacity, toValue, duration, delay]);

  return opacity;
}
