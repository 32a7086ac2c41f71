/*
 * Lays a tinted ring animation over a control for as long as useOneTimeHint reports it visible,
 * without taking the control's touches. The hint is judged once, at mount, so a control that
 * should pulse again has to mount anew.
 */
import {memo} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {animationAssets} from '@/design-tokens/animations';
import {Lottie} from '@/platform/lottie';
import {useIsDarkMode} from '../theme';
import {useOneTimeHint} from './useOneTimeHint';

export type PulseHintProps = {
  displayOnlyOnceId?: string;
  width?: number;
  height?: number;
  color?: string;
  /**
   * In ms; 0 or nothing gives 3500.
   */
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

/** What a control that can carry a pulse takes from its caller. */
export type PulseProps = {pulse?: boolean; pulseDisplayOnlyOnceId?: string; pulseStyle?: StyleProp<ViewStyle>};

/**
 * Keys for the animation's tints, "Shape Layer 1" to "Shape Layer 8". They have to match the layer
 * names inside the animation for the colour to reach them.
 */
const RINGS = Array.from({length: 8}, (_, index) => `Shape Layer ${index + 1}`);

/** Rings that spread from a control, once for each installation. Controls import this file: the gesture hint draws them. */
export function PulseHint({displayOnlyOnceId, width = 80, height = 80, color, duration, style}: PulseHintProps) {
  const isDarkMode = useIsDarkMode();
  const {isVisible} = useOneTimeHint(displayOnlyOnceId, duration || 3500);
  if (!isVisible) return null;

  const tint = color ?? (isDarkMode ? 'rgba(255,255,255, .50)' : 'rgba(0,0,0, .15)');
  // Pulls the layer left by half its width and up by a quarter of its height: 80 by 80 gives
  // margins of -40 and -20. The caller's style comes last and can replace them.
  return (
    <View
      aria-hidden
      testID="coach-mark-pulse"
      style={[styles.layer, {height, marginLeft: -width / 2, marginTop: -height / 4}, style]}>
      <Rings width={width} height={height} tint={tint} />
    </View>
  );
}

/**
 * Takes only numbers and a string, so memo can compare them by value. A redraw of the control then
 * builds no new tints or style object for the running animation.
 */
const Rings = memo(function Rings({width, height, tint}: {width: number; height: number; tint: string}) {
  return (
    <Lottie
      source={animationAssets.pulse()}
      speed={0.4}
      tints={Object.fromEntries(RINGS.map(ring => [ring, tint]))}
      style={{width, height}}
    />
  );
});

const styles = StyleSheet.create({layer: {position: 'absolute', top: 0, zIndex: 9999, pointerEvents: 'none'}});
