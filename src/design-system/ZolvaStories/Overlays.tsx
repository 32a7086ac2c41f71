/*
 * Two overlays that inform and take no touches: a pill that fades in and out with `isShown`, and
 * arrows that fade away once after mounting. Both animate opacity alone and stay mounted when
 * invisible, so `pointerEvents: 'none'` in the styles is what lets taps reach the content below.
 */
import {useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {hexPearl} from '@/design-tokens/palette';
import {coachMarksCanShow} from '../CoachMarks/viewCounts';
import {ZolvaButton} from '../ZolvaButton';
import {ZolvaText} from '../ZolvaText';

/** Comes late, so that a mere tap does not flash it. */
export function PausePill({isShown}: {isShown: boolean}) {
  // Coming in ends after 950 ms (700 + 250), going out after 750 ms (500 + 250).
  const opacity = useGlide(isShown ? 1 : 0, 250, {delay: isShown ? 700 : 500, isNative: true});
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.pill, {opacity}]}>
      <ZolvaText colorFixed={hexPearl}>Auto-play is off</ZolvaText>
    </Animated.View>
  );
}

/** Shows once in the app's life where to tap. Mounting it spends that view. */
export function NavigationGuide() {
  // The initialiser asks at mount and state keeps the answer. Asked again at a later render, the
  // spent view could turn it to false and cut the fade short.
  const [isDue] = useState(() => coachMarksCanShow('storiesNavGuide'));
  return isDue && <FadingArrows />;
}

/**
 * A component of its own, so that the fade starts only when the guide is due.
 */
function FadingArrows() {
  const opacity = useGlide(0, 5000, {from: 1, isNative: true});
  return (
    <Animated.View testID="stories-guide" aria-hidden style={[styles.guide, {opacity}]}>
      {['ChevronLeft', 'ChevronRight'].map(icon => (
        <View key={icon}>
          <ZolvaButton type="circle" icon={icon} bgOpacity pressable={false} maxWidth={false} />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    marginTop: 16,
    paddingTop: 3,
    paddingBottom: 5,
    paddingHorizontal: 10,
    borderRadius: 24,
    backgroundColor: 'rgba(0,0,0, .8)',
    pointerEvents: 'none',
  },
  guide: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: '50%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
});
