import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

/** The blur fills its parent and lets touches through. */
export type BackdropBlurProps = {
  tint: 'light' | 'dark';
  /** From 0 to 100; more counts as 100. */
  intensity: number;
  style?: StyleProp<ViewStyle>;
};

export const BLUR_LAYER: ViewStyle = {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'};
