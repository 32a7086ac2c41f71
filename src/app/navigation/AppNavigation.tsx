/*
 * Decides what fills the app and hosts the navigation container for it. Nothing but the dimensions
 * component renders until the session is valid; then a needed update takes precedence over the
 * screens. The screens live in one of two containers, campaign or main, which share one navigation
 * ref and one set of tracking callbacks. Those callbacks read the focused route from the ref,
 * compare it with the last one reported and pass on the changes.
 */
import {DefaultTheme, NavigationContainer} from '@react-navigation/native';
import {useEffect, useLayoutEffect, useRef} from 'react';
import {LogBox, StyleSheet, View} from 'react-native';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {getActiveCampaignScreen} from '@/core/defaults/campaigns';
import {noteMovement} from '@/core/interaction/movement';
import {UseAppDimensions} from '@/core/layout/useAppDimensions';
import {getFriendlyName} from '@/core/navigation/getFriendlyName';
import {goBack, navigationRef} from '@/core/navigation/navigationRef';
import {STORAGE_KEY} from '@/core/storage/keys';
import {storage} from '@/core/storage/storage';
import {useViewUnderOverlay} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {useSession} from '@/core/stores/useSession';
import {useIsDarkMode} from '@/design-system/theme';
import {ofMode} from '@/design-tokens/modes';
import {gradientBodyDark, gradientBodyLight, hexRaven} from '@/design-tokens/palette';
import {onUnclaimedBackKey} from '@/platform/backKey';
import {monitoring} from '@/platform/monitoring';
import {deepLinkAddListener} from '@/shell/deepLinks/deepLinkListener';
import {AppRootFullScreen} from '@/shell/overlays/AppRootFullScreen';
import {ForceActionScreen} from '@/shell/updates/ForceActionScreen';
import {useNeedsUpdate} from '@/shell/updates/updateChecks';
import {linking} from './linking';
import {CampaignStack, RootStack} from './stacks';

// The web view's "I agree" is a function among its parameters. That only harms a state that is stored or written into
// an address, and ours is neither.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/**
 * The colours are spread a second time because the outer spread is shallow: a bare `colors:
 * {background}` would drop all the other default colours.
 */
const themeOn = (background: string) => ({...DefaultTheme, colors: {...DefaultTheme.colors, background}});

const looks = {
  light: {ground: gradientBodyLight, theme: themeOn(gradientBodyLight)},
  dark: {ground: hexRaven, theme: themeOn(gradientBodyDark)},
};

const documentTitle = {
  // A title of "Settings" gives "Settings · Orvane"; a missing or empty title gives the bare app
  // name.
  formatter: (options?: {title?: string}) => (options?.title ? `${options.title} · Orvane` : 'Orvane'),
};

/** Chooses what the app shows: nothing yet, the update prompt, or the screens. */
export function AppNavigation() {
  const isSessionValid = useSession(state => state.isSessionValid);
  const needsUpdate = useNeedsUpdate();

  // Before the container's effects: in the browser they rewrite the address that launched the app.
  useLayoutEffect(deepLinkAddListener, []);
  // Whatever the subscription returns becomes the cleanup of the effect, so keep the arrow without
  // braces.
  useEffect(() => onUnclaimedBackKey(goBack), []);

  return (
    <>
      <UseAppDimensions />
      {isSessionValid && (needsUpdate ? <ForceActionScreen action="forceUpdates" /> : <Screens />)}
    </>
  );
}

function Screens() {
  const isCampaignAsked = useViewUnderOverlay() === 'campaign';
  const isUserLoggedIn = useAppStore(state => state.appStoreZust.isUserLoggedIn);
  const {ground, theme} = ofMode(looks, useIsDarkMode());
  const tracking = useScreenViewTracking();

  // Runs on mount and again at each login or logout, so the stored timeout flag is false at the
  // start of either state.
  useEffect(() => storage.set(STORAGE_KEY.USER_SESSION_TIMEOUT, false), [isUserLoggedIn]);

  const targetViewState = isUserLoggedIn ? 'root' : 'loginRegister';
  // A campaign shows when the overlay asks for it or when its target matches the login state.
  // Logged out, the target state is "loginRegister", so an active campaign aimed at "root" leaves
  // the main screens in place. With no active campaign the left side is undefined and matches
  // neither state.
  if (isCampaignAsked || getActiveCampaignScreen()?.targetViewState === targetViewState) {
    // The differing keys make React unmount one container before the other takes over the shared
    // ref, so no navigation state carries across. This container gets no linking, so the campaign
    // neither reads nor writes the browser address.
    return (
      <View key="campaign" style={[styles.fill, {backgroundColor: hexRaven}]}>
        <NavigationContainer ref={navigationRef} documentTitle={documentTitle} {...tracking}>
          <CampaignStack />
          <AppRootFullScreen />
        </NavigationContainer>
      </View>
    );
  }
  return (
    <View key="main" style={[styles.fill, {backgroundColor: ground}]}>
      <NavigationContainer
        ref={navigationRef}
        linking={linking}
        theme={theme}
        documentTitle={documentTitle}
        {...tracking}>
        <RootStack isUserLoggedIn={isUserLoggedIn} />
        <AppRootFullScreen />
      </NavigationContainer>
    </View>
  );
}

/** Reports one screen view for each change of the focused route; a change of its parameters is none. */
function useScreenViewTracking() {
  // A ref, since writing it must not cause a render. It belongs to the parent of both containers
  // and so outlives a switch between them.
  const lastTracked = useRef<string>(undefined);

  function handleNavStateChange() {
    // Stands before the early return, so a change of parameters alone still counts as movement.
    noteMovement();
    const name = navigationRef.getCurrentRoute()?.name;
    // Only the latest name is kept: focusing A, A, B, A reports A, B, A. There is no name while
    // the container has no current route.
    if (!name || name === lastTracked.current) return;
    lastTracked.current = name;
    trackScreenView(getFriendlyName(name));
    monitoring.trackScreen(name);
  }

  function handleNavReady() {
    // A newly mounted container must report its first screen even if the previous one ended on a
    // route of the same name.
    lastTracked.current = undefined;
    handleNavStateChange();
  }

  return {onReady: handleNavReady, onStateChange: handleNavStateChange};
}

const styles = StyleSheet.create({fill: {flex: 1}});
