/*
 * Turns the app's icon drawings into SVG text and wraps such text into a complete document that
 * sharp can read.
 */
import {
  AROUND_BADGE,
  type Drawing,
  GRID,
  type IconColors,
  pathsOf,
  type Shape,
} from '../../src/design-tokens/icons/drawing';

export type Box = {x: number; y: number; width: number; height: number};

/**
 * Turns a key such as strokeWidth into stroke-width. viewBox must keep its capital, so
 * svgOfDrawing() writes it by hand.
 */
const attribute = ([name, value]: [string, unknown]) =>
  `${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}="${value}"`;

/** An icon or the logo as SVG text, fitted into a box of the surrounding document. */
export function svgOfDrawing({shapes, badge, viewBox = GRID}: Drawing, box: Box, colors: IconColors) {
  const draw = (list: Shape[]) =>
    pathsOf(list, colors)
      .map(path => `<path ${Object.entries(path).map(attribute).join(' ')}/>`)
      .join('');
  // The badge is drawn after the clipped group and outside it; within the group it would be cut
  // away too.
  const body = badge
    ? `<clipPath id="badge"><path d="${AROUND_BADGE}"/></clipPath><g clip-path="url(#badge)">${draw(shapes)}</g>${draw(badge)}`
    : draw(shapes);
  return `<svg ${Object.entries(box).map(attribute).join(' ')} viewBox="${viewBox}">${body}</svg>`;
}

export const svgDocument = (width: number, height: number, body: string) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`);
