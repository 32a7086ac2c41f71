/*
 * Draws a row of page dots whose looks come from `dotLook`. Without `scrollX` the dots are still
 * gradients; with it, `FollowingDot` derives width and colour from the scroll offset, while height
 * and opacity keep following `activeIndex`. Both kinds recognise the active dot by identity with
 * `ACTIVE_DOT`, so `dotLook` must return that very object, not a copy.
 */
import {Animated, StyleSheet, useWindowDimensions, View} from 'react-native';
import {getGradients} from '@/design-tokens/gradients';
import {hexPearl, hexRaven, hexSunshine} from '@/design-tokens/palette';
import {GradientView} from '@/platform/gradient';
import {useIsDarkMode} from '../theme';
import {ZolvaSpacer} from '../ZolvaSpacer';
import {ACTIVE_DOT, dotLook} from './dots';

type ZolvaNavigationProps = {
  testID?: string;
  itemsLen?: number;
  activeIndex?: number;
  /** Draws for a dark ground in the light theme too. */
  darkContext?: boolean;
  /** A scroll offset that the dots follow. It changes their width, so it cannot be driven natively. */
  scrollX?: Animated.Value;
};

type DotProps = {testID?: string; index: number; look: typeof ACTIVE_DOT; isDark: boolean};

const gradients = {
  light: getGradients({gradient: 'lightModeGradientContrastDark'}),
  dark: getGradients({gradient: 'darkModeGradientContrast'}),
  darkActive: getGradients({gradient: 'lightModeGradientContrast'}),
};

/** The page dots under a scroller. A single page has none, but their room is kept. */
export function ZolvaNavigation({testID, itemsLen = 0, activeIndex = 0, darkContext, scrollX}: ZolvaNavigationProps) {
  const isDark = useIsDarkMode() || !!darkContext;
  const hasPages = itemsLen > 1;

  const dots = Array.from({length: hasPages ? itemsLen : 0}, (_, index) => {
    const dot = {
      testID: testID && `${testID}-item-${index}`,
      index,
      isDark,
      look: dotLook(index, activeIndex, itemsLen),
    };
    return scrollX ? <FollowingDot key={index} {...dot} scrollX={scrollX} /> : <Dot key={index} {...dot} />;
  });

  // With fewer than two pages the row is hidden from screen readers, so a label such as "Page 1 of
  // 0" is not read out.
  return (
    <View role="img" aria-label={`Page ${activeIndex + 1} of ${itemsLen}`} aria-hidden={!hasPages} style={styles.row}>
      {dots}
      <ZolvaSpacer />
    </View>
  );
}

function Dot({testID, look, isDark}: DotProps) {
  const onDark = look === ACTIVE_DOT ? gradients.darkActive : gradients.dark;
  return (
    <GradientView testID={testID} colors={isDark ? onDark : gradients.light} angle={135} style={[styles.dot, look]} />
  );
}

function FollowingDot({testID, index, look, isDark, scrollX}: DotProps & {scrollX: Animated.Value}) {
  // The scroller behind `scrollX` must use this same page length, or the dots drift from its
  // pages. In a window 400 wide it is 326, so the dot at index 2 is widest at an offset of 652.
  const pageLength = useWindowDimensions().width * 0.8 + 6;

  const inputRange = [index - 1, index, index + 1].map(page => page * pageLength);
  const follow = (outputRange: number[] | string[]) =>
    scrollX.interpolate({inputRange, outputRange, extrapolate: 'clamp'});
  // The active look is already 12 wide and would leave nothing to shrink to, so its resting width
  // comes from the index: 6 at index 0, 4 at index 2, 0 from index 6 on.
  const restingWidth = look === ACTIVE_DOT ? Math.max(0, 6 - index) : look.width;
  const width = follow([restingWidth, ACTIVE_DOT.width, restingWidth]);
  const backgroundColor = isDark ? follow([hexPearl, hexSunshine, hexPearl]) : hexRaven;

  return <Animated.View testID={testID} style={[styles.dot, look, {width, backgroundColor}]} />;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', alignItems: 'center'},
  dot: {borderRadius: 1000, marginHorizontal: 3},
});
