/*
 * Draws a half-circle gauge: a background image, a gradient arc whose length shows `share`,
 * content in the middle and two captions below. `share` is a percentage; anything above 100 draws
 * a full arc, and zero or less draws none.
 */
import {useId, type ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import Svg, {Defs, LinearGradient, Path, Stop} from 'react-native-svg';
import {imageAssets} from '@/design-tokens/images';
import {ZolvaText} from '../ZolvaText';

export type GaugeCaptions = {value1?: string; value1Desc?: string; value2?: string; value2Desc?: string};

type GaugeProps = GaugeCaptions & {share: number; size: number; children: ReactNode};

/**
 * Serves as both dash and gap, and the offset hides what is not reached. A share of 25 gives an
 * offset of 322.5 and leaves 107.5 of the dash visible. It has to be at least the length of the
 * path, about 423, or a full gauge would end short.
 */
const ARC_LENGTH = 430;
/**
 * The captions hang below the gauge's own box, so its height reserves no room for them.
 */
const CAPTIONS_HEIGHT = 55;

export function Gauge({share, size, value1, value1Desc, value2, value2Desc, children}: GaugeProps) {
  // Gives each gauge its own gradient id, so that several on one page don't pick up each other's.
  const gradientId = useId();
  return (
    <View style={{width: size, height: size / 2, alignItems: 'center'}}>
      <Image
        source={imageAssets.haflCircleEllipse}
        resizeMode="contain"
        style={{width: size - 10, height: size / 2 - 5}}
      />
      <Svg width={300} height={155} viewBox="0 73 300 155" style={styles.arc}>
        <Defs>
          <LinearGradient id={gradientId} x1="0" y1="0" x2="1" y2="0">
            <Stop offset="80%" stopColor="#ECA700" />
            <Stop offset="100%" stopColor="#e6e603" />
          </LinearGradient>
        </Defs>
        {share > 0 && (
          <Path
            d="M11 215a77.5 72 0 1 1 279 0"
            fill="none"
            stroke={`url(#${gradientId})`}
            strokeWidth={18}
            strokeLinecap="round"
            strokeDasharray={ARC_LENGTH}
            strokeDashoffset={(ARC_LENGTH * (100 - Math.min(share, 100))) / 100}
          />
        )}
      </Svg>
      <View style={styles.middle}>{children}</View>
      <View style={styles.captions}>
        <Caption align="left" value={value1} description={value1Desc} />
        <Caption align="right" value={value2} description={value2Desc} />
      </View>
    </View>
  );
}

function Caption({align, value, description}: {align: 'left' | 'right'; value?: string; description?: string}) {
  return (
    <View>
      <ZolvaText align={align} customSize={16}>
        {value}
      </ZolvaText>
      <ZolvaText align={align} customSize={16} upperCase mutedOpacity={0.5}>
        {description}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  arc: {position: 'absolute'},
  middle: {position: 'absolute', top: '35%', alignItems: 'center', padding: 16},
  captions: {
    position: 'absolute',
    bottom: -CAPTIONS_HEIGHT,
    left: 8,
    right: 8,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
