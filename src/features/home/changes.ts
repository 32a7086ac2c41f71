import {updateDefaultNumber} from '@/core/api/profile';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {change} from '@/core/changes/change';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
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
