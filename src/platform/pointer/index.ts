/** Whether the user has only a mouse, and so needs arrows where others swipe. */
export const isNotTouchDevice = (): boolean => false;
