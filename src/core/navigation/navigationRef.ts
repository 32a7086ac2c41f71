import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
} from '@react-navigation/native';
import type {IRoutes, IRoutesStack} from './routeNames';
import type {AppParamList, ParamsOf} from './routeParams';

export const navigationRef = createNavigationContainerRef<AppParamList>();

/** Whether the app has the stack or screen that a server names. It may belong to a newer version. */
export const isKnownRoute = (name: string) => Boolean(navigationRef.getRootState()?.routeNames.includes(name));

/** Opens a target that a server record or a link names. A name that no navigator holds leads nowhere. */
export function navigateByName(name: string, params?: object) {
  if (typeof name === 'string' && navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

/** Opens a screen, or a stack with `{screen, params}`. Does nothing before the navigator is ready. */
export function navigate<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]) {
  navigateByName(name, params);
}

/**
 * The one way back to a screen: returns to it where it is open, adding `params` to its own, and else puts it in the
 * place of the current one. `navigate` would open a second copy.
 */
export function returnTo<Name extends IRoutes>(stack: IRoutesStack, screen: Name, params?: ParamsOf<Name>) {
  if (!navigationRef.isReady()) return;
  const root = navigationRef.getRootState();
  const top = root?.routes.at(-1);
  if (!top || !root?.routeNames.includes(stack)) return;
  const dispatch = (action: NavigationAction, target = root.key) => navigationRef.dispatch({...action, target});
  const holder =
    root.routes.findLast(({name, state}) => name === stack && state?.routes.some(route => route.name === screen)) ??
    (top.name === stack && top.state ? top : undefined);

  if (holder) {
    if (holder !== top) dispatch(StackActions.pop(root.routes.length - 1 - root.routes.indexOf(holder)));
    dispatch(StackActions.popTo(screen, params, {merge: true}), holder.state?.key);
  } else {
    if (navigationRef.canGoBack()) navigationRef.goBack();
    dispatch(StackActions.push(stack, {screen, params}));
  }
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
