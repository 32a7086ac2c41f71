/** A scroll view's `keyboardDismissMode` that hides the keyboard when the user drags. */
export const dragHidesKeyboard: 'on-drag' | 'none' = 'on-drag';
