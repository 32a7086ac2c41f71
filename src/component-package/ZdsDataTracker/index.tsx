/*
 * Draws a card with a title, an optional toggle and a value, and glides between a full and a
 * minimized layout. `useMorph` turns the `minimized` flag into one moving progress value and
 * derives the paddings, the rule and the font size from it. The card only spreads those styles
 * over its parts, so the layouts differ in sizes and not in what is mounted.
 */
import type {ReactNode} from 'react';
import {Animated, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {firmRule, Rule} from '../foundation/Rule';
import {colour, face, semantic} from '../foundation/tokens';
import {useMode, type Themed} from '../foundation/useMode';
import {ZdsText} from '../ZdsText';

type ZdsDataTrackerProps = Themed & {
  title?: string;
  /** A text or a number is drawn large; an element is drawn as it is. */
  value?: ReactNode;
  /**
   * Dims a text or number only; an element has to show the state itself.
   */
  disabled?: boolean;
  minimized?: boolean;
  renderToggle?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * On a text or number it is applied last, so it beats the gliding font size and the disabled
   * colour. For an element it styles the box around it.
   */
  valueStyle?: StyleProp<TextStyle>;
};

const MORPH_MS = 300;
const ground = {light: colour['raven-16'], dark: 'rgba(0, 0, 0, 0.48)'};
const {heading, micro} = semantic.typography['font-size'];

/** The sizes of the card as it goes between its layouts. The toolkit's layout transition does nothing in a browser. */
function useMorph(minimized: boolean) {
  // Progress is 0 for the full card and 1 for the minimized one. All sizes hang on this one value,
  // so they move in step.
  const progress = useGlide(Number(minimized), MORPH_MS);
  // `between(20, 4)` gives 20 at the start, 12 halfway and 4 at the end.
  const between = (full: number, small: number) =>
    progress.interpolate({inputRange: [0, 1], outputRange: [full, small]});
  // `lead` is an empty spacer before the value. At a grow of 1 it balances the `fill` box after
  // the value and centres the text; as it shrinks to 0, the text slides to the start of the row.
  return {
    header: {paddingBottom: between(16, 0)},
    rule: {height: between(2, 0), opacity: between(1, 0)},
    row: {paddingTop: between(20, 4), paddingBottom: between(20, 16)},
    lead: {flexGrow: between(1, 0)},
    value: {fontSize: between(heading.medium, heading.xsmall)},
  };
}

/**
 * A `value` left out takes the text branch, since its default is a string. `null` does not trigger
 * the default and goes to the element branch.
 */
export function ZdsDataTracker({title, value = '', disabled, minimized = false, ...props}: ZdsDataTrackerProps) {
  // The mode changes only the card's ground; the rule, title and value name the same colours in
  // both.
  const mode = useMode(props.themeOverride);
  const morph = useMorph(minimized);

  return (
    <View role="summary" aria-label={title} style={[styles.card, {backgroundColor: ground[mode]}, props.style]}>
      <Animated.View style={[styles.header, morph.header]}>
        <ZdsText size="MicroLight" style={[styles.title, props.titleStyle]}>
          {title}
        </ZdsText>
        {props.renderToggle}
      </Animated.View>
      <Animated.View style={morph.rule}>
        <Rule colours={firmRule.light} />
      </Animated.View>
      <Animated.View style={[styles.row, morph.row]}>
        {typeof value === 'string' || typeof value === 'number' ? (
          <>
            <Animated.View style={morph.lead} />
            <Animated.Text
              allowFontScaling={false}
              style={[styles.value, morph.value, disabled && styles.disabled, props.valueStyle]}>
              {value}
            </Animated.Text>
            <View style={styles.fill} />
          </>
        ) : (
          <View style={[styles.fill, props.valueStyle]}>{value}</View>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {width: '100%', borderRadius: 24, borderWidth: 1, borderColor: colour['pearl-16'], overflow: 'hidden'},
  header: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingTop: 16},
  title: {flex: 1, fontSize: micro.large, color: colour.pearl},
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  value: {flexShrink: 1, fontFamily: face.extraBold, color: colour.pearl},
  disabled: {color: colour['pearl-32']},
  fill: {flex: 1},
});
