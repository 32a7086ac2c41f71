import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {FormatText} from '@/design-system/FormatText';
import {FormStep} from '@/design-system/FormStep';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {hexCharcoalBlue, hexPearl, hexSunshine} from '@/design-tokens/palette';

export const INVITATION =
  'If you have a disability or specific needs, let us know so that you can access services like priority repairs for your devices.';

/** The first step of the disability registration, not the page before the login. */
export function LandingScreen({onContinue}: {onContinue: () => void}) {
  const {width, showDrawer: isWide} = useAppDimensions(state => state.appDimensions);
  const insets = useSafeInsets();

  return (
    <>
      <View style={[styles.hero, isWide ? styles.heroCard : {paddingTop: insets.top + 72}]}>
        <Image source={imageAssets.disabilityBg} accessibilityLabel="" style={StyleSheet.absoluteFill} />
        <Image
          source={imageAssets.disabilityManWithPhone}
          accessibilityLabel=""
          contentFit="contain"
          contentPosition="bottom"
          style={[styles.man, width <= 375 ? styles.manNarrow : styles.manWide]}
        />
        <ZolvaIcon icon="Disability" customSize={64} customColor={hexPearl} style={styles.icon} />
        <ZolvaHeading customSize={32} colorFixed={hexPearl}>
          {'Make your\nOrvane world more\n'}
          <FormatText styles={['extraBold']} colorFixed={hexSunshine}>
            accessible.
          </FormatText>
        </ZolvaHeading>
      </View>
      <FormStep button={{text: 'Yes, I have a disability', onPress: onContinue}}>
        <ZolvaText customSize={16}>{INVITATION}</ZolvaText>
        <ZolvaText customSize={16}>
          By selecting <FormatText styles={['bold']}>Yes</FormatText>, you confirm that you have a disability, or that
          you are registering on behalf of someone with a disability. You also consent to the processing of special
          personal information so support services, including priority repair can be provided.
        </ZolvaText>
      </FormStep>
    </>
  );
}

const styles = StyleSheet.create({
  hero: {height: 520, gap: 8, overflow: 'hidden', paddingHorizontal: 16, backgroundColor: hexCharcoalBlue},
  // In a wide window the picture does not reach the edges, and no bar floats on it.
  heroCard: {margin: 16, marginBottom: 0, paddingTop: 24, paddingHorizontal: 24, borderRadius: 24},
  icon: {alignSelf: 'flex-start'},
  man: {position: 'absolute', bottom: 0},
  manNarrow: {left: '-22%', width: '160%', height: 420},
  manWide: {left: '-36%', width: '190%', height: 410},
});
