import {View} from 'react-native';
import {BLUR_LAYER, type BackdropBlurProps} from './types';

export const CAN_BLUR: boolean = false;

const CHANNELS = {light: '249, 249, 249', dark: '25, 25, 25'};
const DENSEST = 0.9;

/**
 * Sets back whatever lies behind its parent: a blur in the browser, a veil here. On Android `expo-blur` only blurs a
 * target view handed to it from outside that target, and ours lie inside the screen that they cover or in a modal's
 * own window. The veil is denser than the blur's tint, because sharp text shows through more.
 */
export function BackdropBlur({tint, intensity, style}: BackdropBlurProps) {
  const backgroundColor = `rgba(${CHANNELS[tint]}, ${Math.min(DENSEST, intensity / 80)})`;
  return <View style={[BLUR_LAYER, {backgroundColor}, style]} />;
}
