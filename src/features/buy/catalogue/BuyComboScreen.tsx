import {BuyView} from './BuyView';
import {CatalogueProductType} from './tabs';

export function BuyComboScreen() {
  return (
    <BuyView
      initialCatalogueState={{
        pageTitle: 'Combo',
        catalogueProductType: CatalogueProductType.combo,
        testID: 'buy-combo-accordion',
      }}
    />
  );
}
