import {BuyView} from './BuyView';
import {CatalogueProductType} from './tabs';

export function BuySocialScreen() {
  return (
    <BuyView
      initialCatalogueState={{
        pageTitle: 'Social',
        catalogueProductType: CatalogueProductType.social,
        testID: 'buy-social-accordion',
      }}
    />
  );
}
