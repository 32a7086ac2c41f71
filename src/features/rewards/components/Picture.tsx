import {Image, type ImageProps} from 'expo-image';
import {StyleSheet} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';

/** A picture that only decorates. Without a style it fills its parent. */
export function Picture({style = StyleSheet.absoluteFill, ...props}: ImageProps) {
  return <Image accessibilityLabel="" aria-hidden style={style} {...props} />;
}

/** A picture behind a whole screen. In a wide window it keeps clear of the menu, and so has the page's middle. */
export function PictureBackdrop(props: ImageProps) {
  const left = useAppDimensions(({appDimensions}) => (appDimensions.showDrawer ? appDimensions.drawerWidth : 0));
  return <Picture {...props} style={[StyleSheet.absoluteFill, {left}]} />;
}
