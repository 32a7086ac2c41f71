/** Tells when another window of the app has changed what is stored. A phone has only one. Gives back its own end. */
export const watchOtherWindows =
  (_onChange: () => void): (() => void) =>
  () => {};
