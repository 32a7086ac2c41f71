import {useState} from 'react';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {useFlag} from '@/core/config/appConfig';
import {KREDA_POLICY_TOGGLE} from '@/core/config/buildFlags';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigateByName} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {useIsDarkMode} from '@/design-system/theme';
import {checkKredaPolicy, formatBundle, isNumberRefused, useCatalogueQuery} from '@/features/buy';
import {AppletWidget_LinkYourNumber, BestOffers, navigateToScreen, usePromotions, type Target} from '@/features/home';
import {FallOut} from '@/shell/FallOut';
import {readSpotloParams} from '@/shell/webView/spotloParams';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Advance} from './Advance';
import {BuyAgain} from './BuyAgain';
import {offerTilesOf} from './rechargeTiles';
import {Recipient} from './Recipient';
import {AirtimeBundlesScreen, GroupTitle, OffersForYou, StayConnectedScreen} from './TileGroups';

const HOT_SPOT = {title: 'Spotlo', nav_screen: 'WebviewScreen'};

/** The shop front, as the Recharge tab and alone. It starts from the default number each time it is opened. */
export function RechargeDashboardScreen() {
  const {msisdn: ownNumber, hasUsableNumber, dashboardData} = useDataContext();
  const [other, setOther] = useState<string>();
  const msisdn = other ?? ownNumber;
  const catalogue = useCatalogueQuery(msisdn);
  const promotions = usePromotions(msisdn);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const hasTabBar = useFlag('FEATURE_NEW_DESIGN_BUY');
  const offersAdvance = useFlag('FEATURE_NEW_DESIGN_BUY_KREDA');
  const theme = useIsDarkMode() ? 'dark' : 'light';

  const isOwn = msisdn === ownNumber;
  const offers = offerTilesOf(catalogue.data?.offersForYou, promotions.data?.applets, msisdn);

  const open = useWhileShown(({stack, screen, params}: Target) => navigateByName(stack, {screen, params}));
  const openHotSpot = useGuardedAction(() =>
    navigateToScreen(HOT_SPOT, () => ({...HOT_SPOT, nav_params: readSpotloParams()})),
  );

  function buyAgain(bundle: CatalogueBundle) {
    const params = {msisdn, selectedBundle: formatBundle(bundle), rechargeType: 'Once-off'};
    open({stack: 'RechargeStack', screen: 'PayScreen', params});
  }

  // The policy shows once, and the second tap of a double tap must not count as the next time.
  const openAdvance = useWhileShown(() => {
    if (KREDA_POLICY_TOGGLE) void checkKredaPolicy(ownNumber);
    open({stack: 'BuyStack', screen: 'BuyKredaScreen'});
  });

  function choose(chosen: string) {
    setOther(chosen === ownNumber ? undefined : chosen);
    if (chosen === msisdn && catalogue.isError) void catalogue.refetch();
  }

  function refresh(isPulled: boolean) {
    setIsRefreshing(isPulled);
    if (isPulled && hasUsableNumber) [catalogue, dashboardData].forEach(query => void query.refetch());
  }

  const shop = (
    <>
      <Recipient msisdn={msisdn} isRefused={!catalogue.data && isNumberRefused(catalogue.error)} onChoose={choose} />
      {isOwn && catalogue.data && !catalogue.isError && (
        <BuyAgain bundlesData={catalogue.data.buyAgain} onBuy={buyAgain} />
      )}
      <BestOffers
        msisdn={msisdn}
        isRechargeScreen
        title="Recommended offers"
        categoryText="HOT DEALS"
        themeOverride={theme}
      />
      <GroupTitle>Airtime and bundles</GroupTitle>
      {catalogue.isError ? (
        <FallOut customHeading="Bundles couldn't load." refetch={catalogue.refetch} />
      ) : (
        <AirtimeBundlesScreen
          selectedMsisdn={msisdn}
          bundlesData={catalogue.data?.airtimeAndBundles}
          isLoading={catalogue.isLoading}
          onOpen={open}
        />
      )}
      {!catalogue.isError && !promotions.isLoadingError && offers.length > 0 && (
        <>
          <GroupTitle>Offers for you</GroupTitle>
          <OffersForYou
            bundlesData={offers}
            isBundlesLoading={catalogue.isLoading || promotions.isLoading}
            onOpen={open}
          />
        </>
      )}
      {isOwn && !catalogue.isLoading && (
        <>
          {offersAdvance && <Advance onPress={openAdvance} />}
          <GroupTitle>Stay connected</GroupTitle>
          <StayConnectedScreen onOpen={open} onOpenHotSpot={openHotSpot} />
        </>
      )}
    </>
  );

  return (
    <>
      <ZolvaSafeAreaView
        screenType="landing-screen"
        pageTitle="Recharge"
        showBottomNav={hasTabBar}
        refreshControl
        onRefreshControlEvent={refresh}>
        {hasUsableNumber ? shop : <AppletWidget_LinkYourNumber />}
      </ZolvaSafeAreaView>
      {isRefreshing && <AppLoadingScreen blurBg />}
    </>
  );
}
