import {textOf} from '@/core/format/values';
import type {Served} from '@/core/homeData/selectedNumber';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {BuyView} from './BuyView';
import {titleOfType} from './tabs';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    BuyDynamicScreen: Served & {bundleType?: string; promo?: string};
  }
}

/** Any group or promotion that a tile or a link names. */
export function BuyDynamicScreen({route}: ScreenProps<'BuyDynamicScreen'>) {
  const bundleType = textOf(route.params?.bundleType);
  const promo = textOf(route.params?.promo) || undefined;
  const bearer = bundleType.toLowerCase();
  return (
    <BuyView
      initialCatalogueState={{
        pageTitle: titleOfType(bundleType, route.params),
        catalogueProductType: bearer,
        catalogueType: promo ? 'bundles' : 'airtimeAndBundles',
        testID: `buy-${bearer.replace(' ', '-')}-accordion`,
      }}
      promoName={promo}
    />
  );
}
