/*
 * Checks where a server record leads and which data-sharing tiles remain for each setting of the
 * flag. The first table fixes the precedence between browser, data sharing, stack and bare screen,
 * along with the cases that lack an address. The last one fixes the filter.
 */
import {destinationOf, filterDataShareApplets, type Destination, type Navigable} from './appletTargets';

const pwa_url = 'https://orvane.example/shop';
const buy = {nav_stack: 'BuyStack', nav_screen: 'BuyDynamicScreen', nav_params: {tab: 1}};
/**
 * An omitted params stays in the object as undefined, which toEqual treats like a missing
 * property. That is also why a bare { route } matches a result with undefined params.
 */
const inStack = (route: string, screen: string, params?: object) => ({route, params: {screen, params}});
const toBuy = (params: object) => inStack('BuyStack', 'BuyDynamicScreen', params);
const page = {nav_screen: 'WebviewScreen', pwa_url};

// All these records run with the newer data sharing off, so the data-sharing case leads to the
// older screen in SettingsStack.
test.each<[string, Navigable, Destination | undefined]>([
  [
    'the browser wins over all else',
    {...buy, id: 'AppletWidgetDataShare', open_external_browser: true, pwa_url},
    {outside: pwa_url},
  ],
  [
    'data sharing wins over the stack',
    {...buy, url: 'DataShareScreen'},
    inStack('SettingsStack', 'DataShareScreen', {tab: 1}),
  ],
  [
    'the newer data sharing, named outright, stays',
    {nav_stack: 'DataShareStack', nav_screen: 'NewDataShareScreen'},
    inStack('DataShareStack', 'NewDataShareScreen'),
  ],
  ['names that are no texts name nothing', {nav_stack: {}, nav_screen: 5} as never, undefined],
  ['a stack gets the parameters', buy, toBuy({tab: 1})],
  ['a promotion replaces them', {...buy, promo_name: 'may', title: 'Talk'}, toBuy({bundleType: 'Talk', promo: 'may'})],
  [
    'its screen name wins over its title',
    {...buy, promo_name: 'may', title: 'Talk', screen_name: 'Voice'},
    toBuy({bundleType: 'Voice', promo: 'may'}),
  ],
  [
    'a page gets its address and parameters',
    {...page, promo_name: 'may', nav_params: {title: 'Shop'}},
    {route: 'WebviewScreen', params: {url: pwa_url, title: 'Shop'}},
  ],
  [
    'an address among them wins',
    {...page, nav_params: {url: 'other'}},
    {route: 'WebviewScreen', params: {url: 'other'}},
  ],
  ['a bare screen is no promotion', {nav_screen: 'GiftScreen', promo_name: 'may'}, {route: 'GiftScreen'}],
  ['a page without an address', {...page, pwa_url: ' '}, 'noAddress'],
  ['a stack’s page without an address', {nav_stack: 'SettingsStack', nav_screen: 'WebviewScreen'}, 'noAddress'],
  ['the browser without an address', {...buy, open_external_browser: true}, 'noAddress'],
  ['an address alone leads nowhere', {pwa_url}, undefined],
])('%s', (_case, record, expected) => expect(destinationOf(record, false)).toEqual(expected));

// The id alone is enough to be sent there; the record names neither a stack nor a screen.
test('the flag sends data sharing to the newer screens', () => {
  expect(destinationOf({id: 'AppletWidgetDataShare'}, true)).toEqual(inStack('DataShareStack', 'NewDataShareScreen'));
});

// Tiles that show signs of both generations, or of neither, are kept under either setting, as is a
// tile that has nothing to do with data sharing.
test.each([
  [true, ['newer', 'both', 'neither', 'settings']],
  [false, ['older', 'older by address', 'both', 'neither', 'settings']],
])('with the newer data sharing %s, the tiles kept are %j', (isNew, kept) => {
  // "both" pairs the newer stack with the older screen, while "neither" has just an id. "older by
  // address" has no stack, so its url decides.
  const tiles = [
    {title: 'older', nav_stack: 'SettingsStack', nav_screen: 'DataShareScreen'},
    {title: 'older by address', url: 'DataShareScreen'},
    {title: 'newer', nav_stack: 'DataShareStack', nav_screen: 'NewDataShareScreen'},
    {title: 'both', nav_stack: 'DataShareStack', nav_screen: 'DataShareScreen'},
    {title: 'neither', id: 'AppletWidgetDataShare'},
    {title: 'settings', nav_stack: 'SettingsStack', nav_screen: 'ContactUsScreen'},
  ];
  expect(filterDataShareApplets(tiles, isNew).map(tile => tile.title)).toEqual(kept);
});
