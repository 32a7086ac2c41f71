import type {ReactNode} from 'react';
import {StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {ZolvaConst, type AlignFlex, type FlexDirection, type JustifyContentFlex} from '@/design-tokens/enumerations';

type ZolvaContainerProps = {
  testID?: string;
  padding?: number;
  paddingTop?: number;
  /** 16 whatever `padding` is, unless that is 0. */
  paddingBottom?: number;
  marginBottom?: boolean;
  /** Keeps the content within one column's width. */
  maxWidth?: boolean;
  height?: DimensionValue;
  flexDirection?: FlexDirection;
  alignJustifyContent?: JustifyContentFlex;
  /** Where the padded box stands across its parent. */
  alignItems?: AlignFlex;
  pointerEvents?: keyof typeof touches;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const SPACING = ZolvaConst.baseContainerSpacing;

export function ZolvaContainer({
  testID,
  padding = SPACING,
  paddingTop = padding,
  paddingBottom = padding === 0 ? 0 : SPACING,
  marginBottom,
  maxWidth,
  height,
  flexDirection = 'column',
  alignJustifyContent = 'flex-start',
  alignItems = 'stretch',
  pointerEvents = 'auto',
  style,
  children,
}: ZolvaContainerProps) {
  const box: ViewStyle = {
    padding,
    paddingTop,
    paddingBottom,
    height,
    flexDirection,
    marginBottom: marginBottom ? SPACING : 0,
    maxWidth: maxWidth ? ZolvaConst.colWidthFixed : '100%',
    justifyContent: alignJustifyContent,
    alignItems: flexDirection === 'row' ? 'center' : undefined,
  };

  return (
    <View style={[touches[pointerEvents], {alignItems}]}>
      <View testID={testID} style={[box, style]}>
        {children}
      </View>
    </View>
  );
}

// The browser knows "box-none" only in a style sheet, not in an inline style.
const touches = StyleSheet.create({auto: {}, none: {pointerEvents: 'none'}, 'box-none': {pointerEvents: 'box-none'}});
