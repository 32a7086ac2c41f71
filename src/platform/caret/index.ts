import {useEffectEvent, useLayoutEffect, useState} from 'react';
import {caretAfterMask} from './places';
import type {UseCaret} from './types';

// Android keeps the caret's place when a field is given another text than the one that was typed, and not its digit.
export const useCaret: UseCaret = (field, text) => {
  const [change, setChange] = useState<{text: string; selection?: {start: number}}>();

  const keepCaret = useEffectEvent(() => {
    const caret = change?.selection?.start;
    // At the end it stays by itself. Autofill tells of its text with the caret in front, and only then moves it there.
    if (!caret || caret === change.text.length || change.text === text) return;
    const place = caretAfterMask(text, change.text, caret);
    field.current?.setSelection(place, place);
  });
  // Before the field has been drawn for a change, the phone takes no selection for it.
  useLayoutEffect(() => keepCaret(), [change]);

  return ({nativeEvent}) => setChange(nativeEvent);
};
