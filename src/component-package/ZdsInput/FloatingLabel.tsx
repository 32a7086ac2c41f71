/*
 * Draws an input's label, gliding between a large resting place and a small raised one.
 */
import {Animated, StyleSheet} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {face} from '../foundation/tokens';

const RISE_MS = 150;

export function FloatingLabel({text, color, raised}: {text: string; color: string; raised: boolean}) {
  // The flag becomes 0 or 1 and drives both ranges: halfway, top is 11 and the font size 15. The
  // font family cannot glide and switches at once.
  const rise = useGlide(Number(raised), RISE_MS);
  const top = rise.interpolate({inputRange: [0, 1], outputRange: [14, 8]});
  const fontSize = rise.interpolate({inputRange: [0, 1], outputRange: [18, 12]});
  return (
    <Animated.Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, {top, fontSize, color, fontFamily: raised ? face.light : face.medium}]}>
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({label: {position: 'absolute', left: 16, right: 16}});
