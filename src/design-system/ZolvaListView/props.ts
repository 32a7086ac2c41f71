import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {ListViewItemStyle} from '@/design-tokens/enumerations';

export type ListViewItem = {
  testID?: string;
  title?: string;
  subTitle?: string;
  /** Drawn under the title, for what is no text. */
  subTitleContent?: ReactNode;
  body?: string;
  /** Stands before `body`, on its line. */
  bodyIcon?: ReactNode;
  titleSize?: number;
  subTitleSize?: number;
  titleNumberOfLines?: number;
  subTitleNumberOfLines?: number;
  bodyNumberOfLines?: number;
  boldTitle?: boolean;
  boldSubTitle?: boolean;
  CustomTitleColor?: string;
  itemIcon?: string;
  itemIconBg?: string;
  itemIconColor?: string;
  /** A web address or the key of a built-in picture; wins over `itemIcon`. */
  itemImage?: string;
  actionIcon?: string | null;
  /** Drawn at the row's right end, in place of any icon there. */
  customContent?: ReactNode | ((isSelected: boolean, isDarkMode: boolean, index: number) => ReactNode);
  /** The words of `customContent`: a screen reader hears the row's own name in place of what it holds. */
  customContentText?: string;
  /** Drawn at the row's left end, in place of the radio circle, icon or picture. */
  customIconContent?: ReactNode;
  itemStyle?: ListViewItemStyle;
  /** "disabled" is said before the subtitle. */
  status?: string;
  /** When given, it alone decides whether the row takes presses; on, it also dims the row. */
  disablePressable?: boolean;
  disableFixedColor?: boolean;
  /** Drawn in place of the whole row. */
  children?: ReactNode;
  /** What a dropdown shows once the row is picked. */
  value?: string;
};

export type ListViewPressEvent<Item extends ListViewItem = ListViewItem> = {
  items: readonly Item[];
  selectedItem: Item;
  selectedItemIndex: number;
};

export type ListLook = {
  testID?: string;
  isOnDarkContext?: boolean;
  hasItemsDivider?: boolean;
  dividerLastChild?: boolean;
  cardContextDivider?: boolean;
  /** `card`, the default, pads the rows and gives the selected one a contrasting ground. */
  parentItemStyle?: ListViewItemStyle;
  /** Each row is a card of its own. */
  parentStyleCard?: boolean;
  parentStyleCardBody?: boolean;
  /** The selected row carries a tick. */
  parentStyleSwitch?: boolean;
  actionIcons?: boolean;
  /** Off: rows take no presses unless their item says so. */
  hitState?: boolean;
  itemsIconBg?: string;
  itemsIconColor?: string;
  /** The padding above and below a row. */
  customItemHeight?: number;
  alignItemsTop?: boolean;
  customListItemsGap?: number;
  listItemTextCustomHeight?: number;
  customListItemStyles?: StyleProp<ViewStyle>;
  overrideBorderColor?: boolean;
};

export type ZolvaListViewProps<Item extends ListViewItem = ListViewItem> = ListLook & {
  items?: readonly Item[];
  /** For long lists: it scrolls by itself and draws only the rows near the screen. Turn its holder's scrolling off. */
  scrollEnabled?: boolean;
  selectedIndex?: number;
  /** The selection goes again shortly after each press, as in a menu. */
  clearHitState?: boolean;
  onPress?: (event: ListViewPressEvent<Item>) => void;
  onSelectedIndexChanged?: (index: number) => void;
};
