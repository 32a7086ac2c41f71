import {useEffect, useMemo, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

const ANGLE = 0.7;
const TIME = 150;
const EASING = Easing.elastic(1.5);

/** An angle in degrees that swings to and fro while `isOn`, and else rests at 0. */
export function useWobble(isOn: boolean) {
  const [turns] = useState(() => new Animated.Value(0));
  const [strength] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const config = {isInteraction: false, useNativeDriver};
    Animated.timing(strength, {...config, toValue: isOn ? 1 : 0, duration: TIME / 2, easing: EASING}).start();
    if (!isOn) return;
    // One timing for both swings: a loop over a sequence would come back to the script thread for each.
    const thereAndBack = (time: number) => (time < 0.5 ? EASING(2 * time) : 1 + EASING(2 * time - 1)) / 2;
    const swinging = Animated.loop(
      Animated.timing(turns, {...config, toValue: 1, duration: 2 * TIME, easing: thereAndBack}),
    );
    turns.setValue(0);
    swinging.start();
    return () => swinging.stop();
  }, [isOn, turns, strength]);

  return useMemo(
    () =>
      Animated.multiply(strength, turns.interpolate({inputRange: [0, 0.5, 1], outputRange: [-ANGLE, ANGLE, -ANGLE]})),
    [turns, strength],
  );
}
