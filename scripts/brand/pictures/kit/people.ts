/*
 * Builds people from a `Look` and two poses. `person` stacks the layers from back to front: hair
 * behind the head, legs, arms, torso, neck and finally the head. `arm` looks up joints in `poses`,
 * joins them with `limb` and puts a hand on the wrist. Coordinates are for the right side of the
 * picture, and the left side is obtained by mirroring.
 */
import {coral, darker, ink, lighter, night, sheer, sun, white} from './colors';
import {phone} from './devices';
import {type Art, at, bothSides, box, disc, line, mirrored, oval, type Point, ring, shape, times} from './shapes';
import {logo} from './signs';

export const skins = {deep: '#7A4A2E', brown: '#9C6238', tan: '#C68A5A'};

const HAIR = '#22130F';
const FRINGE = 'M-46 0C-54-44-30-64 0-64S54-44 46 0C42-20 34-32 22-37C8-32-8-32-22-37C-34-32-42-20-46 0Z';

/**
 * `back` is painted before the body and `front` after the face, both around the origin of the
 * face. In the afro, 13 discs turn from -132 to 132 degrees in steps of 22, which leaves the neck
 * free. The keys are also the permitted values of `hair`.
 */
const hairstyles = {
  afro: {
    back: [disc(0, -24, 64, HAIR), times(13, index => at(0, -24, disc(0, -58, 20, HAIR), 1, index * 22 - 132))],
    front: [shape(FRINGE, HAIR), line('M-45-26C-36-62 36-62 45-26', coral, 9)],
  },
  bun: {
    back: [disc(0, -82, 28, HAIR), box(-20, -72, 40, 12, coral, 6)],
    front: shape('M-46 4C-54-44-30-64 0-64S54-44 46 4C40-22 18-28 4-42C-10-26-40-22-46 4Z', HAIR),
  },
  long: {
    back: shape(
      'M0-68C-44-68-60-36-60 0C-60 36-76 56-68 84C-60 108 60 108 68 84C76 56 60 36 60 0C60-36 44-68 0-68Z',
      HAIR,
    ),
    front: shape('M-48 8C-56-44-30-64 0-64S56-44 48 8C42-12 32-22 22-38C4-20-38-24-48 8Z', HAIR),
  },
  short: {
    back: undefined,
    front: shape('M-45 0C-52-30-48-70 0-70S52-30 45 0L39-6V-22C38-32 32-36 24-36H-24C-32-36-38-32-39-22V-6Z', HAIR),
  },
} satisfies Record<string, {back: Art; front: Art}>;

/**
 * `skin` and `top` must be hex colours, since shades are derived from them; a gradient does not
 * work.
 */
export type Look = {skin: string; top: string; hair: keyof typeof hairstyles; beard?: boolean; glasses?: boolean};

/** A smiling face, 88 wide around the origin. */
export const face = (skin: string, beard = false): Art => [
  shape('M-44-10C-44-42-26-58 0-58S44-42 44-10V6C44 38 22 58 0 58S-44 38-44 6Z', skin),
  beard
    ? shape('M-44 0C-46 44-24 64 0 64S46 44 44 0C40 18 34 26 24 26C14 18-14 18-24 26C-34 26-40 18-44 0Z', HAIR)
    : bothSides(oval(27, 19, 9, 6, sheer(coral, 0.3))),
  beard && oval(0, 35, 19, 12, skin),
  bothSides([oval(17, 0, 4.2, 5.4, HAIR), line('M10-14Q18-19 26-13', HAIR, 3.2)]),
  [-15.5, 18.5].map(x => disc(x, -2, 1.3, white)),
  line('M-6 15Q0 20 6 15', darker(skin, 0.4), 2.8),
  shape('M-15 28Q0 31 15 28C13 46-13 46-15 28Z', '#5A1712'),
  shape('M-13.5 29Q0 32 13.5 29L12 34Q0 38-12 34Z', white),
];

/**
 * The ears come first so that the face covers their inner halves, and the glasses last, over hair
 * and face. Hair behind the head is left to `person`, as it has to go under the body. Earrings
 * appear with any hair but short.
 */
function head({skin, hair, beard, glasses}: Look): Art {
  return [
    bothSides([disc(45, 6, 9, darker(skin, 0.1)), hair !== 'short' && ring(47, 23, 8, sun, 3)]),
    face(skin, beard),
    hairstyles[hair].front,
    glasses && [bothSides([ring(19, 0, 14, ink, 3), line('M33-3L44-6', ink, 3)]), line('M-5-2Q0-5 5-2', ink, 3)],
  ];
}

/** A limb that tapers from one joint to the next. */
export function limb([x1, y1]: Point, [x2, y2]: Point, from: number, to: number, color: string): Art {
  // The limb is drawn lying along the x axis and then turned into place. From [58, 116] to [104,
  // 226] it is about 119 long and turned by 67 degrees.
  const length = Math.hypot(x2 - x1, y2 - y1);
  // Discs at both ends round off the joints, so two limbs that share a point and a radius join
  // without a gap at any angle.
  const outline = [disc(0, 0, from, color), shape(`M0 ${-from}L${length} ${-to}V${to}L0 ${from}Z`, color)];
  return at(x1, y1, [outline, disc(length, 0, to, color)], 1, (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI);
}

// Hands point upwards from a wrist at the origin.
export const openHand = (skin: string): Art => [
  line('M0-4V-14', skin, 21),
  oval(0, -26, 17, 19, skin),
  line('M-11-34L-16-58M-3-38L-4-66M5-38L8-64M12-32L19-54M-10-18L-28-34', skin, 8.5),
];

/**
 * Points up like the other hands; the poses turn it by 184 or 222 degrees to let it hang.
 */
const restingHand = (skin: string): Art => [line('M0-4V-12', skin, 21), oval(0, -26, 14, 21, skin)];

/**
 * The phone lies between palm and fingers: the fingers wrap its left edge and the thumb its right,
 * which only works in this order.
 */
const handWithPhone = (skin: string, screen?: Art): Art => [
  line('M0-4V-14', skin, 22),
  oval(2, -32, 24, 24, skin),
  at(-2, -74, phone(screen, white), 0.52),
  times(3, finger => line(`M-31 ${-64 + finger * 12}h11`, skin, 10.5)),
  line('M18-24C30-36 30-48 22-62', skin, 12),
];

/**
 * `turn` is the clockwise angle of a hand that points up at 0. Upper arms start at a shoulder
 * fixed in `arm`, so a new pose needs only elbow and wrist.
 */
const poses = {
  down: {elbow: [92, 226], wrist: [92, 318], turn: 184, hand: restingHand},
  hip: {elbow: [128, 208], wrist: [96, 276], turn: 222, hand: restingHand},
  wave: {elbow: [112, 208], wrist: [138, 116], turn: 14, hand: openHand},
  phone: {elbow: [104, 226], wrist: [126, 150], turn: 10, hand: handWithPhone},
} satisfies Record<string, {elbow: Point; wrist: Point; turn: number; hand: (skin: string, screen?: Art) => Art}>;

type Pose = keyof typeof poses;

/**
 * The upper arm is darker than the torso to set it apart. A raised forearm keeps the full colour,
 * while a hanging one is darkened too. The cuff comes last to hide the seam between sleeve and
 * hand. `screen` shows only in the phone pose.
 */
function arm({skin, top}: Look, pose: Pose, screen?: Art): Art {
  const {elbow, wrist, turn, hand} = poses[pose];
  return [
    limb([58, 116], elbow, 26, 21, darker(top, 0.1)),
    limb(elbow, wrist, 21, 15, pose === 'phone' || pose === 'wave' ? top : darker(top, 0.1)),
    at(...wrist, [at(0, -8, hand(skin, screen)), box(-16, -12, 32, 13, lighter(top, 0.35), 5)], 1, turn),
  ];
}

/** A figure from the front, the origin on the brow. It ends at the thighs, 480 down: something must cover that. */
export function person(look: Look, left: Pose, right: Pose, screen: Art = [disc(0, 0, 34, sun), logo(42)]): Art {
  const {skin, top, hair} = look;
  // Back hair and head must share this tilt or they would come apart. Only the right pose decides
  // it: the head leans towards a phone held there.
  const tilted = (art: Art) => at(0, 7, art, 1, right === 'phone' ? 5 : -4);
  // The left arm is mirrored as a whole, so its screen is mirrored beforehand to read the right
  // way round.
  return [
    tilted(hairstyles[hair].back),
    shape('M-68 300H68C78 350 78 420 74 480H8L0 390L-8 480H-74C-78 420-78 350-68 300Z', lighter(night, 0.08)),
    mirrored(arm(look, left, mirrored(screen))),
    arm(look, right, screen),
    shape(
      'M-22 78L-58 90C-76 98-76 130-70 170C-66 220-68 270-72 312Q0 330 72 312C68 270 66 220 70 170C76 130 76 98 58 90L22 78Z',
      top,
    ),
    line('M-68 308Q0 325 68 308', darker(top, 0.14), 11),
    line('M-40 262Q-16 274 14 270', darker(top, 0.1), 3),
    shape('M-18 40H18V72L25 80C20 108-20 108-25 80L-18 72Z', skin),
    shape('M-18 40H18V69Q0 81-18 70Z', darker(skin, 0.25)),
    line('M-26 81C-20 110 20 110 26 81', lighter(top, 0.35), 7),
    tilted(head(look)),
  ];
}
