/*
 * Composes pictures of insurance plans, a fallback device image and a sky diver with his clouds.
 * Small helpers return art around their own origin, `at` moves it into place, and `picture` adds
 * the size. Art is painted in the order given, so what comes later covers what came before. All of
 * it is built once, when the module loads.
 */
import {azure, coral, darker, gold, ink, mist, navy, night, ocean, sheer} from './kit/colors';
import {sky, slate, steel, sun, teal, white} from './kit/colors';
import {phone} from './kit/devices';
import {face, limb, openHand, skins} from './kit/people';
import {cloud, ripples, sparkles} from './kit/scenery';
import {type Art, at, bothSides, box, disc, downward, faded, ground, line, mirrored, oval} from './kit/shapes';
import {picture, type Point, ring, shape, slanting} from './kit/shapes';
import {logo, symbol, token} from './kit/signs';
import {padlock, shield} from './kit/things';

/** A plan's card in the plan's own colour. */
const plan = (color: string, ...subject: Art[]) =>
  picture(
    400,
    260,
    ground(downward(color, darker(color, 0.12))),
    ripples(200, 130, 90, 36, white),
    at(200, 130, subject),
  );

/**
 * One main crack from the right edge of the glass to the lower left, then branches that start on
 * its corner points. It spans x -45 to 45, the full width of the glass in `phone`, which clips it.
 */
const crack = line(
  'M45-62L12-34L20-14L-8 8L-2 30L-30 58M12-34L-14-44L-28-30M20-14L45 0M-8 8L-45 0M-2 30L22 52',
  white,
  2.5,
);
/**
 * The tip is at -16 and the round bottom at 16, so a drop is 32 high before scaling: 1.1 makes it
 * about 35.
 */
const drop = (x: number, y: number, scale: number) =>
  at(x, y, shape('M0-16C6-7 11-1 11 5A11 11 0 0 1-11 5C-11-1-6-7 0-16Z', white), scale);
/**
 * Seven waves of 80 make an edge 560 wide, from -260 + shift to 300 + shift. Inside a plan the
 * visible part runs from -200 to 200, so a shift between -100 and 60 leaves no gap at the sides.
 * The fill goes down to 140, just past the card's bottom at 130.
 */
const water = (y: number, shift: number, fill: string) =>
  shape(`M${-260 + shift} ${y}${'q20-14 40 0t40 0'.repeat(7)}V140H-260Z`, fill);

/**
 * The handle comes after the shaft to cover its lower end.
 */
const screwdriver: Art = [
  line('M0-64V10', steel, 6),
  shape('M-3-76H3L6-60H-6Z', mist),
  box(-12, 4, 24, 66, coral, 10),
  line('M-4 18V56M4 18V56', darker(coral, 0.25), 2.5),
];

/**
 * The forearm is painted last to overlap both the hand and the elbow. Both limbs are 14 thick at
 * the elbow, so the sleeve has no step there.
 */
const diverArm = (elbow: Point, wrist: Point, turn: number) => [
  limb([30, -52], elbow, 17, 14, gold),
  at(...wrist, openHand(skins.brown), 0.56, turn),
  limb(elbow, wrist, 14, 10, sun),
];

/**
 * Painted from the foot up: the shin covers the top of the boot, and the thigh covers the knee.
 */
const diverLeg = (knee: Point, ankle: Point, turn: number) => [
  at(...ankle, [box(-12, -4, 26, 40, white, 12), box(8, 0, 7, 36, slate, 3)], 1, turn),
  limb(knee, ankle, 17, 12, gold),
  limb([17, 46], knee, 22, 17, sun),
];

/**
 * The pack lies at the back, and the torso follows the limbs to hide where they start. Limbs for
 * the left are given in right-hand coordinates and then mirrored, with different numbers so that
 * the pose is not symmetric.
 */
const skyDiver: Art = [
  box(-50, -80, 100, 106, navy, 26),
  diverLeg([56, 112], [54, 168], -24),
  mirrored(diverLeg([48, 116], [84, 160], -54)),
  diverArm([86, -58], [108, -108], 20),
  mirrored(diverArm([84, -50], [114, -96], 30)),
  shape('M-40-62Q0-80 40-62C42-20 34 10 39 50Q0 72-39 50C-34 10-42-20-40-62Z', sun),
  bothSides(line('M24-66C20-20 22 10 24 26L8 60', night, 8)),
  line('M-22-30H22M-33 26H33', night, 7),
  box(-7, -36, 14, 12, steel, 3),
  at(
    0,
    -104,
    [
      oval(0, -12, 58, 62, coral),
      face(skins.brown),
      shape('M-50-18C-50-76 50-76 50-18Q0-36-50-18Z', coral),
      line('M0-70V-32', white, 10),
      bothSides([disc(20, 0, 17, sheer(sky, 0.45)), ring(20, 0, 17, white, 4.5), line('M38-2H55', white, 7)]),
    ],
    0.62,
  ),
];

/**
 * `skyCloud` sets its density after the spread, or the 2.5 from `picture` would win; with 6 it
 * comes out at 2400 by 1680 pixels. `defaultDeviceImage` and `skyDiver` have no ground and stay
 * transparent around the subject.
 */
export const insurance = {
  allriskplan: plan(
    '#0D88C1',
    at(-8, 0, phone(crack, slanting(ocean, night)), 0.98, -8),
    at(46, 40, shield(), 1),
    at(-104, -44, token('drop', 23, white, ocean)),
    at(-106, 42, token('hammer', 23, white, ocean)),
    at(96, -58, token('lock-key', 23, white, ocean)),
  ),
  liquidandaccident: plan(
    '#FFA500',
    water(40, 0, ocean),
    at(0, 4, phone(symbol('drop', 56, sky), slanting(ocean, night)), 0.96, 20),
    water(56, 30, sheer(azure, 0.86)),
    drop(-82, -6, 1.1),
    drop(-56, -50, 0.75),
    drop(96, 0, 0.9),
    [ring(-70, 96, 7, sky, 2), ring(54, 88, 5, sky, 2), ring(74, 108, 8, sky, 2)],
  ),
  repaironly: plan(
    '#1C4361',
    at(-72, -44, symbol('gear-six', 84, teal)),
    at(0, 0, phone(symbol('wrench', 62, ink)), 0.98, -6),
    at(84, 14, screwdriver, 1.1, -24),
    sparkles(white, [-92, 52], [100, -72]),
  ),
  lossandtheft: plan(
    '#794E3F',
    at(
      -4,
      0,
      phone([ripples(0, -8, 24, 18, white, 0.14), at(0, -14, symbol('map-pin', 54, coral))], slanting(ocean, night)),
      0.98,
      -8,
    ),
    at(54, 48, padlock, 0.86, 8),
    at(-98, -34, token('magnifying-glass', 25, sun)),
    at(92, -58, token('warning', 22, white, coral)),
  ),
  defaultDeviceImage: picture(
    150,
    200,
    box(8, 8, 134, 184, '#566067', 16),
    box(10, 10, 130, 180, ink, 14),
    box(16, 16, 118, 168, slanting(azure, navy), 9),
    at(75, 92, shield(), 0.66),
    at(75, 160, logo(18, white)),
  ),
  // Wide and fine-grained: the screen enlarges it and shows only its middle quarter.
  skyCloud: {
    ...picture(
      400,
      280,
      ground(downward(navy, ocean, azure, sky)),
      faded(0.22, [cloud(146, 52, 40), cloud(240, 130, 44), cloud(60, 90, 60), cloud(330, 70, 60)]),
      faded(0.6, [cloud(150, 186, 46), cloud(228, 214, 70), cloud(70, 190, 70), cloud(320, 180, 64)]),
      [20, 90, 156, 226, 300, 376].map((x, index) => cloud(x, 250 + (index % 2) * 10, 104)),
      box(0, 262, 400, 18, white),
    ),
    density: 6,
  },
  skyDiver: picture(308, 440, at(154, 206, skyDiver, 0.98)),
};
