import {useEffect, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {animationAssets} from '@/design-tokens/animations';
import {hexRaven} from '@/design-tokens/palette';
import {useNativeDriver} from '@/platform/animation';
import {Lottie} from '@/platform/lottie';

/** Milliseconds after the start. */
const CUES = {logoPlays: 1000, signals: 3000, logoGone: 3200, whiteGone: 5500, closing: 5700, signalsGone: 5950};

/** The logo draws itself, turns into a signal, and comes to rest. */
export function LogoTimeline() {
  const [now, setNow] = useState(0);

  useEffect(() => {
    const timers = Object.values(CUES).map(cue => setTimeout(() => setNow(cue), cue));
    return () => timers.forEach(clearTimeout);
  }, []);

  const isBetween = (from: number, until: number) => now >= from && now < until;
  return (
    <View style={styles.stage}>
      <ZolvaGlow distance={180} bgColor="rgba(255,255,255, .50)" />
      {now < CUES.logoGone && (
        <RiseIn duration={3000}>
          <Lottie
            // The phone's player reads `autoPlay` only when it is made.
            key={String(now >= CUES.logoPlays)}
            source={animationAssets.OrvaneLogo()}
            autoPlay={now >= CUES.logoPlays}
            loop={false}
            style={styles.logo}
          />
        </RiseIn>
      )}
      {isBetween(CUES.signals, CUES.whiteGone) && (
        <Lottie source={animationAssets.whiteLogin()} style={styles.signal} />
      )}
      {isBetween(CUES.signals, CUES.signalsGone) && (
        <Lottie source={animationAssets.blackLogin()} style={styles.signal} />
      )}
      {now >= CUES.closing && (
        <RiseIn duration={550}>
          <Lottie source={animationAssets.blackLogin()} progress={0.2} style={styles.still} />
          <ZolvaIcon icon="Orvane" aria-label="Orvane" customSize={110} customColor={hexRaven} style={styles.name} />
        </RiseIn>
      )}
    </View>
  );
}

function RiseIn({duration, children}: {duration: number; children: ReactNode}) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => Animated.timing(shown, {toValue: 1, duration, useNativeDriver}).start(), [shown, duration]);

  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [25, 0]});
  return <Animated.View style={[styles.layer, {opacity: shown, transform: [{translateY}]}]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  stage: {flex: 1, alignItems: 'center', justifyContent: 'center', zIndex: 0},
  layer: {position: 'absolute', alignItems: 'center'},
  logo: {width: 235, height: 235},
  signal: {position: 'absolute', width: 242, height: 242},
  still: {width: 200, height: 200},
  name: {position: 'absolute', top: 155},
});
