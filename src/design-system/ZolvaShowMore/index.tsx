/*
 * Shortens a list of children and toggles the rest with a button, or serves as the button alone
 * when there are no children. The expanded state lives here; the caller hears of each change
 * through `onPress`. The same list is placed above the button, or below it in the dropdown
 * variant.
 */
import {Children, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ButtonType} from '@/design-tokens/enumerations';
import {ZolvaButton, type ZolvaButtonProps} from '../ZolvaButton';

type ZolvaShowMoreProps = Pick<
  ZolvaButtonProps,
  'testID' | 'align' | 'theme' | 'iconAlignment' | 'subText' | 'upperCase'
> & {
  /** The entries to shorten. Without any, this is the button alone and the caller shortens its own list. */
  children?: ReactNode;
  /** The state at first show. */
  isExpanded?: boolean;
  /**
   * Counts direct children: a fragment is one entry, however much it holds.
   */
  maxLength?: number;
  /** All entries hide, and open below the button. */
  dropdownVariant?: boolean;
  buttonType?: ButtonType;
  showMoreText?: string;
  showLessText?: string;
  /**
   * Wins over both other texts, so the label no longer changes with the state.
   */
  fixedText?: string;
  customIcon?: ZolvaButtonProps['icon'] | '';
  onPress?: (isExpanded: boolean) => void;
};

export function ZolvaShowMore({
  children,
  isExpanded: startsExpanded = false,
  maxLength = 1,
  dropdownVariant = false,
  buttonType,
  showMoreText = 'Show more',
  showLessText = 'Show less',
  fixedText,
  customIcon,
  align = 'center',
  iconAlignment = 'right',
  onPress,
  ...button
}: ZolvaShowMoreProps) {
  const [isExpanded, setIsExpanded] = useState(startsExpanded);

  // The caller receives the new state, not the one that was tapped: the first tap on a collapsed
  // list passes true.
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onPress?.(!isExpanded);
  };

  const collapsedLength = dropdownVariant ? 0 : maxLength;
  // `toArray` drops null and booleans, so they use up no places. An end of undefined keeps
  // everything: of five entries with `maxLength` 2, two show when collapsed and five when
  // expanded.
  const entries = Children.toArray(children).slice(0, isExpanded ? undefined : collapsedLength);
  const list = entries.length > 0 && <View style={styles.spaced}>{entries}</View>;
  const isSmall = buttonType === 'showMore';
  // Used only outside the 'showMore' type, which keeps its 'Add' icon in both states.
  const chevron = isExpanded ? 'ChevronUpSolid' : 'ChevronDownSolid';

  return (
    <View style={[styles.whole, dropdownVariant && styles.spaced]}>
      {!dropdownVariant && list}
      <ZolvaButton
        {...button}
        compact
        backgroundColor={false}
        align={align}
        iconAlignment={iconAlignment}
        type={isSmall ? 'showMore' : 'normal'}
        icon={customIcon || (isSmall ? 'Add' : chevron)}
        text={fixedText || (isExpanded ? showLessText : showMoreText)}
        onPress={toggle}
      />
      {dropdownVariant && list}
    </View>
  );
}

const styles = StyleSheet.create({whole: {width: '100%'}, spaced: {gap: 16}});
