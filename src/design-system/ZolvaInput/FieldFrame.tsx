import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {FieldLabel} from './FieldLabel';
import {FieldNote} from './FieldNote';
import type {FieldFormProps} from './useField';

type FieldFrameProps = Omit<FieldFormProps, 'ref'> & {labelLeft?: number; children: ReactNode};

/** Label above, note below. The frame grows with a long note, so that it never covers what follows. */
export function FieldFrame({props, field, labelLeft, children}: FieldFrameProps) {
  const {align, label, showLabel = true, testID} = props;
  return (
    <ZolvaFlexView align={align}>
      <View style={showLabel ? styles.full : styles.compact}>
        {!!label && <FieldLabel props={props} field={field} restingLeft={labelLeft} />}
        {children}
        <FieldNote field={field} testID={testID} style={showLabel ? styles.fullNote : styles.compactNote} />
      </View>
    </ZolvaFlexView>
  );
}

const styles = StyleSheet.create({
  full: {width: '100%', minHeight: 80, paddingTop: 8},
  compact: {width: '100%', minHeight: 35},
  fullNote: {marginVertical: 4},
  compactNote: {marginTop: 8},
});
