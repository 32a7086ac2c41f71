import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans, ZolvaConst} from '@/design-tokens/enumerations';
import {imageAssets} from '@/design-tokens/images';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {device} from '@/platform/device';
import {Text} from '@/platform/text';
import {Picture} from '../components/Picture';
import {FadeIn, GLOW, PageButton, type CampaignPageProps} from './pageParts';

export function CreateOrvaneIDCampaignScreen({closeCampaignScreenEvent}: CampaignPageProps) {
  const {width, height} = useAppDimensions(state => state.appDimensions);
  const {top} = useSafeInsets();
  const isShort = height < ZolvaConst.smallDeviceBreakpointHeight;
  const belowEdge = device.readFacts().hasDynamicIsland ? 55 : isShort ? height / 3 : 40;
  // In a wide window the picture would otherwise grow over the words.
  const pictureHeight = Math.min(1.3 * width, 0.75 * height);

  return (
    <View style={styles.page}>
      <View style={[StyleSheet.absoluteFill, {transform: [{translateY: -height / 2}]}]}>
        <ZolvaGlow distance={300} bgColor={GLOW} />
      </View>
      <FadeIn duration={2500} style={[styles.picture, {height: pictureHeight, bottom: -belowEdge}]}>
        <Picture source={imageAssets.CreateOrvaneIDCampaignScreenImage} contentFit="contain" />
      </FadeIn>
      <FadeIn style={[styles.words, {paddingTop: top + (isShort ? 90 : 80) + 40}]}>
        <View style={[styles.close, {top: top + 30}]}>
          <ZolvaIcon icon="Close" customSize={24} customColor={hexPearl} onPress={closeCampaignScreenEvent} />
        </View>
        <Text role="heading" style={styles.heading}>
          {'Create your Orvane ID\nto start using\nthe app.'}
        </Text>
        <View style={styles.body}>
          <ZolvaText customSize={16} align="center" colorFixed={hexPearl}>
            With Orvane ID you can log in to all your favourite Orvane platforms and link multiple numbers to your
            profile.
          </ZolvaText>
        </View>
      </FadeIn>
      <PageButton text="Create Orvane ID" bottom={64} onPress={closeCampaignScreenEvent} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: hexRaven},
  picture: {position: 'absolute', left: 0, right: 0},
  words: {alignItems: 'center', gap: 24},
  close: {position: 'absolute', right: ZolvaConst.baseContainerSpacing},
  heading: {fontFamily: OrvaneSans.boldItalic, fontSize: 27, lineHeight: 30, textAlign: 'center', color: hexPearl},
  body: {width: 300},
});
