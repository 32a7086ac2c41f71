/*
 * Draws a two-tone dividing line, horizontal or vertical, and supplies its colours for each mode.
 * Soft and firm differ only in the light mode's shade; in dark mode they share one pair.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {colour} from './tokens';
import type {Mode} from './useMode';

type RuleColours = readonly [shade: string, highlight: string];

const darkRule = [colour['raven-32'], colour['pearl-16']] as const;

export const softRule: Record<Mode, RuleColours> = {light: [colour['raven-8'], colour['pearl-32']], dark: darkRule};
export const firmRule: Record<Mode, RuleColours> = {light: [colour['raven-16'], colour['pearl-32']], dark: darkRule};

type RuleProps = {colours: RuleColours; vertical?: boolean; thickness?: number; style?: StyleProp<ViewStyle>};

/** Two lines side by side, a shade and a highlight, that read as one engraved line. */
export function Rule({colours, vertical, thickness = 1, style}: RuleProps) {
  // Only the thin side is set, and stretching supplies the length. Both lines have this thickness,
  // so a rule of 1 takes up 2.
  const line = vertical ? {width: thickness} : {height: thickness};
  return (
    <View style={[styles.rule, vertical && styles.vertical, style]}>
      <View style={[line, {backgroundColor: colours[0]}]} />
      <View style={[line, {backgroundColor: colours[1]}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  rule: {alignSelf: 'stretch'},
  vertical: {flexDirection: 'row'},
});
