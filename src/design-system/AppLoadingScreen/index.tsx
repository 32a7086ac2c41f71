import {useLayoutEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {animationAssets} from '@/design-tokens/animations';
import {Lottie} from '@/platform/lottie';
import {useIsDarkMode} from '../theme';
import {ZolvaBlurView} from '../ZolvaBlurView';

type AppLoadingScreenProps = {
  /** A blur of what lies behind in place of a solid ground. */
  blurBg?: boolean;
  bgColor?: string;
};

/** The brand loader on a layer that covers its parent and takes the taps meant for it. */
export function AppLoadingScreen({blurBg, bgColor}: AppLoadingScreenProps) {
  const isDarkMode = useIsDarkMode();
  const noteMovement = useNoteMovement();
  // What it covered can be tapped from the moment that it goes.
  useLayoutEffect(() => noteMovement, [noteMovement]);

  const loader = isDarkMode ? animationAssets.fullscreen_loader_darkmode : animationAssets.fullscreen_loader_lightmode;
  const ground = bgColor ?? (isDarkMode ? '#202020' : '#EBEEF0');

  return (
    <View
      accessible
      role="progressbar"
      aria-label="Loading"
      style={[styles.layer, !blurBg && {backgroundColor: ground}]}>
      {blurBg && <ZolvaBlurView />}
      <Lottie source={loader()} style={styles.loader} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 1001, alignItems: 'center', justifyContent: 'center'},
  loader: {width: 120, height: 120},
});
