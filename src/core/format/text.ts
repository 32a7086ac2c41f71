import {textOf, type LooseValue} from './values';

export function capitalizeFirstLetter(value: LooseValue): string {
  const text = textOf(value);
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

/** A text trimmed and with only its first letter in capitals. Whatever else a component holds comes back as it came. */
export function sentenceCaseStyle<Content>(content: Content): Content extends string ? string : Content;
export function sentenceCaseStyle(content: unknown) {
  return typeof content === 'string' ? capitalizeFirstLetter(content.trim()) : content;
}

/** Capitalises every word. */
export const toSentenceCase = (text: LooseValue) => textOf(text).replace(/\w\S*/g, capitalizeFirstLetter);

function partOfDay(hour: number) {
  if (hour < 3 || hour >= 18) return 'evening';
  return hour < 12 ? 'morning' : 'afternoon';
}

export function getGreeting({newLine = false}: {newLine?: boolean} = {}): string {
  return `Good ${newLine ? '\n' : ''}${partOfDay(new Date().getHours())}.`;
}
