import {BlurView} from 'expo-blur';
import {BLUR_LAYER, type BackdropBlurProps} from './types';

export const CAN_BLUR: boolean = true;

export function BackdropBlur({tint, intensity, style}: BackdropBlurProps) {
  return <BlurView tint={tint} intensity={Math.min(100, intensity)} style={[BLUR_LAYER, style]} />;
}
