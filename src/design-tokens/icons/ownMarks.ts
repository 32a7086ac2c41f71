/*
 * Composes drawings as plain data from path strings, glyphs and the helpers of `drawing.ts`;
 * nothing is rendered here. Bare strings become filled shapes and `line` makes strokes, and both
 * take the caller's colour unless `painted` has fixed one. Later shapes lie on top of earlier
 * ones, so the order of arguments matters. Most coordinates are on the 256 grid before any
 * scaling.
 */
import {hexRaven, hexSunshine} from '../palette';
import {ACCENT, badged, circle, type Drawing, line, moved, painted, plain, scaled, tile} from './drawing';
import glyphs from './glyphs.json';
import {lettering} from './logo';

// The operator's own services, and what the icon family has no drawing for.

// Runs against the circle's direction, so that inside a disc it is a hole.
const BOLT = 'M146 48L138 110H180L110 208L118 146H76Z';
const disc = circle(128, 128, 124);
/**
 * The stroke is 16 wide, so the ring covers radii 88 to 104 and its content has to fit inside 88.
 */
const ring = line(circle(128, 128, 96));

/** A disc with a bolt cut out; an accent colour fills the bolt. */
export const recharge = plain(disc + BOLT, painted(BOLT, ACCENT));
/**
 * At 0.76 the bolt's height of 48 to 208 becomes 67.2 to 188.8, well inside the ring.
 */
export const rechargeOutline = plain(ring, scaled(BOLT, 0.76));
export const rechargeTile = (ground: string, bolt: string) =>
  plain(painted(disc, ground), painted(scaled(BOLT, 0.9), bolt));

export const airtimeTile = tile(hexSunshine, painted(glyphs.phoneFill, hexRaven), 0.62);

/**
 * The arc runs clockwise for about 315 degrees and the arrow head sits in the gap. The inner
 * strokes are a separate `line` because their width differs.
 */
export const kreda = plain(
  line('M224 128A96 96 0 1 1 196 60L224 88M224 40V88H176'),
  line('M104 88V168M150 88L108 128L152 168', 18),
);

export const kuvo = plain(
  line(
    'M52 64H204a20 20 0 0 1 20 20V192a20 20 0 0 1-20 20H52a20 20 0 0 1-20-20V84a20 20 0 0 1 20-20ZM64 62L172 30L184 62',
  ),
  line('M80 106V170M118 106L84 138L120 170M222 116H186a22 22 0 0 0 0 44H222'),
);

export const helvoBucks = plain(ring, line('M98 84V172M158 84V172M76 128H180', 18));

export const tribeo = plain(line('M128 26L216 77V179L128 230L40 179V77Z'), line('M88 100H168M128 100V176', 22));

export const sharwell = plain(ring, scaled(glyphs.usersThreeFill, 0.58, 128, 124));

export const spotlo = plain(
  line('M128 236C96 210 40 164 40 108a88 88 0 0 1 176 0C216 164 160 210 128 236Z'),
  line('M82 98a65 65 0 0 1 92 0M104 124a34 34 0 0 1 48 0'),
  circle(128, 154, 13),
);

/**
 * The six letters and their gaps are 636 units wide; at 0.375 that is 238.5, so from x 8 they end
 * at 246.5, inside the grid.
 */
export const spotloWithName: Drawing = {
  shapes: [...scaled(spotlo.shapes, 0.66, 128, 84), ...moved(lettering('s', 'p', 'o', 't', 'l', 'o'), 8, 194, 0.375)],
};

export const fitmine = badged(glyphs.user, glyphs.sparkleFill);
export const viduzizu = badged(glyphs.simCard, glyphs.userFill);

/**
 * No colour is set, so all three circles take the caller's and differ in opacity. The outer stroke
 * reaches radius 125.5, just within the grid.
 */
export const eclipse = plain([
  {d: circle(128, 128, 124), line: 3, opacity: 0.16},
  {d: circle(128, 128, 102), line: 3, opacity: 0.32},
  {d: circle(128, 128, 78), opacity: 0.12},
]);

/**
 * Two circles can share one path because each starts with an absolute move.
 */
const eyes = circle(92, 108, 12) + circle(164, 108, 12);
export const terribleFace = plain(
  ring,
  line('M80 92L104 106L80 120M176 92L152 106L176 120M88 176a46 46 0 0 1 80 0', 14),
);
/**
 * Sweep flag 0 bends the mouth downwards into a smile; `terribleFace` uses 1, which arches it into
 * a frown.
 */
export const happyFace = plain(ring, eyes, line('M92 156a46 46 0 0 0 72 0'));
export const beamingFace = plain(
  ring,
  line('M78 110a15 15 0 0 1 30 0M148 110a15 15 0 0 1 30 0', 14),
  'M78 138H178a50 52 0 0 1-100 0Z',
);

export const cardBack = plain(
  line('M32 56H224a8 8 0 0 1 8 8V192a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8V64a8 8 0 0 1 8-8Z'),
  'M24 84H232V116H24Z' + circle(136, 160, 10) + circle(166, 160, 10) + circle(196, 160, 10),
);

export const randInvoice = plain(
  line('M56 24H200a8 8 0 0 1 8 8V228L181 212L155 228L128 212L101 228L75 212L48 228V32a8 8 0 0 1 8-8Z'),
  line('M102 164V72H132a26 26 0 0 1 0 52H102M130 124L158 164'),
);

export const coinInHand = plain(
  line(
    'M16 152H52V212H16ZM52 156C72 134 92 134 112 140L152 148a16 16 0 0 1-4 32H112M160 178L216 154a16 16 0 0 1 16 28L164 218H52',
  ),
  line(circle(148, 68, 42)),
  circle(148, 68, 18),
);

export const router = plain(
  line('M40 144H216a16 16 0 0 1 16 16v40a16 16 0 0 1-16 16H40a16 16 0 0 1-16-16V160a16 16 0 0 1 16-16ZM128 142V108'),
  line('M98 84a42 42 0 0 1 60 0M72 58a79 79 0 0 1 112 0'),
  circle(64, 180, 11) + circle(100, 180, 11),
);

export const passport = plain(
  line('M64 24H192a16 16 0 0 1 16 16V216a16 16 0 0 1-16 16H64a16 16 0 0 1-16-16V40a16 16 0 0 1 16-16ZM100 192H156'),
  scaled(glyphs.globeSimpleBold, 0.46, 128, 106),
);

/**
 * The spine is at x 80 and the right edge at 208, so the portrait is centred on 144, the middle of
 * the page, and not on 128.
 */
export const idBook = plain(
  line('M56 24H192a16 16 0 0 1 16 16V216a16 16 0 0 1-16 16H56a8 8 0 0 1-8-8V32a8 8 0 0 1 8-8ZM80 26V230M122 184H166'),
  scaled(glyphs.userFill, 0.36, 144, 106),
);

export const dataArrows = plain(line('M88 208V48M48 88L88 48L128 88M168 48V208M128 168L168 208L208 168'));
export const longArrow = plain(line('M12 128H244M188 72L244 128L188 184', 14));

/**
 * A list of shapes, not a `Drawing` like the other exports, so it has to be wrapped, for example
 * by `plain`, before `createIcon` can take it.
 */
export const sslLock = [
  ...scaled(glyphs.lockSimpleFill, 0.62, 128, 68),
  ...moved(
    line(
      'M66 12C52-6 4-6 4 24C4 56 70 42 70 74C70 106 16 106 0 86M176 12C162-6 114-6 114 24C114 56 180 42 180 74C180 106 126 106 110 86M226 0V100H284',
      26,
    ),
    20,
    168,
    0.76,
  ),
];
