import {useFocusEffect} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useCallback} from 'react';
import {getKredaCatalogue} from '@/core/api/products';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {useBorrowedMsisdn, useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {goHome} from '@/core/navigation/navigationRef';
import {FallOut} from '@/shell/FallOut';
import {BuyFrame} from '../BuyFrame';
import {BundleBrowser, BUNDLES_NOT_LOADED} from '../catalogue/BundleBrowser';
import {CollapsableKredaCard} from '../catalogue/cards';
import {CatalogueProductType, findGroup} from '../catalogue/tabs';
import {openCheckout} from '../catalogue/useCardPress';
import {InfoNotice} from '../InfoNotice';
import {isAdvance} from '../purchase/requests';
import {CATALOGUE_CONFIG} from '../queries';
import {KredaBottomSheet} from './KredaBottomSheet';
import {KredaPolicy} from './KredaPolicy';
import {closeKredaSheet, openKredaSheet, useKredaStore} from './useKredaStore';

const useKredaQuery = (msisdn: string) =>
  useQuery({
    ...CATALOGUE_CONFIG,
    queryKey: ['kreda-catalogue', msisdn],
    queryFn: () => getKredaCatalogue(msisdn, 2),
    enabled: msisdn !== '',
  });

const handleBundleSelection = (bundle: CatalogueBundle) =>
  isAdvance(bundle) ? openKredaSheet(bundle) : openCheckout(bundle);

export function BuyKredaScreen() {
  // The catalogue is the default number's, so an ordinary bundle in it is bought for that number too.
  const [msisdn] = useBorrowedMsisdn(useDefaultMsisdn());
  const {data, isLoading, isFetching, refetch} = useKredaQuery(msisdn);
  const {showKredaPolicy, isBottomSheetOpen, kredaBundleData} = useKredaStore();

  // An advance that was chosen and left must not come up at the next visit.
  useFocusEffect(useCallback(() => closeKredaSheet, []));

  if (showKredaPolicy && !isLoading) return <KredaPolicy />;

  return (
    <BuyFrame title="Kreda" recipient={msisdn} isLoading={isFetching && !data}>
      <BundleBrowser
        group={findGroup(data?.kredaBundles, CatalogueProductType.kreda)}
        testID="buy-kreda-accordion"
        Card={CollapsableKredaCard}
        onPress={handleBundleSelection}
        notice={
          data ? (
            <InfoNotice title="There are no Kreda bundles at this time." />
          ) : (
            !isFetching && <FallOut customHeading={BUNDLES_NOT_LOADED} refetch={refetch} />
          )
        }
      />
      {isBottomSheetOpen && !showKredaPolicy && <KredaBottomSheet bundle={kredaBundleData} onDone={goHome} />}
    </BuyFrame>
  );
}
