import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Align} from '@/design-tokens/enumerations';

/**
 * Places one control across its column. It stretches and has no width of "100%": inside a box that is as wide as its
 * content a phone reads that as all the room there is, and the box would push its neighbours out of their row.
 */
export function ControlRow({align, children}: {align?: Align; children: ReactNode}) {
  return <View style={[styles.row, (align === 'center' || align === 'right') && styles[align]]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch'},
  center: {justifyContent: 'center'},
  right: {justifyContent: 'flex-end'},
});
