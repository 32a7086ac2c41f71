/*
 * Draws two gesture hints as white shapes: a hand swiping left along a faint track, and a pulsing
 * pair of disc bursts. Both are built from plain shape and keyframe helpers into one animation
 * document per call.
 */
import {WHITE} from './logo';
import {animation, box, circle, fill, group, keyframes, LINEAR, nestedLayer, shapeLayer} from './lottie';

// The coach marks recolour these animations by the names of their layers.

/** A pointing hand, its fingertip at the origin. */
const hand = () => [
  box([0, 75], [48, 190], 24),
  box([50, 135], [46, 110], 23),
  box([98, 145], [46, 110], 23),
  box([144, 160], [42, 110], 21),
  box([70, 200], [190, 150], 62),
  group([box([0, 0], [48, 140], 24)], {position: [-28, 190], rotation: -36}),
  fill(WHITE),
];

export function swipe() {
  // The hand glides left by frame 30 and rests there while it fades, gone at 41, just before the
  // end at about 42.
  const position = keyframes({0: [858.89, 912.463], 30: [419.89, 912.463]}, [0.54, 0, 0, 1]);
  const opacity = keyframes({0: 100, 30: 100, 41: 0}, LINEAR);
  return animation(
    {v: '4.8.0', fr: 29.9700012207031, op: 42.0000017106951, w: 1080, h: 900},
    [nestedLayer('hand', [1080, 1920], {anchor: [540, 960], position: [540, 506]})],
    {
      hand: [
        shapeLayer('hand', {position, opacity, anchor: [100, 46]}, hand()),
        shapeLayer('path', {position: [540, 862.894], opacity: 32}, [box([0, 0], [502, 45], 22.5), fill(WHITE)]),
      ],
    },
  );
}

/** Two bursts of four discs that grow and fade. */
export function pulse() {
  // The last disc starts at 39 and is done at 59, inside the 60 frames; a later start would be cut
  // off.
  const discs = [0, 3, 6, 9, 30, 33, 36, 39].map((start, index) => {
    // A disc has no size until its start frame, which hides it although its opacity already stands
    // at 60.
    const scale = keyframes({[start]: [0, 0], [start + 20]: [100, 100]}, [0.2, 0.5, 0.5, 1]);
    const opacity = keyframes({[start]: 60, [start + 20]: 0}, LINEAR);
    return shapeLayer(`Shape Layer ${index + 1}`, {position: [100, 100], scale, opacity}, [circle(200), fill(WHITE)]);
  });
  return animation({v: '5.7.0', fr: 40, op: 60, w: 200, h: 200}, discs);
}
