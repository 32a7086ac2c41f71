import {useFlag} from '@/core/config/appConfig';
import {useServedMsisdn} from '@/core/homeData/selectedNumber';
import {ZolvaContainer} from '@/design-system/ZolvaContainer';
import {ZolvaText} from '@/design-system/ZolvaText';
import {BuyFrame} from '../BuyFrame';
import {useCatalogueQuery} from '../queries';
import {BuyFallout} from './BuyFallout';
import {CollapsableRechargeCard} from './cards';
import {CatalogueView} from './CatalogueView';
import {filterByCatalogue, type ViewRequest} from './tabs';
import {useBundlePress} from './useBundlePress';
import {useGiveWay} from './useGiveWay';

type BuyViewProps = {initialCatalogueState: ViewRequest & {pageTitle: string; testID: string}; promoName?: string};

/** One group of the served number's catalogue, or of a promotion. */
export function BuyView({initialCatalogueState: {pageTitle, testID, ...request}, promoName}: BuyViewProps) {
  const msisdn = useServedMsisdn();
  const catalogue = useCatalogueQuery(msisdn, promoName);
  const handleCardPress = useBundlePress(msisdn);
  // Without the new design only the older catalogue is fetched, which has no tabs.
  const givesWay = useGiveWay(!useFlag('FEATURE_NEW_DESIGN_BUY'));
  const isWaiting = catalogue.isLoading || givesWay;

  return (
    <BuyFrame title={pageTitle} recipient={msisdn} isLoading={isWaiting}>
      {!!promoName && !catalogue.isError && <BuyPromoDisclaimer />}
      <CatalogueView
        group={filterByCatalogue(catalogue.data, request)}
        testID={testID}
        renderComponent={bundle => <CollapsableRechargeCard bundle={bundle} onPress={handleCardPress} />}
        notice={!isWaiting && <BuyFallout refetch={catalogue.refetch} />}
      />
    </BuyFrame>
  );
}

function BuyPromoDisclaimer() {
  return (
    <ZolvaContainer>
      <ZolvaText customSize={12}>
        The promo bonus applies to once-off purchases, and only to your first recurring or auto-renew purchase.
        Steadygigs are excluded.
      </ZolvaText>
    </ZolvaContainer>
  );
}
