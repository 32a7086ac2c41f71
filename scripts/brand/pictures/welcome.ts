/*
 * Composes the pictures for the first screens, login and registration, and some banners.
 * portrait() frames the full-screen ones: it lays a ground and ripples, then the subject it is
 * given, and last the sprigs and two hills, which hide the lower ends of figures and skylines.
 * Subjects are written in the coordinates of the 400 by 860 canvas, rear parts first. Pictures of
 * other sizes call picture() directly and bring their own ground, or none.
 */
import {cast} from './kit/cast';
import {azure, butter, coral, cream, gold, ink, mix, navy, night, ocean, pine, plum} from './kit/colors';
import {salmon, sun, teal, violet, white} from './kit/colors';
import {bankCard, dashboard, phone} from './kit/devices';
import {person} from './kit/people';
import {cloud, confetti, ripples, skyline, sparkle, sparkles, sprig, stars} from './kit/scenery';
import {type Art, at, disc, downward, faded, ground, line, picture, shape} from './kit/shapes';
import {symbol, token, words} from './kit/signs';
import {aeroplane, bolt, bubble, globe, present, shield, starCoin} from './kit/things';

/** A full screen that stays dark and calm at the top and the foot, where the logo and the buttons lie. */
function portrait([deep, bright]: [string, string], ...subject: Art[]) {
  // Leaves and hills are mixed from the same two colours as the ground, so a new screen needs just
  // a pair. Both hills reach the foot of the canvas, and below about 655 nothing of a subject
  // shows. The front hill starts higher at the left, 622 against 640, and ends lower at the right,
  // 650 against 612, so the rear one is seen towards the right.
  const leaves = mix(bright, teal, 0.7);
  return picture(
    400,
    860,
    ground(downward(deep, bright, bright)),
    ripples(200, 420, 190, 50, white, 0.045),
    subject,
    at(22, 660, sprig(leaves), 0.95, 12),
    at(382, 650, sprig(leaves), 0.8, -14),
    shape('M0 640C110 660 250 590 400 612V860H0Z', mix(deep, bright, 0.45)),
    shape('M0 622C130 600 260 676 400 650V860H0Z', downward(deep, mix(deep, ink, 0.6))),
  );
}

/**
 * Has the same centre, (200, 420), as the ripples in portrait(), so move both together. Its place
 * in a subject matters: Onboarding00 draws the skyline before it, so the sun lies in front, and
 * Login draws the skyline after it.
 */
const sunDisc = disc(200, 420, 150, sun);
/**
 * Deep colour first, then the bright one, as portrait() unpacks them. The type is needed: without
 * it TypeScript would infer string[], which does not fit a parameter that wants exactly two.
 */
const blues: [string, string] = [night, ocean];

/**
 * Spreading a cast member, as in {...cast.naledi, top: white}, changes the clothes in one picture
 * and leaves the shared entry alone. In CreateOrvaneIDCampaignScreenImage the middle person comes
 * last to stand in front of the other two. Parts may run over the edge on purpose of the layout:
 * that picture's sun reaches 356 + 186 = 542 of 520, and the one in defaultBanner has its centre
 * at 232, below the edge at 225.
 */
export const welcome = {
  stridez: picture(
    400,
    132,
    words('Make every', 200, 52, 42, ink, {face: 'BoldItalic'}),
    words('stride count.', 200, 102, 54, ink, {face: 'BoldItalic'}),
    shape('M50 122Q130 108 226 114Q134 116 54 128Z', white),
    sparkle(336, 26, 12),
    sparkle(354, 44, 6),
  ),
  Onboarding00: portrait(
    blues,
    at(0, 620, skyline(navy)),
    sunDisc,
    at(192, 340, person({...cast.naledi, top: white}, 'wave', 'phone'), 0.88),
    at(320, 244, bubble(teal), 0.72, 8),
    at(68, 268, token('heart', 26, coral, white)),
    sparkles(butter, [130, 204], [364, 316], [250, 186]),
  ),
  Onboarding01: portrait(
    ['#0B3639', pine],
    sunDisc,
    at(200, 430, phone(dashboard), 1.75, -6),
    at(66, 330, token('phone', 32)),
    at(338, 300, token('wifi-high', 30, teal)),
    at(340, 470, token('chat-circle-dots', 32, coral, white)),
    at(64, 486, token('lightning', 26, ink, sun)),
    sparkles(butter, [100, 232], [300, 214], [366, 384]),
  ),
  Onboarding02: portrait(
    [night, navy],
    sunDisc,
    at(180, 340, person(cast.sipho, 'down', 'phone', at(0, 0, bolt(gold), 0.9)), 0.88),
    at(82, 258, bankCard(coral, white), 0.66, -16),
    at(318, 252, shield(white, pine), 0.7, 10),
    sparkles(butter, [214, 206], [36, 350], [368, 330]),
  ),
  Onboarding03: portrait(
    [violet, plum],
    at(0, 170, confetti(14, 400, 380, [butter, salmon, teal])),
    sunDisc,
    at(190, 344, person(cast.priya, 'wave', 'phone', symbol('gift', 60, plum)), 0.88),
    at(312, 250, present(teal, white), 0.74, 14),
    at(76, 272, starCoin, 0.58, -14),
    at(136, 214, starCoin, 0.34, 12),
  ),
  Onboarding04: portrait(
    blues,
    faded(0.6, at(0, 150, stars(30, 400, 300))),
    at(200, 430, globe(), 2.9),
    line('M34 470C-10 350 90 246 214 244', white, 3, '1 11'),
    at(282, 250, aeroplane(), 1.25, 8),
    at(232, 470, symbol('map-pin', 56, sun)),
    at(120, 392, symbol('map-pin', 38, white)),
    at(290, 338, symbol('map-pin', 38, coral)),
    cloud(68, 484, 104),
    cloud(346, 446, 84),
  ),
  Login: portrait(
    blues,
    sunDisc,
    at(0, 640, skyline(navy)),
    at(200, 346, person({...cast.zanele, top: coral}, 'wave', 'phone'), 0.88),
    cloud(70, 270, 84),
    cloud(336, 296, 64),
    sparkles(butter, [290, 214], [130, 206]),
  ),
  InstantRechargeBg: portrait(
    [ink, navy],
    disc(200, 450, 150, sun),
    at(176, 372, person(cast.zanele, 'down', 'phone', at(0, 0, bolt(gold), 0.9)), 0.86),
    at(344, 300, bolt(sun), 0.8, 8),
    line('M28 338h44M14 360h34M44 316h52', butter, 5),
    sparkles(cream, [276, 272], [372, 392]),
  ),
  CreateOrvaneIDCampaignScreenImage: picture(
    400,
    520,
    disc(200, 356, 186, sun),
    at(112, 226, person(cast.sipho, 'phone', 'down', symbol('user-circle', 66, ocean)), 0.64),
    at(290, 232, person(cast.priya, 'down', 'phone', symbol('seal-check', 66, pine)), 0.64),
    at(200, 282, person({...cast.naledi, top: white}, 'down', 'down'), 0.7),
    at(200, 166, token('identification-card', 28)),
    sparkles(butter, [48, 186], [352, 176], [262, 134]),
  ),
  defaultBanner: picture(
    400,
    225,
    ground(downward(navy, night)),
    ripples(400, 225, 100, 44, azure, 0.12),
    ripples(0, 0, 40, 30, azure, 0.1),
    disc(396, 232, 78, sun),
    at(358, 186, phone(dashboard), 0.52, 14),
    at(304, 200, token('lightning', 13, teal)),
    at(374, 104, token('heart', 12, coral, white)),
    at(14, 236, sprig(pine), 0.5, 22),
    sparkles(butter, [360, 34], [28, 30]),
  ),
  registerScreenBanner: picture(
    400,
    225,
    ground(downward(sun, gold)),
    ripples(200, 150, 100, 44, white, 0.14),
    at(196, 82, person({...cast.naledi, top: ocean}, 'wave', 'phone', symbol('seal-check', 66, pine)), 0.56),
    at(56, 84, token('user-plus', 24)),
    at(338, 72, shield(ink, sun), 0.52, 10),
    sparkles(white, [48, 170], [356, 160], [110, 36]),
  ),
};
