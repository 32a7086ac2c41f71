import {BuyView} from './BuyView';
import {CatalogueProductType} from './tabs';

export function BuyVoiceScreen() {
  return (
    <BuyView
      initialCatalogueState={{
        pageTitle: 'Voice',
        catalogueProductType: CatalogueProductType.voice,
        testID: 'buy-voice-accordion',
      }}
    />
  );
}
