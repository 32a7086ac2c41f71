import type {TextInputHandle} from '../text';

/** Call while handling a change that a mask will rewrite: the caret stays at the digit where the user was typing. */
export type KeepCaret = (field: TextInputHandle | null, isDeleteKey?: boolean) => void;
