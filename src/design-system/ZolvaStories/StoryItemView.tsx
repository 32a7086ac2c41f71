import {Image} from 'expo-image';
import {memo} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {findImage} from '@/design-tokens/images';
import {InlineVideo} from '@/platform/inlineVideo';
import {useIsDarkMode} from '../theme';
import {isAddress, type StoryPage} from './story';

type StoryItemViewProps = {
  page: StoryPage;
  isCurrent: boolean;
  /** Pages further ahead wait with their pictures, so that the first one arrives first. */
  isNear: boolean;
  isVideoPaused: boolean;
  contentTop: number;
};

const pictureOf = (reference?: string) => (isAddress(reference) ? {uri: reference} : findImage(reference));

export const StoryItemView = memo(function StoryItemView({
  page,
  isCurrent,
  isNear,
  isVideoPaused,
  contentTop,
}: StoryItemViewProps) {
  const {storyType, content, data} = page;
  const isDarkMode = useIsDarkMode();
  const opacity = useGlide(isCurrent ? 1 : 0, 1000, {from: 0, isNative: true});

  const blurred = isNear && pictureOf(page.bgBlurContent);
  const picture = isNear && storyType === 'image' && pictureOf(page.bgContent);
  // The light theme's black title must be readable on a dark picture too.
  const blurOpacity = isDarkMode ? 0.8 : 0.5;

  return (
    <Animated.View
      aria-hidden={!isCurrent}
      style={[StyleSheet.absoluteFill, {opacity, pointerEvents: isCurrent ? 'auto' : 'none'}]}>
      {!!blurred && (
        <Image
          accessibilityLabel=""
          source={blurred}
          blurRadius={90}
          style={[StyleSheet.absoluteFill, {opacity: blurOpacity}]}
        />
      )}
      {!!picture && <Image accessibilityLabel="" source={picture} style={StyleSheet.absoluteFill} />}
      {storyType === 'image' && <View style={{flex: 1, marginTop: contentTop}}>{content}</View>}
      {storyType === 'custom' && <View style={styles.custom}>{content}</View>}
      {/* Only the page on show may play: the others would be heard. */}
      {storyType === 'video' && isCurrent && !!data?.video && (
        <View style={styles.video}>
          <InlineVideo address={data.video} poster={data.image ?? undefined} isPaused={isVideoPaused} />
        </View>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  custom: {top: '5%'},
  // The video covers its box: across a wide window only a strip of it would be left.
  video: {top: '35%', height: '30%', width: '100%', maxWidth: 480, alignSelf: 'center'},
});
