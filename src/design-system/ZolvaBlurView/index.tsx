import {BlurView} from 'expo-blur';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {useIsDarkMode} from '../theme';

export type ZolvaBlurViewProps = {blurAmount?: number; style?: StyleProp<ViewStyle>};

const INTENSITY_PER_PIXEL = 5;

/** Blurs whatever lies behind its parent, in the theme's tint, and lets touches through. */
export function ZolvaBlurView({blurAmount = 10, style}: ZolvaBlurViewProps) {
  return (
    <BlurView
      tint={useIsDarkMode() ? 'dark' : 'light'}
      intensity={Math.min(100, blurAmount * INTENSITY_PER_PIXEL)}
      style={[styles.layer, style]}
    />
  );
}

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'}});
