/*
 * Draws a blurred panel with a gradient at the foot of its parent and animates it into view. Its
 * height comes from the type, as a share of the window or as the content height given by the
 * parent. A new height is applied only after running interactions, together with the start of the
 * slide, while a height of 0 hides the panel at once.
 */
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {scheduleAfterInteractions} from '@/core/helpers/scheduler';
import {sheetColumn} from '@/core/layout/sheetColumn';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {GradientFill} from '@/design-system/theme/GradientFill';
import {ZolvaBlurView} from '@/design-system/ZolvaBlurView';
import {useNativeDriver} from '@/platform/animation';
import type {PanelType} from './panelState';

/**
 * In a window of 800 'small' is 208, 'long' 560 and 'very-long' 696. The type 'custom' has no
 * share, so it must be handled before the lookup.
 */
const WINDOW_SHARES = {none: 0, small: 0.26, long: 0.7, 'very-long': 0.87};

type GlassModalProps = {
  type: PanelType;
  contentHeight: number;
  liearBgLightMode: string[];
  liearBgDarkMode: string[];
  children: ReactNode;
};

/** A frosted panel at the foot of its parent, which slides up anew for each height. */
export function GlassModal({type, contentHeight, liearBgLightMode, liearBgDarkMode, children}: GlassModalProps) {
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const isDarkMode = useIsDarkMode();
  // Made by an initialiser function, so one animated value lasts for the life of the component.
  const [offset] = useState(() => new Animated.Value(0));
  const [shownHeight, setShownHeight] = useState(0);
  const height = type === 'custom' ? contentHeight : WINDOW_SHARES[type] * windowHeight;
  // Done while rendering, without a slide. The second condition keeps it from setting state again
  // and again.
  if (height === 0 && shownHeight !== 0) setShownHeight(0);

  useEffect(() => {
    if (height === 0) return;
    // The offset is set to the full height first, which puts the panel just below its place, and
    // then runs to 0 in 700 ms. What the scheduler returns serves as the effect's cleanup.
    return scheduleAfterInteractions(() => {
      offset.setValue(height);
      setShownHeight(height);
      Animated.timing(offset, {toValue: 0, duration: 700, useNativeDriver}).start();
    });
  }, [offset, height]);

  return (
    <Animated.View
      testID="glass-modal"
      style={[styles.panel, {height: shownHeight, transform: [{translateY: offset}]}]}>
      <ZolvaBlurView blurAmount={18} />
      <GradientFill colors={isDarkMode ? liearBgDarkMode : liearBgLightMode} angle={168} />
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...sheetColumn,
    position: 'absolute',
    bottom: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
});
