// The browser takes every scroll for a drag, also its own to a field that has just got the focus, and blurs that field.
export const dragHidesKeyboard: 'on-drag' | 'none' = 'none';
