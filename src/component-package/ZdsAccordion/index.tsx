import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {firmRule, Rule} from '../foundation/Rule';
import {toggled, type ItemId} from '../foundation/selection';
import {colour} from '../foundation/tokens';
import {Touchable, type PressHandler} from '../foundation/Touchable';
import {useMode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

export type ZdsAccordionItem = {
  /** Without one, the section's position as text. */
  id?: ItemId;
  title: ReactNode;
  label?: ReactNode;
  content: ReactNode;
  /** Of the header row. */
  style?: StyleProp<ViewStyle>;
};

export type ZdsAccordionProps = Themed & {
  items: readonly ZdsAccordionItem[];
  allowMultiple?: boolean;
  initiallyOpenIds?: readonly ItemId[];
  /** With it, the owner decides what is open. */
  openIds?: readonly ItemId[];
  onOpenIdsChange?: (ids: ItemId[]) => void;
  onPress?: PressHandler;
  isCard?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

const cardGround = {light: 'rgba(230, 234, 235, 1)', dark: 'rgba(54, 60, 63, 1)'};

export function ZdsAccordion({items, allowMultiple = false, initiallyOpenIds = [], ...props}: ZdsAccordionProps) {
  const mode = useMode(props.themeOverride);
  const [ownIds, setOwnIds] = useState(initiallyOpenIds);
  const openIds = props.openIds ?? ownIds;

  function toggle(id: ItemId, event: GestureResponderEvent) {
    const next = toggled(openIds, id, allowMultiple);
    if (!props.openIds) setOwnIds(next);
    props.onOpenIdsChange?.(next);
    props.onPress?.(event);
  }

  return (
    <View style={[props.isCard && [styles.card, {backgroundColor: cardGround[mode]}], props.style]}>
      <ThemeScope darkMode={mode === 'dark'}>
        {items.map(({id: givenId, title, label, content, style}, index) => {
          const id = givenId ?? String(index);
          const isOpen = openIds.includes(id);
          return (
            <View key={id}>
              <Touchable
                role="button"
                aria-label={typeof title === 'string' ? title : `Accordion section ${index + 1}`}
                aria-expanded={isOpen}
                testId={partId(props.testId, `item-${id}`)}
                style={({pressed}) => [styles.header, pressed && styles.pressed, style]}
                onPress={event => toggle(id, event)}>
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
  header: {height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  pressed: {opacity: 0.9},
  title: {flexShrink: 1},
  trailing: {flexDirection: 'row', alignItems: 'center', gap: 8},
  up: {transform: [{rotate: '-90deg'}]},
  down: {transform: [{rotate: '90deg'}]},
});
