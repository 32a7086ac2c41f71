import {textOf} from '@/core/format/values';
import type {Served} from '@/core/homeData/selectedNumber';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {BuyView} from './BuyView';
import {titleOfType} from './tabs';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    BuyOfferScreen: Served & {bundleType?: string};
  }
}

export function BuyOfferScreen({route}: ScreenProps<'BuyOfferScreen'>) {
  const bundleType = textOf(route.params?.bundleType ?? 'App Exclusives');
  return (
    <BuyView
      initialCatalogueState={{
        pageTitle: titleOfType(bundleType, route.params),
        catalogueProductType: bundleType.toLowerCase() || 'default',
        catalogueType: 'offersForYou',
        testID: 'buy-offer-accordion',
      }}
    />
  );
}
