import {Image, StyleSheet} from 'react-native';
import {imageAssets} from '@/design-tokens/images';

export function Backdrop() {
  return <Image aria-hidden source={imageAssets.InstantRechargeBg} resizeMode="cover" style={styles.picture} />;
}

const styles = StyleSheet.create({picture: {position: 'absolute', width: '100%', height: '100%'}});
