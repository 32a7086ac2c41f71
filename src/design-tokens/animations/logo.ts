import {LOGO_RING, LOGO_VANE} from '../icons/logo';
import {hexSunshine} from '../palette';
import {animation, circle, fill, group, keyframes, outline, SETTLE, shapeLayer, stroke, trim} from './lottie';

export const BLACK = '#000000';
export const WHITE = '#FFFFFF';

// How far a cubic curve's control points lie along the tangents of a quarter circle.
const QUARTER_CIRCLE = 0.5523;
const RING_ENDS = {from: 27.6, to: 97.4};

/** The operator's mark on its 256 grid; with `isGrowing` the ring draws itself and the vane opens. */
export function logoShapes(color: string, isGrowing = false) {
  const {x, y, radius, width} = LOGO_RING;
  const {foot, tip} = LOGO_VANE;
  const reach = (tip[0] - foot[0]) * QUARTER_CIRCLE;
  const vane = outline(
    [foot, tip],
    [
      [reach, 0],
      [-reach, 0],
    ],
    [
      [0, -reach],
      [0, reach],
    ],
  );
  const ringEnd = isGrowing ? keyframes({8: RING_ENDS.from, 32: RING_ENDS.to}) : RING_ENDS.to;
  const vaneScale = isGrowing ? keyframes({26: [0, 0], 40: [110, 110], 48: [100, 100]}) : undefined;
  return [
    group([vane, fill(color)], {anchor: foot, position: foot, scale: vaneScale}),
    group([circle(2 * radius), trim(RING_ENDS.from, ringEnd), stroke(color, width)], {position: [x, y]}),
  ];
}

export const logoReveal = () =>
  animation({v: '5.5.2', fr: 24, op: 58, w: 500, h: 500}, [
    shapeLayer('Mark', {position: [250, 250], anchor: [128, 128]}, logoShapes(BLACK, true)),
    shapeLayer('Disc', {position: [250, 250], scale: keyframes({0: [0, 0], 14: [100, 100]}, SETTLE)}, [
      circle(440),
      fill(hexSunshine),
    ]),
  ]);

/** Waves that leave a dot to both sides. All of them show a fifth of the way in, where the landing holds it still. */
export function signal(color: string, lineWidth: number) {
  const position = [500, 460];
  const waves = [1, 2, 3].map(wave => {
    const arc = (rotation: number) =>
      group([circle(60 + wave * 230), trim(13, 37), stroke(color, lineWidth)], {rotation});
    const opacity = keyframes({[wave * 4 - 4]: 0, [wave * 4 + 4]: 100, [48 + wave * 8]: 100, [60 + wave * 8]: 0});
    return shapeLayer(`Wave ${wave}`, {position, opacity}, [arc(0), arc(180)]);
  });
  const beat = keyframes({0: [85, 85], 10: [100, 100], 60: [100, 100], 86: [85, 85]});
  return animation({v: '5.5.2', fr: 24, op: 86, w: 1000, h: 1000}, [
    shapeLayer('Source', {position, scale: beat}, [circle(80 + lineWidth), fill(color)]),
    ...waves,
  ]);
}
