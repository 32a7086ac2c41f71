export const TOUCH_TARGET = 48;

const missing = (length: number) => Math.max(0, (TOUCH_TARGET - length) / 2);

/** The `hitSlop` that makes a control of this size as large as a finger needs. */
export const slopFor = (width: number, height = width) => ({
  left: missing(width),
  right: missing(width),
  top: missing(height),
  bottom: missing(height),
});
