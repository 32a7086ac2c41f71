import type {StyleProp, ViewStyle} from 'react-native';

export type LottieProps = {
  /** The animation's data. Keep it the same object between drawings, or it starts again. */
  source: {layers: readonly object[]};
  /** Needs a size: the animation has none of its own. */
  style?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** Holds the animation still at this share of its length, from 0 to 1. */
  progress?: number;
  resizeMode?: 'contain' | 'cover';
  /** Colours by layer name, for all that the layer fills and strokes. */
  tints?: Record<string, string>;
  /** An animation that does not loop has played to its end. */
  onFinish?: () => void;
  testID?: string;
};
