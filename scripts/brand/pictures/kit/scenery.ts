/*
 * Supplies backgrounds and decoration: light effects, clouds, scattered stars and confetti, a
 * plant and a town. Most are drawn at a fixed size and scaled to the radius or width asked for.
 * Variation comes from the index of an item instead of chance, so repeated runs give the same
 * picture.
 */
import {coral, lighter, mix, sheer, sky, sun, teal, white} from './colors';
import {type Art, at, box, disc, faded, inside, line, outward, type Point, scattered, shape, times} from './shapes';

export const sparkle = (x: number, y: number, radius: number, color = white) =>
  at(x, y, shape('M0-10Q1.6-1.6 10 0Q1.6 1.6 0 10Q-1.6 1.6-10 0Q-1.6-1.6 0-10Z', color), radius / 10);

/**
 * Sizes repeat as 10, 6, 8 in the order of the points, so the order decides which sparkle is
 * large.
 */
export const sparkles = (color: string, ...points: Point[]) =>
  points.map(([x, y], index) => sparkle(x, y, 10 - ((index * 4) % 6), color));

/**
 * Both stops have the same colour and differ only in opacity, so the edge fades out without a
 * change of hue.
 */
export const glow = (x: number, y: number, radius: number, color: string, strength = 0.5) =>
  disc(x, y, radius, outward(sheer(color, strength), sheer(color, 0)));

/** Widening discs around a point, like a signal spreading. */
export const ripples = (x: number, y: number, radius: number, step: number, color: string, opacity = 0.07) =>
  times(3, index => disc(x, y, radius + step * index, sheer(color, opacity)));

/**
 * The wedges only serve as a clip, so their own fill does not show; what is seen is the glow
 * behind them.
 */
export const rays = (x: number, y: number, length: number, color: string) =>
  inside(
    shape(
      Array.from({length: 32}, (_, index) => {
        // Steps of 11.25 degrees. An even index starts a wedge at the centre and the next odd one
        // ends it, which gives 16 wedges with gaps of the same width.
        const angle = (index * Math.PI) / 16;
        return `${index % 2 ? '' : `M${x} ${y}`}L${x + length * Math.cos(angle)} ${y + length * Math.sin(angle)}`;
      }).join(''),
      color,
    ),
    glow(x, y, length, color, 0.45),
  );

/**
 * The outline is 104 wide at scale 1, hence the division at the end. The shaded underside is wider
 * than the cloud and is clipped to it.
 */
export function cloud(x: number, y: number, width: number, color = white) {
  const outline = shape(
    'M-38 16a14 14 0 0 1-1-28a17 17 0 0 1 20-9a24 24 0 0 1 45 3a15 15 0 0 1 14 8a13 13 0 0 1-1 26Z',
    color,
  );
  const underside = shape('M-60 4Q-30 14-6 8T60 4V20H-60Z', mix(color, sky, 0.35));
  return at(x, y, [outline, inside(outline, underside)], width / 104);
}

/**
 * Every ninth item is a sparkle, in turn white and `sun`; the others are dots with a radius of
 * 0.6, 1 or 1.4.
 */
export const stars = (count: number, width: number, height: number) =>
  scattered(count, width, height, index =>
    index % 9 === 0
      ? sparkle(0, 0, 5, index % 2 ? sun : white)
      : disc(0, 0, 0.6 + (index % 3) * 0.4, sheer(white, 0.7)),
  );

export const confetti = (count: number, width: number, height: number, colors = [white, coral, teal]) =>
  scattered(count, width, height, index => {
    // An empty list of colours falls back to white.
    const color = colors[index % colors.length] ?? white;
    return index % 4 ? at(0, 0, box(-5, -2, 10, 4, color, 1.5), 1, index * 47) : disc(0, 0, 3, color);
  });

/** A sprig that grows upwards from the origin, 150 high. */
export function sprig(color: string): Art {
  // Grows up from its base at the origin, so turning it by 52 degrees either way keeps it attached
  // to the stem.
  const leaf = (tone: string) => shape('M0 0C-17-14-15-38 0-54C15-38 17-14 0 0Z', tone);
  return [
    line('M0 20V-100', color, 3),
    times(3, index => [
      at(0, -16 - index * 34, leaf(color), 1 - index * 0.1, -52),
      at(0, -16 - index * 34, leaf(lighter(color, 0.16)), 1 - index * 0.1, 52),
    ]),
    at(0, -98, leaf(color)),
  ];
}

/** A town 400 wide that stands on y = 0. */
export const skyline = (color: string) =>
  [96, 150, 116, 190, 84, 132, 104, 176, 124, 88].map((height, index) =>
    at(index * 41 - 4, -height, [
      box(0, 0, 38, height + 60, color, 4),
      faded(
        0.9,
        times(8, pane => (pane + index) % 3 > 0 && box(8 + (pane % 2) * 14, 12 + (pane >> 1) * 16, 7, 8, sun, 1)),
      ),
    ]),
  );

/** Two arcs of a signal that leaves the origin upwards. */
export const signal = (color: string) => line('M-11-11a16 16 0 0 1 22 0M-21-21a30 30 0 0 1 42 0', color, 5);
