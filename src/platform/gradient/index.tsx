import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {gradientLine, stopsOf} from './geometry';
import type {GradientProps} from './types';

export type {GradientProps};

/** A view whose ground is a linear gradient. */
export function GradientView({colors, locations, angle = 180, onLayout, ...props}: GradientProps) {
  const [size, setSize] = useState({width: 1, height: 1});

  const measure = (event: LayoutChangeEvent) => {
    const {width, height} = event.nativeEvent.layout;
    if (width > 0 && height > 0) setSize({width, height});
    onLayout?.(event);
  };

  // Only a slanted line depends on the proportions of the box.
  const isSlanted = angle % 90 !== 0;
  return (
    <LinearGradient
      {...props}
      {...stopsOf(colors, locations)}
      {...gradientLine(angle, size)}
      onLayout={isSlanted ? measure : onLayout}
    />
  );
}
