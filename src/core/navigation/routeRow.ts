import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {IRoutes, IRoutesStack} from './routeNames';

type RouteName = IRoutes | IRoutesStack;

/** A row keeps its registry key in its type, so that a navigator cannot mount one whose screen is missing. */
export type RouteDefinition<Key extends string = string> = {
  name: RouteName;
  /** The page title; on a landing row the tab's label. */
  friendlyName: string;
  /** The path segment. An empty one gives the screen the path of its stack. */
  friendlyURL: string;
  /** The screen's key in the registry. */
  component: Key;
  /** Whether the screen comes and goes without a transition. */
  defaultMenuOptions: boolean;
  presentation?: NativeStackNavigationOptions['presentation'];
  gaTag?: string;
  /** The stack whose own path this row gives. */
  stack?: IRoutesStack;
  parentStack?: IRoutesStack;
  /** Landing rows: the tab's icon, whether it is the tab that is marked by default, and false to leave it out. */
  icon?: string;
  active?: boolean;
  show?: boolean;
};

export type RouteTable<Key extends string = string> = readonly RouteDefinition<Key>[];

export type DrawerRouteDefinition = {
  route: IRoutes;
  name: IRoutes;
  friendlyName: string;
  friendlyURL: string;
  icon: 'Dashboard' | 'MyLimits' | 'Balances' | 'Edit';
  component: IRoutes;
  parentStack?: Exclude<IRoutesStack, 'DrawerStack'>;
};

type Columns<Key extends string = string> = [
  friendlyName: string,
  friendlyURL: string,
  gaTag?: string,
  rest?: Partial<RouteDefinition<Key>>,
];

/** The screen's key is the route's name, unless the row names another. */
export function row<Name extends RouteName, Key extends string = Name>(
  name: Name,
  ...columns: Columns<Key>
): RouteDefinition<NoInfer<Key>> {
  const [friendlyName, friendlyURL, gaTag, rest] = columns;
  return {name, friendlyName, friendlyURL, gaTag, component: name as string as Key, defaultMenuOptions: true, ...rest};
}

export const stackRow = (stack: IRoutesStack, ...columns: Columns): RouteDefinition => ({
  stack,
  ...row(stack, ...columns),
});

export const inStack = <Rows extends RouteTable>(
  parentStack: IRoutesStack,
  rows: Rows,
): RouteTable<Rows[number]['component']> => rows.map(route => ({parentStack, ...route}));
