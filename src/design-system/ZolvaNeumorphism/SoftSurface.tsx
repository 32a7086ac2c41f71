import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useIsDarkMode} from '../theme';
import {GradientFill} from '../theme/GradientFill';
import {surfaceLookOf, type SurfaceLookProps} from './surfaceLook';

type SoftSurfaceProps = SurfaceLookProps & {
  /** Turns a raised surface into a sunk one, and the other way round. */
  hitState?: boolean;
  padding?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The soft surface alone, for controls that place it and take the taps themselves. */
export function SoftSurface({hitState = false, padding = 0, style, children, ...props}: SoftSurfaceProps) {
  const {box, innerRadius, gradient, topGradient, innerShadows} = surfaceLookOf(props, hitState, useIsDarkMode());
  const corners = {borderRadius: innerRadius};

  return (
    <View style={[box, {padding}, style]}>
      <GradientFill colors={gradient} style={corners} />
      <GradientFill colors={topGradient} style={corners} />
      {innerShadows && <View style={[styles.hollow, corners, {boxShadow: innerShadows}]} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({hollow: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
