import type {ReactNode} from 'react';
import {View} from 'react-native';
import {StripArrows} from './PickerArrows';
import {PickerStrip, type PickerStripProps} from './PickerStrip';
import {PickerWheel, type PickerWheelProps} from './PickerWheel';
import {SnapSlots, type PickingProps} from './SnapSlots';

type CustomProps = PickingProps &
  Pick<PickerWheelProps, 'itemSize' | 'viewHeight' | 'horizontal' | 'style'> & {items: readonly ReactNode[]};

type ZolvaPickerProps =
  | ({pickerType?: 'style1'} & Partial<PickerWheelProps>)
  | ({pickerType: 'style2'; showNavigation?: boolean} & Partial<PickerStripProps>)
  | ({pickerType: 'customContent'} & Partial<CustomProps>);

/** Picks one of a list by scrolling: a wheel of numbers, a strip of bars, or the caller's own elements. */
export function ZolvaPicker(props: ZolvaPickerProps) {
  if (!props.items) return null;
  if (props.pickerType === 'customContent') return <CustomSlots {...props} items={props.items} />;
  if (props.pickerType !== 'style2') return <PickerWheel {...props} items={props.items} />;
  return <PickerStrip {...props} items={props.items} Arrows={props.showNavigation ? StripArrows : undefined} />;
}

function CustomSlots({items, itemSize = 55, viewHeight = 300, horizontal = false, style, ...picking}: CustomProps) {
  return (
    <View style={[style, {width: '100%', height: viewHeight}]}>
      <SnapSlots
        {...picking}
        count={items.length}
        itemSize={itemSize}
        horizontal={horizontal}
        length={viewHeight}
        isPadded={false}
        renderSlot={index => items[index]}
      />
    </View>
  );
}
