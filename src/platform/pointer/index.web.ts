export const isNotTouchDevice = (): boolean => navigator.maxTouchPoints === 0;
