/*
 * Draws one bar per story: full before the current one, growing at it and empty after it. The
 * caller owns `progress` and drives it, so the growth needs no render here.
 */
import {Animated, StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {colorOr} from '@/design-tokens/colorMath';
import {SUNSHINE} from '../theme/colors';

type ProgressBarProps = {count: number; currentIndex: number; progress: Animated.Value; progressColor?: string};

export function ProgressBar({count, currentIndex, progress, progressColor}: ProgressBarProps) {
  const windowWidth = useAppDimensions(state => state.appDimensions.width);
  // A window 390 wide gives a row of 334 for up to 8 stories and 278 from 9 on; with 5 stories a
  // bar is 66.8 wide.
  const rowWidth = windowWidth >= 600 ? 500 : windowWidth - (count > 8 ? 112 : 56);
  // `progress` runs from 0 for empty to 1 for full. Together with the left `transformOrigin` in
  // `fill`, scaling grows the bar from its left edge; without that it would spread from the
  // middle.
  const growing = {backgroundColor: colorOr(progressColor, SUNSHINE), transform: [{scaleX: progress}]};

  return (
    <View role="progressbar" aria-label={`Story ${currentIndex + 1} of ${count}`} style={styles.row}>
      {Array.from({length: count}, (_, index) => (
        <View key={index} style={[styles.bar, {width: rowWidth / count}]}>
          {index < currentIndex && <View style={styles.fill} />}
          {index === currentIndex && <Animated.View style={[styles.fill, growing]} />}
        </View>
      ))}
    </View>
  );
}

/**
 * The side margins of 3 come on top of the computed widths; `flexShrink` lets the bars give way if
 * the row gets too narrow.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', marginTop: 8, pointerEvents: 'none'},
  bar: {
    flexShrink: 1,
    height: 4,
    marginHorizontal: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
  fill: {flex: 1, transformOrigin: 'left', backgroundColor: SUNSHINE},
});
