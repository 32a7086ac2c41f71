import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useResponsive, type ResponsiveValue} from '../foundation/responsive';
import {resolveTokenValue, type SizingKey} from '../foundation/tokens';

const alignments = {start: 'flex-start', center: 'center', end: 'flex-end', stretch: 'stretch'} as const;
const distributions = {
  start: 'flex-start',
  center: 'center',
  end: 'flex-end',
  between: 'space-between',
  around: 'space-around',
} as const;

type ZdsFlexBoxProps = {
  direction?: ResponsiveValue<NonNullable<ViewStyle['flexDirection']>>;
  spacing?: ResponsiveValue<SizingKey>;
  align?: ResponsiveValue<keyof typeof alignments>;
  justify?: ResponsiveValue<keyof typeof distributions>;
  padding?: ResponsiveValue<SizingKey>;
  margin?: ResponsiveValue<SizingKey>;
  marginHorizontal?: ResponsiveValue<SizingKey>;
  /** Halves the gap on narrow phones. */
  responsive?: boolean;
  grow?: boolean;
  shrink?: boolean;
  wrap?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const NARROW_WIDTH = 400;

/** A flex container whose sizes are sizing keys. Unlike a plain view it does not stretch its children. */
export function ZdsFlexBox({responsive, grow, shrink, wrap, style, children, ...props}: ZdsFlexBoxProps) {
  const {width, pick} = useResponsive();
  const sizeOf = (key?: ResponsiveValue<SizingKey>) => resolveTokenValue('sizing', pick(key));

  const layout: ViewStyle = {
    flexDirection: pick(props.direction) ?? 'column',
    justifyContent: distributions[pick(props.justify) ?? 'start'],
    alignItems: alignments[pick(props.align) ?? 'start'],
    flexGrow: grow ? 1 : undefined,
    flexShrink: shrink ? 1 : undefined,
    flexWrap: wrap ? 'wrap' : 'nowrap',
    padding: sizeOf(props.padding),
    margin: sizeOf(props.margin),
    marginHorizontal: sizeOf(props.marginHorizontal),
    gap: sizeOf(props.spacing) / (responsive && width < NARROW_WIDTH ? 2 : 1),
  };
  // Flattened, because in the browser a computed style would beat a longhand from the caller's style sheet.
  return <View style={StyleSheet.flatten([layout, style])}>{children}</View>;
}
