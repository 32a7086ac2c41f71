import type {Ending} from '@/core/changes/change';
import {isNotSent} from '@/core/changes/verdicts';
import {textOf, type LooseValue} from '@/core/format/values';
import {refusalOf, replyOfFailure} from '@/core/gateway/replies';
import {NotSentError} from '@/core/gateway/request';
import {isBusinessRefusal, statusOf} from './records';

type ButtonAction = 'done' | 'retry' | 'add_contact';

/** What an error sheet says, and what its button does. */
export type Failure = {title: string; description: string; buttonAction: ButtonAction};

export const ERROR_MESSAGES = {
  400: {title: 'Invalid Request', description: 'Please check the information and try again.', buttonAction: 'done'},
  401: {title: 'There seems to be a technical issue.', description: 'Please try again later.', buttonAction: 'retry'},
  500: {title: 'There seems to be a technical issue.', description: 'Please try again later.', buttonAction: 'retry'},
  503: {
    title: 'Service Unavailable',
    description: 'The service is temporarily unavailable. Please try again.',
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
} satisfies Record<string, Failure>;

const rows = new Map<string, Failure>(Object.entries(ERROR_MESSAGES));

/** The service's own code, else the HTTP status. */
export function codeOf(error: unknown) {
  const reply = replyOfFailure(error);
  return Number(statusOf(reply?.data).statusCode) || reply?.status;
}

export const getDataShareErrorMessage = (error: unknown) => rows.get(String(codeOf(error))) ?? ERROR_MESSAGES.DEFAULT;

/** The service's own texts win, but for a status message whose code has a row in the table. */
export function explainRefusal(error: unknown): Failure {
  const reply = replyOfFailure(error);
  const {statusMessage, supportMessage} = statusOf(reply?.data);
  const key = isBusinessRefusal(reply?.data) ? codeOf(error) : reply?.status;
  const description = statusMessage || supportMessage;
  const row =
    rows.get(String(key)) ??
    (description ? {title: 'Error', description, buttonAction: 'done' as const} : ERROR_MESSAGES.DEFAULT);
  const sent = refusalOf<Record<'title' | 'description' | 'message', LooseValue>>(error);
  return {
    title: textOf(sent.title) || row.title,
    description: textOf(sent.description) || textOf(sent.message) || row.description,
    buttonAction: row.buttonAction,
  };
}

/** The number has no form that the service takes. Unlike a lost network, that stays so. */
export class InvalidNumberError extends NotSentError {}

/** What an error sheet says of a change that was not done, or perhaps not. `explain` has the words for a refusal. */
export function explainEnding(ending: Ending, explain: (error: unknown) => Failure): Failure {
  if (ending.kind === 'refused' && ending.error instanceof InvalidNumberError) return ERROR_MESSAGES.INVALID_MSISDN;
  const isUnsent = ending.kind === 'refused' && isNotSent(ending.error);
  if (ending.kind === 'refused' && !isUnsent) return explain(ending.error);
  const {title = '', description = ''} = ending.words ?? {};
  return {title, description, buttonAction: isUnsent ? 'retry' : 'done'};
}

const BUTTON_TEXTS: Record<ButtonAction, string> = {done: 'Done', retry: 'Retry', add_contact: 'Add contact'};

export const buttonTextOf = ({buttonAction}: Failure) => BUTTON_TEXTS[buttonAction];
