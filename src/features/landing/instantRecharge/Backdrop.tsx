import {Image, StyleSheet} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {imageAssets} from '@/design-tokens/images';

/** What shows beside the picture in a wide window. */
export const BACKDROP_GROUND = '#1F2427';

export function Backdrop() {
  // Cropped to a wide window, the portrait would lie under the white texts.
  const fit = useAppDimensions(state => (state.appDimensions.showDrawer ? 'contain' : 'cover'));
  return <Image aria-hidden source={imageAssets.InstantRechargeBg} resizeMode={fit} style={styles.picture} />;
}

const styles = StyleSheet.create({picture: {position: 'absolute', width: '100%', height: '100%'}});
