import type {KeepCaret} from './types';

const TYPED_CHARACTER = /[\d.,]/g;

// A browser throws the caret to the end whenever a field is given another text than the one that was typed.
export const keepCaret: KeepCaret = field => {
  if (!(field instanceof HTMLInputElement) || field.selectionStart === null) return;
  const typed = field.value;
  const countBehindCaret = typed.slice(field.selectionStart).match(TYPED_CHARACTER)?.length;
  if (!countBehindCaret) return;

  // By then React has written the masked text.
  queueMicrotask(() => {
    if (field.value === typed) return;
    const place = [...field.value.matchAll(TYPED_CHARACTER)].at(-countBehindCaret)?.index ?? 0;
    field.setSelectionRange(place, place);
  });
};
