import LottieView, {type AnimationObject} from 'lottie-react-native';
import {useTinted} from './tint';
import type {LottieProps} from './types';

/** Gets ready for an animation that must start at once. The phone always is. */
export function prepareLottie() {}

/** Plays a vector animation, at once and in a loop unless told otherwise. */
export function Lottie({source, tints, autoPlay = true, loop = true, onFinish, ...props}: LottieProps) {
  const animation = useTinted(source, tints) as AnimationObject;
  return (
    <LottieView
      {...props}
      source={animation}
      autoPlay={autoPlay && props.progress === undefined}
      loop={loop}
      onAnimationFinish={isCancelled => isCancelled || onFinish?.()}
    />
  );
}
