import type {LinkingOptions, NavigationState, PartialState} from '@react-navigation/native';
import type {AppParamList} from '@/core/navigation/routeParams';
import {isPaymentPage} from '@/core/navigation/paymentPage';
import {drawerRoutes, linkedRoutes} from '@/core/navigation/routeTables';

type StackPaths = {path: string; screens: Record<string, string>};
type Route = PartialState<NavigationState>['routes'][number];
type State = Omit<PartialState<NavigationState> | NavigationState, 'stale'>;

/**
 * Segments for screens whose row has none. With only the path of their stack, a reload would open another screen.
 * Those that need a record from the screen before them have none here either, since that screen is the one to open.
 */
const OWN_PATHS: Partial<Record<string, string>> = {
  HelvoBucksScreen: 'helvobucks',
  HelvoBucksBundleScreen: 'helvobucks-store',
  InsuranceQuoteScreen: 'quote',
  InsuranceQuoteOfferScreen: 'cover',
  InsuranceCallMeBackScreen: 'call-me-back',
  TribeoMigration: 'tribeo',
};

function buildPathMap() {
  const map: Record<string, string | StackPaths> = {
    DrawerMain: {path: '', screens: Object.fromEntries(drawerRoutes.map(row => [row.route, row.friendlyURL]))},
    DrawerRoot: 'root',
  };
  for (const {name, stack, parentStack, friendlyURL} of linkedRoutes) {
    const parent = parentStack && map[parentStack];
    if (stack) map[stack] = {path: friendlyURL, screens: {}};
    else if (typeof parent === 'object') parent.screens[name] = friendlyURL || OWN_PATHS[name] || '';
    else map[name] = friendlyURL;
  }
  return map;
}

const pathMap = buildPathMap();

const pathOf = (...segments: (string | undefined)[]) => encodeURI(`/${segments.filter(Boolean).join('/')}`);

/** Every path with what it opens, in the order of the map; a stack's screens come before the bare stack. */
const targets = Object.entries(pathMap).flatMap(([name, entry]): {path: string; name: string; screen?: string}[] =>
  typeof entry === 'string'
    ? [{path: pathOf(entry), name}]
    : [
        ...Object.entries(entry.screens).map(([screen, path]) => ({path: pathOf(entry.path, path), name, screen})),
        {path: pathOf(entry.path), name},
      ],
);

/** A payment page that is loaded anew has lost its address, but must know that the user may have paid. */
const PAYMENT = {path: '/wv/payment', name: 'WebviewScreen', params: {screen: 'payment'}};

/** The screen to open, above the one that going back should lead to. */
const above = (first: string, route: Route) => (route.name === first ? [route] : [{name: first}, route]);

/**
 * Many screens share a path, on which the library's own reader throws: here the first match wins. The query belongs to
 * the deep-link reader, so no address can hand a screen parameters of its own making.
 */
function getStateFromPath(address: string): PartialState<NavigationState> | undefined {
  const path = `/${address.split(/[?#]/)[0]?.split('/').filter(Boolean).join('/')}`.replaceAll(' ', '%20');
  if (path === PAYMENT.path) return {routes: above('HomeScreen', {name: PAYMENT.name, params: PAYMENT.params})};
  const target = targets.find(candidate => candidate.path === path);
  if (!target) return undefined;

  const {name, screen} = target;
  if (name === 'LoginRegisterStack')
    return {routes: [{name, state: {routes: above('RegistrationScreen', {name: screen ?? 'RegistrationScreen'})}}]};
  return {routes: above('HomeScreen', screen ? {name, state: {routes: [{name: screen}]}} : {name})};
}

const focusedIn = (state?: State) => state?.routes[state.index ?? state.routes.length - 1];

/** Leaves parameters out: they hold numbers, checkout addresses and tokens, which must stay out of the history. */
function getPathFromState(state: State) {
  const route = focusedIn(state);
  if (route?.name === PAYMENT.name && isPaymentPage(route.params ?? {})) return PAYMENT.path;
  const entry = route && pathMap[route.name];
  if (typeof entry !== 'object') return pathOf(entry);

  const screen = focusedIn(route?.state)?.name ?? (route?.params as {screen?: string} | undefined)?.screen;
  return pathOf(entry.path, screen && entry.screens[screen]);
}

export const linking = {
  prefixes: ['http://localhost:8081/'],
  getStateFromPath,
  getPathFromState,
} satisfies LinkingOptions<AppParamList>;
