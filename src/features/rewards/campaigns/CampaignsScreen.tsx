import {createElement, useEffect, useEffectEvent, useMemo, type ComponentType} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';
import {
  campaignsDefaultList,
  getActiveCampaignScreen,
  type CampaignEntry,
  type ICampaignScreens,
} from '@/core/defaults/campaigns';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigateByName} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack} from '@/core/navigation/useGoBack';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {setViewUnderOverlay} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {useViewState} from '@/core/stores/useViewState';
import {hexRaven} from '@/design-tokens/palette';
import {BetaBannerCampaignScreen} from './BetaBannerCampaignScreen';
import {CreateOrvaneIDCampaignScreen} from './CreateOrvaneIDCampaignScreen';
import type {CampaignPageProps} from './pageParts';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    CampaignsScreen: {screen?: string};
  }
}

const pages: Record<ICampaignScreens, ComponentType<CampaignPageProps>> = {
  BetaBannerCampaignScreen,
  CreateOrvaneIDCampaignScreen,
};

/** Shows the campaign that the route names, or else the first one not yet seen. */
export function CampaignsScreen({route}: ScreenProps<'CampaignsScreen'>) {
  const id = route.params?.screen;
  // Kept, since closing raises the count by which an unnamed campaign is chosen.
  const campaign = useMemo(() => getActiveCampaignScreen(id), [id]);
  const isSignedIn = useAppStore(state => state.appStoreZust.isUserLoggedIn);
  const goBack = useGoBack();

  function leave() {
    // In this view state the campaign has a navigator to itself, with nothing to go back to.
    if (useViewState.getState().viewState === 'campaign') setViewUnderOverlay(isSignedIn ? 'root' : 'loginRegister');
    else goBack();
  }

  const close = useGuardedAction(async () => {
    if (!campaign) return;
    await countView(campaign);
    if (isSignedIn && campaign.returningViewState === 'loginRegister') leave();
    else goOnFrom(campaign);
  });

  const leaveEmptyHanded = useEffectEvent(leave);
  useEffect(() => {
    if (!campaign) leaveEmptyHanded();
  }, [campaign]);

  return (
    <View style={[styles.host, {backgroundColor: campaign?.themeColor ?? hexRaven}]}>
      <StatusBar barStyle="light-content" />
      {campaign && createElement(pages[campaign.screen], {closeCampaignScreenEvent: close})}
    </View>
  );
}

async function countView(campaign: CampaignEntry) {
  for (const row of campaignsDefaultList) if (row.screen === campaign.screen) row.viewedCount += 1;
  await appStorage({key: STORAGE_KEY.CAMPAIGNS, type: 'setItem', value: campaignsDefaultList});
  void useAppStore.getState().updateAppStore();
}

function goOnFrom({returningViewState, returningStack, returningScreen, returningScreenParams: params}: CampaignEntry) {
  if (!returningScreen) return;
  // No navigator holds the older landing any more.
  const screen = returningScreen === 'LoginRegisterScreen' ? 'RegistrationScreen' : returningScreen;
  setViewUnderOverlay(returningViewState);
  // The main navigator exists only after the next drawing.
  setTimeout(() =>
    returningStack ? navigateByName(returningStack, {screen, params}) : navigateByName(screen, params),
  );
}

const styles = StyleSheet.create({host: {flex: 1, overflow: 'hidden'}});
