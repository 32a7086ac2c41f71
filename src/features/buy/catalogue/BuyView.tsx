import {useFlag} from '@/core/config/appConfig';
import {useBorrowedMsisdn} from '@/core/homeData/selectedNumber';
import {Delayed} from '@/core/layout/Delayed';
import {ZolvaContainer} from '@/design-system/ZolvaContainer';
import {ZolvaText} from '@/design-system/ZolvaText';
import {FallOut} from '@/shell/FallOut';
import {BuyFrame} from '../BuyFrame';
import {useCatalogueQuery} from '../queries';
import {BundleBrowser, BUNDLES_NOT_LOADED} from './BundleBrowser';
import {CollapsableRechargeCard} from './cards';
import {findGroup, findGroupOrData} from './tabs';
import {useCardPress} from './useCardPress';
import {useGiveWay} from './useGiveWay';

type BuyViewProps = {
  pageTitle: string;
  testID: string;
  /** The name of the group to show, in lower case. */
  catalogueProductType: string;
  catalogueType?: 'airtimeAndBundles' | 'offersForYou' | 'bundles';
  promoName?: string;
};

/** One group of the selected number's catalogue, or of a promotion. */
export function BuyView(props: BuyViewProps) {
  const {catalogueProductType, catalogueType = 'airtimeAndBundles', promoName} = props;
  const [msisdn] = useBorrowedMsisdn();
  const catalogue = useCatalogueQuery(msisdn, promoName);
  const handleCardPress = useCardPress(msisdn);
  // Without the new design only the older catalogue is fetched, which has no tabs.
  const hasNoCatalogue = !useFlag('FEATURE_NEW_DESIGN_BUY') || msisdn === '';
  useGiveWay(hasNoCatalogue);

  const find = catalogueType === 'airtimeAndBundles' ? findGroupOrData : findGroup;
  const isWaiting = catalogue.isLoading || hasNoCatalogue;

  return (
    <BuyFrame title={props.pageTitle} recipient={msisdn} isLoading={isWaiting || catalogue.isRefetching}>
      {!!promoName && !catalogue.isError && <BuyPromoDisclaimer />}
      <BundleBrowser
        group={find(catalogue.data?.[catalogueType], catalogueProductType)}
        testID={props.testID}
        Card={CollapsableRechargeCard}
        onPress={handleCardPress}
        notice={
          !isWaiting && (
            <Delayed waitBeforeShow={100}>
              <FallOut customHeading={BUNDLES_NOT_LOADED} refetch={catalogue.refetch} />
            </Delayed>
          )
        }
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
