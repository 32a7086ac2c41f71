import type {LandingApplet} from '@/core/api/records/applets';
import type {DashboardRecord} from '@/core/api/records/balance';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {isFlagOn} from '@/core/config/appConfig';
import {centsOf, writtenRand} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {zdsIconAmong} from '@/design-tokens/icons/zdsIcons';
import {lookUp} from '@/design-tokens/lookUp';
import {promotionTarget, type Target} from '@/features/home';

export type RechargeTile = {title: string; icon: string; target: Target};

const BEARER_ORDER = ['Data', 'Voice', 'Airtime', 'SMS', 'Combo', 'Lifestyle', 'Recharge Others'];
const OFFER_ORDER = ['app exclusives', 'tribeo', 'fitmine', 'ourburg', 'plentidata', 'government', 'tsomo', 'gladdays'];

const NEWER_SCREENS = {
  Data: ['FEATURE_NEW_DESIGN_BUY_DATA', 'BuyDataScreen'],
  Lifestyle: ['FEATURE_NEW_DESIGN_BUY_SOCIAL', 'BuySocialScreen'],
  Voice: ['FEATURE_NEW_DESIGN_BUY_VOICE', 'BuyVoiceScreen'],
  Combo: ['FEATURE_NEW_DESIGN_BUY_COMBO', 'BuyComboScreen'],
  SMS: ['FEATURE_NEW_DESIGN_BUY_SMS', 'BuySmsScreen'],
  Airtime: ['FEATURE_NEW_DESIGN_BUY_AIRTIME', 'BuyAirtimeScreen'],
} as const;

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** The groups of the older catalogue have only a `bundleType`. */
const namedGroups = (groups?: CatalogueBearerGroup[]) =>
  recordsOf(groups)
    .map(group => ({name: textOf(group.bearerType) || textOf(group.bundleType), icon: textOf(group.bearerIcon)}))
    .filter(({name}) => name !== '');

export const formatBearer = (name: string) => (isSame(name, 'lifestyle') ? 'Social' : name);

const olderTarget = (bundleType: string, msisdn: string): Target => ({
  stack: 'RechargeStack',
  screen: 'RechargeScreen',
  params: {bundleType, msisdn},
});

const hasNewerBundles = () => isFlagOn('FEATURE_NEW_DESIGN_BUY');

/** The newer screens have no bundles while the newer catalogue is off. Airtime needs none. */
export const sellsOnNewerScreen = (bearer: string) => bearer === 'Airtime' || hasNewerBundles();

function bearerTarget(name: string, msisdn: string): Target {
  const newer = lookUp(NEWER_SCREENS, name);
  if (newer && isFlagOn(newer[0]) && sellsOnNewerScreen(name))
    return {stack: 'BuyStack', screen: newer[1], params: {msisdn}};
  return BEARER_ORDER.some(known => isSame(known, name)) || !hasNewerBundles()
    ? olderTarget(name, msisdn)
    : {stack: 'BuyStack', screen: 'BuyDynamicScreen', params: {bundleType: name, msisdn}};
}

/** Airtime is always among them. Names outside the usual ones come first. */
export function bearerTilesOf(groups: CatalogueBearerGroup[] | undefined, msisdn: string): RechargeTile[] {
  const bearers = namedGroups(groups).map(({name, icon}) => ({name: isSame(name, 'sms') ? 'SMS' : name, icon}));
  if (!bearers.some(({name}) => isSame(name, 'airtime'))) bearers.push({name: 'Airtime', icon: 'AirtimeColor'});
  return bearers
    .sort((one, other) => BEARER_ORDER.indexOf(one.name) - BEARER_ORDER.indexOf(other.name))
    .map(({name, icon}) => ({
      title: formatBearer(name),
      // The older catalogue names classic icons, some of which the tiles do not have.
      icon: zdsIconAmong(icon, formatBearer(name)),
      target: bearerTarget(name, msisdn),
    }));
}

/** The catalogue's offers and the promotions in one list. The older screen can't show a promotion. */
export function offerTilesOf(
  groups: CatalogueBearerGroup[] | undefined,
  promotions: LandingApplet[] | undefined,
  msisdn: string,
): RechargeTile[] {
  const offers = namedGroups(groups).map(({name, icon}): RechargeTile => {
    const params = {bundleType: name, promo: '', msisdn};
    const newer: Target = {stack: 'BuyStack', screen: 'BuyOfferScreen', params};
    return {title: name, icon: zdsIconAmong(icon), target: hasNewerBundles() ? newer : olderTarget(name, msisdn)};
  });
  const promoted = recordsOf(hasNewerBundles() ? promotions : []).map((promotion): RechargeTile => ({
    title: textOf(promotion.title),
    icon: zdsIconAmong(textOf(promotion.icon)),
    target: promotionTarget(promotion, msisdn),
  }));
  const placeOf = ({title}: RechargeTile) => OFFER_ORDER.indexOf(title.toLowerCase());
  return [...offers, ...promoted].sort((one, other) => placeOf(one) - placeOf(other));
}

export const roamingTarget = (): Target =>
  isFlagOn('FEATURE_NEW_DESIGN_BUY_ROAMING')
    ? {stack: 'BuyStack', screen: 'BuyRoamingScreen', params: {currentIndex: 3}}
    : {stack: 'RoamingStack', screen: 'RoamingScreen', params: {currentIndex: 3}};

export const voucherTarget = (): Target =>
  isFlagOn('FEATURE_NEW_DESIGN_BUY_VOUCHER')
    ? {stack: 'BuyStack', screen: 'VoucherRecharge'}
    : {stack: 'RechargeStack', screen: 'RechargeScreen', params: {bundleType: 'Voucher'}};

/** The figures of the advance card: null for who may not borrow, undefined while the balances are not known. */
export function advanceOf(dashboard?: DashboardRecord | null) {
  const {subscriber, unifiedBalances} = dashboard ?? {};
  const isPrepaid = isSame(textOf(subscriber?.subscriberType), 'prepaid');
  if (!isPrepaid || /plexano/i.test(textOf(subscriber?.pricePlan?.name))) return null;
  if (!unifiedBalances) return undefined;
  const {creditScore, loanableAmount, amountDue} = unifiedBalances.loanBalance ?? {};
  if (creditScore?.status !== 'ELIGIBLE' || !centsOf(loanableAmount)) return null;
  return {available: writtenRand(loanableAmount), owed: amountDue ? writtenRand(amountDue) : ''};
}

/** Three cells to a row on a phone, with 16 around each. */
export function cellWidthOf(windowWidth: number) {
  const third = (windowWidth - 64) / 3;
  return third >= 120 ? 120 : Math.min(Math.floor(third), 115);
}
