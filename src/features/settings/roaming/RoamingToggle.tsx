import {Image} from 'expo-image';
import {memo, useEffect, useState} from 'react';
import {AccessibilityInfo, Animated, StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {hexRaven} from '@/design-tokens/palette';
import {useNativeDriver} from '@/platform/animation';

const [WIDTH, KNOB, MARGIN] = [350, 150, 10];
const TRAVEL = WIDTH - KNOB - 2 * MARGIN;
const SPRING = {mass: 1, damping: 40, stiffness: 80, restDisplacementThreshold: 0.01, restSpeedThreshold: 2};

function useOffset(toValue: number) {
  const [offset] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(isReduced =>
      isReduced ? offset.setValue(toValue) : Animated.spring(offset, {...SPRING, toValue, useNativeDriver}).start(),
    );
  }, [offset, toValue]);
  return offset;
}

/** A picture of whether a number roams. It is no control: the switches under it are. */
export const RoamingToggle = memo(function RoamingToggle({value, msisdn}: {value: boolean; msisdn: string}) {
  const offset = useOffset(value ? TRAVEL : 0);
  const scale = useAppDimensions(state => Math.min(1, (state.appDimensions.width - 32) / WIDTH));
  const along = (off: number, on: number) => offset.interpolate({inputRange: [0, TRAVEL], outputRange: [off, on]});

  return (
    <View
      accessible
      role="img"
      aria-label={`Roaming for ${msisdn} is ${value ? 'on' : 'off'}`}
      style={[styles.track, {transform: [{scale}]}]}>
      <Image source={imageAssets.cloudsToggleBg} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.plane, {opacity: along(0.2, 1), transform: [{translateX: along(-48, 0)}]}]}>
        <Image source={imageAssets.planeToggle} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.on, {opacity: along(0, 1), transform: [{translateY: along(30, 0)}]}]}>
        <Words msisdn={msisdn} state="ON" />
      </Animated.View>
      <Animated.View style={[styles.off, {opacity: along(1, 0), transform: [{translateY: along(0, 50)}]}]}>
        <Words msisdn={msisdn} state="OFF" />
      </Animated.View>
      <Animated.View style={[styles.knob, {transform: [{translateX: offset}]}]}>
        <Image
          source={value ? imageAssets.yellowRound : imageAssets.whiteRound}
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
});

function Words({msisdn, state}: {msisdn: string; state: 'ON' | 'OFF'}) {
  const look = {colorFixed: hexRaven, allowFontScaling: false};
  return (
    <>
      <ZolvaText {...look}>ROAMING FOR</ZolvaText>
      <ZolvaText {...look} bold customSize={18}>
        {msisdn}
      </ZolvaText>
      <ZolvaText {...look} bold customSize={26} mutedOpacity={state === 'ON' ? 0.64 : 1}>
        {state}
      </ZolvaText>
    </>
  );
}

const HEIGHT = KNOB + 2 * MARGIN;

const styles = StyleSheet.create({
  track: {alignSelf: 'center', width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2, overflow: 'hidden'},
  plane: {position: 'absolute', left: 84, bottom: 18, width: 96, height: 56},
  on: {position: 'absolute', left: 48, top: 24},
  off: {position: 'absolute', left: KNOB + 3 * MARGIN, bottom: 50},
  knob: {width: KNOB, height: KNOB, margin: MARGIN},
});
