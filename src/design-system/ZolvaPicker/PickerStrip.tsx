import {memo, type ComponentType} from 'react';
import {Animated, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {zolvaBaseOptionsDarkModeNeutralPearl24, zolvaBaseOptionsLightModeNeutralRaven24} from '@/design-tokens/palette';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {offsetsAround} from './slots';
import {SnapSlots, type PickingProps, type ArrowsProps} from './SnapSlots';

type StripItem = {primary?: boolean; value?: unknown};

export type PickerStripProps = PickingProps & {
  items: readonly StripItem[];
  viewHeight?: number;
  viewWidth?: number;
  style?: StyleProp<ViewStyle>;
  spokenValueOf?: (index: number) => string;
  Arrows?: ComponentType<ArrowsProps>;
};

type BarProps = {index: number; offset: Animated.Value; height: number; isPrimary?: boolean};

const ITEM_SIZE = 35;
const BAR_WIDTH = 8;
const PRIMARY = '#FFCC00';

/** A row of bars, one for each item, of which the centred one stands tall. */
export function PickerStrip({items, viewHeight = 300, viewWidth = 300, style, ...picking}: PickerStripProps) {
  const mark = [styles.mark, useIsDarkMode() ? styles.darkMark : styles.lightMark];
  return (
    <View style={[style, {width: '100%', height: viewHeight}]}>
      <View style={[mark, {top: -18}]} />
      <View style={[mark, {bottom: -18}]} />
      <SnapSlots
        {...picking}
        horizontal
        count={items.length}
        itemSize={ITEM_SIZE}
        length={viewWidth}
        renderSlot={(index, offset) => (
          <PickerItemStyle2 index={index} offset={offset} height={viewHeight} isPrimary={items[index]?.primary} />
        )}
      />
    </View>
  );
}

/** Heights cannot be driven from the UI thread, so a tall bar fades in and grows over the short one. */
const PickerItemStyle2 = memo(function PickerItemStyle2({index, offset, height, isPrimary}: BarProps) {
  const isDarkMode = useIsDarkMode();
  const grey = isDarkMode ? zolvaBaseOptionsDarkModeNeutralPearl24 : zolvaBaseOptionsLightModeNeutralRaven24;
  const inputRange = offsetsAround(index, ITEM_SIZE, [-0.7, -0.3, 0.3, 0.7]);
  const towards = (away: number) =>
    offset.interpolate({inputRange, outputRange: [away, 1, 1, away], extrapolate: 'clamp'});
  const tall = {height, opacity: towards(0), transform: [{scaleY: towards(0.6)}]};

  return (
    <>
      <View style={[styles.bar, {height: height * 0.6, backgroundColor: isPrimary ? PRIMARY : grey}]} />
      <Animated.View style={[styles.bar, tall, {backgroundColor: isPrimary ? PRIMARY : inkOf(isDarkMode)}]} />
    </>
  );
});

const styles = StyleSheet.create({
  bar: {position: 'absolute', width: BAR_WIDTH, borderRadius: BAR_WIDTH / 2},
  mark: {position: 'absolute', alignSelf: 'center', width: BAR_WIDTH, height: BAR_WIDTH, borderRadius: BAR_WIDTH / 2},
  lightMark: {backgroundColor: 'rgba(0, 0, 0, 0.12)', boxShadow: 'inset 1px 1px 2px rgba(0, 0, 0, 0.24)'},
  darkMark: {backgroundColor: 'rgba(255, 255, 255, 0.16)', boxShadow: 'inset 1px 1px 2px rgba(0, 0, 0, 0.64)'},
});
