import type {ButtonAction, Failure} from '../records/changes';
import {BUSINESS_ERROR_CODES} from '../records/records';

type Code = number | string | undefined;

export const ERROR_MESSAGES = {
  400: {title: 'Invalid Request', description: 'Please check the information and try again.', buttonAction: 'done'},
  401: {title: 'There seems to be a technical issue.', description: 'Please try again later.', buttonAction: 'retry'},
  500: {title: 'There seems to be a technical issue.', description: 'Please try again later.', buttonAction: 'retry'},
  502: {
    title: 'Service Unavailable',
    description: 'The service is temporarily unavailable. Please try again.',
    buttonAction: 'retry',
  },
  503: {
    title: 'Service Unavailable',
    description: 'The service is temporarily unavailable. Please try again.',
    buttonAction: 'retry',
  },
  504: {
    title: 'Timeout',
    description: 'The request timed out. Please check your connection and try again.',
    buttonAction: 'retry',
  },
  NETWORK: {
    title: 'Connection Error',
    description: 'Please check your internet connection and try again.',
    buttonAction: 'retry',
  },
  HTML_RESPONSE: {
    title: 'Service Error',
    description: 'The service returned an unexpected response. Please try again.',
    buttonAction: 'retry',
  },
  SAME_NUMBER: {
    title: "Data can't be shared with this number.",
    description: "The beneficiary number can't be the same as the number that you are sharing from.",
    buttonAction: 'add_contact',
  },
  INVALID_MSISDN: {
    title: 'Invalid number',
    description: 'Please check the cellphone number and try again.',
    buttonAction: 'done',
  },
  NOT_ELIGIBLE: {
    title: 'Not Eligible',
    description: 'This number is not eligible for DataShare.',
    buttonAction: 'done',
  },
  201: {
    title: "Data can't be shared with this number.",
    description:
      "This number already has DataShare active or is on a price plan that isn't eligible for DataShare. You can select another contact to share data with.",
    buttonAction: 'done',
  },
  203: {
    title: "You've already added this beneficiary.",
    description: 'This beneficiary is already in your DataShare list.',
    buttonAction: 'done',
  },
  204: {
    title: "Data can't be shared with this number.",
    description: 'This number has DataShare active already. You can select another contact to share data with.',
    buttonAction: 'done',
  },
  207: {
    title: 'Please Wait',
    description: 'Please wait until the previous request is processed. Please try again later.',
    buttonAction: 'done',
  },
  208: {
    title: "Data can't be shared with this number.",
    description: 'This number is a dual-call subscriber and is not eligible for DataShare.',
    buttonAction: 'add_contact',
  },
  209: {
    title: "Data can't be shared with this number.",
    description:
      'The number you selected is not active on the network. You can select another contact to share data with.',
    buttonAction: 'done',
  },
  DEFAULT: {
    title: 'There seems to be a technical issue.',
    description: 'Please try again later.',
    buttonAction: 'done',
  },
} satisfies Record<string, Required<Failure>>;

/** The codes whose row replaces the service's own status texts. */
const USE_CUSTOM_MESSAGE_CODES = [
  400,
  401,
  500,
  502,
  503,
  504,
  ...BUSINESS_ERROR_CODES,
  'NETWORK',
  'HTML_RESPONSE',
  'SAME_NUMBER',
  'INVALID_MSISDN',
];

const rows = new Map<string, Required<Failure>>(Object.entries(ERROR_MESSAGES));

export const getDataShareErrorMessage = (code: Code) => rows.get(String(code)) ?? ERROR_MESSAGES.DEFAULT;

const shouldUseCustomMessage = (code: Code) => USE_CUSTOM_MESSAGE_CODES.some(each => String(each) === String(code));

export function getErrorMessage(code: Code, description?: string): Failure {
  if (shouldUseCustomMessage(code)) return getDataShareErrorMessage(code);
  return description ? {title: 'Error', description} : ERROR_MESSAGES.DEFAULT;
}

const BUTTON_TEXTS: Record<ButtonAction, string> = {done: 'Done', retry: 'Retry', add_contact: 'Add contact'};

export const buttonTextOf = ({buttonAction = 'done'}: Failure) => BUTTON_TEXTS[buttonAction];
