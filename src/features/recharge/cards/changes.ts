import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {addCard, addPlexanoCard, deleteCardDetails} from '@/core/api/billing';
import type {CardCheckout, SavedCard} from '@/core/api/records/billing';
import {change} from '@/core/changes/change';
import {judgePage} from '@/core/changes/verdicts';
import {lower} from '@/core/format/values';
import {formatCardName, isPlexanoCard, withLastFour} from './savedCard';

/** The default number and its Plexano payment profile, "" when it has none. */
type Holder = {msisdn: string; ppid: string};

export const cardsKey = (msisdn: string) => ['getCardDetails', msisdn];

export const deletePaymentCard = change({
  lock: 'saved card',
  about: ({card}: Holder & {card: SavedCard}) => formatCardName(card),
  send: ({msisdn, ppid, card}) =>
    deleteCardDetails(msisdn, {
      cardTokenisedValue: card.cardTokenisedValue,
      cardNickName: card.surname,
      cardNumber: card.cardNumber,
      ...(isPlexanoCard(card) && {ppid}),
    }),
  alters: ({msisdn}) => [cardsKey(msisdn)],
  words: {
    done: (_answer, {card}) =>
      isPlexanoCard(card)
        ? {
            title: `${formatCardName(card)} has been deleted.`,
            description: 'Keep your plan active. Add a new card for your Plexano payment.',
          }
        : {title: `${withLastFour('Card', card)} has been deleted.`},
    refused: (_error, {card}) => ({
      title: 'There seems to be a technical error.',
      description: `${formatCardName(card)} could not be deleted. Please try again later.`,
    }),
    unconfirmed: ({card}) => ({
      title: `We couldn't confirm that ${formatCardName(card)} has been deleted.`,
      description: 'Check your saved cards before you try again.',
    }),
  },
});

const isAccepted = ({statusMessage, statusCode}: CardCheckout, isPlexano: boolean) =>
  isPlexano ? statusMessage === 'Success' : lower(statusMessage) === 'success' || statusCode === 0;

/** Opens the page on which a card is added. Nothing is saved before that, so a lost answer is a plain failure. */
export const openCardCheckout = change({
  lock: 'card page',
  send: ({msisdn, ppid, sub, isPlexano}: Holder & {sub: string; isPlexano: boolean}) =>
    isPlexano ? addPlexanoCard(msisdn, ppid, sub) : addCard(msisdn, sub),
  judge: (reply, {isPlexano}) => judgePage(reply, isAccepted(reply, isPlexano)),
  words: {refused: () => TECHNICAL_ISSUE, unconfirmed: () => TECHNICAL_ISSUE},
});
