/*
 * Draws a trigger in one of three shapes and a bottom sheet with a list of rows, and keeps the two
 * in step. Pressing the trigger opens the sheet; picking a row stores the list's press event, asks
 * the sheet to close and then tells the caller. The stored event feeds both the trigger's label
 * and the marked row, so the choice lives here and not with the caller. `Trigger` holds no state:
 * it is handed the finished label, the icon and the open flag.
 */
import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {hexToRGB} from '@/design-tokens/colorMath';
import type {Align, ButtonType, Color, DropdownVariant, ListViewItemStyle, Size} from '@/design-tokens/enumerations';
import {getThemeBgColor} from '@/design-tokens/themeColors';
import {Pressable} from '@/platform/pressable';
import {useIsDarkMode} from '../theme';
import {inkOf, TRANSPARENT} from '../theme/colors';
import {ZolvaBottomSheet} from '../ZolvaBottomSheet';
import {ZolvaButton} from '../ZolvaButton';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaListView, type ListViewItem, type ListViewPressEvent} from '../ZolvaListView';
import {ZolvaText} from '../ZolvaText';

export type ZolvaDropdownProps<Item extends ListViewItem = ListViewItem> = {
  testID?: string;
  /** The key under which a `ZolvaForm` files the value. */
  name?: string;
  /** The spoken name of the icon variant; without it, the sheet's title. */
  'aria-label'?: string;
  /**
   * `'icon'` and `'button'` have a trigger of their own; any other value, or none, falls through
   * to the bordered box.
   */
  variant?: DropdownVariant;
  /** Shown until a row has been picked. */
  text?: string;
  placeholder?: string;
  icon?: string;
  /**
   * Reaches the icon variant only; the button variant takes `btnIconSize` instead.
   */
  iconSize?: Size;
  theme?: Color;
  align?: Align;
  type?: ButtonType;
  disabled?: boolean;
  fullWidth?: boolean;
  /**
   * Read by the button variant alone, where leaving it out counts as true.
   */
  neumorphic?: boolean;
  btnBackgroundColor?: boolean;
  btnCompact?: boolean;
  btnIconSize?: number;

  title?: string;
  showCloseButton?: boolean;
  showCloseIcon?: boolean;
  closeButtonText?: string;

  items?: readonly Item[];
  itemsStyle?: ListViewItemStyle;
  /** The marked row; without it, the one that was picked last. */
  selectedIndex?: number;
  parentStyleCard?: boolean;
  itemsDivider?: boolean;
  lastItemsDivider?: boolean;
  /** Stands below the rows. */
  foot?: ReactNode;
  onPress?: (event: ListViewPressEvent<Item>) => void;
};

export function ZolvaDropdown<Item extends ListViewItem>(props: ZolvaDropdownProps<Item>) {
  const isDarkMode = useIsDarkMode();
  const [open, setOpen] = useState(false);
  // The whole event is kept, because the label needs the item and the mark needs its index. It
  // stays undefined until the first pick.
  const [picked, setPicked] = useState<ListViewPressEvent<Item>>();

  function pick(event: ListViewPressEvent<Item>) {
    setPicked(event);
    setOpen(false);
    props.onPress?.(event);
  }

  const row = picked?.selectedItem;
  // `||` skips empty strings, so a row with an empty `value` and the subtitle 'Blue' reads 'Blue'.
  // A picked row wins over `text`, and `text` over the placeholder.
  const text = row?.value || row?.subTitle || row?.title || props.text || (props.placeholder ?? 'Select an option');
  // A caller's icon stays fixed; only the default chevron turns with the sheet.
  const icon = props.icon || (open ? 'ChevronUpSolid' : 'ChevronDownSolid');

  // The spread stands first, so that the computed `text` and `icon` replace the caller's own. In
  // the list, `??` lets a `selectedIndex` of 0 count as a given mark.
  return (
    <>
      <Trigger {...props} text={text} icon={icon} isOpen={open} onOpen={() => setOpen(true)} />
      <ZolvaBottomSheet
        open={open}
        setOpen={setOpen}
        aria-label={props.title || props['aria-label'] || text}
        title={props.title}
        showCloseButton={props.showCloseButton}
        showCloseIcon={props.showCloseIcon}
        closeButtonText={props.closeButtonText}>
        <ZolvaListView
          testID={partId(props.testID, 'listview')}
          items={props.items}
          isOnDarkContext={isDarkMode}
          parentItemStyle={props.itemsStyle}
          selectedIndex={props.selectedIndex ?? picked?.selectedItemIndex}
          parentStyleCard={props.parentStyleCard}
          hasItemsDivider={props.itemsDivider}
          dividerLastChild={props.lastItemsDivider}
          onPress={pick}
        />
        {props.foot}
      </ZolvaBottomSheet>
    </>
  );
}

ZolvaDropdown.displayName = 'ZolvaDropdown';

/**
 * Leaves out the two props typed by `Item`, so the trigger need not be generic.
 */
type TriggerProps = Omit<ZolvaDropdownProps, 'items' | 'onPress'> & {icon: string; isOpen: boolean; onOpen: () => void};

function Trigger(props: TriggerProps) {
  const {testID, text, icon, disabled, onOpen, theme = 'gradientStyleBody', align = 'center', fullWidth = true} = props;
  const isDarkMode = useIsDarkMode();

  if (props.variant === 'icon') {
    // Here the spoken name comes before the title; the sheet above prefers them the other way
    // round.
    const label = props['aria-label'] || props.title || text;
    return (
      <ZolvaIcon
        testID={partId(testID, 'icon')}
        aria-label={label}
        icon={icon}
        size={props.iconSize}
        disabled={disabled}
        onPress={onOpen}
      />
    );
  }

  if (props.variant === 'button') {
    return (
      <ZolvaButton
        testID={partId(testID, 'button')}
        text={text}
        icon={icon}
        iconAlignment="right"
        iconSize={props.btnIconSize}
        type={props.type}
        theme={theme}
        colorTheme="button"
        neumorphic={props.neumorphic ?? true}
        align={align}
        disabled={disabled}
        fullWidth={fullWidth}
        backgroundColor={props.btnBackgroundColor}
        compact={props.btnCompact}
        aria-expanded={props.isOpen}
        onPress={onOpen}
      />
    );
  }

  // The gradient themes have no single colour that a line or an icon could take.
  const {bg} = getThemeBgColor({theme, isDarkMode});
  // One colour serves both the border and the chevron, so a theme without a usable background
  // falls back to the ink of the current mode.
  const color = bg && bg !== TRANSPARENT ? bg : inkOf(isDarkMode);
  return (
    <ZolvaFlexView align={align}>
      <Pressable
        testID={partId(testID, 'dropdown')}
        role="button"
        aria-label={text}
        aria-expanded={props.isOpen}
        disabled={disabled}
        hitSlop={6}
        onPress={onOpen}
        style={[styles.box, fullWidth && styles.fullWidth, {borderColor: disabled ? hexToRGB(color, 0.5) : color}]}>
        <View style={styles.text}>
          <ZolvaText testID={partId(testID, 'dropdown-text')} disabled={disabled}>
            {text}
          </ZolvaText>
        </View>
        <ZolvaIcon
          testID={partId(testID, 'dropdown-icon')}
          icon={icon}
          customColor={color}
          disabled={disabled}
          pressable={false}
        />
      </Pressable>
    </ZolvaFlexView>
  );
}

/**
 * The label may shrink, so a long one gives way to the chevron instead of pushing it out of the
 * row.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 8,
    paddingRight: 16,
    borderRadius: 5,
    borderBottomWidth: 5,
  },
  fullWidth: {width: '100%'},
  text: {flexShrink: 1},
});
