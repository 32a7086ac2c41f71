/*
 * Draws a progress ring around a disc that holds the children. `filledShare` turns the value and
 * total into a fraction, which sets the dash length of a second circle laid over the track.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {colour} from '../foundation/tokens';

type ZdsDonutProps = {
  value: number;
  total?: number;
  size?: number;
  strokeWidth?: number;
  trackColor?: string;
  innerColor?: string;
  /** In degrees; -90 starts the arc at the top. */
  startAngle?: number;
  children?: ReactNode;
};

const ARC_COLOUR = '#ECA700';
const TOLERANCE = 0.000001;

/** How much of the ring is filled, from 0 to 1. */
function filledShare(value: number, total: number) {
  // Written as a negated test so that `NaN` also ends here: comparisons with it are false. It also
  // keeps a total of 0 out of the division.
  if (!(value > 0 && total > 0)) return 0;
  return value >= total - TOLERANCE ? 1 : value / total;
}

export function ZdsDonut({
  value,
  total = 100,
  size = 112,
  strokeWidth = 8,
  trackColor = colour['pearl-32'],
  innerColor = colour.pearl,
  startAngle = -90,
  children,
}: ZdsDonutProps) {
  // A stroke straddles its radius, so half of it lies outside. Size 112 and stroke 8 give a radius
  // of 52, and the outer edge lands at 56, just inside the drawing.
  const ring = {cx: size / 2, cy: size / 2, r: (size - strokeWidth) / 2, strokeWidth, fill: 'none'};
  const length = 2 * Math.PI * ring.r;
  // With the defaults the ring is about 326.7 long, so a value of 25 gives an arc of about 81.7.
  const arc = filledShare(value, total) * length;

  return (
    <View style={{width: size, height: size, padding: strokeWidth}}>
      <View style={[StyleSheet.absoluteFill, {transform: [{rotate: `${startAngle}deg`}]}]}>
        <Svg width={size} height={size}>
          <Circle {...ring} stroke={trackColor} />
          {arc > 0 && <Circle {...ring} stroke={ARC_COLOUR} strokeDasharray={[arc, length - arc]} />}
        </Svg>
      </View>
      <View style={[styles.disc, {borderRadius: size / 2, backgroundColor: innerColor || 'white'}]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({disc: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
