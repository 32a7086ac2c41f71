import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {PulseHint} from '../CoachMarks/PulseHint';
import {ZolvaButton} from '../ZolvaButton';
import {ZolvaIcon} from '../ZolvaIcon';
import {SHEET_INSET, topRowOf} from './sheetLayout';
import type {ZolvaBottomSheetProps} from './types';

export function SheetTopRow({sheet, close}: {sheet: ZolvaBottomSheetProps; close: () => void}) {
  const {testID, actionText, closeIcon = 'Close', onActionEventClose = true} = sheet;
  const {pulse = true, pulseDisplayOnlyOnceId = 'bottomsheetCloseBtn'} = sheet;
  const {isDrawn, closeText, hasCloseIcon, hasText} = topRowOf(sheet);

  const pressClose = () => {
    close();
    sheet.closeButtonTextPress?.();
  };

  const pressAction = () => {
    sheet.actionTextPress?.();
    setTimeout(() => {
      sheet.onAction?.();
      if (onActionEventClose) close();
    });
  };

  if (!isDrawn) return null;
  if (sheet.loadingIndicator) return <View style={styles.row} />;

  const link = {testID: partId(testID, 'actionText-text'), type: 'hyperLink', padding: false, maxWidth: false} as const;
  return (
    <View style={styles.row}>
      {pulse && hasText && (
        <PulseHint displayOnlyOnceId={pulseDisplayOnlyOnceId} style={[styles.pulse, sheet.pulseStyle]} />
      )}
      {hasCloseIcon && (
        <ZolvaIcon testID={partId(testID, 'closeIcon')} icon={closeIcon} aria-label="Close" onPress={close} />
      )}
      {!hasCloseIcon && !!closeText && <ZolvaButton {...link} text={closeText} onPress={pressClose} />}
      {!!actionText && (
        <View style={styles.action}>
          <ZolvaButton {...link} text={actionText} onPress={pressAction} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 32,
    marginHorizontal: SHEET_INSET,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    zIndex: 1,
  },
  action: {flex: 1, alignItems: 'flex-end'},
  pulse: {right: -20, marginTop: -32},
});
