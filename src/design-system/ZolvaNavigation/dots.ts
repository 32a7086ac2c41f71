export const ACTIVE_DOT = {width: 12, height: 6, opacity: 1};

/** Dots fade and shrink towards the ends of the row. */
export function dotLook(index: number, activeIndex: number, count: number) {
  const distance = Math.abs(index - activeIndex);
  if (distance === 0) return ACTIVE_DOT;
  if (distance === 1) return {width: 6, height: 6, opacity: 0.25};
  const size = Math.max(0, 7 - (index > activeIndex ? index : count - 1 - index));
  return {width: size, height: size, opacity: 0.15};
}
