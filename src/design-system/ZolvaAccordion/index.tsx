/*
 * Keeps one list of booleans, open, with a place for each item, and draws the items as soft or
 * flat rows. A press runs toggle, which rewrites the list and then calls the item's own onPress;
 * the list returns to the rows as active. The items' active flags fill the list at first and
 * replace it whenever they change. SoftRow shows just what it is told, while ZolvaAccordionItem
 * holds a state of its own that follows.
 */
import {useLayoutEffect, useMemo, type ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useFollowed} from '@/core/interaction/useFollowed';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import type {Align} from '@/design-tokens/enumerations';
import {getGradients} from '@/design-tokens/gradients';
import {GradientView} from '@/platform/gradient';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {ZolvaAccordionItem} from './ZolvaAccordionItem';

export type AccordionItem = {
  title?: string;
  subtitle?: string;
  children?: ReactNode;
  /** The row is open; followed whenever it changes. */
  active?: boolean;
  /**
   * Read by the soft rows only; flat rows draw a divider after each row but the last.
   */
  divider?: boolean;
  isActionItem?: boolean;
  onPress?: () => void;
};

type ZolvaAccordionProps = {
  testID?: string;
  items?: readonly AccordionItem[];
  /** With it the accordion is only as wide as its content; without, it fills its row. */
  align?: Align;
  /**
   * Governs presses only: in "single" a press closes the other rows, yet items that arrive with
   * several active flags are all shown open.
   */
  mode?: 'single' | 'multiple';
  neumorphic?: boolean;
};

export function ZolvaAccordion({testID, items = [], align, mode = 'single', neumorphic = true}: ZolvaAccordionProps) {
  // Callers rebuild their list at every drawing; only other flags may override what the user has opened.
  const flags = items.map(item => (item.active ? '1' : '0')).join('');
  // Equal strings let useMemo return the same array, so useFollowed, which compares by identity,
  // sees no change. Flags of "101" give true, false, true. When one flag or the number of items
  // changes, the whole list is replaced and what the user had opened is lost.
  const [open, setOpen] = useFollowed(useMemo(() => [...flags].map(flag => flag === '1'), [flags]));
  // The effect below does not read open; it is listed there to run the effect after each change,
  // and the first layout runs it too.
  const noteMovement = useNoteMovement();
  // What lies below moves to another place.
  useLayoutEffect(noteMovement, [noteMovement, open]);

  // With the first of three rows open, a press on the third gives false, false, true in "single"
  // and true, false, true in "multiple". A press on an open row closes it, so all may be closed.
  const toggle = (pressed: number) => {
    setOpen(open.map((isOpen, index) => (index === pressed ? !isOpen : isOpen && mode === 'multiple')));
    items[pressed]?.onPress?.();
  };

  return (
    <ZolvaFlexView align={align}>
      <View style={align ? styles.fitted : styles.whole}>
        {items.map((item, index) => {
          // The item is spread first so that the accordion's testID and onPress win; the item's
          // own onPress is still reached, through toggle.
          const row = {...item, testID: partId(testID, `item${index}`), onPress: () => toggle(index)};
          if (neumorphic) return <SoftRow key={index} {...row} active={open[index]} isFitted={!!align} />;
          // toggle flips the entry of an action item as well, though such a row has nothing to
          // open, so the row is given the caller's flag instead.
          const active = item.isActionItem ? item.active : open[index];
          return <ZolvaAccordionItem key={index} {...row} active={active} isLastItem={index === items.length - 1} />;
        })}
      </View>
    </ZolvaFlexView>
  );
}

/** In a fitted row the chevron stays beside the title, however wide the open body is. */
function SoftRow({
  testID,
  title,
  subtitle,
  active = false,
  divider,
  isFitted,
  children,
  onPress,
}: AccordionItem & {testID?: string; isFitted: boolean}) {
  const isDarkMode = useIsDarkMode();
  // The opposite ground of the current theme, shown only during a press; the ink has to turn with
  // it.
  const gradient = isDarkMode ? 'darkModeGradientContrast' : 'lightModeGradientContrastDark';

  return (
    <View>
      <Pressable
        testID={testID}
        role="button"
        aria-label={title}
        aria-expanded={active}
        onPress={onPress}
        style={styles.header}>
        {({pressed}) => {
          // A press inverts the theme for the ink: in light mode, pressed gives the dark theme's
          // ink, and in dark mode the light one's. The gradient comes first among the children so
          // that the texts and the icon lie over it.
          const ink = inkOf(isDarkMode !== pressed);
          return (
            <>
              {pressed && <GradientView colors={getGradients({gradient})} angle={155} style={styles.pressed} />}
              <View style={isFitted ? styles.fitted : styles.title}>
                <ZolvaText bold customSize={16} colorFixed={ink}>
                  {title}
                </ZolvaText>
              </View>
              {!!subtitle && (
                <ZolvaText upperCase colorFixed={ink}>
                  {subtitle}
                </ZolvaText>
              )}
              <ZolvaIcon icon={active ? 'ChevronUp' : 'ChevronDown'} customColor={ink} />
            </>
          );
        }}
      </Pressable>
      {active && <View style={styles.body}>{children}</View>}
      {divider && <ZolvaDivider />}
    </View>
  );
}

/**
 * fitted serves the column as well as the title: it may shrink for long words but does not grow,
 * whereas whole and title take up the free width.
 */
const styles = StyleSheet.create({
  whole: {flex: 1},
  fitted: {flexShrink: 1},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16, paddingHorizontal: 8},
  pressed: {position: 'absolute', inset: 0, borderRadius: 4},
  title: {flexGrow: 1, flexShrink: 1},
  body: {padding: 8, paddingBottom: 16},
});
