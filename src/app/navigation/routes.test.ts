/*
 * Checks the linking in both directions, from path to routes and from state to path, and then the
 * names reported for routes. The path cases run against the real route tables, so renaming a route
 * or changing its path there can fail them.
 */
import {getFriendlyName} from '@/core/navigation/getFriendlyName';
import {linking} from './linking';

// A trailing slash is dropped before matching. "/rewards" opens a screen because a stack's screens
// are tried before the bare stack, while "/buy" matches none of its screens and opens the stack
// itself. The last path ends in a broken percent escape: it is compared without being decoded, so
// it finds no target instead of throwing.
test.each([
  ['/dashboard', ['HomeScreen']],
  ['/404?url=https://evil.example', ['HomeScreen', 'NotFoundScreen']],
  ['/campaigns', ['HomeScreen', 'CampaignsScreen']],
  ['/settings/', ['HomeScreen', 'SettingsStack/SettingsScreen']],
  ['/settings/Contact%20us', ['HomeScreen', 'SettingsStack/ContactUsScreen']],
  ['/recharge', ['HomeScreen', 'RechargeStack/RechargeScreen']],
  ['/rewards', ['HomeScreen', 'RewardsStack/GiftScreen']],
  ['/rewards/helvobucks', ['HomeScreen', 'RewardsStack/HelvoBucksScreen']],
  ['/buy', ['HomeScreen', 'BuyStack']],
  ['/buy/biy-data', ['HomeScreen', 'BuyStack/BuyDataScreen']],
  ['/login/login', ['LoginRegisterStack/RegistrationScreen/LoginScreen']],
  ['/wv/payment?url=https://evil.example', ['HomeScreen', 'WebviewScreen']],
  ['/nowhere/%E0%', undefined],
])('the path %s opens %j', (path, expected) => {
  const routes = linking.getStateFromPath(path)?.routes;
  // Joins a route with the routes directly inside it, so
  // "LoginRegisterStack/RegistrationScreen/LoginScreen" means two sibling screens in one stack,
  // not three levels.
  const named = routes?.map(route => [route, ...(route.state?.routes ?? [])].map(({name}) => name).join('/'));
  expect(named).toEqual(expected);
  // The fallback is needed because stringifying undefined gives undefined, which the matcher
  // cannot search.
  expect(JSON.stringify(routes ?? '')).not.toContain('evil');
});

test('parameters stay out of the address', () => {
  const params = {url: 'https://pay.example/order/1', payload: {token: 'secret'}};
  expect(linking.getPathFromState({routes: [{name: 'WebviewScreen', params}]})).toBe('/wv');
  // The source is what tells this route from the one above: the same url without it gives plain
  // "/wv".
  const payment = {name: 'WebviewScreen', params: {url: params.url, source: 'outstandingBill'}};
  expect(linking.getPathFromState({routes: [payment]})).toBe('/wv/payment');
  // A stack that has no state of its own yet names its target in its parameters, and the path must
  // come from there.
  const nested = {name: 'SpotloStack', params: {screen: 'WebviewScreen', params}};
  expect(linking.getPathFromState({routes: [nested]})).toBe('/Spotlo/spotlo');
});

// The hyphen is not a general rule for names ending in "Screen": two of these come back unchanged.
// Surrounding spaces are dropped, and a missing route gives an empty string.
test.each([
  [' PayScreen ', 'Pay-Screen'],
  ['WebviewScreen', 'Webview-Screen'],
  ['BuyDataScreen', 'BuyDataScreen'],
  ['TermsAndConditionsScreen', 'TermsAndConditionsScreen'],
  [undefined, ''],
])('the route "%s" is reported as "%s"', (route, reported) => expect(getFriendlyName(route)).toBe(reported));
