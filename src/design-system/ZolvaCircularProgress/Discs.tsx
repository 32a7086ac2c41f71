/*
 * Stacks round layers into a raised dial: a base disc, the pie, a shadow, a rim, a core and a top
 * disc that carries the children. The layers are absolute and set no insets, so the parent has to
 * centre them, and their order in the markup decides what covers what.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {GradientView} from '@/platform/gradient';
import {useIsDarkMode} from '../theme';
import {softShadow} from '../theme/shadows';

type DiscsProps = {size: number; pie: ReactNode; children: ReactNode};
type DiscProps = {size: number; colors: string[]; border: string; angle?: number; fill?: string};

/**
 * The light rim's gradient ends in a translucent colour, so its `fill` shows through there.
 */
const looks = {
  light: {
    base: {colors: ['#C9CCCF', '#E3E6E8'], border: 'rgba(255,255,255, .32)'},
    rimShadow: '#71717122',
    rim: {colors: ['#FAFAFA', '#c9c9c933'], angle: 110, fill: '#FAFAFA', border: 'rgba(255,255,255, .16)'},
    core: {backgroundColor: '#E0E2E4', boxShadow: [softShadow('#e0e0e0', 20)]},
    top: {colors: ['#E0E1E1', '#FAFAFA'], border: 'rgba(255,255,255, .32)'},
  },
  dark: {
    base: {colors: ['#262D30', '#343B3E'], border: 'rgba(255,255,255, .16)'},
    rimShadow: '#2e2e2e40',
    rim: {colors: ['#383D40', '#383D40'], angle: 0, fill: '#43484B', border: 'rgba(255,255,255, .04)'},
    core: {backgroundColor: '#000', boxShadow: [softShadow('#000', 20)]},
    top: {colors: ['#242A2D', '#43484B'], border: 'rgba(255,255,255, .08)'},
  },
};

/** The soft discs under and inside the ring, bottom up, with the children on the topmost. */
export function Discs({size, pie, children}: DiscsProps) {
  // The base stays at 303 while the rest follows `size`. At 225 the rim measures 202.5, the core
  // 135 and the top 177. At 268 the rim grows to 241.2 and covers more of the pie, which leaves a
  // thinner visible ring.
  const look = looks[useIsDarkMode() ? 'dark' : 'light'];
  return (
    <>
      <Disc size={303} {...look.base} />
      <View style={styles.layer}>{pie}</View>
      <View style={[round(size * 0.88), {boxShadow: [softShadow(look.rimShadow, 20)]}]} />
      <Disc size={size * 0.9} {...look.rim} />
      <View style={[round(size - 90), look.core]} />
      <Disc size={size - 48} {...look.top} />
      <View style={[round(size - 48), styles.middle]}>{children}</View>
    </>
  );
}

/**
 * The border is a separate view above the gradient, so that it is painted over the colours.
 */
function Disc({size, colors, border, angle = 180, fill}: DiscProps) {
  return (
    <View style={[round(size), {backgroundColor: fill, overflow: 'hidden'}]}>
      <GradientView colors={colors} angle={angle} style={StyleSheet.absoluteFill} />
      <View style={[round(size), {borderWidth: 1, borderColor: border}]} />
    </View>
  );
}

const round = (size: number): ViewStyle => ({position: 'absolute', width: size, height: size, borderRadius: size / 2});

const styles = StyleSheet.create({
  layer: {position: 'absolute'},
  middle: {alignItems: 'center', justifyContent: 'center', padding: 16},
});
