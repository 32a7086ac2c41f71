/*
 * Composes the pictures for products, offers and page backgrounds from the kit's devices, people
 * and signs. Light and dark variants come from one function called with other colours. Pictures
 * without a `ground` stay transparent around their subject, while the page backgrounds fill their
 * whole area.
 */
import {cast} from './kit/cast';
import {azure, butter, coral, gold, ink, mist, navy, night, ocean, pageDark} from './kit/colors';
import {slate, sun, teal, white} from './kit/colors';
import {phone, phoneBack, router} from './kit/devices';
import {person} from './kit/people';
import {glow, ripples, signal, sparkles} from './kit/scenery';
import {at, box, disc, downward, ground, line, picture, shape, slanting, times} from './kit/shapes';
import {logo, symbol, token} from './kit/signs';

/**
 * The back comes first, so the front overlaps it. Two pictures share this group, and a change here
 * shows in both.
 */
const newPhones = [at(-44, 6, phoneBack(teal), 0.94, -12), at(34, 0, phone(), 1, 8)];

/**
 * The arcs at y 40 to 60 curve inwards and cut a notch into either side. Nothing is painted behind
 * the paper, so the page shows through them. The dotted row stands for a code: a dash of 0 every
 * 9.4 over a length of 58 gives seven dots.
 */
const voucher = (paper: string, print: string) =>
  picture(
    160,
    100,
    shape(
      'M14 8H146a10 10 0 0 1 10 10V40a10 10 0 0 0 0 20V82a10 10 0 0 1-10 10H14A10 10 0 0 1 4 82V60a10 10 0 0 0 0-20V18A10 10 0 0 1 14 8Z',
      paper,
    ),
    line('M112 14V88', print, 2, '3 6'),
    at(36, 34, logo(26, print)),
    line('M58 29H96M58 40H80', print, 4),
    box(24, 58, 76, 20, white, 6),
    line('M34 68H92', slate, 5, '0 9.4'),
    at(129, 50, symbol('lightning', 22, print)),
  );

/** The sound of a voice along the top; the rest stays plain for the page's text, which is white in both themes. */
const voiceWaves = (page: string, tint: string) =>
  picture(
    400,
    860,
    ground(page),
    box(0, 0, 400, 300, downward(tint, page)),
    times(33, index => {
      // Two waves of different length multiply into an uneven rhythm that is the same on every
      // run. Half the height of a bar lies between 3 and 22: index 0 gives 3, and index 4 about
      // 11.9.
      const reach = 3 + 19 * Math.abs(Math.sin(index * 0.42) * Math.cos(index * 0.17 + 0.4));
      // Bars are centred on y = 100 and run from x 8 to 392, which leaves equal margins in a width
      // of 400.
      return line(`M${8 + index * 12} ${100 - reach}v${2 * reach}`, gold, 5);
    }),
    ripples(400, 860, 90, 50, tint, 0.1),
  );

/**
 * In `disabilityManWithPhone` the figure would reach down to 218 + 480 * 0.8 = 602, so the
 * picture's bottom edge at 410 cuts it off before the legs end. Its `top` follows the spread of
 * `cast.sipho` in order to replace the teal one.
 */
export const products = {
  voucher: voucher(ink, sun),
  voucherDark: voucher(sun, ink),
  combo: picture(
    160,
    140,
    at(38, 40, token('phone', 32, teal)),
    at(122, 40, token('chat-circle-dots', 32, coral, white)),
    disc(80, 94, 40, sun),
    at(80, 94, symbol('arrows-down-up', 44, ink)),
  ),
  Router: picture(200, 200, at(100, 190, router, 1.04), at(100, 104, [disc(0, 0, 4, azure), signal(azure)], 1.4)),
  PhoneRouter: picture(
    150,
    150,
    at(52, 138, router, 0.54),
    at(52, 92, [disc(0, 0, 4, gold), signal(gold)], 0.7),
    at(118, 85, phone(), 0.53, 4),
  ),
  upgrade: picture(
    360,
    320,
    ground(slanting(night, navy, ocean)),
    ripples(270, 270, 130, 36, white, 0.04),
    disc(270, 270, 112, sun),
    at(262, 246, newPhones, 0.92),
    sparkles(butter, [146, 190], [338, 134]),
  ),
  cvmDeals: picture(
    300,
    240,
    ripples(150, 120, 84, 17, azure, 0.14),
    at(150, 120, newPhones),
    at(236, 62, [disc(0, 0, 20, white), symbol('seal-percent', 68, coral)], 1, 10),
    sparkles(gold, [36, 60], [268, 170], [42, 186]),
  ),
  voiceshareBg: voiceWaves(navy, ocean),
  voiceshareBgDark: voiceWaves(pageDark, navy),
  disabilityBg: picture(
    400,
    520,
    ground(downward(navy, ocean, azure)),
    ripples(200, 500, 160, 54, white, 0.06),
    glow(200, 500, 220, teal, 0.5),
  ),
  // Shown wider than the screen and under a heading, hence the room at the sides and above.
  disabilityManWithPhone: picture(
    760,
    410,
    at(
      366,
      218,
      person({...cast.sipho, top: sun, glasses: true}, 'down', 'phone', symbol('speaker-high', 58, ink)),
      0.8,
    ),
    at(256, 246, token('ear', 24, mist)),
    at(240, 326, token('wheelchair', 22, teal)),
    at(526, 210, token('eye', 22, mist)),
  ),
};
