import {StyleSheet, View} from 'react-native';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import type {ContentIcon} from '@/design-tokens/enumerations';

export type SheetContent = {icon: ContentIcon; title?: string; text?: string; btnTxt: string};

type PlanSheetProps = {
  /** Without it the sheet is closed. */
  content?: SheetContent;
  /** Shows the loader, and leaves the back key as the only way out. */
  isBusy?: boolean;
  /** Keeps only the button off. */
  isWaiting?: boolean;
  onPress: () => void;
  secondButton?: {text: string; onPress: () => void};
  /** Gives the sheet its "Close" link. */
  onClose?: () => void;
  /** Lets a tap beside the sheet and the back key close it. */
  onDismiss?: () => void;
};

/** A question that turns into its outcome: the buttons leave the sheet open. */
export function PlanSheet({content, isBusy, isWaiting, onPress, secondButton, onClose, onDismiss}: PlanSheetProps) {
  if (!content) return null;

  return (
    <ZolvaBottomSheet
      open
      contentIcon={content.icon}
      title={content.title}
      subTitle={content.text}
      loadingIndicator={isBusy}
      showCloseButton={Boolean(onClose)}
      closeButtonTextPress={onClose}
      dismissible={Boolean(onDismiss) && !isBusy}
      onDismiss={onDismiss}
      bottomCustomContent={
        <View style={styles.buttons}>
          <ZolvaButton align="center" text={content.btnTxt} disabled={isBusy || isWaiting} onPress={onPress} />
          {secondButton && <ZolvaButton align="center" theme="tertiary" {...secondButton} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({buttons: {gap: 16, marginTop: 16, marginHorizontal: 16}});
