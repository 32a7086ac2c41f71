/*
 * Turns one particle into an animated circle. Its gaps are filled first, then its place and size
 * are scaled from the design space to the window. Three animated values, for drift, scale and
 * opacity, run side by side on their own timings and come to rest after one pass.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, useWindowDimensions} from 'react-native';
import {useNativeDriver} from '@/platform/animation';
import {completed, DESIGN_SPACE, type ZdsParticle} from './particles';

/** Waits, then goes to each stop in turn, taking `duration` for each. */
function journey(value: Animated.Value, wait: number, duration: number, stops: number[]) {
  const step = {duration, easing: Easing.inOut(Easing.sin), useNativeDriver, isInteraction: false};
  return Animated.sequence(
    stops.map((toValue, index) => Animated.timing(value, {...step, toValue, delay: index === 0 ? wait : 0})),
  );
}

function useGlowMotion(particle: ZdsParticle, animate: boolean) {
  const {opacity, translateRange: range, duration, delay} = completed(particle);
  // Created once per mounted circle, so that re-rendering does not reset a running motion.
  const [{drift, scale, glow}] = useState(() => ({
    drift: new Animated.Value(0),
    scale: new Animated.Value(1),
    glow: new Animated.Value(particle.opacity ?? opacity),
  }));

  // With a duration of 8000, no delay and an opacity of 0.25, the drift takes 8 s out and 8 s
  // back. The scale starts after 1 s and spends 3 s on each stop; the opacity starts after 0.5 s
  // and takes 4 s to reach 0.45 and 4 s to reach 0.05.
  useEffect(() => {
    if (!animate) return;
    const motion = Animated.parallel([
      journey(drift, delay, duration, [1, 0]),
      journey(scale, delay + 1000, 0.375 * duration, [1.3, 0.8]),
      journey(glow, delay + 500, duration / 2, [1.8 * opacity, 0.2 * opacity]),
    ]);
    motion.start();
    // Stopping leaves the values where they are, and a later run sets out from there.
    return () => motion.stop();
  }, [animate, drift, scale, glow, delay, duration, opacity]);

  const translateX = drift.interpolate({inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange: [0, range, 0, -range, 0]});
  // Its stops are spaced unlike those of translateX, so the path is a curve and not a line. A
  // range of 30 goes 21 up, then 21 down, and ends at 0.
  const translateY = drift.interpolate({
    inputRange: [0, 0.33, 0.66, 1],
    outputRange: [0, -0.7 * range, 0.7 * range, 0],
  });
  return {opacity: glow, transform: [{translateX}, {translateY}, {scale}]};
}

/** A particle as a circle that drifts, swells and fades once. */
export function Glow({particle, animate}: {particle: ZdsParticle; animate: boolean}) {
  const window = useWindowDimensions();
  const motion = useGlowMotion(particle, animate);
  const {color, x, y, size} = completed(particle);
  const across = window.width / DESIGN_SPACE.width;
  const down = window.height / DESIGN_SPACE.height;
  // The smaller factor keeps the circle round. In a window of 720 by 800 a size of 300 stays 300,
  // while an x of 80 moves to 160, which puts the left edge at 10.
  const diameter = size * Math.min(across, down);

  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: x * across - diameter / 2,
        top: y * down - diameter / 2,
        width: diameter,
        height: diameter,
        borderRadius: diameter / 2,
        backgroundColor: color,
        boxShadow: `0px 0px ${diameter * 0.8}px ${color}`,
        ...motion,
      }}
    />
  );
}
