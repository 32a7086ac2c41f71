import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {showResult} from '@/core/stores/overlay';

type VoiceShareErrorBody = {
  title: string;
  subtitle: string;
  message: string;
  dsResponse: {statusCode?: number; message?: string};
};

export type Failure = {title: string; message: string};

/** For a failure that arrives after the user has left its screen. */
export const showFailure = ({title, message}: Failure) => showResult({...TECHNICAL_ISSUE, title, description: message});

const TRY_LATER = 'Please try again later.';
const CHOOSE_ANOTHER = 'You can select another contact to share voice with.';

export const SAME_NUMBER = `The beneficiary number can't be the same as the number that you are sharing from. ${CHOOSE_ANOTHER}`;

const REFUSALS = new Map<unknown, string>([
  [
    201,
    `This number already has VoiceShare active or is on a price plan that isn’t eligible for VoiceShare. ${CHOOSE_ANOTHER}`,
  ],
  [203, "You've already added this beneficiary."],
  [204, `This number has VoiceShare active already. ${CHOOSE_ANOTHER}`],
  [207, `Your earlier request is still being processed. ${TRY_LATER}`],
  [208, `This number is a dual-call subscriber and is not eligible for VoiceShare. ${CHOOSE_ANOTHER}`],
  [209, `The number you selected is not active on the network. ${CHOOSE_ANOTHER}`],
]);

export const mapVoiceShareError = (statusCode?: number) =>
  REFUSALS.get(statusCode) ?? 'An unknown error occurred while processing your Voice Share request.';

export const statusCodeOf = (error: unknown) => refusalOf<VoiceShareErrorBody>(error).dsResponse?.statusCode;

export function failureOf(title: string, error: unknown): Failure {
  const {message, dsResponse} = refusalOf<VoiceShareErrorBody>(error);
  return {title, message: textOf(message) || textOf(dsResponse?.message) || TRY_LATER};
}

export const stopFailureOf = (error: unknown) => failureOf('Error stopping voice share', error);

/** Only a refused activation may bring ready texts of its own. */
export function activationFailureOf(error: unknown): Failure {
  const {title, subtitle} = refusalOf<VoiceShareErrorBody>(error);
  const failure = failureOf(textOf(title) || 'Error activating voice share', error);
  return {...failure, message: textOf(subtitle) || failure.message};
}
