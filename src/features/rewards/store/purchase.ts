import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {isUnconfirmed} from '@/features/buy';
import {isSilent, UNCONFIRMED, type Result} from '../results';
import type {Offer} from './offers';

type Ending = 'done' | 'refused' | 'error' | 'unconfirmed';

export type Purchase = {stage: 'buy' | Ending; offer: Offer; bearerName: string; msisdn: string};

export const GLITCH = 'There was a technical glitch.';

export const endingOf = (call: Promise<{title?: string} | null>) =>
  call.then<Ending, Ending>(
    answer => (answer?.title === 'Success' ? 'done' : isSilent(answer) ? 'unconfirmed' : 'refused'),
    error => (isUnconfirmed(error) ? 'unconfirmed' : 'error'),
  );

/** The words for a purchase that has ended. */
export function resultOf({stage, offer, msisdn}: Purchase): Result {
  if (stage === 'unconfirmed') return UNCONFIRMED;
  if (stage !== 'done') return {contentIcon: 'error', title: GLITCH, subTitle: 'Please try again later'};
  return {
    contentIcon: 'success',
    title: 'You’ve spent some HelvoBucks.',
    subTitle: `${offer.displayName} for ${formatPhoneNumberWithSpacing(msisdn)}`,
  };
}
