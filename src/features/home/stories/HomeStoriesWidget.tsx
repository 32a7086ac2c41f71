/*
 * Fetches the stories for the user's number, groups them by category and draws a row of tiles that
 * open the stories screen. The groups also go into the shared session list, from which that screen
 * plays by index and in which it marks what was seen. Both sides hold the same objects, so a mark
 * shows here at the next drawing without a new request. A fading cover stands in during a first
 * load.
 */
import {useIsFocused} from '@react-navigation/native';
import {keepPreviousData, useQuery} from '@tanstack/react-query';
import {memo, useEffect, useEffectEvent, useMemo, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {AnimationOptimization} from '@/core/device/deviceTier';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGlide} from '@/core/interaction/useGlide';
import {PEARL} from '@/design-system/theme/colors';
import {ZolvaAnimatedToScreen} from '@/design-system/ZolvaAnimatedToScreen';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';
import {appHomeScreenLoadingContent} from '../applets/appHomeScreenLoadingContent';
import {FadingCover} from '../applets/FadingCover';
import type {AppletWidgetProps} from '../applets/widgetFrame';
import {useBannerApi} from './api';
import {groupsOf, setSessionStories, unviewedFirst, type SessionStory} from './sessionStories';

/**
 * Shared by the widget's box, the waiting strip and the tiles, so the row keeps its height when
 * the cover gives way to them.
 */
const HEIGHT = 120;
const TILE_WIDTH = 83;
const ROW = {microCol: true, scrollEnabled: true, navigationTicker: false, colMinWidth: TILE_WIDTH};

export function AppletWidget_Stories({onPress}: AppletWidgetProps) {
  return (
    <View style={styles.box}>
      <HomeStoriesWidget onNoData={() => onPress?.('addApplet')} />
    </View>
  );
}

/** One tile for each category of stories. In spite of its name, `onNoData` tells that an answer has brought some. */
export const HomeStoriesWidget = memo(function Strip({onNoData}: {onNoData?: () => void}) {
  const {msisdn, userEnabled, dashboardData} = useDataContext();
  const {getStoresQuery} = useBannerApi();
  const dashboard = dashboardData.data;
  // The dashboard is part of the key, so a changed one asks again. The previous tiles stay up
  // meanwhile, and `isLoading` stays false as long as there is such earlier data.
  const {data, isLoading} = useQuery({
    queryKey: [`storiesData${msisdn}`, dashboard],
    // The assertion holds because `enabled` keeps the query from running without a dashboard.
    queryFn: () => getStoresQuery(dashboard!),
    enabled: userEnabled && msisdn !== '' && !!dashboard,
    placeholderData: keepPreviousData,
  });
  // Keeps the value of the first drawing. A strip that mounts with cached stories, or before the
  // query is enabled, therefore never shows the cover later.
  const [startedLoading] = useState(isLoading);
  // The memo protects the marks: `groupsOf` sets `viewed` to false, so building the groups anew at
  // a mere redraw would turn seen tiles back to new and refill the shared list.
  const groups = useMemo(() => groupsOf(data), [data]);
  // Calls the latest `onNoData` without making it a dependency. The widget passes a new function
  // at each drawing, which would otherwise run the effect again.
  const tellOfStories = useEffectEvent(() => onNoData?.());

  // The stories screen marks the groups in place, so the strip is drawn again when the user returns from there.
  useIsFocused();

  // Empty groups are stored too, which clears out old ones, but they are not reported.
  useEffect(() => {
    setSessionStories(groups);
    if (groups.length > 0) tellOfStories();
  }, [groups]);

  const isWaiting = startedLoading && isLoading;
  return (
    <View style={isWaiting && styles.box}>
      {groups.length > 0 && <Tiles groups={unviewedFirst(groups)} />}
      <FadingCover isShown={isWaiting} fadeTime={500} label="Loading stories">
        <ZolvaGrid {...ROW}>
          {[0, 1, 2, 3, 4].map(place => (
            <View key={place}>{appHomeScreenLoadingContent(115, 85, true)}</View>
          ))}
        </ZolvaGrid>
      </FadingCover>
    </View>
  );
});

/**
 * Mounted only once there are groups, so the fade from 0 starts with the tiles. `index` is the
 * place in the shared list and not in the sorted row: if group 0 is seen, the row reads 1, 2, 0
 * and its first tile still opens group 1.
 */
function Tiles({groups}: {groups: SessionStory[]}) {
  const opacity = useGlide(1, AnimationOptimization.getAnimationDuration(), {from: 0, isNative: true});
  return (
    <Animated.View style={[styles.box, {opacity}]}>
      <ZolvaGrid {...ROW}>
        {groups.map(({index, title, imgBg, viewed}) => (
          <ZolvaAnimatedToScreen
            key={index}
            navScreen="StoriesScreen"
            navParams={{index}}
            aria-label={`${title || 'Story'}, ${viewed ? 'seen' : 'new'}`}>
            <ZolvaCard
              cardStyleStory
              width={TILE_WIDTH}
              minHeight={116}
              customPadding={8}
              paddingVerticalCustom={16}
              title={title}
              titleBold
              titleFontSize={12}
              customFontColor={PEARL}
              alignJustifyContent="flex-end"
              imgBg={imgBg}
              overlay
              blurBg
              blurBgRadius={7}
              blurCenterIcon
              icon="ChevronRightSolid"
              iconSize={15}
              shadow={false}
              border={false}
              borderRadiusLarge={false}
              cardBorderLg={!viewed}
              contentLoading={!title}
            />
          </ZolvaAnimatedToScreen>
        ))}
      </ZolvaGrid>
    </Animated.View>
  );
}

const styles = StyleSheet.create({box: {height: HEIGHT}});
