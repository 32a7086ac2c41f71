/** A bold letter is at most about this wide, in font sizes. */
const LETTER_WIDTH = 0.66;

/** How far texts of these font sizes must shrink to stand side by side in `room`. */
export function scaleToFit(room: number, ...texts: [text: unknown, size: number][]) {
  const width = texts.reduce((sum, [text, size]) => sum + String(text ?? '').length * size * LETTER_WIDTH, 0);
  return Math.min(1, room / width);
}
