import {caretAfterMask} from './places';
import type {UseCaret} from './types';

// A browser throws the caret to the end whenever a field is given another text than the one that was typed.
export const useCaret: UseCaret =
  ref =>
  ({nativeEvent}: {nativeEvent: unknown}) => {
    const field: unknown = ref.current;
    if (!(field instanceof HTMLInputElement)) return;
    const {value: typed, selectionStart: caret} = field;
    if (caret === null || caret === typed.length) return;
    const isDeleteKey = nativeEvent instanceof InputEvent && nativeEvent.inputType === 'deleteContentForward';

    // By then React has written the masked text.
    queueMicrotask(() => {
      if (field.value === typed) return;
      const place = caretAfterMask(field.value, typed, caret, isDeleteKey);
      field.setSelectionRange(place, place);
    });
  };
