import type {KeepCaret} from './types';

/** The phone's own field keeps its caret in place when its text is replaced. */
export const keepCaret: KeepCaret = () => {};
