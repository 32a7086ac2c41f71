/*
 * Draws a circle with a radial gradient that fades from the colour's own opacity at the centre to
 * nothing at the rim, behind the siblings and without taking touches. A body width of 400 gives a
 * radius of 200.
 */
import {useId, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import Svg, {Circle, Defs, RadialGradient, Stop} from 'react-native-svg';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '../theme';
import {PEARL_64} from '../theme/colors';
import {alphaOf, withAlpha} from '../theme/shadows';

type ZolvaGlowProps = {
  testID?: string;
  /** The radius; half the body's width by default. */
  distance?: number;
  bgColor?: string;
  hitState?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A round glow behind the other content of its parent. */
export function ZolvaGlow({testID, distance, bgColor, hitState = false, style, children}: ZolvaGlowProps) {
  // Works as an exclusive or: `hitState` swaps the light and dark default colours.
  const isDark = useIsDarkMode() !== hitState;
  const radius = useAppDimensions(state => distance ?? state.appDimensions.bodyWidth / 2);
  // Unique, so that several glows do not share a gradient; punctuation is stripped because the id
  // goes into `url(#…)`.
  const id = useId().replace(/\W/g, '');

  const color = bgColor ?? (isDark ? '#283238' : PEARL_64);
  // A gradient stop takes its opacity apart from its colour.
  const solid = withAlpha(color, 1);

  // `layer` follows `style`, so the caller cannot undo the absolute fill or the stacking.
  return (
    <View testID={testID} style={[style, styles.layer]}>
      <Svg width={2 * radius} height={2 * radius} style={styles.glow}>
        <Defs>
          <RadialGradient id={id}>
            <Stop offset={0} stopColor={solid} stopOpacity={alphaOf(color)} />
            <Stop offset={1} stopColor={solid} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={radius} cy={radius} r={radius} fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: -1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  glow: {position: 'absolute'},
});
