/*
 * Pins down how link text becomes parameters, campaign data and a destination screen. The tables
 * feed raw addresses and pair lists through the parsers, which split by simple rules and drop
 * incomplete pieces instead of throwing, and then check where recharge links end up.
 */
import {extractParamsFromURL, extractUtmFromParams, mapRechargeDeepLink, readPairList} from './linkText';

test.each([
  ['no query', 'orvaneapp://open', {}],
  ['a plus stays a plus', 'x?value=a+b%20c', {value: 'a+b c'}],
  ['a value ends at the second "="', 'x?stack=A=B', {stack: 'A'}],
  ['the query ends at the second "?"', 'x?stack=A?screen=B', {stack: 'A'}],
  ['empty pieces go and the later key wins', 'x?stack=A&screen=&=B&stack=C', {stack: 'C'}],
  ['bad percent sequences stay as they are', 'x?value=100%&screen=%E0%A4', {value: '100%', screen: '%E0%A4'}],
])('query: %s', (_case, address, params) => expect(extractParamsFromURL(address)).toEqual(params));

// The value is decoded twice before it is split: "a%253Ab%252Cc%253Ad" becomes "a%3Ab%2Cc%3Ad",
// then "a:b,c:d", which gives two pairs.
test.each([
  ['a value ends at the second colon', 'url:https://a.example,b:c', {url: 'https', b: 'c'}],
  ['two more encodings are undone', 'a%253Ab%252Cc%253Ad', {a: 'b', c: 'd'}],
  ['a third one stays', 'a:b%252520c', {a: 'b%20c'}],
  ['half pairs go', 'a:,:b,c,d:50%', {d: '50%'}],
])('pair list: %s', (_case, value, pairs) => expect(Object.fromEntries(readPairList(value))).toEqual(pairs));

test('only filled campaign keys are tracked', () => {
  const value = 'utm_source:sms,utm_medium:,bundleType:Data,utm_campaign:spring';
  expect(extractUtmFromParams({value})).toEqual({utm_source: 'sms', utm_campaign: 'spring'});
  // A key without a value is dropped during splitting, so no pair is left and the result is
  // undefined rather than an empty object.
  expect(extractUtmFromParams({value: 'utm_source:'})).toBeUndefined();
});

// The "constructor" row guards the lookup of bundle types: a name that plain objects inherit must
// not count as a known bundle.
test.each([
  ['RechargeStack', 'RechargeScreen', 'a:b, bundleType : DATA ', 'BuyStack', 'BuyDataScreen'],
  ['RechargeStack', 'RechargeScreen', 'bundleType%3Alifestyle', 'BuyStack', 'BuySocialScreen'],
  ['RechargeStack', 'PayScreen', undefined, 'BuyStack', 'PayScreen'],
  ['RechargeStack', 'RechargeScreen', 'bundleType:constructor', 'RechargeStack', 'RechargeScreen'],
  ['SettingsStack', 'SettingsScreen', 'bundleType:data', 'SettingsStack', 'SettingsScreen'],
])('a link to %s, %s with %s opens %s, %s', (linkStack, linkScreen, value, stack, screen) =>
  expect(mapRechargeDeepLink(linkStack, linkScreen, value)).toEqual({stack, screen}),
);
