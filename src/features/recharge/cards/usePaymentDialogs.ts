import {useEffect, useRef, useState} from 'react';
import type {SavedCard} from '@/core/api/records/billing';
import type {ContentIcon} from '@/design-tokens/enumerations';
import {formatCardName, lastFourOf} from './savedCard';

type Sheet = 'cardDetails' | 'deleteConfirm' | 'plexanoDelete' | 'plexanoResult';
type Content = {title: string; subTitle?: string; icon: ContentIcon};
type Buttons = {primary: 'Yes' | 'Add card' | 'Done'; secondary?: 'No' | 'Done'};
type Dialog = {sheet?: Sheet; content: Content; buttons: Buttons; cardToDelete?: SavedCard};

export type PaymentDialogHandlers = ReturnType<typeof usePaymentDialogs>;

/** One sheet has left before the next rises. */
const PAUSE = 600;

const CLOSED: Dialog = {content: {title: '', icon: 'question'}, buttons: {primary: 'Yes', secondary: 'No'}};
const DONE: Buttons = {primary: 'Done'};

const PLEXANO_QUESTION: Content = {
  title: 'Do you want to change cards for your Plexano payments?',
  subTitle: 'When you select Change card, your current card will be deleted and you will need to add a new one.',
  icon: 'question',
};

/** Which of the card manager's sheets is open, never more than one, and what it says. */
export function usePaymentDialogs() {
  const [{sheet, content, buttons, cardToDelete}, setDialog] = useState(CLOSED);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pause.current), []);

  // A card that is tapped during the pause calls off the question about the former one.
  function show(dialog: Partial<Dialog>) {
    clearTimeout(pause.current);
    setDialog({...CLOSED, ...dialog});
  }

  function showAfterPause(dialog: Partial<Dialog>) {
    show(CLOSED);
    pause.current = setTimeout(() => show(dialog), PAUSE);
  }

  function showOutcome(isPlexano: boolean, outcome: Content, choices = DONE) {
    if (isPlexano) showAfterPause({sheet: 'plexanoResult', content: outcome, buttons: choices});
    else show({sheet: 'deleteConfirm', content: outcome, buttons: choices});
  }

  function showDeleteSuccess(card: SavedCard, isPlexano: boolean) {
    if (!isPlexano) {
      return showOutcome(false, {title: `Card ending with ${lastFourOf(card)} has been deleted.`, icon: 'success'});
    }
    const title = `${formatCardName(card)} has been deleted.`;
    const subTitle = 'Keep your plan active. Add a new card for your Plexano payment.';
    showOutcome(true, {title, subTitle, icon: 'success'}, {primary: 'Add card', secondary: 'Done'});
  }

  const closing = (closed: Sheet) => () => setDialog(dialog => (dialog.sheet === closed ? CLOSED : dialog));

  return {
    isCardDetailsOpen: sheet === 'cardDetails',
    isDeleteConfirmOpen: sheet === 'deleteConfirm',
    isPlexanoDeleteOpen: sheet === 'plexanoDelete',
    isPlexanoResultOpen: sheet === 'plexanoResult',
    dialogContent: content,
    dialogButtons: buttons,
    /** The card that the open question names. */
    cardToDelete,
    showCardDetails: () => show({sheet: 'cardDetails'}),
    showDeleteConfirmation: (card: SavedCard) =>
      showAfterPause({
        sheet: 'deleteConfirm',
        cardToDelete: card,
        content: {title: `Do you want to delete the card ending with ${lastFourOf(card)}?`, icon: 'question'},
      }),
    showPlexanoDeleteConfirmation: () => showAfterPause({sheet: 'plexanoDelete', content: PLEXANO_QUESTION}),
    showDeleteSuccess,
    showDeleteError: (card: SavedCard, isPlexano: boolean) =>
      showOutcome(isPlexano, {
        title: 'There seems to be a technical error.',
        subTitle: `${formatCardName(card)} could not be deleted. Please try again later.`,
        icon: 'error',
      }),
    hideCardDetails: closing('cardDetails'),
    closeDeleteConfirmation: closing('deleteConfirm'),
    closePlexanoDelete: closing('plexanoDelete'),
    closePlexanoResult: closing('plexanoResult'),
  };
}
