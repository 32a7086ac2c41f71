import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {colour, type Stops} from '../foundation/tokens';

export type GradientPoint = {x: number; y: number};

type ZdsGradientProps = {
  colors?: Stops;
  /** A colour token; it wins over `colors`. Its angle and stop positions are not used. */
  gradientKey?: keyof typeof colour;
  start?: GradientPoint;
  end?: GradientPoint;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const downwards = {start: {x: 0, y: 0}, end: {x: 0, y: 1}};
export const diagonally = {start: {x: 0, y: 0}, end: {x: 1, y: 1}};
export const slanting = {start: {x: 0.55, y: 0}, end: {x: 0.45, y: 1}};

const stopsOfToken = (value = '') => value.match(/rgba?\([^)]*\)/g) ?? [];

/** A box over evenly spread colours. One colour fills it; none leaves it clear. */
export function ZdsGradient({
  colors = ['#FFFFFF', '#000000'],
  gradientKey,
  start = {x: 0, y: 0},
  end = {x: 1, y: 0},
  ...box
}: ZdsGradientProps) {
  const [first = 'transparent', second = first, ...rest] = gradientKey ? stopsOfToken(colour[gradientKey]) : colors;
  return <LinearGradient {...box} colors={[first, second, ...rest]} start={start} end={end} />;
}
