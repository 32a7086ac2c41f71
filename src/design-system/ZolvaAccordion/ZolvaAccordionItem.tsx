/*
 * Draws a header that can be pressed and, while open, its children below. A press flips the row's
 * own state at once and then tells the caller, so the row works alone as well as inside an
 * accordion that keeps the state of many. An action item skips the flip and only calls onPress.
 */
import {Children, type ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useFollowed} from '@/core/interaction/useFollowed';
import {useIsDarkMode} from '../theme';
import {mutedInkOf} from '../theme/colors';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';

type ZolvaAccordionItemProps = {
  testID?: string;
  title?: string;
  subtitle?: string;
  /**
   * Wrapped one by one in a padded View whose test id carries the position; a null among several
   * children still takes a place.
   */
  children?: ReactNode;
  /**
   * Followed only when its value changes: passing true again does not reopen a row that the user
   * has closed.
   */
  active?: boolean;
  /** The row leads somewhere else instead of opening. */
  isActionItem?: boolean;
  /**
   * True by default, so a row that stands alone draws no divider.
   */
  isLastItem?: boolean;
  onPress?: () => void;
};

/** One flat row of an accordion. */
export function ZolvaAccordionItem(props: ZolvaAccordionItemProps) {
  const {testID, title, subtitle, children, active = false, isActionItem, isLastItem = true, onPress} = props;
  const isDarkMode = useIsDarkMode();
  const [isOpen, setIsOpen] = useFollowed(active);

  // Inside ZolvaAccordion onPress flips the parent's entry for this row too. Both start from the
  // same value, so the active that comes back equals what was set here and the row does not jump.
  const press = () => {
    if (!isActionItem) setIsOpen(!isOpen);
    onPress?.();
  };

  const chevron = isOpen ? 'ChevronUp' : 'ChevronDown';
  return (
    <View>
      <Pressable
        testID={testID}
        role="button"
        aria-label={title}
        aria-expanded={isActionItem ? undefined : isOpen}
        onPress={press}
        style={({pressed}) => [styles.header, pressed && styles.pressed]}>
        <View style={styles.texts}>
          <ZolvaText testID={partId(testID, 'title')} bold customSize={16}>
            {title}
          </ZolvaText>
          {!!subtitle && (
            <ZolvaText testID={partId(testID, 'subTitle')} colorFixed={mutedInkOf(isDarkMode)}>
              {subtitle}
            </ZolvaText>
          )}
        </View>
        <ZolvaIcon icon={isActionItem ? 'ChevronRight' : chevron} />
      </Pressable>
      {isOpen &&
        Children.map(children, (child, index) => (
          <View testID={partId(testID, `child${index}`)} style={styles.child}>
            {child}
          </View>
        ))}
      {!isLastItem && <ZolvaDivider />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingVertical: 8},
  pressed: {opacity: 0.5},
  texts: {flexGrow: 1, flexShrink: 1, gap: 4},
  child: {paddingVertical: 8},
});
