import type {SavedCard} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';

export const lastFourOf = ({cardNumber}: SavedCard) => textOf(cardNumber).slice(-4);

export const formatCardNumber = (card: SavedCard) => `• • • • ${lastFourOf(card)}`;

/** "Visa ending with 4821", or the kind alone for a card without a number. */
export const withLastFour = (kind: string, card: SavedCard) =>
  [kind, lastFourOf(card)].filter(Boolean).join(' ending with ');

export const formatCardName = (card: SavedCard) => withLastFour(textOf(card.cardIssuer) || 'Card', card);

export const isPlexanoCard = ({plexano}: SavedCard) => plexano === true;
