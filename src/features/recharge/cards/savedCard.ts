import type {SavedCard} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';

export const lastFourOf = ({cardNumber}: SavedCard) => textOf(cardNumber).slice(-4);

export const formatCardNumber = (card: SavedCard) => `• • • • ${lastFourOf(card)}`;

export const formatCardName = (card: SavedCard) =>
  `${textOf(card.cardIssuer) || 'Card'} ending with ${lastFourOf(card)}`;

export const isPlexanoCard = ({plexano}: SavedCard) => plexano === true;
