import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
} from '@react-navigation/native';
import type {IRoutes, IRoutesStack} from './routeNames';
import type {AppParamList} from './routeParams';

export const navigationRef = createNavigationContainerRef<AppParamList>();

/** Opens a target that a server record or a link names. A name that no navigator holds leads nowhere. */
export function navigateByName(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

/** Opens a screen, or a stack with `{screen, params}`. Does nothing before the navigator is ready. */
export function navigate<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]) {
  navigateByName(name, params);
}

/** Ends a journey at a screen: goes back to it where it is open, and else puts it in the place of the current one. */
export function returnTo(stack: IRoutesStack, screen: IRoutes) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popTo(stack, {screen, pop: true}));
}

/** Goes back one screen, if there is one. */
export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Goes to the home screen. Signed out there is none, so this goes back instead. */
export function goHome() {
  if (navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes('HomeScreen'))
    navigate('HomeScreen');
  else goBack();
}

/** What every close control does. */
export function goBackOrHome() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else goHome();
}

type ResetTarget = {stack?: IRoutesStack; route: IRoutes; params?: object};

/** Replaces the whole history of a navigator by one screen. */
export function resetTo(navigation: {dispatch(action: NavigationAction): void}, {stack, route, params}: ResetTarget) {
  const only = stack ? {name: stack, params: {screen: route, params}} : {name: route, params};
  navigation.dispatch(CommonActions.reset({index: 0, routes: [only]}));
}
