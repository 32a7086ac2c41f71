import {useState} from 'react';
import {useFlag} from '@/core/config/appConfig';
import {useDataContext} from '@/core/homeData/useDataContext';
import {queryClient} from '@/core/queryClient';
import {isNumberDisabled} from '@/core/session/userData';
import {useAppStore} from '@/core/stores/useAppStore';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {BalancesCarousel} from './balances/BalancesCarousel';
import {AppletWidget_Notifications_New} from './notifications/AppletWidget_Notifications_New';
import {AppletWidget_LinkYourNumber} from './numbers/AppletWidget_LinkYourNumber';
import {DashboardDefaultNumber} from './numbers/DashboardDefaultNumber';
import {BestOffers} from './offers/BestOffers';
import {CampaignBanners} from './offers/CampaignBanners';
import {PromotionalBanners} from './offers/PromotionalBanners';
import {useRefreshHomeScreen} from './useRefreshHomeScreen';

/** The dashboard, or only the card for linking a number while the user has none that works. */
export function LandingHomeScreen() {
  const user = useAppStore(state => state.appStoreZust.userData);
  const {dashboardData, billSoFarData} = useDataContext();
  const isRefresh = useRefreshHomeScreen(state => state.isRefresh);
  const [isPulled, setPulled] = useState(false);
  if (!user) return null;

  const hasNumber = Boolean(user.defaultLinkedNumber) && !isNumberDisabled(user.defaultLinkedNumber);
  const isLoading = isPulled || isRefresh;

  function handleRefresh() {
    if (hasNumber) [dashboardData, billSoFarData].forEach(query => void query.refetch());
    // After an outage, the name, the numbers and the banners have no other way to come back.
    void queryClient.refetchQueries(
      {type: 'active', predicate: ({state}) => state.status === 'error'},
      {cancelRefetch: false},
    );
  }

  function handlePull(isStart: boolean) {
    setPulled(isStart);
    if (isStart) handleRefresh();
  }

  return (
    <>
      <ZolvaSafeAreaView
        screenType="main-dashboard"
        showBottomNav={hasNumber}
        refreshControl
        onRefreshControlEvent={handlePull}>
        {!isLoading && (hasNumber ? <Dashboard onRefresh={handleRefresh} /> : <AppletWidget_LinkYourNumber />)}
      </ZolvaSafeAreaView>
      {isLoading && <AppLoadingScreen blurBg />}
    </>
  );
}

function Dashboard({onRefresh}: {onRefresh: () => void}) {
  const hasCampaigns = useFlag('FEATURE_NEW_DESIGN_CAMPAIGN_BANNER');
  return (
    <>
      <DashboardDefaultNumber />
      <AppletWidget_Notifications_New />
      <BalancesCarousel onRefresh={onRefresh} />
      <BestOffers title="Best offers" />
      {hasCampaigns ? <CampaignBanners /> : <PromotionalBanners />}
    </>
  );
}
