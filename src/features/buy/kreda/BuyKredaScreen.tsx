import {useFocusEffect} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useCallback} from 'react';
import {getKredaCatalogue} from '@/core/api/products';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {areBalancesComing} from '@/core/homeData/areBalancesComing';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {goHome} from '@/core/navigation/navigationRef';
import {keys} from '@/core/query/keys';
import {InfoNotice} from '@/design-system/InfoNotice';
import {BuyFrame} from '../BuyFrame';
import {BuyFallout} from '../catalogue/BuyFallout';
import {CollapsableKredaCard} from '../catalogue/cards';
import {CatalogueView} from '../catalogue/CatalogueView';
import {CatalogueProductType, findGroup} from '../catalogue/tabs';
import {openCheckout} from '../catalogue/useBundlePress';
import {useGiveWay} from '../catalogue/useGiveWay';
import {formatBundle} from '../formatBundle';
import {isAdvance, loanRequestOf} from '../purchase/requests';
import {CATALOGUE_CONFIG} from '../queries';
import {AdvanceSheet} from './AdvanceSheet';
import {KredaPolicy} from './KredaPolicy';
import {closeKredaSheet, openKredaSheet, useKredaStore} from './useKredaStore';

const useKredaQuery = (msisdn: string) =>
  useQuery({
    ...CATALOGUE_CONFIG,
    queryKey: [...keys.catalogue(msisdn), 'advances', 'v2'],
    queryFn: () => getKredaCatalogue(msisdn, 2),
    enabled: msisdn !== '',
  });

export function BuyKredaScreen() {
  // The catalogue is the default number's, so an ordinary bundle in it is bought for that number too.
  const msisdn = useDefaultMsisdn();
  const catalogue = useKredaQuery(msisdn);
  const {dashboardData} = useDataContext();
  const {showKredaPolicy, isBottomSheetOpen, kredaBundleData} = useKredaStore();
  useGiveWay();

  // An advance that was chosen and left must not come up at the next visit.
  useFocusEffect(useCallback(() => closeKredaSheet, []));

  function finish() {
    closeKredaSheet();
    goHome();
  }

  // The policy names an amount, which is read anew after each purchase.
  const isAmountComing = showKredaPolicy && areBalancesComing(dashboardData);
  const isLoading = isAmountComing || (catalogue.isFetching && !catalogue.data);

  if (showKredaPolicy && !isLoading) return <KredaPolicy />;

  return (
    <BuyFrame title="Kreda" recipient={msisdn} isLoading={isLoading}>
      <KredaBuyView msisdn={msisdn} catalogue={catalogue} />
      {isBottomSheetOpen && !showKredaPolicy && (
        <AdvanceSheet
          order={loanRequestOf(msisdn, kredaBundleData)}
          serviceFee={formatBundle(kredaBundleData).serviceFee}
          closeText="Close"
          onClose={closeKredaSheet}
          onDone={finish}
        />
      )}
    </BuyFrame>
  );
}

type KredaBuyViewProps = {msisdn: string; catalogue: ReturnType<typeof useKredaQuery>};

function KredaBuyView({msisdn, catalogue: {data, isFetching, refetch}}: KredaBuyViewProps) {
  const failure = !isFetching && <BuyFallout refetch={refetch} />;
  const choose = (bundle: CatalogueBundle) =>
    isAdvance(bundle) ? openKredaSheet(bundle) : openCheckout(bundle, msisdn);
  return (
    <CatalogueView
      group={findGroup(data?.kredaBundles, CatalogueProductType.kreda)}
      testID="buy-kreda-accordion"
      renderComponent={bundle => <CollapsableKredaCard bundle={bundle} onPress={choose} />}
      notice={data ? <InfoNotice title="There are no Kreda bundles at this time." /> : failure}
    />
  );
}
