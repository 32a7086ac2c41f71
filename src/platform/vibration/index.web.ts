export function vibrate(pattern: number[]): void {
  // A browser complains when a page vibrates before it was touched, and its patterns begin with a vibration.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.([0, ...pattern]);
}
