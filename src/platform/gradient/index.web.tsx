import {View, type ViewStyle} from 'react-native';
import {stopsOf} from './geometry';
import type {GradientProps} from './types';

export function GradientView({colors, locations, angle = 180, style, ...props}: GradientProps) {
  const stops = stopsOf(colors, locations);
  const written = stops.colors.map((color, index) => `${color} ${(stops.locations[index] ?? 0) * 100}%`);
  const ground = {backgroundImage: `linear-gradient(${angle}deg, ${written.join(', ')})`} as ViewStyle;
  return <View {...props} style={[style, ground]} />;
}
