/*
 * Combines an input type's defaults with the caller's overrides and builds events around the
 * result. Handlers are looked up when an event fires, so one assigned to the returned `props`
 * later is still called.
 */
import type {InputType} from '@/core/format/inputTypes';
import type {TextInputProps} from '@/platform/text';
import {inputKindOf, isCellType} from './inputKinds';
import type {InputTypeProps} from './inputTypeProps';

export type InputTypeEvents = Required<Pick<TextInputProps, 'onChangeText' | 'onKeyPress' | 'onFocus' | 'onBlur'>>;

/** One field's own copy of its type's settings, and filtering events that call the handlers written into that copy. */
export function getPropsAndEvents(
  inputType?: InputType,
  maxLength?: number,
  multiline?: boolean,
  placeholder?: string,
) {
  const {props: defaults, characters} = inputKindOf(inputType);
  // Cell types ignore the caller's three overrides.
  const props: InputTypeProps = isCellType(inputType)
    ? {...defaults}
    : {
        ...defaults,
        maxLength: maxLength ?? defaults.maxLength,
        multiline: multiline ?? defaults.multiline,
        placeholder: placeholder ?? defaults.placeholder,
      };

  // The `s` flag makes line breaks pass the test too. `characters` must not carry the `g` flag, or
  // `test` would resume from its last match.
  const filter = (text: string) =>
    characters ? text.replace(/./gs, character => (characters.test(character) ? character : '')) : text;

  const events: InputTypeEvents = {
    onChangeText: text => props.onChangeText?.(filter(text)),
    onKeyPress: event => {
      const {key} = event.nativeEvent;
      // Key names are filtered letter by letter, so a digits-only pattern would block these two
      // without the exemption.
      if (key !== 'Backspace' && key !== 'Delete' && filter(key).length < key.length) event.preventDefault();
    },
    onFocus: event => props.onFocus?.(event),
    onBlur: event => props.onBlur?.(event),
  };
  return {props, events};
}
