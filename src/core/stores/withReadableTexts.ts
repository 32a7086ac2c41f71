import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import type {ErrorData} from './useErrors';

const readable = (text: unknown) => (typeof text === 'string' || typeof text === 'number' ? String(text) : undefined);

const isSuccess = ({icon, successTriggerEvent, errorTriggerEvent}: ErrorData) =>
  /success/i.test(getContentIconFromString(icon)) ||
  Boolean(successTriggerEvent) ||
  errorTriggerEvent === 'voucherSuccess';

/** A result's texts often come from a service: whatever is no text is dropped, and no sheet is left without words. */
export function withReadableTexts(given: ErrorData): ErrorData {
  const result = {
    ...given,
    title: readable(given.title),
    description: readable(given.description),
    subDescription: readable(given.subDescription),
    secondaryButtonText: readable(given.secondaryButtonText),
  };
  if (result.title || result.description) return result;
  if (isSuccess(result)) return {...result, title: 'Done.'};
  return {...result, title: TECHNICAL_ISSUE.title, description: TECHNICAL_ISSUE.description};
}
