/*
 * Lays children out as a wrapping row of equal-width cells, as many to a row as the column count
 * picked for the current screen, inside a padded frame that scrolls unless told not to.
 */
import {Children, type ReactNode} from 'react';
import {ScrollView, View, type StyleProp, type ViewStyle} from 'react-native';
import {useResponsive, type ResponsiveValue} from '../foundation/responsive';
import {resolveTokenValue, type SizingKey} from '../foundation/tokens';
import {ZdsFlexBox} from '../ZdsFlexBox';

type ZdsGridViewProps = {
  columns?: ResponsiveValue<number>;
  spacing?: ResponsiveValue<SizingKey>;
  padding?: ResponsiveValue<SizingKey>;
  scrollable?: boolean;
  /** Centres an incomplete last row. */
  centerItems?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function ZdsGridView({
  columns,
  spacing = '01',
  padding,
  scrollable = true,
  centerItems,
  style,
  children,
}: ZdsGridViewProps) {
  const {pick} = useResponsive();
  const frame = {padding: resolveTokenValue('sizing', pick(padding))};
  // Half the spacing goes on each side of a cell, so two neighbours stand one full spacing apart.
  // Four columns give cells 25% wide; without a count, two columns give 50%.
  const cell: ViewStyle = {
    width: `${100 / (pick(columns) ?? 2)}%`,
    padding: resolveTokenValue('sizing', pick(spacing)) / 2,
  };

  // Children.toArray drops null and booleans, so a child left out by a condition leaves no empty
  // cell.
  const grid = (
    <ZdsFlexBox
      wrap
      direction="row"
      align="stretch"
      justify={centerItems ? 'center' : 'start'}
      marginHorizontal={spacing}
      style={style}>
      {Children.toArray(children).map((child, index) => (
        <View key={index} style={cell}>
          {child}
        </View>
      ))}
    </ZdsFlexBox>
  );
  return scrollable ? <ScrollView contentContainerStyle={frame}>{grid}</ScrollView> : <View style={frame}>{grid}</View>;
}
