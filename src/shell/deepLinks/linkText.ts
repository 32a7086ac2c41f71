import type {IRoutes} from '@/core/navigation/routeNames';
import {buyStackRoutes} from '@/core/navigation/routeTables';

/** A text that is not valid percent-encoding stays as it is. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Whatever follows a second `between` is dropped; so are pieces without a key or a value. */
function splitPairs(text: string, separator: string, between: string): [string, string][] {
  return text.split(separator).flatMap(piece => {
    const [key, value] = piece.split(between);
    return key && value ? [[key, value]] : [];
  });
}

export const readQueryPairs = (address: string) => splitPairs(address.split('?')[1] ?? '', '&', '=');

export type DeepLinkParams = Partial<Record<'stack' | 'screen' | 'value' | 'activeState' | 'status', string>>;

/** Not a standard query parser, on purpose: links in circulation rely on "+" staying "+". */
export const extractParamsFromURL = (address: string): DeepLinkParams =>
  Object.fromEntries(readQueryPairs(address).map(pair => pair.map(decode)));

/** The pairs of a link's `value`, "key:value,key:value", which senders encode up to twice more. */
export const readPairList = (value = '') => splitPairs(decode(decode(value)), ',', ':');

const UTM_KEYS = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_content'] as const;
type Utm = Partial<Record<(typeof UTM_KEYS)[number], string>>;

/** The campaign-tracking pairs, or nothing when the link has none. */
export function extractUtmFromParams({value}: DeepLinkParams): Utm | undefined {
  const pairs = readPairList(value).filter(([key]) => UTM_KEYS.some(utmKey => utmKey === key));
  return pairs.length > 0 ? Object.fromEntries(pairs) : undefined;
}

const BUY_SCREENS = new Map<string | undefined, IRoutes>([
  ['data', 'BuyDataScreen'],
  ['voice', 'BuyVoiceScreen'],
  ['sms', 'BuySmsScreen'],
  ['airtime', 'BuyAirtimeScreen'],
  ['combo', 'BuyComboScreen'],
  ['lifestyle', 'BuySocialScreen'],
]);

/** Recharge links lead into the buy catalogue. */
export function mapRechargeDeepLink(stack: string, screen: string, value?: string) {
  if (stack !== 'RechargeStack') return {stack, screen};
  const bundleType = readPairList(value).findLast(([key]) => key.trim() === 'bundleType')?.[1];
  const buyScreen = BUY_SCREENS.get(bundleType?.trim().toLowerCase());
  if (buyScreen) return {stack: 'BuyStack', screen: buyScreen};
  // A screen that the buy stack lacks opens where the link says, rather than nowhere.
  return {stack: buyStackRoutes.some(route => route.name === screen) ? 'BuyStack' : stack, screen};
}
