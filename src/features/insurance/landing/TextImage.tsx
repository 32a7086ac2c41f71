import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {PEARL} from '@/design-system/theme/colors';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {imageAssets} from '@/design-tokens/images';

const lettering = {
  size: 'large',
  align: 'center',
  colorFixed: PEARL,
  fontFamily: OrvaneSans.boldItalic,
  paddingBottom: false,
} as const;

/** The teaser: a sky, its lettering and a skydiver. */
export function TextImage() {
  const {width, height} = useAppDimensions(state => state.appDimensions);
  const insets = useSafeInsets();
  const sky = {transform: [{translateX: 0.13 * width}, {translateY: 0.055 * height}, {scale: 3.9}]};
  const diver = {height: 0.52 * height, bottom: 1.5 * insets.bottom + 0.04 * height};

  return (
    <View style={[styles.teaser, {height: 1.1 * height, paddingTop: 0.18 * height}]}>
      <Image
        aria-hidden
        accessibilityLabel=""
        source={imageAssets.skyCloud}
        contentFit="contain"
        blurRadius={0.2}
        style={[StyleSheet.absoluteFill, sky]}
      />
      <View style={styles.veil} />
      <Image
        aria-hidden
        accessibilityLabel=""
        source={imageAssets.skyDiver}
        contentFit="contain"
        style={[styles.diver, diver]}
      />
      <ZolvaHeading {...lettering}>Something exciting</ZolvaHeading>
      <ZolvaHeading {...lettering}>is on the way!</ZolvaHeading>
      <View style={styles.paragraph}>
        <ZolvaText align="center" customSize={16} colorFixed={PEARL}>
          {
            "We're working behind the scenes to bring insurance services directly to the Orvane App. Making it faster and easier to quote, apply, claim, and manage your policies, all in one place."
          }
        </ZolvaText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  teaser: {overflow: 'hidden', pointerEvents: 'none', backgroundColor: '#004F71'},
  veil: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.33)'},
  diver: {position: 'absolute', left: '36%', width: '77%', transform: [{rotate: '-34deg'}]},
  paragraph: {alignSelf: 'center', maxWidth: 480, padding: 16},
});
