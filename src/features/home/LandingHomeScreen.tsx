/*
 * Chooses between the dashboard, the card for linking a number and a loading screen. The user in
 * the app store decides which content fits, while a pull or the shared refresh state replaces it
 * with the loader. A pull also starts the dashboard refresh. Dashboard is a component of its own,
 * so its hooks run just while a working number is shown.
 */
import {useEffect, useState} from 'react';
import {useFlag} from '@/core/config/appConfig';
import {useDataContext} from '@/core/homeData/useDataContext';
import {scheduleWhenIdle} from '@/core/helpers/scheduler';
import {isNumberDisabled} from '@/core/session/userData';
import {useAppStore} from '@/core/stores/useAppStore';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {prepareLottie} from '@/platform/lottie';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {BalancesCarousel} from './balances/BalancesCarousel';
import {useRefreshDashboard} from './balances/useRefreshDashboard';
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
  const handleRefresh = useRefreshDashboard();
  const isRefresh = useRefreshHomeScreen(state => state.isRefresh);
  const [isPulled, setPulled] = useState(false);
  // The hooks stay above this return, because React needs the same hooks in the same order on each
  // render.
  if (!user) return null;

  // A disabled default number counts as none: the linking card appears and the bottom navigation
  // goes.
  const hasNumber = Boolean(user.defaultLinkedNumber) && !isNumberDisabled(user.defaultLinkedNumber);
  // While this is true the content is unmounted, so the dashboard's widgets mount afresh
  // afterwards.
  const isLoading = isPulled || isRefresh;

  // Called with true when a pull starts and false when it ends; the refresh is asked for at the
  // start alone.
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
        {!isLoading && (hasNumber ? <Dashboard /> : <AppletWidget_LinkYourNumber />)}
      </ZolvaSafeAreaView>
      {isLoading && <AppLoadingScreen blurBg />}
    </>
  );
}

function Dashboard() {
  const hasCampaigns = useFlag('FEATURE_NEW_DESIGN_CAMPAIGN_BANNER');
  const {msisdn, dashboardData} = useDataContext();
  // The effect below waits for this, so the player is not prepared while the first fetch is still
  // running.
  const hasAnswer = dashboardData.isFetched;

  // The loader of a pull shows for half a second: too short to fetch its player then.
  useEffect(() => (hasAnswer ? scheduleWhenIdle(prepareLottie) : undefined), [hasAnswer]);

  return (
    <>
      <DashboardDefaultNumber />
      <AppletWidget_Notifications_New />
      <BalancesCarousel />
      <BestOffers msisdn={msisdn} title="Best offers" />
      {hasCampaigns ? <CampaignBanners /> : <PromotionalBanners />}
    </>
  );
}
