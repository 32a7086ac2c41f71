import {BuyView} from './BuyView';
import {CatalogueProductType} from './tabs';

export function BuyDataScreen() {
  return (
    <BuyView
      initialCatalogueState={{
        pageTitle: 'Data',
        catalogueProductType: CatalogueProductType.data,
        testID: 'buy-data-accordion',
      }}
    />
  );
}
