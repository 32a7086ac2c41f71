import {BuyView} from './BuyView';
import {CatalogueProductType} from './tabs';

export function BuySmsScreen() {
  return (
    <BuyView
      initialCatalogueState={{
        pageTitle: 'SMS',
        catalogueProductType: CatalogueProductType.sms,
        testID: 'buy-sms-accordion',
      }}
    />
  );
}
