import {Image} from 'expo-image';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {BANNER_RATIO} from '@/component-package/ZdsBanner';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsText} from '@/component-package/ZdsText';
import type {Banner} from '@/core/api/records/applets';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {imageAssets} from '@/design-tokens/images';
import {hexPearl} from '@/design-tokens/palette';
import {navigateToScreen} from '../navigateToScreen';
import {BannerFrame} from './BannerFrame';

/** The first of the operator's banners alone, if it names a picture. */
export function PromotionalBanners() {
  const banner = useDataContext().banners.data?.[0];
  const picture = textOf(banner?.image_url).trim();
  const [failed, setFailed] = useState<string>();
  const openBanner = useGuardedAction((record: Banner) => void navigateToScreen(record));
  if (!banner || !picture) return null;

  const [title, subtitle, buttonTitle] = [banner.title, banner.subtitle, banner.button_title].map(textOf);
  const open = () => void openBanner(banner);

  // The banner's touch area lies under the content, not around it: a button cannot hold another.
  return (
    <BannerFrame>
      <View style={styles.banner}>
        <Pressable
          role="button"
          aria-label={title || subtitle || 'Offer'}
          style={StyleSheet.absoluteFill}
          onPress={open}>
          <Image
            source={picture.includes('https') && picture !== failed ? {uri: picture} : imageAssets.defaultBanner}
            onError={() => setFailed(picture)}
            contentFit="contain"
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
        </Pressable>
        <View style={[styles.content, {padding: banner.compact ? 16 : 32}]}>
          <View style={styles.texts}>
            {!!title && (
              <ZdsText size="HeadingS" numberOfLines={2} style={styles.title}>
                {title}
              </ZdsText>
            )}
            {!!subtitle && (
              <ZdsText size="Card" numberOfLines={2} style={styles.subtitle}>
                {subtitle}
              </ZdsText>
            )}
          </View>
          {!!buttonTitle && (
            <ZdsButton variant="primary" size="small" toggleInvertedColoring onPress={open}>
              {buttonTitle}
            </ZdsButton>
          )}
        </View>
      </View>
    </BannerFrame>
  );
}

const styles = StyleSheet.create({
  banner: {width: '100%', aspectRatio: BANNER_RATIO},
  content: {flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: 12, pointerEvents: 'box-none'},
  texts: {alignSelf: 'stretch', gap: 4, pointerEvents: 'none'},
  title: {maxWidth: '80%', color: hexPearl},
  subtitle: {maxWidth: '70%', color: hexPearl},
});
