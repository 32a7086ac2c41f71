import type {RefObject} from 'react';
import type {TextInputChangeEvent} from 'react-native';
import type {TextInputHandle} from '../text';

/**
 * For a field whose typed text a mask rewrites; `text` is what it shows. Call the result for each change event: the caret
 * stays at the digit where the user was typing.
 */
export type UseCaret = (
  field: RefObject<TextInputHandle | null>,
  text: string,
) => (event: TextInputChangeEvent) => void;
