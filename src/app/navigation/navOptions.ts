/*
 * Supplies navigator options: a set computed from dark mode and the layout, two fixed sets for
 * native stacks, and a function that builds the options of a single route from its row. They are
 * merged by object spread, so the later entry wins and the order of the spreads matters.
 */
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {AppDimensions} from '@/core/layout/useAppDimensions';
import type {RouteDefinition} from '@/core/navigation/routeRow';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {colorBodyDark, colorBodyLight} from '@/design-tokens/palette';
import {zolvaTokens} from '@/design-tokens/tokens';

/** The root navigator's defaults. Screens draw their own bars, so of these the user only meets the portrait lock. */
export const screenOptions = (isDarkMode: boolean, {showDrawer, drawerWidth}: AppDimensions) =>
  ({
    orientation: 'portrait',
    headerBackTitleVisible: false,
    headerTitleAlign: 'left',
    headerStyle: {
      backgroundColor: 'transparent',
      borderBottomColor: isDarkMode ? zolvaTokens.zolvaBaseOptionsColourRaven : zolvaTokens.zolvaBaseOptionsColourPearl,
      borderBottomWidth: 0,
      shadowColor: 'transparent',
    },
    headerShadowVisible: true,
    headerLeftContainerStyle: {},
    headerTintColor: isDarkMode ? colorBodyLight : colorBodyDark,
    headerTitleStyle: {fontFamily: OrvaneSans.regular},
    drawerActiveBackgroundColor: 'transparent',
    drawerActiveTintColor: 'transparent',
    drawerInactiveTintColor: 'transparent',
    drawerType: showDrawer ? 'permanent' : 'front',
    drawerStyle: {width: drawerWidth, minWidth: drawerWidth},
  }) as const;

/**
 * Also the base of the default menu options below, so a change here reaches each route whose row
 * asks for those.
 */
export const stackScreenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'none',
  animationDuration: 0,
  presentation: 'card',
};

/**
 * Inherits the "none" animation and the "card" presentation. A row's own presentation is spread
 * after this set: a row with these defaults and "modal" ends up as a modal, still without
 * animation. The header stays hidden whatever is set here, because the route function sets that
 * last.
 */
export const defaultMenuOptions: NativeStackNavigationOptions = {
  ...stackScreenOptions,
  headerShadowVisible: false,
  fullScreenGestureEnabled: true,
  animationMatchesGesture: true,
  gestureDirection: 'horizontal',
};

/** A row without the default options keeps the navigator's own transition. */
export const NavOptions = ({route}: {route: RouteDefinition}): NativeStackNavigationOptions => ({
  ...(route.defaultMenuOptions && defaultMenuOptions),
  ...(route.presentation && {presentation: route.presentation}),
  headerShown: false,
  title: route.friendlyName,
});
