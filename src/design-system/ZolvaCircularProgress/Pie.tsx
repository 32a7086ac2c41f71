/*
 * Draws the ring as SVG paths and lets its slices glide to new values. `slicesOf` turns the data
 * into values and colours, `useGlidingValues` supplies the values of the current frame, and d3
 * turns those into angles. Colours and the number of slices change at once; only the values glide.
 */
import {arc, pie} from 'd3-shape';
import {useEffect, useMemo, useRef, useState} from 'react';
import {Animated, Easing} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {useIsDarkMode} from '../theme';
import {slicesOf} from './slices';

type PieProps = {data: readonly number[]; customColors?: readonly string[]; selectIndex?: number; size: number};

const RING_WIDTH = 50;
const RAISED = 1.12;

export function Pie({data, customColors, selectIndex, size}: PieProps) {
  const isDarkMode = useIsDarkMode();
  const slices = useMemo(() => slicesOf(data, {customColors, isDarkMode}), [data, customColors, isDarkMode]);
  const values = useGlidingValues(slices.map(slice => slice.value));

  const innerRadius = size * (selectIndex === undefined ? 0.3 : 0.27);
  // `sortValues(null)` keeps the given order. By default d3 places the largest first, and slices
  // could swap places during a glide.
  const wedges = pie<number>().sortValues(null)(values);

  return (
    <Svg width={size} height={size} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}>
      {wedges.map((wedge, index) => {
        // At a size of 340 the radii are 91.8 and 141.8. The raised slice reaches about 158.8,
        // within the 170 that the view box allows.
        const outerRadius = (innerRadius + RING_WIDTH) * (index === selectIndex ? RAISED : 1);
        return <Path key={index} d={arc()({...wedge, innerRadius, outerRadius}) ?? ''} fill={slices[index]?.color} />;
      })}
    </Svg>
  );
}

/** The values on their way from what was shown to the target. Paths cannot be animated natively. */
function useGlidingValues(target: number[]) {
  const [values, setValues] = useState(target);
  // Holds the last frame drawn, so a move that is interrupted continues from there.
  const shown = useRef(target);
  // Callers build their list at every drawing; only other numbers start a move.
  const numbers = target.join();

  useEffect(() => {
    const from = shown.current;
    if (from.join() === numbers) return;
    const to = numbers.split(',').map(Number);
    const progress = new Animated.Value(0);
    progress.addListener(({value: done}) => {
      // Halfway from [30, 70] to [50, 50] this gives [40, 60]. A slice that is new grows from 0.
      shown.current = to.map((end, index) => (from[index] ?? 0) * (1 - done) + end * done);
      setValues(shown.current);
    });
    const easing = Easing.out(Easing.poly(4));
    Animated.timing(progress, {toValue: 1, duration: 2000, easing, useNativeDriver: false}).start();
    return () => progress.stopAnimation();
  }, [numbers]);

  return target.map((_, index) => values[index] ?? 0);
}
