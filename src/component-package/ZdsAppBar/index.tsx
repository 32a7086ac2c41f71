/*
 * Lays out a top bar in three parts: a slot for a leading button, a one-line title and a row of
 * actions. Background, border and shadow are added unless the bar is transparent. An optional
 * bottom element follows the bar as its sibling, so the parent has to stack the two.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {Text} from '@/platform/text';
import {colour} from '../foundation/tokens';
import {Touchable} from '../foundation/Touchable';

type ZdsAppBarProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * The text is centred between the side parts, not on the screen. Both sides are at least 40
   * wide, so the two centres agree until the actions need more than that.
   */
  centerTitle?: boolean;
  leading?: ReactNode;
  /**
   * Without a handler the leading element is still a button, but pressing it does nothing.
   */
  onLeadingPress?: () => void;
  leadingAccessibilityLabel?: string;
  /**
   * Keyed by position, so an action that changes its place does not take its state along.
   */
  actions?: ReactNode[];
  backgroundColor?: string;
  /** No background, border or shadow. */
  transparent?: boolean;
  shadowColor?: string;
  /**
   * Sets the blur of the shadow at 1.5 times its value: 2 gives 3px. At 0 or below no shadow is
   * drawn.
   */
  elevation?: number;
  /**
   * Of the bar alone; the bottom element adds its own height.
   */
  height?: number;
  bottom?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

export function ZdsAppBar({
  title,
  titleStyle,
  centerTitle = true,
  leading,
  onLeadingPress,
  leadingAccessibilityLabel = 'Go back',
  actions = [],
  backgroundColor = colour.pearl,
  transparent,
  shadowColor = '#000',
  elevation = 2,
  height = 56,
  bottom,
  style,
  testId,
}: ZdsAppBarProps) {
  // The caller's style comes last and so can override the height and the background.
  return (
    <>
      <View testID={testId} style={[styles.bar, {height}, !transparent && [styles.solid, {backgroundColor}], style]}>
        {!transparent && elevation > 0 && (
          <View style={[styles.shadow, {boxShadow: `0px 1px ${elevation * 1.5}px ${shadowColor}`}]} />
        )}
        <View style={styles.slot}>
          {leading ? (
            <Touchable
              role="button"
              aria-label={leadingAccessibilityLabel}
              hitSlop={12}
              testId={partId(testId, 'leading')}
              style={({pressed}) => pressed && styles.dimmed}
              onPress={() => onLeadingPress?.()}>
              {leading}
            </Touchable>
          ) : null}
        </View>
        <Text numberOfLines={1} style={[styles.title, centerTitle ? styles.centred : styles.beside, titleStyle]}>
          {title}
        </Text>
        <View style={styles.actions}>
          {actions.map((action, index) => (
            <View key={index} style={styles.beside}>
              {action}
            </View>
          ))}
        </View>
      </View>
      {bottom ? <View style={styles.bottom}>{bottom}</View> : null}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {width: '100%', flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, zIndex: 10},
  solid: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colour['raven-16']},
  // A layer of its own, so that a shadow of any colour text can be thinned.
  shadow: {...StyleSheet.absoluteFill, opacity: 0.1, pointerEvents: 'none'},
  slot: {width: 40, alignItems: 'flex-start'},
  dimmed: {opacity: 0.2},
  title: {flex: 1, fontSize: 18, fontFamily: 'OrvaneSans-Bold', color: colour.raven},
  centred: {textAlign: 'center'},
  beside: {marginLeft: 8},
  actions: {minWidth: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end'},
  bottom: {width: '100%'},
});
