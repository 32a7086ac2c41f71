import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {replyOfFailure} from '@/core/gateway/replies';
import {DEFAULT_DATASHARE_STATUS_MESSAGE, statusOf} from '../records';
import {codeOf, type Failure} from '../refusals';

const textsOf = (error: unknown) => statusOf(replyOfFailure(error)?.data);

export const explainChange = (): Failure => ({
  title: TECHNICAL_ISSUE.title,
  description: 'Please try again later',
  buttonAction: 'done',
});

export function explainOptIn(error: unknown): Failure & {isLasting?: boolean} {
  const {statusMessage = '', supportMessage} = textsOf(error);
  if (codeOf(error) === 207 || /still being processed/i.test(statusMessage)) {
    const description = 'Please wait until the previous request is processed. Please try again later.';
    return {title: 'Please Wait', description, buttonAction: 'done', isLasting: true};
  }
  if (codeOf(error) === 201 || /not eligible/i.test(statusMessage)) {
    const description = statusMessage || supportMessage || 'This number is not eligible for Data Share.';
    return {title: 'Not Eligible', description, buttonAction: 'done', isLasting: true};
  }
  return explainChange();
}

const SAVE_REFUSALS: Record<string, Omit<Failure, 'buttonAction'>> = {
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

export const explainSave =
  (isUpdateMode: boolean) =>
  (error: unknown): Failure => {
    const {statusMessage, supportMessage = ''} = textsOf(error);
    const known = SAVE_REFUSALS[String(codeOf(error))];
    // Without a word of the service, as from a hot-spot's login page, nothing is known of the number.
    const [title, description] = statusMessage
      ? [statusMessage, isUpdateMode ? TECHNICAL_ISSUE.description : supportMessage]
      : [TECHNICAL_ISSUE.title, (!isUpdateMode && supportMessage) || TECHNICAL_ISSUE.description];
    return {title, description, ...known, buttonAction: 'add_contact'};
  };
