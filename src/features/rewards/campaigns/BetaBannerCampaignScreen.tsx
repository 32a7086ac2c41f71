import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexPearl, hexRaven, hexSunshine} from '@/design-tokens/palette';
import {FadeIn, GLOW, PageButton, type CampaignPageProps} from './pageParts';

export function BetaBannerCampaignScreen({closeCampaignScreenEvent}: CampaignPageProps) {
  const {width, height} = useAppDimensions(state => state.appDimensions);
  const isShort = height < ZolvaConst.smallDeviceBreakpointHeight;

  return (
    <View style={styles.page}>
      <FadeIn style={[styles.block, {marginTop: Math.min(width, height / 2) * (isShort ? 0.4 : 0.6)}]}>
        <View>
          <ZolvaGlow distance={isShort ? 160 : 180} bgColor={GLOW} />
          <ZolvaIcon icon="Orvane" customSize={110} customColor={hexSunshine} />
        </View>
        <ZolvaText customSize={16} align="center" colorFixed={hexPearl}>
          <FormatText styles={['extraBold']} colorFixed={hexPearl}>
            Helvo!{' '}
          </FormatText>
          {'This release is not\n available for Business \ncustomers yet, but will be soon.\n'}
        </ZolvaText>
      </FadeIn>
      <PageButton text="Let’s try it out!" bottom={42} onPress={closeCampaignScreenEvent} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: hexRaven},
  block: {alignItems: 'center', gap: 48},
});
