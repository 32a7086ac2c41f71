import {useEffect, useRef, useState, type RefObject} from 'react';
import {Animated, I18nManager, type ScrollView} from 'react-native';
import {useNativeDriver} from '@/platform/animation';

export const STRIP_PADDING = 16;
export const TAB_GAP = 8;
export const UNDERLINE_WIDTH = 48;
const GLIDE_MS = 220;

const spanOf = (widths: number[]) => widths.reduce((sum, width) => sum + width + TAB_GAP, STRIP_PADDING);

/** Where the underline of a tab lies in the strip, and how far the strip scrolls to centre it. */
export function underlinePlace(tabWidths: number[], active: number, ribbonWidth: number) {
  const tabWidth = tabWidths[active] ?? 0;
  const inset = Math.min(16, Math.max(0, (tabWidth - 8) / 2));
  const width = Math.max(4, tabWidth - 2 * inset + 7);
  const centre = spanOf(tabWidths.slice(0, active)) + inset - 3 + width / 2;
  const furthest = spanOf(tabWidths) - TAB_GAP + STRIP_PADDING - ribbonWidth;
  return {width, centre, scroll: Math.max(0, Math.min(centre - ribbonWidth / 2, furthest))};
}

/** The underline's style. It glides when another tab becomes active, and jumps when the tabs themselves change. */
export function useUnderline(
  strip: RefObject<ScrollView | null>,
  tabWidths: number[],
  active: number,
  ribbonWidth: number,
) {
  const [translateX] = useState(() => new Animated.Value(0));
  const [scaleX] = useState(() => new Animated.Value(1));
  const placedIn = useRef('');
  const isReady = Boolean(tabWidths[active] && ribbonWidth);
  const layout = [ribbonWidth, ...tabWidths].join();
  const {width, centre, scroll} = underlinePlace(tabWidths, active, ribbonWidth);

  useEffect(() => {
    if (!isReady) return;
    const animated = placedIn.current === layout;
    placedIn.current = layout;
    const timing = {duration: animated ? GLIDE_MS : 0, useNativeDriver};
    const move = Animated.parallel([
      Animated.timing(translateX, {...timing, toValue: centre - UNDERLINE_WIDTH / 2}),
      Animated.timing(scaleX, {...timing, toValue: width / UNDERLINE_WIDTH}),
    ]);
    move.start();
    strip.current?.scrollTo({x: I18nManager.isRTL ? -scroll : scroll, animated});
    return () => move.stop();
  }, [isReady, layout, width, centre, scroll, strip, translateX, scaleX]);

  return {opacity: isReady ? 1 : 0, transform: [{translateX}, {scaleX}]};
}
