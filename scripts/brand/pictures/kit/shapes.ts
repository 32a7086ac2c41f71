/** SVG text, or any nesting of it, painted in order. */
export type Art = string | false | undefined | Art[];
export type Point = readonly [x: number, y: number];
/** Measured in layout points; `density` is the number of pixels to a point. */
export type Picture = {width: number; height: number; density: number; art: Art};

/**
 * False, undefined and empty text vanish, which lets callers write `condition && art` within a
 * list.
 */
const textOf = (art: Art): string => (Array.isArray(art) ? art.map(textOf).join('') : art || '');

/**
 * Shared by all pictures and never emptied. An entry's position is its id, so removing or
 * reordering entries would break references in art that already exists.
 */
const definitions: string[] = [];

/**
 * Returns the reference to use as a fill or clip. Nested definitions are registered while the
 * arguments are evaluated, so the id still matches the position when the entry is added.
 */
function define(tag: string, attributes: string, content: Art) {
  const id = `d${definitions.length}`;
  definitions.push(`<${tag} id="${id}" ${attributes}>${textOf(content)}</${tag}>`);
  return `url(#${id})`;
}

export function picture(width: number, height: number, ...art: Art[]): Picture {
  // Large pictures get fewer pixels to a point: 400 by 260 is 104,000 and gets 2.5, while 150 by
  // 200 gets 3. Exactly 100,000 still gets 3.
  return {width, height, density: width * height > 100_000 ? 2.5 : 3, art};
}

/**
 * Writes out all definitions registered so far, not just those this picture uses, so the art must
 * be built before this call. The size is in pixels and the view box in points: 400 by 260 at 2.5
 * becomes 1000 by 650.
 */
export function svgOf({width, height, density, art}: Picture) {
  const size = `width="${Math.round(width * density)}" height="${Math.round(height * density)}"`;
  const content = `<defs>${definitions.join('')}</defs>${textOf(art)}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">${content}</svg>`;
}

export const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const ground = (fill: string) => `<rect width="100%" height="100%" fill="${fill}"/>`;
export const oval = (x: number, y: number, radiusX: number, radiusY: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;
export const disc = (x: number, y: number, radius: number, fill: string) => oval(x, y, radius, radius, fill);
export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
/**
 * The round caps turn a dash of length 0 into a dot as wide as the line, which callers use for
 * dotted rows.
 */
export const line = (d: string, color: string, width: number, dashes = 'none') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="${dashes}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const ring = (x: number, y: number, radius: number, color: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

/** Puts the origin of the art at a point, scaled and turned clockwise about it. */
export const at = (x: number, y: number, art: Art, scale = 1, degrees = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale})">${textOf(art)}</g>`;
/**
 * Flips about x = 0, so art has to be mirrored around its own axis before `at` moves it.
 */
export const mirrored = (art: Art) => `<g transform="scale(-1 1)">${textOf(art)}</g>`;
export const bothSides = (art: Art) => [art, mirrored(art)];
export const faded = (opacity: number, art: Art) => `<g opacity="${opacity}">${textOf(art)}</g>`;
/**
 * Outline and art share one coordinate system. Only the outline's geometry counts, not its fill or
 * stroke.
 */
export const inside = (outline: Art, art: Art) =>
  `<g clip-path="${define('clipPath', '', outline)}">${textOf(art)}</g>`;

/**
 * Spreads the stops evenly, so three colours sit at 0, 0.5 and 1. It takes at least two colours,
 * as one would divide by zero.
 */
const stopsOf = (colors: string[]) =>
  colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`);

/**
 * Runs over the bounds of whatever it fills, so one gradient fits shapes of any size.
 */
export const downward = (...colors: string[]) => define('linearGradient', 'x2="0" y2="1"', stopsOf(colors));
export const slanting = (...colors: string[]) => define('linearGradient', 'x2="1" y2="1"', stopsOf(colors));
export const outward = (...colors: string[]) => define('radialGradient', '', stopsOf(colors));

export const times = (count: number, draw: (index: number) => Art): Art =>
  Array.from({length: count}, (_, index) => draw(index));

/** Spreads things evenly but without a visible order, and the same way on every run. */
export const scattered = (count: number, width: number, height: number, draw: (index: number) => Art) =>
  times(count, index => {
    // Stays within 0.04 either way, less than the starting offsets of 0.3 and 0.2, so the
    // remainders below are never negative. In a width of 400, index 0 lands at x 120 and index 1
    // at about 28.
    const wobble = Math.sin(index * 12.99) * 0.04;
    return at(
      ((0.3 + index * 0.7549 + wobble) % 1) * width,
      ((0.2 + index * 0.5698 - wobble) % 1) * height,
      draw(index),
    );
  });
