/*
 * Draws the small pictures of buttons, badges, cards and paper edges as vector shapes. Functions
 * hold each drawing's geometry and take its colours, so that the variants for light and dark pages
 * cannot drift apart in form. The exported table at the end calls them with colours from the kit
 * and gives each result its name.
 */
import {butter, gold, ink, mist, navy, pageDark, pageLight, sheer, slate, steel, sun, white} from './kit/colors';
import {bankCard, simCard} from './kit/devices';
import {type Art, at, box, disc, downward, ground, line, picture, ring, shape, times} from './kit/shapes';
import {symbol} from './kit/signs';
import {bolt} from './kit/things';

/**
 * The shoulders' curve peaks at y 128 and the head ends at 116, so 12 units of the ground part
 * them.
 */
const avatar = (fill: string, figure: string) =>
  picture(200, 200, ground(fill), disc(100, 80, 36, figure), shape('M28 200C28 104 172 104 172 200Z', figure));

const plus = (color: string) => picture(33, 33, line('M16.5 9V24M9 16.500H24', color, 3.5));

// One yellow disc reads on both themes.
const bearer = (sign: Art) => picture(32, 32, disc(16, 16, 16, sun), at(16, 16, sign));
/**
 * Made once and listed under both the dark and the light name.
 */
const dataBearer = bearer(symbol('arrows-down-up', 19, ink));

/**
 * Relative steps, each tooth rising and coming back to the height it began at. Count times width
 * must equal the picture's width: 24 teeth of 15 fill the 360 of a torn edge, and 10 of 18 the 180
 * of a slip.
 */
const teeth = (count: number, width: number, height: number) =>
  `l${width / 2} ${-height}l${width / 2} ${height}`.repeat(count);

/** In the colours of a card's upper edge and border, so that no seam shows. */
const tornEdge = (paper: string, rim: string) => {
  // The teeth rise from 9 to 1, which leaves room for the rim's stroke. The path is left open, so
  // the rim draws no line along the bottom.
  const outline = `M0 16V9${teeth(24, 15, 8)}V16`;
  return picture(360, 16, shape(outline, paper), line(outline, rim, 1));
};

/** The page shows through the teeth at the foot of a slip. */
const slipEdge = (page: string) =>
  picture(
    180,
    23,
    shape(`M0 23V18${teeth(10, 18, 10)}V23Z`, page),
    line(`M0 18.5${teeth(10, 18, 10)}`, sheer(ink, 0.16), 1),
  );

/**
 * The bars take 23 units and the gaps between them 17, so the last bar ends at 40 of the picture's
 * 41. Changing a width means changing the picture's width too.
 */
function barcode(color: string) {
  let left = 0;
  // Each bar starts where the previous ones have moved left to, so the order of the widths is the
  // pattern.
  const bars = [2, 1, 1, 3, 1, 2, 1, 1, 3, 2, 1, 2, 1, 2].map((width, index) => {
    const bar = box(left, 0, width, 20, color);
    left += width + (index % 3 === 1 ? 2 : 1);
    return bar;
  });
  return picture(41, 20, bars);
}

const rechargeSign = (fill: string, color: string) =>
  picture(40, 40, disc(20, 20, 20, fill), at(20, 20, bolt(color), 0.26));

/**
 * The sheer box lies 2 units lower and is drawn first, so that it shows as a shadow below the
 * button. The sign sits at the centre of the upper box: 4 + 23 and 8 + 23.
 */
const settingsButton = (fill: string, color: string) =>
  picture(
    54,
    62,
    box(4, 10, 46, 46, sheer(ink, 0.14), 16),
    box(4, 8, 46, 46, fill, 16),
    at(27, 31, symbol('gear-six', 24, color)),
  );

/**
 * The density follows the spread, so it wins over one that the picture may bring.
 */
const smallCard = (fill: string, print: string) => ({
  ...picture(21, 15, box(0, 0, 21, 15, fill, 2.5), box(0, 3, 21, 3, print), box(3, 9.5, 6, 2, print, 1)),
  density: 6,
});

/**
 * The shadow's disc is 4 units lower and ends at 147, just inside the 150 of the picture.
 */
const knob = (light: string, dark: string, color: string) =>
  picture(
    150,
    150,
    disc(75, 79, 68, sheer(ink, 0.18)),
    disc(75, 75, 68, downward(light, dark)),
    ring(75, 75, 54, sheer(ink, 0.07), 2),
    at(75, 75, symbol('power', 46, color)),
  );

/**
 * The keys are what callers look pictures up by, so their uneven spelling has to stay as it is.
 */
export const controls = {
  defaultAvatar: avatar(mist, '#9AA4A8'),
  defaultAvatarDark: avatar(slate, '#8C969B'),
  defaultAvatarCardLight: avatar(pageLight, '#7F8A8F'),
  defaultAvatarCardDark: avatar(pageDark, '#7F8A8F'),
  tag: picture(24, 34, shape('M0 0H24V34L12 26L0 34Z', downward(sun, gold)), at(12, 13, symbol('star', 14, ink))),
  simcardSmall: picture(54, 80, at(27, 40, simCard(sun, ink))),
  simcardSmallGrey: picture(54, 80, at(27, 40, simCard(steel, slate))),
  plusIcon: plus(gold),
  plusIconDark: plus(white),
  plusIconLight: plus(ink),
  microphoneIcon: bearer(symbol('microphone', 20, ink)),
  phoneIcon: bearer(symbol('phone', 19, ink)),
  smsIcon: bearer(symbol('chat-circle-dots', 20, ink)),
  dataIconDark: dataBearer,
  dataIconLight: dataBearer,
  jaggeredEdge: tornEdge('#E6EAEB', white),
  jaggeredEdgeDark: tornEdge('#363B3E', slate),
  zigzag1: slipEdge(pageLight),
  zigzag2: slipEdge(pageDark),
  barcode: barcode(ink),
  barcodeDark: barcode(white),
  // Sheer, because the same picture lies under dark text in one theme and light text in the other.
  haflCircleEllipse: picture(
    290,
    145,
    disc(145, 145, 145, downward(sheer(steel, 0.3), sheer(steel, 0), sheer(steel, 0))),
    times(19, index => at(145, 143, line('M-122 0h6', sheer('#7F8A8F', 0.7), 1.5), 1, index * 10)),
  ),
  quickRecharge: rechargeSign(ink, sun),
  quickRechargeHitstate: rechargeSign(white, ink),
  quickRechargeHandle: picture(12, 28, line('M2 3V25M6 3V25M10 3V25', sheer(ink, 0.4), 1.6)),
  settingsBtn: settingsButton(white, ink),
  SettingsBtnDark: settingsButton(slate, white),
  paymentCardIcon: smallCard(ink, sun),
  paymentCardIconDark: smallCard(sun, ink),
  visaCard: picture(160, 102, at(80, 51, bankCard(navy, white))),
  yellowRound: knob(butter, gold, ink),
  whiteRound: knob(white, pageLight, '#7F8A8F'),
};
