/*
 * Draws the pressable row at the top of an accordion section: the title on the left, an optional
 * label and a chevron on the right. It holds no state; the accordion around it passes in whether
 * the section is open and reacts to the press. Text is wrapped in the package's own text
 * component, and other nodes are drawn as given.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Touchable, type PressHandler} from '../foundation/Touchable';
import type {Mode} from '../foundation/useMode';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

export type SectionHeading = {
  title: ReactNode;
  /** The spoken name of a title that is not text. */
  'aria-label'?: string;
  label?: ReactNode;
  /** Of the header row. */
  style?: StyleProp<ViewStyle>;
};

type AccordionHeaderProps = SectionHeading & {
  /**
   * Counted from 0, and used here just for the spoken name of last resort.
   */
  index: number;
  isOpen: boolean;
  mode: Mode;
  testId?: string;
  onPress: PressHandler;
};

export function AccordionHeader(props: AccordionHeaderProps) {
  // A text title is its own spoken name, even when an aria-label is given. For other titles the
  // aria-label is used, then the position counted from 1, so index 0 is read as "Accordion section
  // 1".
  const {title, label, style, index, isOpen, mode, testId, onPress} = props;
  return (
    <Touchable
      role="button"
      aria-label={typeof title === 'string' ? title : (props['aria-label'] ?? `Accordion section ${index + 1}`)}
      aria-expanded={isOpen}
      testId={testId}
      style={({pressed}) => [styles.header, pressed && styles.pressed, style]}
      onPress={onPress}>
      {typeof title === 'string' ? (
        <ZdsText size="HeadingXS" style={styles.title}>
          {title}
        </ZdsText>
      ) : (
        title
      )}
      <View style={styles.trailing}>
        {typeof label === 'string' ? <ZdsText>{label}</ZdsText> : label}
        <View style={isOpen ? styles.up : styles.down}>
          <ZdsIcon name="ChevronRight" themeOverride={mode} />
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: {height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  pressed: {opacity: 0.9},
  title: {flexShrink: 1},
  trailing: {flexDirection: 'row', alignItems: 'center', gap: 8},
  up: {transform: [{rotate: '-90deg'}]},
  down: {transform: [{rotate: '90deg'}]},
});
