/*
 * Fades a coloured strip in while it rises into place, both driven by one progress value from 0 to
 * 1.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

/** The strip along a card's lower edge, which slides in once. */
export function BottomBar({color, height}: {color: string; height: number}) {
  // Created once and kept in state, so a new render does not start the entrance over.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      delay: 100,
      duration: 700,
      easing: Easing.ease,
      useNativeDriver,
    });
    entrance.start();
    // Ends the animation if the card goes away during the delay or the slide.
    return () => entrance.stop();
  }, [progress]);

  // Starts one full height below its place, so a strip of 6 moves from 6 to 0.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [height, 0]});
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: 0,
        height,
        backgroundColor: color,
        opacity: progress,
        transform: [{translateY}],
      }}
    />
  );
}
