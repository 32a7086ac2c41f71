import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {IRoutes, IRoutesStack} from './routeNames';

export type RouteDefinition = {
  name: IRoutes | IRoutesStack;
  /** The page title; on a landing row the tab's label. */
  friendlyName: string;
  /** The path segment. An empty one gives the screen the path of its stack. */
  friendlyURL: string;
  /** The screen's key in the registry. */
  component: string;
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

export type RouteTable = readonly RouteDefinition[];

export type DrawerRouteDefinition = {
  route: IRoutes;
  name: IRoutes;
  friendlyName: string;
  friendlyURL: string;
  icon: 'Dashboard' | 'MyLimits' | 'Balances' | 'Edit';
  component: IRoutes;
  parentStack?: Exclude<IRoutesStack, 'DrawerStack'>;
};

type Columns = [friendlyName: string, friendlyURL: string, gaTag?: string, rest?: Partial<RouteDefinition>];

export function row(name: RouteDefinition['name'], ...columns: Columns): RouteDefinition {
  const [friendlyName, friendlyURL, gaTag, rest] = columns;
  return {name, friendlyName, friendlyURL, gaTag, component: name, defaultMenuOptions: true, ...rest};
}

export const stackRow = (stack: IRoutesStack, ...columns: Columns): RouteDefinition => ({
  stack,
  ...row(stack, ...columns),
});

export const inStack = (parentStack: IRoutesStack, rows: RouteTable): RouteTable =>
  rows.map(route => ({parentStack, ...route}));
