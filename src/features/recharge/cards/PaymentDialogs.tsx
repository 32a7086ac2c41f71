import {StyleSheet, View} from 'react-native';
import type {SavedCard} from '@/core/api/records/billing';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {CardDetails} from './CardDetails';
import {isPlexanoCard} from './savedCard';
import type {PaymentDialogHandlers} from './usePaymentDialogs';

type PaymentDialogsProps = {
  selectedCard?: SavedCard;
  isDeleting: boolean;
  onDeleteCard: () => void;
  onAddPlexanoCard: () => void;
  dialogHandlers: PaymentDialogHandlers;
};

export function PaymentDialogs(props: PaymentDialogsProps) {
  const {selectedCard: card, isDeleting, onDeleteCard, onAddPlexanoCard, dialogHandlers: dialogs} = props;
  const {primary, secondary} = dialogs.dialogButtons;
  const {icon: contentIcon, ...texts} = dialogs.dialogContent;
  if (!card) return null;

  function answerPlexanoResult() {
    if (primary === 'Add card') onAddPlexanoCard();
    dialogs.closePlexanoResult();
  }

  return (
    <>
      <ZolvaBottomSheet
        testID="card-details-sheet"
        open={dialogs.isCardDetailsOpen}
        onDismiss={dialogs.hideCardDetails}
        title="View card details."
        bottomCustomContent={
          <View style={styles.buttons}>
            {isPlexanoCard(card) && (
              <ZolvaButton
                testID="change-card-button"
                text="Change card"
                theme="tertiary"
                align="center"
                onPress={dialogs.showPlexanoDeleteConfirmation}
              />
            )}
            <ZolvaButton
              testID="delete-card-button"
              text="Delete card"
              icon="Delete"
              theme="tertiary"
              backgroundColor={false}
              align="center"
              onPress={() => dialogs.showDeleteConfirmation(card)}
            />
          </View>
        }>
        <CardDetails card={card} />
      </ZolvaBottomSheet>
      <ZolvaBottomSheet
        {...texts}
        testID="delete-confirmation-sheet"
        open={dialogs.isDeleteConfirmOpen}
        contentIcon={contentIcon}
        dismissible={false}
        closeButtonText=""
        loadingIndicator={isDeleting}
        bottomButtonText={primary}
        onBottomButtonPress={primary === 'Yes' ? onDeleteCard : dialogs.closeDeleteConfirmation}
        bottomButtonTextSecondary={secondary}
        bottomButtonTextSecondaryBorder
        bottomButtonTextSecondaryPress={dialogs.closeDeleteConfirmation}
      />
      <ZolvaBottomSheet
        {...texts}
        testID="plexano-delete-sheet"
        open={dialogs.isPlexanoDeleteOpen}
        onDismiss={dialogs.closePlexanoDelete}
        contentIcon={contentIcon}
        bottomButtonText="Change card"
        onBottomButtonPress={() => dialogs.showDeleteConfirmation(card)}
      />
      <ZolvaBottomSheet
        {...texts}
        testID="plexano-result-sheet"
        open={dialogs.isPlexanoResultOpen}
        onDismiss={dialogs.closePlexanoResult}
        contentIcon={contentIcon}
        closeButtonText=""
        loadingIndicator={isDeleting}
        bottomCustomContent={
          <View style={styles.buttons}>
            <ZolvaButton testID="plexano-primary-button" text={primary} align="center" onPress={answerPlexanoResult} />
            {secondary && (
              <ZolvaButton
                testID="plexano-secondary-button"
                text={secondary}
                theme="tertiary"
                align="center"
                onPress={dialogs.closePlexanoResult}
              />
            )}
          </View>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({buttons: {gap: 16, marginTop: 16, marginHorizontal: 16}});
