import {StyleSheet, View} from 'react-native';
import Pdf from 'react-native-pdf';
import type {PdfViewProps} from './types';

export const canShowPdf = () => true;

/** A PDF that fills its parent. */
export function PdfView({base64, label, onError}: PdfViewProps) {
  return (
    <View aria-label={label} style={styles.fill}>
      <Pdf source={{uri: `data:application/pdf;base64,${base64}`}} onError={onError} style={styles.fill} />
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1, width: '100%'}});
