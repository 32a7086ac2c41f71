/*
 * Stacks all pages on top of each other and fades in the one whose index `useStoryScreen` gives.
 * Touches land in three zones: the outer two step, the middle one holds and swipes. Holding,
 * sharing and leaving the screen all write the one `pause` state, which together with the app's
 * state stops the clock of the page. Title, buttons and guide are drawn after the zones and so lie
 * above them.
 */
import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent, useState} from 'react';
import {Animated, AppState, Pressable, StatusBar, StyleSheet, View, type StatusBarStyle} from 'react-native';
import {sentenceCaseStyle} from '@/core/format/text';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {log} from '@/core/log';
import {goBackOrHome, navigateByName} from '@/core/navigation/navigationRef';
import {ownsDrags} from '@/platform/pointer';
import {share} from '@/platform/sharing';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {useSafeInsets} from '../theme/useSafeInsets';
import {ZolvaButton} from '../ZolvaButton';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {NavigationGuide, PausePill} from './Overlays';
import {ProgressBar} from './ProgressBar';
import {sharingOf, storyTargetOf, type StoryPage} from './story';
import {StoryItemView} from './StoryItemView';
import {useStoryScreen} from './useStoryScreen';
import {useSwipe, type SwipeDirection} from './useSwipe';

export type {Story, StoryPage} from './story';
export type {SwipeDirection};

export type ZolvaStoriesProps = {
  /** To play another list from its start, give the player another `key`. */
  storiesList: readonly StoryPage[];
  /** Draws under a transparent status bar. On by default. */
  fullScreen?: boolean;
  barStyle?: StatusBarStyle;
  /** The window's height by default. */
  height?: number;
  showProgress?: boolean;
  progressColor?: string;
  showNavGuide?: boolean;
  showCTA?: boolean;
  shareStory?: boolean;
  pageTitle?: string;
  /**
   * Also moves the content of an image page down, from 16 to 32 below the top inset.
   */
  closeIcon?: boolean;
  /** The colour of the title and the close icon. */
  customThemeColor?: string;
  /** A page without a period of its own lasts a hundred times this many milliseconds. */
  duration?: number;
  /**
   * Added to the top margin of an image page's content; custom and video pages are placed by their
   * own styles.
   */
  contentOffset?: number;
  /** Stops after the last page and calls `onEnd`, once, instead of starting again. */
  autoStop?: boolean;
  onEnd?: () => void;
  /** The player follows a sideways drag. */
  onSwipeXEndEnabled?: boolean;
  /**
   * Called on release after a drag of at least 45, whether or not `onSwipeXEndEnabled` lets the
   * player follow the finger.
   */
  onSwipeXEnd?: (direction: SwipeDirection) => void;
};

/** Held by a finger or the share sheet, a video plays on; while another screen is in front, nothing does. */
type Pause = 'none' | 'held' | 'away';

/** Plays story pages over the whole window. */
export function ZolvaStories(props: ZolvaStoriesProps) {
  const {storiesList: pages, fullScreen = true, showProgress = true, duration = 50, contentOffset = 0} = props;
  const isDarkMode = useIsDarkMode();
  const insets = useSafeInsets();
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const [pause, setPause] = useState<Pause>('none');
  // Kept apart from `pause`, so that coming back to the app does not lift a pause that has another
  // reason.
  const isAppCovered = useIsAppCovered();

  // A missing, zero, negative or unreadable duration fails the comparison, since `NaN > 0` is
  // false, and falls back to the default. A numeric string such as '100' counts as 100.
  const periods = pages.map(({data}) => (Number(data?.duration) > 0 ? Number(data?.duration) : duration));
  const player = useStoryScreen({
    periods,
    isPaused: pause !== 'none' || isAppCovered,
    autoStop: props.autoStop,
    onEnd: props.onEnd,
  });
  // Undefined for an empty list, hence the optional chaining until the early return below.
  const page = pages[player.currentIndex];
  const isVideo = !!page?.data?.video;

  const hold = (isHeld: boolean) => setPause(isHeld ? 'held' : 'none');
  const swipe = useSwipe({onHold: hold, onSwipe: props.onSwipeXEnd});

  // Coming back to a video starts a new run at the first page of the list, while other pages go on
  // with the time they had left. `pause` still holds the value from before the return when it is
  // compared.
  useFocusChange(isFocused => {
    if (isFocused && isVideo && pause === 'away') player.onStoryRestart();
    setPause(isFocused ? 'none' : 'away');
  });

  // Has to stay below the hooks, which must run in the same order on each render, even when there
  // is nothing to show.
  if (!page) return null;

  // Wraps a step so that it also ends a pause; otherwise the new page would stand still. On the
  // first page Previous moves nowhere but still resumes play.
  const step = (go: () => void) => () => {
    setPause('none');
    go();
  };

  // The pause is set before navigating, so the clock stops even if the blur event comes late. A
  // focus event, a step or a released hold lifts it.
  const followLink = () => {
    setPause('away');
    navigateByName(...storyTargetOf(page));
  };

  // A video page is not held, so its clock runs on behind the sheet. Catching the error before the
  // last line makes sure that a sheet which fails to open does not leave the page paused.
  const shareStory = async () => {
    if (!isVideo) hold(true);
    await share(sharingOf(page.data)).catch(error => log.warn('The share sheet did not open:', error));
    if (!isVideo) hold(false);
  };

  // A given height does not include the top inset: 600 with an inset of 40 makes 640. Zero counts
  // as not given.
  const height = props.height ? props.height + insets.top : windowHeight;
  return (
    <Animated.View
      style={[
        styles.player,
        {height, backgroundColor: inkOf(!isDarkMode)},
        props.onSwipeXEndEnabled && swipe.following,
      ]}>
      {fullScreen && <StatusBar translucent backgroundColor="transparent" barStyle={props.barStyle} />}
      {pages.map((each, index) => (
        <StoryItemView
          key={index}
          page={each}
          isCurrent={index === player.currentIndex}
          isNear={index <= player.currentIndex + 1 || index === pages.length - 1}
          isVideoPaused={pause === 'away'}
          contentTop={insets.top + (props.closeIcon ? 32 : 16) + contentOffset}
        />
      ))}

      <View style={[styles.zones, {top: insets.top + 110}]}>
        <Pressable role="button" aria-label="Previous story" onPress={step(player.goBack)} style={styles.back} />
        <View testID="stories-hold" {...swipe.handlers} style={styles.centre} />
        <Pressable role="button" aria-label="Next story" onPress={step(player.goForward)} style={styles.forward} />
      </View>

      <View style={[styles.top, {top: insets.top}]}>
        {showProgress && (
          <ProgressBar
            count={pages.length}
            currentIndex={player.currentIndex}
            progress={player.progress}
            progressColor={props.progressColor}
          />
        )}
        {(!!props.pageTitle || props.closeIcon) && <TitleRow {...props} />}
        <PausePill isShown={pause === 'away' || (pause === 'held' && !isVideo)} />
      </View>

      <View style={[styles.bottom, {bottom: insets.bottom + 8}]}>
        {props.showCTA && !!page.data?.link && (
          <ZolvaButton align="center" text={sentenceCaseStyle(page.data.link_text) || 'View'} onPress={followLink} />
        )}
      </View>
      {props.shareStory && (
        <View style={[styles.share, {bottom: insets.bottom + 8}]}>
          <ZolvaButton
            type="circle"
            icon="Share"
            bgOpacity
            bgOpacityDarkContext
            maxWidth={false}
            onPress={shareStory}
          />
        </View>
      )}
      {props.showNavGuide && <NavigationGuide />}
    </Animated.View>
  );
}

/**
 * Gets all of the player's props. The title's box takes the free width even without text, which
 * keeps the icon at the right edge.
 */
function TitleRow({pageTitle, customThemeColor}: ZolvaStoriesProps) {
  return (
    <View style={styles.titleRow}>
      <View style={styles.title}>
        <ZolvaText customSize={20} numberOfLines={1} colorFixed={customThemeColor}>
          {pageTitle}
        </ZolvaText>
      </View>
      <ZolvaIcon icon="Close" customSize={20} customColor={customThemeColor} onPress={goBackOrHome} />
    </View>
  );
}

/** Android's share sheet answers as soon as it opens, so only the app's state tells when it has gone. */
function useIsAppCovered() {
  const [isCovered, setCovered] = useState(false);
  useEffect(() => {
    // Every state but 'active' counts as covered, including the 'inactive' that iOS reports during
    // a transition.
    const listener = AppState.addEventListener('change', state => setCovered(state !== 'active'));
    return () => listener.remove();
  }, []);
  return isCovered;
}

function useFocusChange(onChange: (isFocused: boolean) => void) {
  const screen = useContext(NavigationContext);
  // The callback is new on each render and reads the current `pause` and page. As an effect event
  // it stays fresh without subscribing again each time.
  const changed = useEffectEvent(onChange);

  useEffect(() => {
    const stops = [
      screen?.addListener('focus', () => changed(true)),
      screen?.addListener('blur', () => changed(false)),
    ];
    // Outside a navigator there is no context and nothing to stop, so both entries may be
    // undefined.
    return () => stops.forEach(stop => stop?.());
  }, [screen]);
}

/**
 * The zones share the width as 15 to 65 to 20: at 400 that is 60, 260 and 80. With 'box-none' the
 * empty parts of the top and bottom layers let touches through to them.
 */
const styles = StyleSheet.create({
  player: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 999, overflow: 'hidden'},
  zones: {position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row'},
  back: {flex: 15},
  centre: {flex: 65, ...ownsDrags('both')},
  forward: {flex: 20},
  top: {position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none'},
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingTop: 16, paddingHorizontal: 20},
  title: {flex: 1},
  bottom: {position: 'absolute', left: 80, right: 80, pointerEvents: 'box-none'},
  share: {position: 'absolute', right: 24},
});
