/*
 * Draws the cellphone numbers of a billing account on a gradient panel, with a picture laid over
 * its right side. The wrapping view reports its own height into state, and the picture's frame
 * takes its height from there unless the caller fixes one. Since the frame is positioned
 * absolutely, its size does not feed back into the height that is measured.
 */
import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {Panel} from '../components/layout';
import {NUMBER_LINE} from './useBillingAccount';

type NumbersCardProps = {
  numbers: string[];
  minHeight?: number;
  /** Of the picture's frame; by default it stands out a little above the card. */
  frameHeight?: number;
};

const FRAME_WIDTH = 150;
/**
 * Also the wrapper's top margin, so a frame of default height stays within the space the card
 * reserves above itself.
 */
const OVERHANG = 15;

export function NumbersCard({numbers, minHeight, frameHeight}: NumbersCardProps) {
  const isDarkMode = useIsDarkMode();
  // Stays 0 until the first layout. A card measured at 200 then gets a frame of 215, and as both
  // share the bottom edge, the picture rises 15 above the card.
  const [height, setHeight] = useState(0);
  const ink = inkOf(!isDarkMode);

  return (
    <View style={styles.whole} onLayout={event => setHeight(event.nativeEvent.layout.height)}>
      <Panel
        border={false}
        minHeight={minHeight}
        gap={0}
        gradientBg={isDarkMode ? 'darkModeGradientContrast' : 'lightModeGradientContrastDark'}>
        <View style={styles.caption}>
          <ZolvaText colorFixed={ink}>Cellphone numbers under the account</ZolvaText>
        </View>
        {numbers.map((number, index) => (
          <View key={index} style={styles.number}>
            <ZolvaText bold listItemStyle customSize={16} colorFixed={ink}>
              {formatPhoneNumberWithSpacing(number)}
            </ZolvaText>
          </View>
        ))}
      </Panel>
      <View aria-hidden style={[styles.frame, {height: frameHeight ?? height + OVERHANG}]}>
        <Image source={imageAssets.PhoneRouter} resizeMode="contain" style={styles.picture} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: {marginTop: OVERHANG},
  caption: {minHeight: 52, marginRight: FRAME_WIDTH - OVERHANG},
  number: {height: NUMBER_LINE, justifyContent: 'center'},
  frame: {position: 'absolute', right: 8, bottom: 0, width: FRAME_WIDTH, overflow: 'hidden', pointerEvents: 'none'},
  picture: {width: '100%', height: '100%'},
});
