/*
 * Draws a story's picture as a centred, rounded card with a shadow, in one of two fixed sizes
 * chosen by the window's height.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {softShadow} from '@/design-system/theme/shadows';
import type {Story} from '@/design-system/ZolvaStories';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {findImage} from '@/design-tokens/images';

export function StoryPicture({story: {image = '', title}}: {story: Story}) {
  const {width, height, colWidthFixed} = useAppDimensions(state => state.appDimensions);
  const isTall = height > ZolvaConst.smallDeviceBreakpointHeight;
  const size = isTall ? {width: 320, height: 490} : {width: 310, height: 460};

  // Only a tall window gets the top margin, a tenth of the narrower width: 390 against 480 gives
  // 39. An `image` containing "http" is loaded as an address, and another one is looked up among
  // the built-in pictures.
  return (
    <View style={[styles.frame, isTall && {marginTop: Math.min(width, colWidthFixed) / 10}]}>
      <Image
        source={image.includes('http') ? {uri: image} : findImage(image)}
        accessibilityLabel={title}
        style={[styles.picture, size]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {alignSelf: 'center', borderRadius: 24, boxShadow: [softShadow('rgba(0, 0, 0, 0.08)', 16, [0, 4])]},
  picture: {borderRadius: 24},
});
