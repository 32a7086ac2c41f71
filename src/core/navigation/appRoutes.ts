import type {RouteDefinition} from './routeRow';
import {linkedRoutes} from './routeTables';

/** The row of each route name. Of a name that stands in several tables, the last. */
export const appRoutes: ReadonlyMap<string, RouteDefinition> = new Map(linkedRoutes.map(route => [route.name, route]));
