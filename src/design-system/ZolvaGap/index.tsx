/*
 * Draws an empty view as a horizontal gap; a size that the table lacks gets 8.
 */
import {View} from 'react-native';
import type {Size} from '@/design-tokens/enumerations';

type ZolvaGapProps = {testID?: string; size?: Size};

const widths: Record<Size, number> = {extraSmall: 4, small: 8, medium: 8, large: 24, extraLarge: 32};

export function ZolvaGap({testID, size = 'small'}: ZolvaGapProps) {
  return <View testID={testID} style={{width: widths[size] ?? widths.medium}} />;
}
