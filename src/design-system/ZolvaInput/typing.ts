import type {InputType} from '@/core/format/inputTypes';
import {applyMask, inputKindOf, type CustomMask} from '../inputModel';

type Format = {inputType?: InputType; mask?: CustomMask; largeInput?: boolean; maxLength?: number};

export const isMasked = ({inputType, mask}: Format) => !!(mask ?? inputKindOf(inputType).mask);

/** The characters that count against `maxLength`: of an amount, the digits before its cents. */
const lengthOf = (text: string, {inputType}: Format) =>
  inputType === 'currency' ? text.replace(/[.,].*|\D/g, '').length : text.trimEnd().length;

/**
 * The limit for the platform's field. It would cut a pasted text before the mask has dropped its blanks and dashes,
 * so a masked field has none while there is room: until it is full, and while a selection can be replaced. An amount
 * always has room for its cents.
 */
export const platformLimit = (text: string, format: Format, hasSelection: boolean) =>
  format.inputType === 'currency' || (isMasked(format) && (hasSelection || text.length < (format.maxLength ?? 0)))
    ? undefined
    : format.maxLength;

/** The text to show when `before` has been edited into `typed`; none when the result does not fit the field. */
export function textAfterEdit(before: string, typed: string, format: Format, lastKey?: string) {
  const {inputType, mask, largeInput, maxLength = Infinity} = format;
  // Pasting sends no key, so a Backspace that deleted nothing may still be the last one.
  const isDeletion = typed.length < before.length;
  const text = applyMask(inputType, typed, mask, largeInput, isDeletion ? lastKey : undefined);
  return isDeletion || lengthOf(text, format) <= maxLength ? text : undefined;
}

/** The rest of a placeholder that shows a shape ("000 000 0000"). The rest of a word or an amount would only mislead. */
export function placeholderTail(text: string, placeholder = '', inputType?: InputType) {
  const isShape = !/[a-z]/.test(placeholder) && inputType !== 'currency' && inputType !== 'percentage';
  return text && isShape ? placeholder.slice(text.length) : '';
}

/** The cells after an edit of one of them, and the cell to go on with. A pasted code spreads over the cells that follow. */
export function cellsAfterEdit(cells: string[], index: number, typed: string) {
  const held = cells[index] ?? '';
  const isTypedOver = typed.length === 2;
  const digits = (isTypedOver ? typed.replace(held, '') : typed).replace(/\D/g, '');
  if (typed && !digits) return {cells, next: index};
  return {
    cells: cells.map((cell, place) => digits[place - index] ?? (place === index ? '' : cell)),
    next: Math.min(index + digits.length, cells.length - 1),
  };
}
