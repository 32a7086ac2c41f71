/*
 * Composes pictures for tiles, applets and small logos. Parts such as the statement, the parasol
 * and the solar panel are drawn around their own origin and then placed, scaled and turned by
 * at(). payment(), walletPocket() and summer() each return a whole picture and take just what
 * varies: colours, words or a subject. The record calls them while the module loads, so the
 * constants above it must be defined first.
 */
import {kuvo} from '../../../src/design-tokens/icons/ownMarks';
import {cast} from './kit/cast';
import {azure, butter, coral, cream, gold, ink, mist, navy, night, ocean, pine, plum} from './kit/colors';
import {sheer, sky, slate, steel, sun, teal, violet, white} from './kit/colors';
import {bankCard, phone} from './kit/devices';
import {person} from './kit/people';
import {cloud, rays, ripples, signal, sparkle, sparkles} from './kit/scenery';
import {type Art, at, bothSides, box, disc, downward, ground, inside, line} from './kit/shapes';
import {picture, shape, slanting, times} from './kit/shapes';
import {mark, symbol, token, words} from './kit/signs';
import {present, starCoin} from './kit/things';

/**
 * Used twice in accountManagementApplet: as the visible tile and as the outline that inside() cuts
 * to. Without the cut the sun disc would stick out, since it reaches 290 + 78 = 368 across and 138
 * + 78 = 216 down, while the tile ends at 352 and 202.
 */
const accountTile = box(0, 6, 352, 196, slanting(navy, night), 32);

/**
 * The bars stand on one line because each starts at 48 less its height. The last, 44 high, runs
 * from 4 to 48 and starts at -36 + 3 × 19 = 21; it alone is gold.
 */
const statement: Art = [
  box(-48, -62, 96, 124, white, 10),
  disc(-26, -38, 12, sun),
  at(-26, -38, symbol('user', 15, ink)),
  line('M-6-43H32', slate, 5),
  line('M-6-32H18M-36-12H36', steel, 4),
  [20, 32, 24, 44].map((height, index) => box(-36 + index * 19, 48 - height, 14, height, index < 3 ? sky : gold, 3)),
];

/**
 * No ground is laid, so what lies behind the picture shows through, and the card's colour is all
 * that differs between the two themes.
 */
const payment = (card: string) =>
  picture(
    160,
    140,
    ripples(80, 72, 46, 10, azure, 0.12),
    at(100, 70, phone([at(0, -28, token('check-fat', 26, ink, sun))]), 0.56, 10),
    at(54, 100, bankCard(card, white), 0.5, -12),
    at(40, 40, starCoin, 0.26, -12),
    sparkle(144, 26, 6, gold),
  );

/**
 * The 320 dots are 20 columns by 16 rows, 10 apart, which fills exactly 200 by 160. Another size
 * needs another count, and another width also a new 20 below.
 */
const walletPocket = (from: string, to: string) =>
  picture(
    200,
    160,
    ground(slanting(from, to)),
    times(320, index => {
      // Index 45 is column 5 of row 2: its centre is (55, 25) and its radius 0.5 + 7 / 22, about
      // 0.82. The dots grow from 0.5 at the top left to about 2.05 at the bottom right.
      const [column, row] = [index % 20, Math.floor(index / 20)];
      return disc(5 + column * 10, 5 + row * 10, 0.5 + (column + row) / 22, sheer(sky, 0.18));
    }),
  );

/**
 * The pole goes first so that the canopy hides its top. The coral curve peaks at (2 × -14 + 6 ×
 * -50) / 8 = -41, where the white panel has its tip, so change both together.
 */
const parasol: Art = [
  line('M0-40V34', white, 3),
  shape('M-44-14C-38-50 38-50 44-14Z', coral),
  shape('M-16-14Q-14-36 0-41Q14-36 16-14Z', white),
];

// The tile is half or all of the screen wide, so what matters stays in the middle square.
const summer = (first: string, second: string, subject: Art) =>
  picture(
    360,
    188,
    ground(downward(sun, butter)),
    rays(180, 132, 260, white),
    disc(180, 134, 48, cream),
    cloud(46, 70, 64),
    cloud(316, 50, 56),
    shape(`M0 134${'q15-7 30 0t30 0'.repeat(6)}V188H0Z`, azure),
    shape(`M-15 148${'q15-7 30 0t30 0'.repeat(7)}V188H0Z`, ocean),
    shape('M40 188C110 150 250 150 320 188Z', cream),
    subject,
    words(first, 180, 42, 27, ink, {face: 'BoldItalic'}),
    words(second, 180, 63, 14, ink, {face: 'Bold'}),
  );

/**
 * One wing, to the right of the origin; bothSides() adds its mirror image. Cell 6 is column 2 of
 * row 1, at x 36.5 + 33 = 69.5 and y -16.5 + 17 = 0.5. Cells 0, 3 and 6 are azure.
 */
const solarPanel: Art = [
  line('M20 0H36', steel, 4),
  box(34, -19, 70, 38, steel, 3),
  times(8, cell => box(36.5 + (cell % 4) * 16.5, -16.5 + (cell >> 2) * 17, 15.3, 16, cell % 3 ? ocean : azure, 1)),
];

/**
 * The waves in summer() are 60 wide, so six span the 360 of the tile; the second row starts 15
 * further left and needs a seventh. Its words are drawn after the subject, which therefore cannot
 * hide them. Subscriptions and kuvoLogo have areas below 10,000, so render() stores them lossless.
 */
export const tiles = {
  accountManagementApplet: picture(
    352,
    216,
    accountTile,
    inside(accountTile, [ripples(290, 138, 84, 28, white, 0.04), disc(290, 138, 78, sun)]),
    at(268, 108, statement, 0.94, 8),
    at(300, 162, bankCard(coral, white), 0.42, -10),
    sparkles(butter, [318, 38], [206, 44]),
    words('Manage your', 22, 62, 23, white, {align: 'left'}),
    words('account.', 22, 94, 32, sun, {face: 'BoldItalic', align: 'left'}),
    words('Bills, payments and', 22, 119, 13, mist, {face: 'Medium', align: 'left'}),
    words('statements.', 22, 136, 13, mist, {face: 'Medium', align: 'left'}),
    disc(38, 167, 16, sun),
    at(38, 167, symbol('arrow-right', 17, ink)),
  ),
  OrvanePay: payment(navy),
  OrvanePayDark: payment(azure),
  Subscriptions: picture(
    65,
    65,
    at(22, 21, [box(-16, -16, 32, 32, teal, 9), symbol('music-notes', 19, night)], 1, -12),
    at(47, 24, [box(-14, -14, 28, 28, coral, 8), symbol('game-controller', 18, white)], 1, 12),
    at(33, 46, [box(-22, -16, 44, 32, sun, 10), symbol('play', 18, ink)]),
  ),
  DataShareAppletImage: picture(
    160,
    100,
    at(32, 58, phone(symbol('arrow-fat-up', 54, ink)), 0.38, -10),
    at(128, 58, phone(symbol('arrow-fat-down', 54, night), teal), 0.38, 10),
    line('M52 36Q80 6 108 36M56 70Q80 86 104 70', gold, 2.5, '0 6'),
    at(80, 50, token('share-network', 17, ocean, white)),
  ),
  kuvoLogo: picture(32, 32, box(0, 0, 32, 32, sun, 9), at(16, 16.5, mark(kuvo, 25, navy))),
  dottedBg: walletPocket(ocean, navy),
  dottedBg1: walletPocket('#06506F', night),
  SummerOptIn: summer('Summer', 'Tap to join the fun', [
    at(166, 136, parasol, 1.05, -10),
    at(218, 160, [disc(0, 0, 11, white), symbol('beach-ball', 28, coral)]),
  ]),
  SummerCampaign: summer('Summer', 'See your rewards', [
    at(180, 140, present(coral, white), 0.64),
    at(130, 160, starCoin, 0.24),
    at(230, 158, starCoin, 0.28),
  ]),
  Satelite: picture(
    250,
    160,
    at(
      136,
      66,
      [
        bothSides(solarPanel),
        line('M0-30V-46', steel, 3),
        disc(0, -48, 4, coral),
        box(-21, -32, 42, 60, slanting(butter, sun, gold), 9),
        box(-21, -16, 42, 9, slate),
        disc(0, 9, 7, navy),
        shape('M-25 48C-22 22 22 22 25 48Z', mist),
        line('M0 48V57', steel, 3),
        at(0, 52, signal(sun), 0.9, 180),
      ],
      0.86,
      24,
    ),
    sparkles(white, [214, 34], [56, 104]),
  ),
  lifestyleBundlesApplet: picture(
    360,
    240,
    ground(slanting(plum, violet)),
    ripples(180, 190, 110, 40, white),
    at(132, 108, person(cast.sipho, 'phone', 'down', symbol('play', 54, ocean)), 0.56),
    at(226, 116, person(cast.naledi, 'down', 'phone', symbol('heart', 60, coral)), 0.56),
    at(44, 62, token('music-notes', 21, sun)),
    at(318, 58, token('chat-circle-dots', 21, white, pine)),
    at(180, 34, token('heart', 16, coral, white)),
  ),
};
