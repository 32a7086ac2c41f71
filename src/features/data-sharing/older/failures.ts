import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import type {Failure} from '../records/changes';
import {DEFAULT_DATASHARE_STATUS_MESSAGE} from '../records/records';
import type {DataShareCallError} from './useDatashareApi';

export const CHANGE_FAILED: Failure = {title: TECHNICAL_ISSUE.title, description: 'Please try again later'};

export const SAME_NUMBER: Failure = {
  title: DEFAULT_DATASHARE_STATUS_MESSAGE,
  description: "The beneficiary number can't be the same as the number that you are sharing from.",
};

export function explainOptIn({code, message, supportMessage}: DataShareCallError): Failure & {isLasting?: boolean} {
  if (Number(code) === 207 || /still being processed/i.test(message)) {
    const description = 'Please wait until the previous request is processed. Please try again later.';
    return {title: 'Please Wait', description, isLasting: true};
  }
  if (Number(code) === 201 || /not eligible/i.test(message)) {
    const description = message || supportMessage || 'This number is not eligible for Data Share.';
    return {title: 'Not Eligible', description, isLasting: true};
  }
  return CHANGE_FAILED;
}

const SAVE_REFUSALS: Record<number, Failure> = {
  201: {
    title: DEFAULT_DATASHARE_STATUS_MESSAGE,
    description:
      "This number already has DataShare active or is on a price plan that isn't eligible for DataShare. You can select another contact to share data with.",
  },
  203: {title: "You've already added this beneficiary.", description: ''},
  204: {
    title: DEFAULT_DATASHARE_STATUS_MESSAGE,
    description: 'This number has DataShare active already. You can select another contact to share data with.',
  },
  208: {
    title: DEFAULT_DATASHARE_STATUS_MESSAGE,
    description: 'This number is a dual-call subscriber and is not eligible for DataShare',
  },
  209: {
    title: `${DEFAULT_DATASHARE_STATUS_MESSAGE} `,
    description:
      'The number you selected is not active on the network. You can select another contact to share data with.',
  },
};

export const explainSave = ({code, message, supportMessage = ''}: DataShareCallError, isUpdateMode: boolean): Failure =>
  SAVE_REFUSALS[Number(code)] ?? {
    title: message || DEFAULT_DATASHARE_STATUS_MESSAGE,
    description: isUpdateMode ? TECHNICAL_ISSUE.description : supportMessage,
  };
