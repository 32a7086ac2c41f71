/*
 * Lays its children out in a row, as wide as the parent by default.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type DimensionValue} from 'react-native';
import type {Align} from '@/design-tokens/enumerations';

type ZolvaFlexViewProps = {testID?: string; align?: Align; width?: DimensionValue; children?: ReactNode};

export function ZolvaFlexView({testID, align, width = '100%', children}: ZolvaFlexViewProps) {
  // Only these two alignments have a style; any other value, or none, leaves the children at the
  // start of the row.
  const packing = align === 'center' || align === 'right' ? styles[align] : undefined;
  return (
    <View testID={testID} style={[styles.row, packing, {width}]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  center: {justifyContent: 'center'},
  right: {justifyContent: 'flex-end'},
});
