import {Image, type ImageProps} from 'expo-image';
import {StyleSheet} from 'react-native';

/** A picture that only decorates. Without a style it fills its parent. */
export function Picture({style = StyleSheet.absoluteFill, ...props}: ImageProps) {
  return <Image accessibilityLabel="" aria-hidden style={style} {...props} />;
}
