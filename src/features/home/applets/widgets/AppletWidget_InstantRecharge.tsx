/*
 * Lets the user buy a stored favourite by dragging a handle along a track, or invites to choose
 * one when none is stored. The newest favourite goes to the slider, which measures its track,
 * follows the finger and starts the purchase when the handle is let go far enough along. The
 * buying state then comes back from useSwipeToBuy: it blocks further swipes, hides the favourite's
 * panel and holds the handle at the far end. When it ends, the handle springs back to the start.
 */
import {useEffect, useMemo, useState, type ReactNode} from 'react';
import {Animated, Pressable, StyleSheet, View} from 'react-native';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate} from '@/core/navigation/navigationRef';
import {FormatText} from '@/design-system/FormatText';
import {useIsDarkMode} from '@/design-system/theme';
import {RAVEN} from '@/design-system/theme/colors';
import {ZolvaAnimatedToScreen} from '@/design-system/ZolvaAnimatedToScreen';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaText} from '@/design-system/ZolvaText';
import {getAllCatalogueItems, useInstantRechargeFetch, type InstantRechargeFavourite} from '@/features/buy';
import {useNativeDriver} from '@/platform/animation';
import {Pan, type Point} from '../Pan';
import {useTravel, type Motion} from '../useTravel';
import type {AppletWidgetProps} from '../widgetFrame';
import {AppletPicture} from './AppletCard';
import {FavouritePanel} from './FavouritePanel';
import {useSwipeToBuy} from './useSwipeToBuy';

/**
 * The handle's face is 70 - 2 * 4 = 62 high, the same as the settings picture. The track reaches
 * the inset of 4 with 3 of padding and 1 of border, so a change of border width has to be matched
 * in the padding.
 */
const HEIGHT = 70;
const INSET = 4;
const HANDLE_WIDTH = 140;
const SETTINGS_WIDTH = 54;
/** How much of its way along the track the handle must have gone for a release to buy. */
const BUYING_SHARE = 0.6;

const spring: Motion = (value, toValue) =>
  Animated.spring(value, {toValue, damping: 50, stiffness: 600, isInteraction: false, useNativeDriver});

const tracks = {
  light: {backgroundColor: '#DDE1E3', borderColor: '#C9CFD2'},
  dark: {backgroundColor: '#171B1E', borderColor: '#363F45'},
};

/** The newest favourite, read again whenever one was saved. */
function useFavourite() {
  // The value itself means nothing here; its change is what makes the effect run again.
  const signal = useInstantRechargeFetch(state => state.instantRechargeFetch);
  const [favourite, setFavourite] = useState<InstantRechargeFavourite>();
  // An empty list leaves the favourite as it was. The void matters: without it the effect would
  // return a promise, where React expects a cleanup function or nothing.
  useEffect(() => void getAllCatalogueItems().then(([newest]) => newest && setFavourite(newest)), [signal]);
  return favourite;
}

/** Buys the favourite bundle or airtime with a swipe; without a favourite it invites to choose one. */
export function AppletWidget_InstantRecharge({iconAddRemove}: AppletWidgetProps) {
  const favourite = useFavourite();
  const isDarkMode = useIsDarkMode();
  const settings = usePressDelay(() =>
    navigate('RechargeStack', {screen: 'InstantRechargeEditScreen', params: {isNew: false}}),
  );

  return (
    <View style={styles.row}>
      {favourite && (
        <Pressable
          role="button"
          aria-label="Change your favourite bundle"
          onPress={() => settings.press()}
          style={settings.pressed && styles.pressed}>
          <AppletPicture name={isDarkMode ? 'SettingsBtnDark' : 'settingsBtn'} style={styles.settings} />
        </Pressable>
      )}
      <ZolvaAnimatedToScreen
        navStack="RechargeStack"
        navScreen="InstantRechargeScreen"
        canNavigate={!iconAddRemove}
        style={[styles.track, tracks[isDarkMode ? 'dark' : 'light']]}>
        {favourite ? (
          <Slider favourite={favourite} isEnabled={!iconAddRemove} />
        ) : (
          <Handle above="Select your favourite bundle for">
            <FormatText styles={['extraBold']} colorFixed={RAVEN}>
              Instant
            </FormatText>
            {' Recharge.'}
          </Handle>
        )}
      </ZolvaAnimatedToScreen>
    </View>
  );
}

function Slider({favourite, isEnabled}: {favourite: InstantRechargeFavourite; isEnabled: boolean}) {
  const {buy, isBuying} = useSwipeToBuy();
  // A first guess for the frame before layout: a window 390 wide gives 390 - 32 - 54 = 304. The
  // measured width replaces it, except a width of 0, which is ignored.
  const [width, setWidth] = useState(() => useAppDimensions.getState().appDimensions.width - 32 - SETTINGS_WIDTH);
  // Created once and kept across renders, so a new render during a drag does not lose the finger's
  // position.
  const [finger] = useState(() => new Animated.ValueXY());
  const [isHeld, setHeld] = useState(false);
  // The distance the handle can travel. A width of 304 gives 304 - 140 = 164, so a release buys
  // from 0.6 * 164 = 98.4 on: 98 is too short and 99 is enough. The minimum of 1 keeps the range
  // below from collapsing or running backwards on a very narrow track.
  const way = Math.max(width - HANDLE_WIDTH, 1);
  // Input and output are the same, so only the clamp has an effect: the handle stops at either end
  // though the finger goes on. It is rebuilt only when the distance changes.
  const drag = useMemo(
    () => ({x: finger.x.interpolate({inputRange: [0, way], outputRange: [0, way], extrapolate: 'clamp'}), y: finger.y}),
    [finger, way],
  );
  // Where the handle rests when it is not held. A swipe that is too short leaves this at 0, so the
  // handle returns to the start.
  const place = {x: isBuying ? way : 0, y: 0};
  const [sideways] = useTravel({place, drag, grip: isHeld ? 'held' : undefined, motion: spring});
  // Checked in two places, because the accessibility action starts a purchase without going
  // through the pan and would otherwise work in edit mode or during a purchase.
  const canBuy = isEnabled && !isBuying;

  // A release that brings no point only lets go of the handle. The finger's own distance is
  // compared, not the clamped one, which makes no difference at the threshold, and a drag to the
  // left is negative and never buys.
  function release(gone?: Point) {
    setHeld(false);
    if (gone && gone.x >= BUYING_SHARE * way) void buy(favourite);
  }

  return (
    <View style={styles.slider} onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setWidth(layout.width)}>
      {!isBuying && <FavouritePanel favourite={favourite} />}
      <Pan
        testID="instant-recharge-handle"
        drag={finger}
        enabled={canBuy}
        activeOffsetX={[-8, 8]}
        touchAction="pan-y"
        onStart={() => setHeld(true)}
        onEnd={release}>
        <Animated.View
          accessible
          aria-label="Instant Recharge. Swipe right to buy."
          accessibilityActions={[{name: 'buy', label: 'Buy'}]}
          onAccessibilityAction={() => canBuy && void buy(favourite)}
          style={[styles.handle, {transform: [sideways]}]}>
          <Handle above="Instant" isBold>
            Recharge
          </Handle>
        </Animated.View>
      </Pan>
    </View>
  );
}

function Handle({above, isBold, children}: {above: string; isBold?: boolean; children: ReactNode}) {
  return (
    <ZolvaCard
      gradientBg="sunrise1"
      customBorderRadius={20}
      maxWidth={false}
      padding={false}
      shadow={false}
      hitStateBg={false}
      pressable={false}>
      <View style={styles.face}>
        <AppletPicture name="quickRecharge" style={styles.bolt} />
        <View style={styles.words}>
          <ZolvaText bold={isBold} colorFixed={RAVEN}>
            {above}
          </ZolvaText>
          <ZolvaText colorFixed={RAVEN}>{children}</ZolvaText>
        </View>
        <AppletPicture name="quickRechargeHandle" style={styles.grip} />
      </View>
    </ZolvaCard>
  );
}

/**
 * The handle lies over the slider's left end, outside the flow, so the slider's left padding of
 * 140 + 4 keeps the favourite's panel clear of it.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  settings: {width: SETTINGS_WIDTH, height: 62},
  pressed: {opacity: 0.64},
  track: {flex: 1, height: HEIGHT, padding: INSET - 1, borderRadius: 24, borderWidth: 1},
  slider: {flex: 1, justifyContent: 'center', paddingLeft: HANDLE_WIDTH + INSET},
  handle: {position: 'absolute', top: 0, left: 0, width: HANDLE_WIDTH},
  face: {flexDirection: 'row', alignItems: 'center', gap: 6, height: HEIGHT - 2 * INSET, paddingHorizontal: 8},
  bolt: {width: 34, height: 34},
  words: {flex: 1},
  grip: {width: 12, height: 28},
});
