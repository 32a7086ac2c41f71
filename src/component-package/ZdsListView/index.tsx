/*
 * Stacks children vertically with a spacer between neighbours, inside a padded frame that scrolls
 * by default.
 */
import {Children, Fragment, type ReactNode} from 'react';
import {ScrollView, View, type StyleProp, type ViewStyle} from 'react-native';
import {useResponsive, type ResponsiveValue} from '../foundation/responsive';
import {resolveTokenValue, type SizingKey} from '../foundation/tokens';

type ZdsListViewProps = {
  spacing?: ResponsiveValue<SizingKey>;
  padding?: ResponsiveValue<SizingKey>;
  /** Drawn in the middle of the space between two items. */
  separator?: ReactNode;
  scrollable?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function ZdsListView({
  spacing = '03',
  padding,
  separator,
  scrollable = true,
  style,
  children,
}: ZdsListViewProps) {
  const {pick} = useResponsive();
  const frame = {padding: resolveTokenValue('sizing', pick(padding))};
  // Half the spacing goes above the separator and half below: a spacing of 16 gives 8 and 8.
  // Without a separator the empty view still holds the full 16.
  const between = {paddingVertical: resolveTokenValue('sizing', pick(spacing)) / 2};

  const list = (
    <View style={style}>
      {Children.toArray(children).map((item, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={between}>{separator}</View>}
          <View>{item}</View>
        </Fragment>
      ))}
    </View>
  );
  // flexGrow lets a short list fill the scroll view while a long one can still outgrow it; the
  // plain view takes flex 1 to fill its parent.
  return scrollable ? (
    <ScrollView contentContainerStyle={[frame, {flexGrow: 1}]}>{list}</ScrollView>
  ) : (
    <View style={[frame, {flex: 1}]}>{list}</View>
  );
}
