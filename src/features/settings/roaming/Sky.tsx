import {Image} from 'expo-image';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useIsDarkMode} from '@/design-system/theme';
import {imageAssets} from '@/design-tokens/images';
import {zolvaBaseOptionsDarkModeBase, zolvaBaseOptionsLightModeBase} from '@/design-tokens/palette';
import {ZolvaSafeAreaView, type ZolvaSafeAreaViewProps} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';

type SkyProps = ZolvaSafeAreaViewProps & {hasLowClouds?: boolean; backdrop?: ReactNode; children: ReactNode};

/** The frame of the roaming pages, in front of a sky. */
export function Sky({hasLowClouds, backdrop, ...frame}: SkyProps) {
  const isDarkMode = useIsDarkMode();
  return (
    <View style={isDarkMode ? styles.night : styles.day}>
      <Image
        source={imageAssets.cloudsBg}
        contentPosition="top"
        accessibilityLabel=""
        style={[StyleSheet.absoluteFill, isDarkMode && styles.dimmed]}
      />
      {hasLowClouds && !isDarkMode && (
        <Image source={imageAssets.cloudsRomaingBg} accessibilityLabel="" style={styles.low} />
      )}
      {backdrop}
      <ZolvaSafeAreaView
        {...CLOSE_AT_RIGHT}
        pageTitle="Roaming"
        bgTransparent
        gradientBg={false}
        pageErrorIconInfo
        {...frame}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  day: {flex: 1, backgroundColor: zolvaBaseOptionsLightModeBase},
  night: {flex: 1, backgroundColor: zolvaBaseOptionsDarkModeBase},
  dimmed: {opacity: 0.64},
  low: {position: 'absolute', bottom: 0, width: '100%', aspectRatio: 2},
});
