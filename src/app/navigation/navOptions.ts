import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {RouteDefinition} from '@/core/navigation/routeRow';

/** No navigator draws a header: screens bring their own top bar. */
export const screenOptions: NativeStackNavigationOptions = {headerShown: false, orientation: 'portrait'};

export const stackScreenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'none',
  animationDuration: 0,
  presentation: 'card',
};

const defaultMenuOptions: NativeStackNavigationOptions = {
  ...stackScreenOptions,
  fullScreenGestureEnabled: true,
  animationMatchesGesture: true,
  gestureDirection: 'horizontal',
};

/** A row without the default options keeps the navigator's own transition. */
export const NavOptions = (route: RouteDefinition): NativeStackNavigationOptions => ({
  ...(route.defaultMenuOptions && defaultMenuOptions),
  headerShown: false,
  title: route.friendlyName,
});
