/*
 * Merges two sets of text style: the caller's values from the badge props come first, then those
 * that Bubble, Chip or Ribbon pass in.
 */
import type {TextStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import type {ZolvaBadgeProps} from './types';

type BadgeLabelProps = {badge: ZolvaBadgeProps; size: number; color?: string; isBold?: boolean; isUpperCase?: boolean};

/** The label as its mode asks for it, unless the caller says otherwise. */
export function BadgeLabel({badge, size, color, isBold, isUpperCase}: BadgeLabelProps) {
  // A fixed font family replaces the bold face too, so `isBold` has no effect beside it. A
  // `fontSize` of 0 counts as unset.
  const style: TextStyle = {
    fontFamily: badge.fixedFontFamily ?? (isBold ? OrvaneSans.bold : OrvaneSans.regular),
    fontSize: badge.fontSize || size,
    color: badge.fixedColorText ?? color,
    textTransform: isUpperCase ? 'uppercase' : 'none',
    includeFontPadding: false,
  };

  return (
    <Text testID={partId(badge.testID, 'badge-text')} style={style}>
      {badge.value}
    </Text>
  );
}
