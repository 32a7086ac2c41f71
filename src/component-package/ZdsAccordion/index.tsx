/*
 * Draws a list of titled sections that open and close on a press of their header. The open ids
 * come from the owner if it passes them, otherwise from local state, and a press computes the next
 * set from whichever is in force. Contents are drawn inside a theme scope so that they can tell
 * which mode they sit on.
 */
import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {firmRule, Rule} from '../foundation/Rule';
import {toggled, type ItemId} from '../foundation/selection';
import {colour} from '../foundation/tokens';
import type {PressHandler} from '../foundation/Touchable';
import {useMode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import {AccordionHeader, type SectionHeading} from './AccordionHeader';

export type ZdsAccordionItem = SectionHeading & {
  /** Without one, the section's position as text. */
  id?: ItemId;
  /**
   * Mounted while the section is open and unmounted on closing, so state kept inside it is lost
   * then.
   */
  content: ReactNode;
};

export type ZdsAccordionProps = Themed & {
  items: readonly ZdsAccordionItem[];
  allowMultiple?: boolean;
  initiallyOpenIds?: readonly ItemId[];
  /** With it, the owner decides what is open. */
  openIds?: readonly ItemId[];
  /**
   * Receives the whole next set, not the one id that was pressed, whether or not the owner passes
   * openIds.
   */
  onOpenIdsChange?: (ids: ItemId[]) => void;
  onPress?: PressHandler;
  isCard?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

const cardGround = {light: 'rgba(230, 234, 235, 1)', dark: 'rgba(54, 60, 63, 1)'};

export function ZdsAccordion({items, allowMultiple = false, initiallyOpenIds = [], ...props}: ZdsAccordionProps) {
  const mode = useMode(props.themeOverride);
  // The initial ids count on the first render alone.
  const [ownIds, setOwnIds] = useState(initiallyOpenIds);
  const openIds = props.openIds ?? ownIds;

  function toggle(id: ItemId, event: GestureResponderEvent) {
    const next = toggled(openIds, id, allowMultiple);
    // With openIds passed, the local set stays as it was, so the section moves only once the owner
    // passes new ids back.
    if (!props.openIds) setOwnIds(next);
    props.onOpenIdsChange?.(next);
    props.onPress?.(event);
  }

  return (
    <View style={[props.isCard && [styles.card, {backgroundColor: cardGround[mode]}], props.style]}>
      <ThemeScope darkMode={mode === 'dark'}>
        {items.map(({id: givenId, content, ...header}, index) => {
          // The third section without an id is known as '2'. Ids must differ within the list,
          // since this one serves as the React key, as the mark of openness and in the test id.
          const id = givenId ?? String(index);
          const isOpen = openIds.includes(id);
          return (
            <View key={id}>
              <AccordionHeader
                {...header}
                index={index}
                isOpen={isOpen}
                mode={mode}
                testId={partId(props.testId, `item-${id}`)}
                onPress={event => toggle(id, event)}
              />
              {isOpen ? content : index < items.length - 1 && <Rule colours={firmRule[mode]} />}
            </View>
          );
        })}
      </ThemeScope>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {padding: 24, borderRadius: 24, borderWidth: 1, borderColor: colour['pearl-32']},
});
