import {View} from 'react-native';
import {options, type SizingKey} from '../foundation/tokens';

type ZdsSpacerProps = {size: SizingKey; direction?: 'horizontal' | 'vertical'};

export function ZdsSpacer({size, direction}: ZdsSpacerProps) {
  const length: number | undefined = options.sizing[size];
  if (length === undefined) {
    console.warn(`[ZdsSpacer] Invalid size key "${size}" passed.`);
    return null;
  }
  return <View style={direction === 'horizontal' ? {width: length, height: 1} : {width: 1, height: length}} />;
}
