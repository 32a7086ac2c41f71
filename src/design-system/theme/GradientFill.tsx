import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {GradientView, type GradientProps} from '@/platform/gradient';

type GradientFillProps = Omit<GradientProps, 'colors' | 'children'> & {
  colors?: readonly string[];
  style?: StyleProp<ViewStyle>;
};

/** A gradient over the whole of its parent, under the siblings that follow it. Without a colour to show it is left out. */
export function GradientFill({colors, style, ...geometry}: GradientFillProps) {
  if (!colors?.some(color => color !== 'transparent')) return null;
  return <GradientView colors={colors} {...geometry} style={[styles.fill, style]} />;
}

const styles = StyleSheet.create({fill: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
