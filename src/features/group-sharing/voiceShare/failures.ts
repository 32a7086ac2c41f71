import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';

type VoiceShareErrorBody = {
  title: string;
  subtitle: string;
  message: string;
  dsResponse: {statusCode?: number; message?: string};
};

export const NOT_SHARED = "Voice minutes can't be shared with this number.";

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

export const isKnownRefusal = ({dsResponse}: Partial<VoiceShareErrorBody>) => REFUSALS.has(dsResponse?.statusCode);

export const statusCodeOf = (error: unknown) => refusalOf<VoiceShareErrorBody>(error).dsResponse?.statusCode;

export function failureOf(title: string, error: unknown) {
  const {message, dsResponse} = refusalOf<VoiceShareErrorBody>(error);
  return {title, description: textOf(message) || textOf(dsResponse?.message) || TRY_LATER};
}

/** Only a refused activation may bring ready texts of its own. */
export function activationFailureOf(error: unknown) {
  const {title, subtitle} = refusalOf<VoiceShareErrorBody>(error);
  const failure = failureOf(textOf(title) || 'Error activating voice share', error);
  return {...failure, description: textOf(subtitle) || failure.description};
}
