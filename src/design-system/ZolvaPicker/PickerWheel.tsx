import {memo} from 'react';
import {Animated, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexRaven, hexSunshine} from '@/design-tokens/palette';
import {useIsDarkMode} from '../theme';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaText} from '../ZolvaText';
import {SidewaysWheelArrows, WheelArrows} from './PickerArrows';
import {offsetsAround} from './slots';
import {SnapSlots, type PickingProps} from './SnapSlots';

export type PickerWheelProps = PickingProps & {
  items: readonly (string | number)[];
  itemSize?: number;
  viewHeight?: number;
  horizontal?: boolean;
  /** The unit beside the centre row. */
  itemsDesc?: string;
  /** The unit's distance from the right edge; from the top for a horizontal wheel. */
  itemsDescOffset?: number;
  itemsTextSize?: number;
  style?: StyleProp<ViewStyle>;
};

type RowProps = {
  label?: string | number;
  index: number;
  offset: Animated.Value;
  itemSize: number;
  horizontal: boolean;
  textSize: number;
};

const SMALL_WHEEL = {itemSize: 50, viewHeight: 150};

/** A column of large numbers that fade, tilt and shrink away from the centre row. */
export function PickerWheel(props: PickerWheelProps) {
  const {items, itemsDesc, itemsDescOffset, itemsTextSize = 35, horizontal = false} = props;
  const isDarkMode = useIsDarkMode();
  const isShortWindow = useAppDimensions(state => state.appDimensions.height <= ZolvaConst.smallDeviceBreakpointHeight);

  const {itemSize = 55, viewHeight: height = 300} = isShortWindow ? SMALL_WHEEL : props;
  const lineTops = horizontal ? [] : [(height - itemSize) / 2 - 6, (height + itemSize) / 2 + 4];
  const unitPlace: ViewStyle = horizontal
    ? {top: itemsDescOffset || height - 16, alignSelf: 'center'}
    : {top: height / 2 - itemSize / 7, right: itemsDescOffset ?? 0};

  return (
    <View style={[props.style, {width: '100%', height}]}>
      {lineTops.map(top => (
        <View key={top} style={[styles.line, {top}]}>
          <ZolvaDivider cardContext />
        </View>
      ))}
      <View style={[styles.unit, unitPlace]}>
        <ZolvaText bold customSize={14} colorFixed={isDarkMode ? hexSunshine : hexRaven}>
          {itemsDesc}
        </ZolvaText>
      </View>
      <SnapSlots
        aria-label={itemsDesc}
        {...props}
        count={items.length}
        itemSize={itemSize}
        horizontal={horizontal}
        length={height}
        spokenValueOf={index => `${items[index] ?? ''} ${itemsDesc ?? ''}`.trim()}
        renderSlot={(index, offset) => (
          <PickerItemStyle1
            label={items[index]}
            index={index}
            offset={offset}
            itemSize={itemSize}
            horizontal={horizontal}
            textSize={itemsTextSize}
          />
        )}
        Arrows={horizontal ? SidewaysWheelArrows : WheelArrows}
      />
    </View>
  );
}

const PickerItemStyle1 = memo(function PickerItemStyle1({
  label,
  index,
  offset,
  itemSize,
  horizontal,
  textSize,
}: RowProps) {
  const inputRange = offsetsAround(index, itemSize, [-3, -2, -1, 0, 1, 2, 3]);
  const follow = (outputRange: number[] | string[]) =>
    offset.interpolate({inputRange, outputRange, extrapolate: 'clamp'});
  const pull = itemSize / 2.5;
  const shift = follow([0, -pull, 0, 0, 0, pull, 0]);
  const look = {
    opacity: follow([0.1, 0.1, 0.2, 1, 0.2, 0.1, 0.1]),
    transform: [
      horizontal ? {translateX: shift} : {translateY: shift},
      {rotateX: follow([40, 40, 20, 0, 20, 40, 40].map(degrees => `${degrees}deg`))},
      {scale: follow([0.5, 0.5, 0.6, 1, 0.6, 0.5, 0.5])},
    ],
  };

  return (
    <Animated.View style={look}>
      <ZolvaText bold customSize={textSize}>
        {label}
      </ZolvaText>
    </Animated.View>
  );
});

const styles = StyleSheet.create({line: {position: 'absolute', width: '100%'}, unit: {position: 'absolute'}});
