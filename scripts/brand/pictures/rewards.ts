/*
 * Composes pictures for the app's loyalty, referral, sharing and anniversary screens as vector
 * art. Each entry gives picture() a width, a height and then its layers, the rear ones first, so a
 * later layer covers an earlier one. The two anniversary lists come first because three of the
 * entries reuse them. render.ts merges this record with those of its siblings by spreading, so a
 * key that another record also holds would be overwritten without an error.
 */
import {cast} from './kit/cast';
import {azure, butter, coral, cream, gold, ink, navy, night, ocean, pine, plum, salmon} from './kit/colors';
import {sheer, sun, teal, violet, white} from './kit/colors';
import {phone} from './kit/devices';
import {person} from './kit/people';
import {confetti, glow, rays, ripples, sparkles, sprig} from './kit/scenery';
import {at, box, disc, downward, faded, ground, line, oval, picture, shape} from './kit/shapes';
import {logo, symbol, token, words} from './kit/signs';
import {bubble, coin, present, starCoin, trophy} from './kit/things';

/**
 * Shared by orvane8Bg and orvane8BgText, so the two differ just in the glow and the lettering on
 * top. The confetti is spread over 400 by 860, the size of both pictures.
 */
const anniversaryGround = [
  ground(downward(night, navy)),
  rays(200, 380, 520, azure),
  confetti(50, 400, 860, [sun, teal, coral]),
];

/**
 * Laid out around its own origin and not on a canvas, so that at() can set it anywhere at any
 * size. In orvane8BgText the line at 86 lands at 390 + 86 × 1.15, about 489; in orvane8Text,
 * unscaled, at 106 + 86 = 192 of 220.
 */
const anniversaryLettering = [
  words('8', 0, 40, 170, sun),
  words('years together', 0, 86, 38, white, {face: 'BoldItalic'}),
  sparkles(butter, [76, -62], [-74, -20], [92, -26]),
];

/**
 * Spell a key as the app's table does: render() searches the table for it and throws when no file
 * is named. The size also decides the encoding, as an area below 10,000 is stored lossless:
 * helvoBucksIcon has 1,024 and is, helvoBucksLogo has exactly 10,000 and is not. In appsharebg the
 * hill comes after the people and sprigs to cover what reaches below its edge, and repeats the
 * colour in which the ground's gradient ends.
 */
export const rewards = {
  helvoBucksLogo: picture(100, 100, at(50, 50, coin())),
  helvoBucksIcon: picture(32, 32, at(16, 16, coin(), 0.32)),
  helvoBucksShine: picture(240, 240, rays(180, 70, 280, white), glow(180, 70, 100, white, 0.4)),
  helvoBucksBg: picture(
    400,
    860,
    ground(downward(sun, sun, gold)),
    rays(200, 280, 560, white),
    glow(200, 280, 200, cream, 0.7),
    at(8, 450, coin(), 0.7, -24),
    at(388, 400, coin(), 0.52, 20),
    at(372, 660, coin(), 0.9, 14),
    at(40, 690, coin(), 0.46, -10),
    sparkles(white, [36, 170], [370, 200], [350, 540], [52, 580]),
  ),
  BlackYellowPresent: picture(
    200,
    200,
    ripples(100, 104, 72, 11, azure, 0.12),
    at(100, 106, present(), 1.16, 10),
    sparkles(gold, [26, 52], [180, 44], [22, 150]),
  ),
  pauseeffect: picture(
    400,
    860,
    ground(downward(violet, '#6A2A51', plum)),
    ripples(200, 600, 170, 56, salmon, 0.09),
    ripples(400, 40, 60, 44, salmon, 0.05),
    at(10, 880, sprig('#6A2A51'), 1.8, 14),
    at(396, 880, sprig('#6A2A51'), 1.5, -16),
  ),
  referalafriendgirl: picture(
    400,
    860,
    at(194, 470, person(cast.naledi, 'hip', 'phone', symbol('heart', 60, coral)), 0.98),
    at(334, 412, bubble(teal), 0.62, 8),
    at(60, 424, token('user-plus', 24)),
    sparkles(butter, [104, 372], [372, 480]),
  ),
  appsharebg: picture(
    400,
    860,
    ground(downward(cream, butter, gold, '#7A613D')),
    ripples(200, 540, 150, 44, white, 0.16),
    at(304, 446, person(cast.priya, 'down', 'down'), 0.76),
    at(98, 436, person({...cast.sipho, top: ocean}, 'down', 'phone'), 0.78),
    at(204, 396, token('heart', 20, coral, white)),
    at(14, 770, sprig(pine), 1.1, 12),
    at(390, 770, sprig(pine), 1, -14),
    shape('M0 730C130 700 260 760 400 724V860H0Z', '#7A613D'),
    sparkles(white, [32, 372], [370, 366]),
  ),
  kilomark: picture(
    400,
    500,
    ground(downward(sun, gold)),
    rays(200, 250, 380, white),
    at(0, 110, confetti(30, 400, 260, [white, coral, ocean])),
    disc(200, 256, 124, downward(navy, night)),
    oval(200, 424, 170, 16, sheer(ink, 0.14)),
    box(120, 350, 160, 74, white, 10),
    at(200, 388, logo(44)),
    at(200, 264, trophy(), 1.68),
    at(76, 386, present(ocean, white), 0.76),
    at(324, 364, phone(symbol('gift', 56, white), coral), 0.58, 8),
    at(288, 408, starCoin, 0.36),
  ),
  orvane8Bg: picture(400, 860, anniversaryGround),
  orvane8BgText: picture(
    400,
    860,
    anniversaryGround,
    glow(200, 420, 220, night, 1),
    at(200, 390, anniversaryLettering, 1.15),
  ),
  orvane8Text: picture(320, 220, box(0, 0, 320, 220, night, 28), at(160, 106, anniversaryLettering)),
  orvane8Trophy: picture(200, 200, at(100, 104, trophy(), 1.66), sparkles(gold, [24, 130], [178, 122])),
  orvane8Tanzo: picture(
    180,
    64,
    box(0, 0, 180, 64, pine, 18),
    line('M18 44L30 20L38 36L44 26L54 44', sun, 5),
    words('tanzo', 66, 43, 35, white, {align: 'left'}),
  ),
  plentidata: picture(
    360,
    200,
    ground(downward(ocean, navy)),
    ripples(180, 120, 80, 36, white),
    faded(0.8, confetti(18, 360, 200, [butter, teal])),
    at(180, 124, phone(at(0, -14, symbol('arrows-down-up', 60, ink))), 0.96, -6),
    at(82, 84, token('wifi-high', 28, teal)),
    at(284, 120, present(coral, white), 0.64, 10),
  ),
};
