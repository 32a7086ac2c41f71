import {StyleSheet, View} from 'react-native';
import type {SavedCard} from '@/core/api/records/billing';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {AddCardSection, NoCardsDisplay} from './addCard';
import {CardListSection} from './CardListSection';
import {PaymentDialogs} from './PaymentDialogs';
import {usePaymentDialogs} from './usePaymentDialogs';
import {usePaymentMethods} from './usePaymentMethods';

export function PaymethodsScreen() {
  const methods = usePaymentMethods();
  const dialogs = usePaymentDialogs();
  const insets = useSafeInsets();

  // The loader would hide an open sheet, which may tell how a deletion ended.
  useLoadingOverlay(methods.isLoading && !dialogs.isOpen);

  function openCard(card: SavedCard) {
    methods.selectCard(card);
    dialogs.showCardDetails();
  }

  // The second tap of a double tap arrives late, and may find the question answered.
  const deleteCard = useGuardedAction(async () => {
    const card = dialogs.cardToDelete;
    const ending = card && (await methods.deletePaymentCard(card));
    if (!ending) return;
    if (ending.isTold || !ending.words) dialogs.closeDeleteConfirmation();
    else dialogs.showOutcome(card, ending.kind === 'done', ending.words);
  });

  return (
    <>
      <ZolvaSafeAreaView
        pageTitle="Payment methods"
        customNavCloseButton="Close"
        navCloseButtonAlign="right"
        bottomSpacer={false}
        pageError={methods.isError}
        pageErrorTitle="The payment options didn't load."
        pageErrorSubTitle="Please refresh and try again."
        pageErrorBusyLoading={methods.isLoading}
        pageErrorBtnPressed={methods.refreshPaymentCard}>
        <View style={[styles.page, {paddingBottom: insets.bottom}]}>
          {methods.hasCards && methods.isPlexanoUser && (
            <CardListSection
              isPlexano
              title="Plexano."
              subtitle="This card is used for your Plexano payment."
              cards={methods.getCardsByType(true)}
              onCardPress={openCard}
              emptyState={{
                message: 'Add a card to keep Plexano active.',
                actionText: 'Add card',
                onActionPress: methods.addPlexanoPaymentCard,
              }}
            />
          )}
          {methods.hasRegularCards && (
            <CardListSection
              title="My saved cards."
              subtitle="Select a card to view details."
              cards={methods.getCardsByType(false)}
              onCardPress={openCard}
            />
          )}
          {methods.hasCards && <AddCardSection onAddCard={methods.addPaymentCard} />}
          {!methods.hasCards && !methods.isPending && <NoCardsDisplay onAddCard={methods.addPaymentCard} />}
        </View>
      </ZolvaSafeAreaView>
      {/* Beside the frame, so that a deletion is told even when the list fails to load after it. */}
      <PaymentDialogs
        selectedCard={methods.selectedCard}
        isDeleting={methods.isDeleting}
        onDeleteCard={deleteCard}
        onAddPlexanoCard={methods.addPlexanoPaymentCard}
        dialogHandlers={dialogs}
      />
    </>
  );
}

const styles = StyleSheet.create({page: {flexGrow: 1, gap: 32, paddingHorizontal: 16, paddingTop: 16}});
