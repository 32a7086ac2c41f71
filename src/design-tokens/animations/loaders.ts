/*
 * Builds the waiting animations: three hopping dots, and a disc with the mark inside circling
 * arcs, in a light and a dark version or as arcs alone. Each one ends on the values it began with,
 * so that it repeats without a jump.
 */
import {hexSunshine} from '../palette';
import {BLACK, logoShapes, WHITE} from './logo';
import {
  animation,
  circle,
  fill,
  type GradientStops,
  gradientStroke,
  keyframes,
  LINEAR,
  SETTLE,
  shapeLayer,
  stroke,
  trim,
} from './lottie';

export function dots(color: string, opacity: number) {
  const dot = (name: string, x: number, upAt: number) => {
    // A dot rests at height 32 and rises to 27 at its own frame. `upAt` has to be one of the
    // frames listed here, or the dot never moves.
    const places = Object.fromEntries([0, 15, 30, 45, 60].map(frame => [frame, [x, frame === upAt ? 27 : 32]]));
    return shapeLayer(name, {position: keyframes(places, SETTLE)}, [circle(8), fill(color, opacity)]);
  };
  return animation({v: '5.7.0', fr: 60, op: 60.24, w: 64, h: 64}, [
    dot('Ellipse 713', 50, 45),
    dot('Ellipse 712', 32, 30),
    dot('Ellipse 711', 14, 15),
  ]);
}

const CANVAS = {v: '4.8.0', fr: 30, op: 60, w: 128, h: 128};
const position = [64, 64];

/**
 * The ends lie 0.2 percent apart at frames 0 and 60. At frame 30 the first arc's stand at 70.1 and
 * 34.9, so 35.2 apart.
 */
const arc = (name: string, opacity: number, furthestEnd: number) =>
  shapeLayer(name, {position, opacity}, [
    circle(92),
    trim(
      keyframes({0: 50.1, 30: 70.1, 60: 50.1}),
      keyframes({0: 49.9, 30: furthestEnd, 60: 49.9}),
      keyframes({0: 0, 60: 360}, LINEAR),
    ),
    stroke(hexSunshine, 4),
  ]);

/**
 * Top layer first: each fainter arc below reaches 5 percent further than the one above it, which
 * leaves a trailing edge.
 */
const arcs = () => [
  arc('Shape Layer 1', 100, 34.9),
  arc('Shape Layer 3', 35, 29.9),
  arc('Shape Layer 2', 35, 24.9),
  arc('Shape Layer 4', 35, 19.9),
];

type Disc = {name: string; sheen: number; mark: string; rim: GradientStops};

/**
 * The mark is the bottom layer and shows through the disc, so `sheen` has to stay low.
 */
const loader = ({name, sheen, mark, rim}: Disc) =>
  animation(CANVAS, [
    ...arcs(),
    shapeLayer(name, {position, scale: [99, 99]}, [
      circle(88),
      gradientStroke([42.287, 41.708], [-33.398, -32.02], rim),
      fill(WHITE, sheen),
    ]),
    shapeLayer('Layer 1', {position, anchor: [128, 128], scale: [17, 17]}, logoShapes(mark)),
  ]);

export const arcsOnly = () => animation(CANVAS, arcs());

export const lightLoader = () =>
  loader({
    name: 'Main',
    sheen: 16,
    mark: BLACK,
    rim: {
      colors: [
        [0.001, '#D3D3D3'],
        [0.5, '#E9E9E9'],
        [1, WHITE],
      ],
    },
  });

export const darkLoader = () =>
  loader({
    name: 'Main dark',
    sheen: 2,
    mark: WHITE,
    rim: {
      colors: [
        [0.001, '#98A6B5'],
        [0.253, '#76818C'],
        [0.505, '#535B63'],
        [0.752, '#393E44'],
        [1, '#1E2124'],
      ],
      opacities: [
        [0, 0.48],
        [0.255, 0.24],
        [0.51, 0],
        [0.755, 0.24],
        [1, 0.48],
      ],
    },
  });
