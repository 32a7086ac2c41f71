import {useLayoutEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {isPressIgnored} from '@/core/interaction/movement';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {ZolvaButton} from '../ZolvaButton';
import {InFooterContext} from '../ZolvaButton/Sticky';
import type {ZolvaBottomSheetProps} from './types';

type SheetFooterProps = {sheet: ZolvaBottomSheetProps; base: number; close: (delay: number) => void};

const CLOSE_AFTER = 50;

const outlined = {theme: 'tertiary'} as const;
const underlined = {type: 'hyperLink', underLine: true} as const;

export function SheetFooter({sheet, base, close}: SheetFooterProps) {
  const {bottomButtonText, bottomButtonTextSecondary, bottomButtonTextSecondaryBorder, loadingIndicator} = sheet;
  const noteMovement = useNoteMovement();
  // After a wait, or under another title or text, the same button means something else.
  useLayoutEffect(noteMovement, [noteMovement, sheet.title, bottomButtonText, loadingIndicator]);

  const thenClose = (handler?: () => void) => () => {
    handler?.();
    // An order that came too soon to be meant must leave the question open.
    if (!isPressIgnored()) close(CLOSE_AFTER);
  };

  return (
    <InFooterContext value>
      <View style={{paddingBottom: base}}>
        {!!bottomButtonText && (
          <View style={[styles.button, {marginBottom: sheet.bottomButtonTextMarginBottom}]}>
            <ZolvaButton
              align="center"
              text={bottomButtonText}
              disabled={loadingIndicator}
              onPress={thenClose(sheet.onBottomButtonPress)}
            />
          </View>
        )}
        {!!bottomButtonTextSecondary && (
          <View style={styles.button}>
            <ZolvaButton
              {...(bottomButtonTextSecondaryBorder ? outlined : underlined)}
              align="center"
              text={bottomButtonTextSecondary}
              disabled={loadingIndicator}
              onPress={thenClose(sheet.bottomButtonTextSecondaryPress)}
            />
          </View>
        )}
        {sheet.bottomCustomContent}
      </View>
    </InFooterContext>
  );
}

const styles = StyleSheet.create({button: {marginTop: 16, marginHorizontal: 16}});
