import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {updateDefaultNumber} from '@/core/api/profile';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {getPlexanoPaymentURL} from '@/core/api/subscription';
import {change} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {keys} from '@/core/query/keys';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {defaultRequestOf} from './numbers/rules';

type DefaultNumber = {number: LinkedNumberSummary; segment: CustomerProfileType};

export const setDefaultNumber = change({
  lock: 'default number',
  about: ({number}: DefaultNumber) => formatPhoneNumberWithSpacing(number.msisdn),
  send: ({number, segment}) => updateDefaultNumber(defaultRequestOf(number), segment),
  alters: () => [keys.linkedNumbersSummary(), keys.linkedNumbers()],
  words: {
    done: () => ({title: 'Your default number has been updated.'}),
    refused: () => ({
      title: 'There seems to be a technical error.',
      description: 'Please try set your default number later.',
    }),
    unconfirmed: () => ({
      title: "We couldn't confirm your new default number.",
      description: 'Check your linked numbers before you try again.',
    }),
  },
});

/** Opens the page on which a missed payment is made. Nothing is paid before that, so a lost answer is a plain failure. */
export const payMissedPayment = change({
  lock: SPENDING,
  about: ({msisdn}: {msisdn: string; pricePlanId: string}) => `Payment for ${formatPhoneNumberWithSpacing(msisdn)}`,
  send: ({msisdn, pricePlanId}) => getPlexanoPaymentURL(msisdn, pricePlanId),
  judge({orderRedirectUrl}) {
    const url = textOf(orderRedirectUrl);
    return url ? {page: {url, screen: 'payment'}} : 'refused';
  },
  words: {refused: () => TECHNICAL_ISSUE, unconfirmed: () => TECHNICAL_ISSUE},
});
