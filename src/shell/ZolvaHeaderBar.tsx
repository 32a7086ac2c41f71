/*
 * Draws a heading next to a dropdown, in one of two ways. A plain bar hands the caller's items
 * straight to `Bar`. With `numberSwitch`, `NumberSwitch` first turns the user's numbers into
 * items, marks the shown one and wraps `onPress`, then hands the result to the same `Bar`. Neither
 * keeps the choice: it goes out through callbacks, and the caller must pass a new `shownNumber` or
 * `dropdownText` for the bar to change.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppStore} from '@/core/stores/useAppStore';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaDropdown, type ZolvaDropdownProps} from '@/design-system/ZolvaDropdown';
import type {ListViewItem} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {QueryView} from './QueryView';

type ListedNumber = {msisdn?: string; isDefault?: boolean};

export type ZolvaHeaderBarProps = {
  /** Offers the user's numbers in place of `dropdownItems`. The bar only reports the choice: it selects nothing. */
  numberSwitch?: boolean;
  /** The numbers to offer in place of all linked ones. */
  selectedLinkedNumbers?: readonly ListedNumber[];
  /** The number that the bar names and marks, also when it is not on offer; by default the default one. */
  shownNumber?: string;
  /** Extra content for each number, by position. */
  linkedNumberCustomContent?: readonly Pick<ListViewItem, 'customContent' | 'customContentText'>[];
  /** Told the chosen number in its "27" form, besides `onPress`. */
  onNumberChosen?: (msisdn: string) => void;
  /**
   * With `numberSwitch`, an absent or empty heading gives way to the title of the marked number.
   */
  heading?: string;
  headingDesc?: string;
  /**
   * Without items the whole bar disappears, heading and children included.
   */
  dropdownItems?: ZolvaDropdownProps['items'];
  dropdownTitle?: string;
  dropdownText?: string;
  dropdownSelectedIndex?: number;
  dropdownVariant?: ZolvaDropdownProps['variant'];
  dropdownItemsStyle?: ZolvaDropdownProps['itemsStyle'];
  /**
   * A number switch sets this itself, along with the foot, the text and the selected index, after
   * spreading the props, so values given here are lost.
   */
  dropdownIcon?: ZolvaDropdownProps['icon'];
  dropdownFoot?: ZolvaDropdownProps['foot'];
  parentStyleCard?: boolean;
  itemsDivider?: boolean;
  navColorTheme?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /**
   * In a number switch it is called after `onNumberChosen`, and also when the chosen entry has no
   * number.
   */
  onPress?: ZolvaDropdownProps['onPress'];
  children?: ReactNode;
};

/** A heading with a dropdown beside it. Draws nothing while there is nothing to choose from. */
export function ZolvaHeaderBar(props: ZolvaHeaderBarProps) {
  // Two components, so that a plain bar does not read the user's data or redraw when it changes.
  return props.numberSwitch ? <NumberSwitch {...props} /> : <Bar {...props} />;
}

function NumberSwitch(props: ZolvaHeaderBarProps) {
  const {linkedNumbersData: linked, msisdn: defaultMsisdn} = useDataContext();
  const user = useAppStore(state => state.appStoreZust.userData);
  const known: readonly ListedNumber[] | undefined = props.selectedLinkedNumbers ?? linked.data;
  // Until the linked numbers are known, the default number stands alone as the one entry. An empty
  // list counts as known, and then `Bar` draws nothing.
  const numbers = known ?? [{msisdn: defaultMsisdn, isDefault: true}];
  const shown = props.shownNumber ?? defaultMsisdn;
  // Without a number to show, or a user with a default linked number, this falls back to a plain
  // bar, which draws the caller's `dropdownItems` or nothing.
  if (!shown || !user?.defaultLinkedNumber?.msisdn) return <Bar {...props} />;

  // Items keep the order of `numbers`, since the chosen index is looked up there again. The custom
  // content is spread last, so it can add to an item or override its fields; a position without
  // any adds nothing.
  const items = numbers.map(({msisdn, isDefault}, index) => ({
    index,
    title: isDefault ? 'Default number' : 'Linked number',
    subTitle: formatPhoneNumberWithSpacing(msisdn),
    customIconContent: (
      <View style={styles.avatar}>
        <ZolvaAvatar size={40} source={(isDefault && user.avatar) || 'defaultAvatar'} />
      </View>
    ),
    ...props.linkedNumberCustomContent?.[index],
  }));
  // Gives -1 when the shown number is not on offer. With A and B listed and C shown, no item lends
  // its title to the heading, yet `dropdownText` still names C.
  const marked = numbers.findIndex(({msisdn}) => String(msisdn) === shown);

  return (
    <Bar
      {...props}
      heading={props.heading || items[marked]?.title}
      dropdownItems={items}
      dropdownTitle={props.dropdownTitle || 'Linked numbers'}
      dropdownText={formatPhoneNumberWithSpacing(shown)}
      dropdownSelectedIndex={marked}
      dropdownIcon="Refresh"
      dropdownFoot={
        !known &&
        (linked.isFetching || linked.isError) && (
          <QueryView query={linked} failed={{title: "Your linked numbers couldn't load"}}>
            {() => null}
          </QueryView>
        )
      }
      onPress={selection => {
        // An index outside the list, or an entry without a number, yields undefined, and then
        // `onNumberChosen` is skipped.
        const msisdn = numbers[selection.selectedItemIndex]?.msisdn;
        if (msisdn) props.onNumberChosen?.(msisdn);
        props.onPress?.(selection);
      }}
    />
  );
}

function Bar({dropdownItems, heading, headingDesc, navColorTheme, itemsDivider = true, ...props}: ZolvaHeaderBarProps) {
  if (!dropdownItems?.length) return null;

  return (
    <View testID={props.testID} style={[styles.bar, props.style]}>
      <View style={styles.heading}>
        {!!headingDesc && (
          <ZolvaText numberOfLines={1} colorFixed={navColorTheme}>
            {headingDesc}
          </ZolvaText>
        )}
        <ZolvaText numberOfLines={1} customSize={16} colorFixed={navColorTheme}>
          {heading}
        </ZolvaText>
        {props.children}
      </View>
      <View style={styles.dropdown}>
        <ZolvaDropdown
          // The dropdown goes on showing its last pick, also after the selection was changed elsewhere.
          key={props.dropdownText}
          align="right"
          fullWidth={false}
          btnCompact
          closeButtonText="Close"
          items={dropdownItems}
          title={props.dropdownTitle}
          text={props.dropdownText}
          variant={props.dropdownVariant ?? 'button'}
          selectedIndex={props.dropdownSelectedIndex}
          icon={props.dropdownIcon ?? 'Refresh'}
          itemsStyle={props.dropdownItemsStyle ?? 'card'}
          parentStyleCard={props.parentStyleCard}
          itemsDivider={itemsDivider}
          foot={props.dropdownFoot}
          onPress={props.onPress}
        />
      </View>
    </View>
  );
}

const SPACING = ZolvaConst.baseContainerSpacing;

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACING, paddingTop: SPACING},
  avatar: {marginRight: SPACING},
  heading: {flex: 4},
  dropdown: {flex: 6},
});
