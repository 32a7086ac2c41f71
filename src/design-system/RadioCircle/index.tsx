/*
 * Draws a ring and, when selected, a dot inside it, both in the one colour that colorOf picks from
 * the flags. It has no state and handles no press; the control around it does.
 */
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {crimsonColor, zolvaBaseOptionsLightModeNeutralRaven64} from '@/design-tokens/palette';
import {inkOf} from '../theme/colors';

type RadioCircleProps = {
  testID?: string;
  isSelected?: boolean;
  /**
   * Told by the caller, not read from the theme; left out, it means light.
   */
  isDarkMode?: boolean;
  isEnabled?: boolean;
  isError?: boolean;
  isHit?: boolean;
};

export function RadioCircle(props: RadioCircleProps) {
  const color = colorOf(props);
  return (
    <View testID={partId(props.testID, 'radioButton')} style={[styles.ring, {borderColor: color}]}>
      {props.isSelected && <View style={[styles.dot, {backgroundColor: color}]} />}
    </View>
  );
}

/**
 * The order is the precedence: a hit beats an error, and an error beats being disabled, so a
 * disabled circle with an error is still crimson.
 */
function colorOf({isHit, isError, isEnabled = true, isDarkMode = false}: RadioCircleProps) {
  if (isHit) return inkOf(isDarkMode);
  if (isError) return crimsonColor;
  return isEnabled ? inkOf(isDarkMode) : zolvaBaseOptionsLightModeNeutralRaven64;
}

/**
 * The ring's border leaves 20 of its 24 inside, so the dot of 16 has a gap of 2 all round.
 */
const styles = StyleSheet.create({
  ring: {width: 24, height: 24, borderWidth: 2, borderRadius: 12, alignItems: 'center', justifyContent: 'center'},
  dot: {width: 16, height: 16, borderRadius: 8},
});
