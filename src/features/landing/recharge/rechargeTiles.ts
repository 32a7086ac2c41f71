import type {LandingApplet} from '@/core/api/records/applets';
import type {DashboardRecord} from '@/core/api/records/balance';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {isFlagOn} from '@/core/config/appConfig';
import {parseNumber} from '@/core/format/numbers';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import {findZdsIcon} from '@/design-tokens/icons/zdsIcons';
import {lookUp} from '@/design-tokens/lookUp';

export type Target = {stack: IRoutesStack; screen: IRoutes; params?: object};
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

function bearerTarget(name: string, msisdn: string): Target {
  const newer = lookUp(NEWER_SCREENS, name);
  if (newer && isFlagOn(newer[0])) return {stack: 'BuyStack', screen: newer[1]};
  return BEARER_ORDER.some(known => isSame(known, name))
    ? {stack: 'RechargeStack', screen: 'RechargeScreen', params: {bundleType: name, msisdn}}
    : {stack: 'BuyStack', screen: 'BuyDynamicScreen', params: {bundleType: name}};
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
      icon: findZdsIcon(icon) ? icon : formatBearer(name),
      target: bearerTarget(name, msisdn),
    }));
}

/** The catalogue's offers and the promotions in one list. */
export function offerTilesOf(groups?: CatalogueBearerGroup[], promotions?: LandingApplet[]): RechargeTile[] {
  const offers = namedGroups(groups).map(({name, icon}): RechargeTile => {
    const params = {bundleType: name, promo: ''};
    return {title: name, icon, target: {stack: 'BuyStack', screen: 'BuyOfferScreen', params}};
  });
  const promoted = recordsOf(promotions).map(({id, title, icon, nav_stack, nav_screen}): RechargeTile => ({
    title: textOf(title),
    icon: textOf(icon),
    target: {
      stack: lookUp(IRoutesStack, nav_stack) ?? 'BuyStack',
      screen: lookUp(IRoutes, nav_screen) ?? 'BuyDynamicScreen',
      params: {bundleType: textOf(title), promo: textOf(id)},
    },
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

/** The figures of the advance card, for a subscriber who may borrow. */
export function advanceOf(dashboard?: DashboardRecord | null) {
  const {creditScore, loanableAmount, amountDue} = dashboard?.unifiedBalances?.loanBalance ?? {};
  const mayBorrow =
    creditScore?.status === 'ELIGIBLE' &&
    isSame(textOf(dashboard?.subscriber?.subscriberType), 'prepaid') &&
    !/plexano/i.test(textOf(dashboard?.subscriber?.pricePlan?.name)) &&
    parseNumber(loanableAmount?.value) !== 0;
  return mayBorrow ? {available: textOf(loanableAmount?.displayName), owed: textOf(amountDue?.displayName)} : undefined;
}

/** Three cells to a row on a phone, with 16 around each. */
export function cellWidthOf(windowWidth: number) {
  const third = (windowWidth - 64) / 3;
  return third >= 120 ? 120 : Math.min(Math.floor(third), 115);
}
