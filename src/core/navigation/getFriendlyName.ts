import {trackedRoutes} from './routeTables';

/** The analytics name of a route, or the route's own name when it has none. */
export function getFriendlyName(routeName?: string) {
  const name = routeName?.trim() ?? '';
  return trackedRoutes.find(route => route.name === name)?.gaTag ?? name;
}
