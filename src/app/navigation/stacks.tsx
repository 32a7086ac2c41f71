/*
 * Turns route tables into native stack navigators: a row becomes a Screen, a table becomes a stack
 * component, and a named stack becomes one screen of the root navigator. The lists are built once,
 * when the module loads, so a render of RootStack only picks the signed-in or the signed-out one
 * and mounts nothing afresh. Its router sees each action before the original router does.
 */
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ComponentProps} from 'react';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import type {RouteTable} from '@/core/navigation/routeRow';
import {coreRoutes, landingRoutes, stackTables} from '@/core/navigation/routeTables';
import {useIsDarkMode} from '@/design-system/theme';
import {screenOf} from '../registry/screenOf';
import type {ScreenKey} from '../registry/screenRegistry';
import {NavOptions, screenOptions, stackScreenOptions} from './navOptions';

type Table = RouteTable<ScreenKey>;

const {Navigator, Screen} = createNativeStackNavigator();

const screensOf = (table: Table) =>
  table.map(route => (
    <Screen key={route.name} name={route.name} component={screenOf(route)} options={NavOptions({route})} />
  ));

/**
 * Call it once for a table: each call gives a new component type, and React would mount the stack
 * again and lose what is open in it.
 */
function stackOf(table: Table) {
  const screens = screensOf(table);
  return function Stack() {
    return <Navigator>{screens}</Navigator>;
  };
}

const stackScreen = ([name, table]: [string, Table]) => (
  <Screen key={name} name={name} component={stackOf(table)} options={stackScreenOptions} />
);

/**
 * Taken out so that the login stack is registered only while nobody is signed in. When
 * isUserLoggedIn changes, the navigator drops the screens that have left its list.
 */
const {LoginRegisterStack, ...signedInStacks} = stackTables;
const signedOutScreens = [stackScreen(['LoginRegisterStack', LoginRegisterStack])];
const signedInScreens = [...screensOf(coreRoutes), ...Object.entries(signedInStacks).map(stackScreen)];

const TABS = new Set<string>(['HomeScreen', ...landingRoutes.map(route => route.name)]);

/** Opening home or a tab returns to the one that is already open, so that back never leads into a finished journey. */
const returnToOpenTabs: ComponentProps<typeof Navigator>['UNSTABLE_router'] = original => ({
  getStateForAction(state, action, options) {
    const {type, payload} = action as {type: string; payload?: {name?: string}};
    const opensTab = type === 'NAVIGATE' && TABS.has(payload?.name ?? '');
    return original.getStateForAction(
      state,
      opensTab ? {...action, payload: {...payload, pop: true}} : action,
      options,
    );
  },
});

export function RootStack({isUserLoggedIn}: {isUserLoggedIn: boolean}) {
  const options = screenOptions(
    useIsDarkMode(),
    useAppDimensions(state => state.appDimensions),
  );
  return (
    <Navigator screenOptions={options} UNSTABLE_router={returnToOpenTabs}>
      {isUserLoggedIn ? signedInScreens : signedOutScreens}
    </Navigator>
  );
}

export const CampaignStack = stackOf(stackTables.CampaignStack);
