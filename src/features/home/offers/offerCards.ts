/*
 * Turns promotions and catalogue deals into one list of cards that share a shape, so that a view
 * can draw both alike and navigate by `target`. Promotions carry route names from the service,
 * which are checked against the app's own routes, while deals lead to a fixed checkout screen with
 * the formatted bundle. Nothing is kept between calls: the recipient's number is handed down from
 * `offerCardsOf` to the targets.
 */
import type {LandingApplet} from '@/core/api/records/applets';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {writtenAmount} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import {zdsIconAmong} from '@/design-tokens/icons/zdsIcons';
import {lookUp} from '@/design-tokens/lookUp';
import {formatBundle} from '@/features/buy';
import {withCents} from '../withCents';

export type Target = {stack: IRoutesStack; screen: IRoutes; params?: object};

/** Where a promotion leads. Only what sells is told for whom: whatever manages a number starts from the default one. */
export function promotionTarget({id, title, nav_stack, nav_screen}: LandingApplet, msisdn: string): Target {
  const stack = lookUp(IRoutesStack, nav_stack) ?? 'BuyStack';
  // This is judged after the fallback, so a promotion that names no known stack counts as selling
  // and gets the number.
  const sells = stack === 'BuyStack' || stack === 'RechargeStack';
  return {
    stack,
    screen: lookUp(IRoutes, nav_screen) ?? 'BuyDynamicScreen',
    params: {bundleType: textOf(title), promo: textOf(id), ...(sells && {msisdn})},
  };
}

export type OfferCard = {
  /**
   * Built from the place in the card's own list. The prefix keeps the first promotion and the
   * first deal apart, but the id moves to another offer when the order changes.
   */
  id: string;
  isPromotion: boolean;
  priceText: string;
  mainText: string;
  categoryText: string;
  iconName: string;
  target: Target;
};

const promotionCard = (promotion: LandingApplet, index: number, msisdn: string): OfferCard => ({
  id: `promotion-${index}`,
  isPromotion: true,
  priceText: textOf(promotion.value),
  mainText: textOf(promotion.subtitle).trim(),
  categoryText: textOf(promotion.title),
  iconName: zdsIconAmong(promotion.icon),
  target: promotionTarget(promotion, msisdn),
});

/**
 * Missing parts are dropped before joining, so no stray space remains: a validity of "7 Days"
 * alone gives "VALID FOR 7 DAYS", and neither part gives an empty line.
 */
function categoryOf({deal, validity}: CatalogueBundle) {
  const validFor = validity?.displayName && `valid for ${validity.displayName}`;
  return [deal?.description, validFor].filter(Boolean).join(' ').toUpperCase();
}

/**
 * Unit and value are used only together: "R" with 29.5 gives "R29.50", and "R" with 30 gives
 * "R30". If one is missing, `writtenAmount` makes the text from the whole cost.
 */
function priceOf({cost}: CatalogueBundle) {
  const [unit, value] = [textOf(cost?.uom), textOf(withCents(cost?.value))];
  return unit && value ? unit + value : writtenAmount(cost);
}

/**
 * An empty `categoryText` counts as none, because `||` then falls through to the deal's own line.
 */
const dealCard = (deal: CatalogueBundle, index: number, msisdn: string, categoryText?: string): OfferCard => ({
  id: `deal-${index}`,
  isPromotion: false,
  priceText: priceOf(deal),
  mainText: textOf(deal.description).trim(),
  categoryText: categoryText?.toLowerCase() || categoryOf(deal),
  iconName: zdsIconAmong(deal.deal?.iconName),
  target: {
    stack: 'RechargeStack',
    screen: 'PayScreen',
    params: {msisdn, selectedBundle: formatBundle(deal), rechargeType: 'Once-off'},
  },
});

type Offers = {msisdn: string; promotions?: LandingApplet[]; deals?: CatalogueBundle[]; categoryText?: string};

/** The promotions, then the catalogue's deals. A `categoryText` takes the place of every deal's own line. */
export const offerCardsOf = ({msisdn, promotions, deals, categoryText}: Offers) => [
  ...recordsOf(promotions).map((promotion, index) => promotionCard(promotion, index, msisdn)),
  ...recordsOf(deals).map((deal, index) => dealCard(deal, index, msisdn, categoryText)),
];
