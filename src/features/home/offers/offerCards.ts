import type {LandingApplet} from '@/core/api/records/applets';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import {findZdsIcon} from '@/design-tokens/icons/zdsIcons';
import {lookUp} from '@/design-tokens/lookUp';
import {formatBundle} from '@/features/buy';
import {withCents} from '../withCents';

export type OfferCard = {
  id: string;
  isPromotion: boolean;
  priceText: string;
  mainText: string;
  categoryText: string;
  iconName: string;
  stack: IRoutesStack;
  target: {screen: IRoutes; params: object};
};

const iconOr = (name?: string) => (name && findZdsIcon(name) ? name : 'Offer');

const promotionCard = (promotion: LandingApplet, index: number): OfferCard => ({
  id: `promotion-${index}`,
  isPromotion: true,
  priceText: textOf(promotion.value),
  mainText: textOf(promotion.subtitle).trim(),
  categoryText: textOf(promotion.title),
  iconName: iconOr(promotion.icon),
  stack: lookUp(IRoutesStack, promotion.nav_stack) ?? 'BuyStack',
  target: {
    screen: lookUp(IRoutes, promotion.nav_screen) ?? 'BuyDynamicScreen',
    params: {bundleType: promotion.title, promo: promotion.id},
  },
});

function categoryOf({deal, validity}: CatalogueBundle) {
  const validFor = validity?.displayName && `valid for ${validity.displayName}`;
  return [deal?.description, validFor].filter(Boolean).join(' ').toUpperCase();
}

const dealCard = (deal: CatalogueBundle, index: number, categoryText?: string): OfferCard => ({
  id: `deal-${index}`,
  isPromotion: false,
  priceText: textOf(deal.cost?.uom) + textOf(withCents(deal.cost?.value)),
  mainText: textOf(deal.description).trim(),
  categoryText: categoryText?.toLowerCase() || categoryOf(deal),
  iconName: iconOr(deal.deal?.iconName),
  stack: 'RechargeStack',
  target: {screen: 'PayScreen', params: {selectedBundle: formatBundle(deal), rechargeType: 'Once-off'}},
});

/** The promotions, then the catalogue's deals. A `categoryText` takes the place of every deal's own line. */
export const offerCardsOf = (promotions?: LandingApplet[], deals?: CatalogueBundle[], categoryText?: string) => [
  ...recordsOf(promotions).map(promotionCard),
  ...recordsOf(deals).map((deal, index) => dealCard(deal, index, categoryText)),
];
