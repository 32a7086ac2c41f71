import {useEffect, useRef, useState} from 'react';
import type {SavedCard} from '@/core/api/records/billing';
import type {ContentIcon} from '@/design-tokens/enumerations';
import type {Words} from '@/core/changes/change';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import {isPlexanoCard, withLastFour} from './savedCard';

type Sheet = 'cardDetails' | 'deleteConfirm' | 'plexanoDelete' | 'plexanoResult';
type Content = {title: string; subTitle?: string; icon: ContentIcon};
type Buttons = {primary: 'Yes' | 'Add card' | 'Done'; secondary?: 'No' | 'Done'};
type Dialog = {
  sheet?: Sheet;
  /** The next sheet follows after a pause. */
  isComing?: boolean;
  content: Content;
  buttons: Buttons;
  cardToDelete?: SavedCard;
};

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
  const [{sheet, isComing = false, content, buttons, cardToDelete}, setDialog] = useState<Dialog>(CLOSED);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pause.current), []);

  // A card that is tapped during the pause calls off the question about the former one.
  function show(dialog: Partial<Dialog>) {
    clearTimeout(pause.current);
    setDialog({...CLOSED, ...dialog});
  }

  function showAfterPause(dialog: Partial<Dialog>) {
    show({isComing: true});
    pause.current = setTimeout(() => show(dialog), PAUSE);
  }

  /** The outcome takes the place of the question at once, or an impatient tap would meet the page between them. */
  function showOutcome(card: SavedCard, isDeleted: boolean, {title = '', description, icon}: Words) {
    const outcome: Content = {title, subTitle: description, icon: getContentIconFromString(icon)};
    if (!isPlexanoCard(card)) return show({sheet: 'deleteConfirm', content: outcome, buttons: DONE});
    const buttons: Buttons = isDeleted ? {primary: 'Add card', secondary: 'Done'} : DONE;
    show({sheet: 'plexanoResult', content: outcome, buttons});
  }

  const closing = (closed: Sheet) => () => setDialog(dialog => (dialog.sheet === closed ? CLOSED : dialog));

  return {
    /** A sheet is open, or about to. */
    isOpen: isComing || sheet !== undefined,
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
        content: {title: `Do you want to delete the ${withLastFour('card', card)}?`, icon: 'question'},
      }),
    showPlexanoDeleteConfirmation: () => showAfterPause({sheet: 'plexanoDelete', content: PLEXANO_QUESTION}),
    showOutcome,
    hideCardDetails: closing('cardDetails'),
    closeDeleteConfirmation: closing('deleteConfirm'),
    closePlexanoDelete: closing('plexanoDelete'),
    closePlexanoResult: closing('plexanoResult'),
  };
}
