import {useEffect, useRef, useState} from 'react';
import {Animated} from 'react-native';

/** A number that starts at `target` and glides to each new one. Stepped in script, so it can drive colours and sizes. */
export function useGlide(target: number, duration = 200) {
  const [value] = useState(() => new Animated.Value(target));
  const lastTarget = useRef(target);

  useEffect(() => {
    if (lastTarget.current === target) return;
    lastTarget.current = target;
    Animated.timing(value, {toValue: target, duration, useNativeDriver: false}).start();
  }, [value, target, duration]);

  return value;
}
