/*
 * Plays the group that the route's index points to in the shared session list, then moves on by
 * swipe or to the next unviewed group. `Playlist` decides what is shown and marks groups as seen,
 * and `Player` animates one showing and reports its end. A group is marked before its successor is
 * looked up, since that search skips viewed groups. When no group is left, the screen goes back.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGlide} from '@/core/interaction/useGlide';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {ZolvaStories, type StoryPage, type SwipeDirection} from '@/design-system/ZolvaStories';
import {hexSunshine} from '@/design-tokens/palette';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {useBannerApi} from './api';
import {nextGroupOf, sessionStories, type SessionStory} from './sessionStories';
import {StoryPicture} from './StoryPicture';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    StoriesScreen: {params?: {index?: number}};
  }
}

const FLIP_TIME = 700;
const FADE_TIME = 500;
const SWIPE_DELAY = 100;

/** Plays one category of stories after another, until all have been seen. */
export function StoriesScreen({route}: ScreenProps<'StoriesScreen'>) {
  const isDarkMode = useIsDarkMode();
  // A missing index becomes NaN, which finds no group, so the playlist leaves at once. As the key,
  // the index starts a fresh playlist when the route gets another one.
  const index = Number(route.params?.params?.index);

  return (
    <ZolvaSafeAreaView bodyWrapper={false} showSideBar={false} barStyle={isDarkMode ? 'light-content' : 'dark-content'}>
      <View style={[styles.fill, {backgroundColor: inkOf(!isDarkMode)}]}>
        <Playlist key={index} first={sessionStories[index]} />
      </View>
    </ZolvaSafeAreaView>
  );
}

/** `turn` counts the showings, since a swipe can lead to the same group again. */
type Showing = {group?: SessionStory; turn: number; swipe?: SwipeDirection};

/**
 * `first` counts only at mounting; afterwards the state chooses the group.
 */
function Playlist({first}: {first?: SessionStory}) {
  const [{group, turn, swipe}, setShowing] = useState<Showing>({group: first, turn: 0});
  const msisdn = useDefaultMsisdn();
  const {getStoryViewStatus} = useBannerApi();
  const isFocused = useIsFocused();

  // Waits for focus, so that running out of groups while another screen is in front does not
  // navigate from there.
  useEffect(() => {
    if (!group && isFocused) goBackOrHome();
  }, [group, isFocused]);

  // The category is the lookup key because a refetch replaces the group objects, and a mark on an
  // old one would not reach the strip. The local mark comes first and stops a second report when
  // the group is left again. A group that the service already knows as seen is marked only
  // locally, and a failed report is dropped without disturbing the playback.
  function markViewed(seen: SessionStory) {
    // The strip may have made the list anew while this group played.
    const listed = sessionStories.find(other => other.storyCategory === seen.storyCategory) ?? seen;
    if (listed.viewed) return;
    listed.viewed = true;
    if (!seen.isRemoteStory || seen.isRemoteViewed) return;
    getStoryViewStatus({storyId: seen.title, msisdn, category: seen.storyCategory}).catch(() => {});
  }

  if (!group) return null;
  return (
    <Player
      key={turn}
      group={group}
      entersFrom={swipe === 'right' ? 'left' : 'right'}
      onSeen={() => markViewed(group)}
      onGone={direction =>
        setShowing({group: nextGroupOf(sessionStories, group, direction), turn: turn + 1, swipe: direction})
      }
    />
  );
}

/**
 * A story without a video is shown as an image even in a video group.
 */
const pagesOf = ({data, storyType}: SessionStory) =>
  data.map((story, id): StoryPage => ({
    id,
    storyType: story.video ? storyType : 'image',
    content: <StoryPicture story={story} />,
    bgBlurContent: story.image,
    data: story,
  }));

type PlayerProps = {
  group: SessionStory;
  entersFrom: 'left' | 'right';
  onSeen: () => void;
  onGone: (swipe?: SwipeDirection) => void;
};

/** One showing of a group: it flips in, and fades out when it has ended or was swiped away. */
function Player({group, entersFrom, onSeen, onGone}: PlayerProps) {
  // The pages are built once per showing, so redrawing during the animation hands over the same
  // list.
  const [pages] = useState(() => pagesOf(group));
  const [ending, setEnding] = useState<{swipe?: SwipeDirection}>();
  const flip = useGlide(0, FLIP_TIME, {from: entersFrom === 'left' ? -90 : 90, isNative: true});
  const opacity = useGlide(ending ? 0 : 1, FADE_TIME, {isNative: true});
  // The range is extended beyond its ends in a straight line, so the start value of -90 gives
  // "-90deg" and the page can flip in from either side.
  const rotateY = flip.interpolate({inputRange: [0, 90], outputRange: ['0deg', '90deg']});
  const leave = useEffectEvent(onGone);

  // A finished group waits out its 500 ms fade, while a swiped one makes room after 100 ms. The
  // cleanup cancels the change if the screen closes first.
  useEffect(() => {
    const timer = ending && setTimeout(() => leave(ending.swipe), ending.swipe ? SWIPE_DELAY : FADE_TIME);
    return () => clearTimeout(timer);
  }, [ending]);

  // The first ending wins: returning `before` leaves the state untouched, so a later call neither
  // restarts the timer nor changes the direction.
  function showNextStory(swipe?: SwipeDirection) {
    onSeen();
    setEnding(before => before ?? {swipe});
  }

  return (
    <Animated.View style={[styles.fill, {opacity, transform: [{perspective: 1200}, {rotateY}]}]}>
      <ZolvaStories
        storiesList={pages}
        pageTitle={group.pageTitle}
        autoStop
        onSwipeXEndEnabled
        showNavGuide
        shareStory
        showCTA
        closeIcon
        contentOffset={45}
        progressColor={hexSunshine}
        fullScreen={false}
        onEnd={showNextStory}
        onSwipeXEnd={showNextStory}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1, overflow: 'hidden'}});
