import {formatNumberWithSpaces} from '@/core/format/numbers';
import {textOf, type LooseValue} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';

/** "12:30" as "12,5" minutes; "0" for anything that is not minutes and seconds. */
export function formatVoiceShareMin(text: LooseValue) {
  const [minutes = NaN, seconds = NaN] = textOf(text).split(':').map(Number);
  return formatNumberWithSpaces(minutes + seconds / 60) || '0';
}

export function reasonOf(error: unknown) {
  const {message, dsResponse} = refusalOf<{message: string; dsResponse: {message?: string}}>(error);
  return textOf(message) || textOf(dsResponse?.message) || 'Please try again later.';
}
