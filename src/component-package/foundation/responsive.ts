/*
 * Picks the value meant for a window width, falling back to another breakpoint's value when its
 * own is missing.
 */
import {useWindowDimensions} from 'react-native';

type PerBreakpoint<T> = {mobile?: T; tablet?: T; desktop?: T};

export type ResponsiveValue<T> = T | PerBreakpoint<T>;

/**
 * Tests for the keys, not their values, so {mobile: undefined} still counts as per breakpoint and
 * yields undefined.
 */
const isPerBreakpoint = <T>(value: ResponsiveValue<T>): value is PerBreakpoint<T> =>
  typeof value === 'object' && value !== null && ('mobile' in value || 'tablet' in value || 'desktop' in value);

export function getResponsiveValue<T>(value: ResponsiveValue<T> | undefined, width: number): T | undefined {
  if (value === undefined || !isPerBreakpoint(value)) return value;
  const {mobile, tablet, desktop} = value;
  // The ?? operator keeps a 0: {mobile: 0, tablet: 2} gives 0 at 300.
  if (width < 480) return mobile ?? tablet ?? desktop;
  if (width < 1024) return tablet ?? desktop ?? mobile;
  return desktop ?? tablet ?? mobile;
}

/** The window's width, and a picker of the values meant for it. */
export function useResponsive() {
  const {width} = useWindowDimensions();
  return {width, pick: <T>(value: ResponsiveValue<T> | undefined) => getResponsiveValue(value, width)};
}
