import type {KeepCaret} from './types';

const TYPED_CHARACTER = /[\d.,]/g;

// A browser throws the caret to the end whenever a field is given another text than the one that was typed.
export const keepCaret: KeepCaret = (field, isDeleteKey) => {
  if (!(field instanceof HTMLInputElement) || field.selectionStart === null) return;
  const typed = field.value;
  const countBehindCaret = typed.slice(field.selectionStart).match(TYPED_CHARACTER)?.length;
  if (!countBehindCaret) return;

  // By then React has written the masked text.
  queueMicrotask(() => {
    if (field.value === typed) return;
    const places = [...field.value.matchAll(TYPED_CHARACTER)].map(match => match.index);
    const before = places.at(-countBehindCaret - 1);
    // The Delete key has to get past a blank that the mask puts back; typing stays right behind its digit.
    const place = isDeleteKey || before === undefined ? (places.at(-countBehindCaret) ?? 0) : before + 1;
    field.setSelectionRange(place, place);
  });
};
